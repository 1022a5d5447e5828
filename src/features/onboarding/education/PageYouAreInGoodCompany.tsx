/*
 * Fills the full-screen layout with one picture and its translated words; both handlers pass
 * through the spread untouched, so the caller alone decides where the page leads.
 */
import { onboardingYouAreInGoodCompany } from '#/assets/images';
import { useTranslation } from '#/i18n';

import { FullScreenEducation } from './FullScreenEducation';

type Props = { onBackPress: () => void; onNextPress: () => void };

export function PageYouAreInGoodCompany(steps: Props) {
  const { t } = useTranslation();
  return (
    <FullScreenEducation
      {...steps}
      title={t('AppOnboarding.Pages.YouAreInGoodCompany.Title')}
      subtitle={t('AppOnboarding.Pages.YouAreInGoodCompany.Subtitle')}
      buttonText={t('AppOnboarding.Pages.YouAreInGoodCompany.ButtonNext')}
      imageSource={onboardingYouAreInGoodCompany}
    />
  );
}
