/*
 * Shows a picture and a title about friends' recipes in the shared frame, which gets the page
 * indexes and the way back, while the content's button gets the way on.
 */
import { pageHowToSeeFriendsRecipesFallback } from '#/assets/images';

import { EducationFrame, type EducationPageProps } from './EducationFrame';
import { OnboardingHowToContent } from './OnboardingHowToContent';

export const PageHowToSeeFriendsRecipes = ({ onNextPress, ...frame }: EducationPageProps) => (
  <EducationFrame {...frame}>
    <OnboardingHowToContent
      titleKey="AppOnboarding.Pages.HowToSeeFriendsRecipes.Title"
      buttonKey="AppOnboarding.Pages.HowToSeeFriendsRecipes.ButtonNext"
      imageSource={pageHowToSeeFriendsRecipesFallback}
      onNextPress={onNextPress}
    />
  </EducationFrame>
);
