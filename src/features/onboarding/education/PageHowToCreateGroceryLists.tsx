/*
 * Shows a picture and a title about grocery lists in the shared frame; onNextPress is split off
 * for the button in the content, and the other props go to the frame.
 */
import { pageHowToCreateGroceryListsFallback } from '#/assets/images';

import { EducationFrame, type EducationPageProps } from './EducationFrame';
import { OnboardingHowToContent } from './OnboardingHowToContent';

export const PageHowToCreateGroceryLists = ({ onNextPress, ...frame }: EducationPageProps) => (
  <EducationFrame {...frame}>
    <OnboardingHowToContent
      titleKey="AppOnboarding.Pages.HowToCreateGroceryLists.Title"
      buttonKey="AppOnboarding.Pages.HowToCreateGroceryLists.ButtonNext"
      imageSource={pageHowToCreateGroceryListsFallback}
      onNextPress={onNextPress}
    />
  </EducationFrame>
);
