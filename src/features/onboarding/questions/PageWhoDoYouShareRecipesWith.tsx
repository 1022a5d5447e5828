/*
 * Asks with whom recipes are shared and takes one answer. The selection lives in the parent: a
 * press reports the value, and the prop that comes back marks the option and enables the button.
 */
import { StyleSheet } from 'react-native';

import { UserPreferenceShareRecipesWith } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { OptionList } from './OptionList';

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  /**
   * Wrapped into an array of one for the list, or an empty one while undefined.
   */
  selectedOption: UserPreferenceShareRecipesWith | undefined;
  /**
   * Only reports the choice; going on takes a separate press on the button.
   */
  onOptionPress: (people: UserPreferenceShareRecipesWith) => void;
  onNextPress: () => void;
  onBackPress: () => void;
};

export function PageWhoDoYouShareRecipesWith({
  pageIndex,
  previousPageIndex,
  selectedOption,
  onOptionPress,
  onNextPress,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      title={t('AppOnboarding.Pages.WhoDoYouShareRecipesWith.Title')}
      onBackPress={onBackPress}
    >
      <StyledPadding height={24} />
      <OptionList
        options={Object.values(UserPreferenceShareRecipesWith).map((value) => ({
          value,
          text: t(`AppOnboarding.Pages.WhoDoYouShareRecipesWith.Options.${value}`),
        }))}
        chosen={selectedOption ? [selectedOption] : []}
        isOnlyOne
        onOptionPress={onOptionPress}
        contentStyle={styles.roomBelow}
      />
      <BottomButton
        text={t('AppOnboarding.Pages.WhoDoYouShareRecipesWith.ButtonNext')}
        isEnabled={!!selectedOption}
        onPress={onNextPress}
      />
    </BasePage>
  );
}

/**
 * Replaces the shared bottom padding of 12, since the list applies this style last, so the answers
 * can scroll further up.
 */
const styles = StyleSheet.create({ roomBelow: { paddingBottom: 100 } });
