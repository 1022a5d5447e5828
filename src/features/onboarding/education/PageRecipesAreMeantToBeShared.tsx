/*
 * Fills the full-screen layout with a picture and translated words about sharing recipes, and lets
 * the caller replace the subtitle.
 */
import { onboardingRecipesAreMeantToBeShared } from '#/assets/images';
import { useTranslation } from '#/i18n';

import { FullScreenEducation } from './FullScreenEducation';

type Props = {
  /** Also when it is empty. */
  subtitleOverride?: string;
  onBackPress: () => void;
  onNextPress: () => void;
};

export function PageRecipesAreMeantToBeShared({ subtitleOverride, ...steps }: Props) {
  const { t } = useTranslation();
  // Only undefined brings the usual subtitle. With || in place of ??, an empty override would
  // bring it back too.
  return (
    <FullScreenEducation
      {...steps}
      title={t('AppOnboarding.Pages.RecipesAreMeantToBeShared.Title')}
      subtitle={subtitleOverride ?? t('AppOnboarding.Pages.RecipesAreMeantToBeShared.Subtitle')}
      buttonText={t('AppOnboarding.Pages.RecipesAreMeantToBeShared.ButtonShowMeHow')}
      imageSource={onboardingRecipesAreMeantToBeShared}
    />
  );
}
