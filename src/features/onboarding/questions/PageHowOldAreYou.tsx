/*
 * Asks for the age range and saves it to the account before the flow goes on. The parent owns the
 * selected range and passes it back in, while the saving hook owns the loading and failure states.
 * The button hands the selection to the hook, which reports the saved age first and the completion
 * after it.
 */
import { StyleSheet } from 'react-native';

import { UserPreferenceAgeRange } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { StyledPadding } from '#/ui/layout';
import { Body4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { OptionList } from './OptionList';
import { useAgeSave } from './useAgeSave';

const { colors } = mainTheme;

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  pagesCount?: number;
  /**
   * While it is undefined no option is marked and the button is disabled.
   */
  selectedOption: UserPreferenceAgeRange | undefined;
  onOptionPress: (ageRange: UserPreferenceAgeRange) => void;
  /** The account has it. */
  onAgeSaved: (ageRange: UserPreferenceAgeRange) => void;
  /**
   * Comes after onAgeSaved, and not at all if the page was left during the save.
   */
  onComplete: () => void;
  onBackPress?: () => void;
};

export function PageHowOldAreYou({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  selectedOption,
  onOptionPress,
  onAgeSaved,
  onComplete,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  const { save, isSaving, hasFailed, forgetFailure } = useAgeSave({ onAgeSaved, onComplete });
  const failure = t('AppOnboarding.Pages.HowOldAreYou.ErrorSave');
  // Passes false while nothing has failed, so the text is announced only together with the message
  // on the page.
  useAnnouncement(hasFailed && failure);
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      title={t('AppOnboarding.Pages.HowOldAreYou.Title')}
      subtitle={t('AppOnboarding.Pages.HowOldAreYou.Subtitle')}
      onBackPress={onBackPress}
    >
      <StyledPadding height={24} />
      <OptionList
        options={Object.values(UserPreferenceAgeRange).map((value) => ({
          value,
          text: t(`AppOnboarding.Pages.HowOldAreYou.Options.${value}`),
        }))}
        chosen={selectedOption ? [selectedOption] : []}
        isOnlyOne
        onOptionPress={(ageRange) => {
          // Another choice takes the old message away before the parent hears of it. The next save
          // starts only with the button.
          if (hasFailed) forgetFailure();
          onOptionPress(ageRange);
        }}
      />
      {hasFailed && <Body4 style={styles.failure}>{failure}</Body4>}
      <BottomButton
        text={t('AppOnboarding.Pages.HowOldAreYou.ButtonNext')}
        isEnabled={!!selectedOption}
        isLoading={isSaving}
        onPress={() => save(selectedOption)}
      />
    </BasePage>
  );
}

/**
 * The message stands between the list and the button, so its margin keeps it off the button.
 */
const styles = StyleSheet.create({
  failure: {
    marginBottom: 8,
    paddingHorizontal: 24,
    textAlign: 'center',
    color: colors.error_2,
  },
});
