/*
 * Asks where recipes are saved from and takes one answer. The parent holds the answer and the page
 * only reports presses, so an option is marked once the new prop arrives. The flow goes on either
 * through the button or, where that is hidden, by whatever the parent does on an answer.
 */
import { StyleSheet } from 'react-native';

import { logoInstagramColored, questionMarkColored } from '#/assets/images';
import { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { OptionList } from './OptionList';

/**
 * Each source brings either an icon name or an image number under the prop name that the button
 * expects, because the entry is spread into the option as it is.
 */
const icons: Record<
  UserPreferenceSaveRecipesFrom,
  { svgImageIcon: IconName } | { pngImageIcon: number }
> = {
  Instagram: { pngImageIcon: logoInstagramColored },
  Tiktok: { svgImageIcon: 'TiktokIcon' },
  Google: { svgImageIcon: 'SocialGoogle' },
  Other: { pngImageIcon: questionMarkColored },
};

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  /**
   * Left out, it is the length of the whole onboarding.
   */
  pagesCount?: number;
  selectedOption: UserPreferenceSaveRecipesFrom | undefined;
  /** An answer leads on by itself. */
  hideNextButton?: boolean;
  onOptionPress: (source: UserPreferenceSaveRecipesFrom) => void;
  /**
   * Only the button calls it, so it never runs while hideNextButton is set.
   */
  onNextPress: () => void;
  onBackPress: () => void;
};

export function PageWhereDoYouSaveRecipes({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  selectedOption,
  hideNextButton = false,
  onOptionPress,
  onNextPress,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      title={t('AppOnboarding.Pages.WhereDoYouSaveRecipes.Title')}
      subtitle={t('AppOnboarding.Pages.WhereDoYouSaveRecipes.Subtitle')}
      onBackPress={onBackPress}
    >
      <StyledPadding height={36} />
      <OptionList
        options={Object.values(UserPreferenceSaveRecipesFrom).map((value) => ({
          value,
          text: t(`AppOnboarding.Pages.WhereDoYouSaveRecipes.Options.${value}`),
          ...icons[value],
        }))}
        chosen={selectedOption ? [selectedOption] : []}
        isOnlyOne
        onOptionPress={onOptionPress}
        contentStyle={styles.fromTop}
      />
      {!hideNextButton && (
        <BottomButton
          text={t('AppOnboarding.Pages.WhereDoYouSaveRecipes.ButtonNext')}
          isEnabled={!!selectedOption}
          onPress={onNextPress}
        />
      )}
    </BasePage>
  );
}

/**
 * The list puts this style last, so it wins over the shared centring and the answers start at the
 * top.
 */
const styles = StyleSheet.create({ fromTop: { justifyContent: 'flex-start' } });
