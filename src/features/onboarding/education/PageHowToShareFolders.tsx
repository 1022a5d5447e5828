/*
 * Shows a picture and a title about sharing folders in the shared frame; the frame handles going
 * back, and the button in the content handles going on.
 */
import { pageHowToShareFoldersFallback } from '#/assets/images';

import { EducationFrame, type EducationPageProps } from './EducationFrame';
import { OnboardingHowToContent } from './OnboardingHowToContent';

export const PageHowToShareFolders = ({ onNextPress, ...frame }: EducationPageProps) => (
  <EducationFrame {...frame}>
    <OnboardingHowToContent
      titleKey="AppOnboarding.Pages.HowToShareFolders.Title"
      buttonKey="AppOnboarding.Pages.HowToShareFolders.ButtonNext"
      imageSource={pageHowToShareFoldersFallback}
      onNextPress={onNextPress}
    />
  </EducationFrame>
);
