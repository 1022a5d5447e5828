/*
 * Shows a picture about saving money in the shared frame, with a subtitle below the title and the
 * gradient form of the button; going on belongs to the content, the rest to the frame.
 */
import { pageMoneySavingWithTavo } from '#/assets/images';

import { EducationFrame, type EducationPageProps } from './EducationFrame';
import { OnboardingHowToContent } from './OnboardingHowToContent';

export const PageMoneySavingWithTavo = ({ onNextPress, ...frame }: EducationPageProps) => (
  <EducationFrame {...frame}>
    <OnboardingHowToContent
      titleKey="AppOnboarding.Pages.MoneySavingwithTavo.Title"
      subtitleKey="AppOnboarding.Pages.MoneySavingwithTavo.Subtitle"
      buttonKey="AppOnboarding.Pages.MoneySavingwithTavo.ButtonNext"
      imageSource={pageMoneySavingWithTavo}
      isGradientButton
      onNextPress={onNextPress}
    />
  </EducationFrame>
);
