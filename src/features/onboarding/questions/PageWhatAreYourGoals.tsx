/*
 * Asks for the person's goals, of which several can be chosen. The page holds no selection: single
 * presses and the press on select all go to the parent, whose new list comes back as a prop and
 * marks the options.
 */
import {
  bookmarkColored,
  calendarColored,
  groceryListColored,
  magnifyingGlassColored,
  saveTimeAndMoneyColored,
} from '#/assets/images';
import { UserPreferenceGoal } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { OptionList } from './OptionList';
import { SelectAllButton } from './SelectAllButton';

/**
 * Keyed by goal, so a goal without a picture does not compile.
 */
const pictures: Record<UserPreferenceGoal, number> = {
  TrackRecipes: bookmarkColored,
  DiscoverRecipes: magnifyingGlassColored,
  CreateSharedGroceryLists: groceryListColored,
  CreateSharedMealPlans: calendarColored,
  SaveTimeAndMoney: saveTimeAndMoneyColored,
};

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  /**
   * An empty list disables the button. Its order has no effect here, since the options are only
   * looked up in it.
   */
  selectedOptions: readonly UserPreferenceGoal[];
  /**
   * Gets the pressed goal whether it is chosen already or not; adding or removing it is up to the
   * parent.
   */
  onOptionPress: (goal: UserPreferenceGoal) => void;
  /**
   * Carries no goals, so the parent has to put the full list together.
   */
  onSelectAllPress: () => void;
  onNextPress: () => void;
  onBackPress: () => void;
};

export function PageWhatAreYourGoals({
  pageIndex,
  previousPageIndex,
  selectedOptions,
  onOptionPress,
  onSelectAllPress,
  onNextPress,
  onBackPress,
}: Props) {
  const { t } = useTranslation();
  // The options follow the order of the enumeration. Without isOnlyOne the list takes its default
  // and shows checkboxes. The select all button is a child of the list, so it scrolls with the
  // answers, while the button to go on stays below them.
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      title={t('AppOnboarding.Pages.WhatIsYourGoal.Title')}
      subtitle={t('AppOnboarding.Pages.WhatIsYourGoal.Subtitle')}
      onBackPress={onBackPress}
    >
      <StyledPadding height={24} />
      <OptionList
        options={Object.values(UserPreferenceGoal).map((value) => ({
          value,
          text: t(`AppOnboarding.Pages.WhatIsYourGoal.Options.${value}`),
          pngImageIcon: pictures[value],
        }))}
        chosen={selectedOptions}
        onOptionPress={onOptionPress}
      >
        <SelectAllButton
          text={t('AppOnboarding.Pages.WhatIsYourGoal.ButtonSelectAll')}
          onPress={onSelectAllPress}
        />
      </OptionList>
      <BottomButton
        text={t('AppOnboarding.Pages.WhatIsYourGoal.ButtonNext')}
        isEnabled={selectedOptions.length > 0}
        onPress={onNextPress}
      />
    </BasePage>
  );
}
