/*
 * Shows a modal about plates when useOneTimeEducationModal says so. That hook gets the stored
 * preference, its loading state and the screen's focus, and gives back the visibility and the ways
 * to close. The preference is written through onPersist, and events are tracked for showing,
 * tapping the button and dismissing.
 */
import { trackEvent } from '#/analytics/track';
import { yourPlatesEducation } from '#/assets/images';
import { updateUserPreferences, usePreferences } from '#/features/accounts';
import { NewFeatureEducationModal, useOneTimeEducationModal } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'ProfileScreen' });

type Props = { userId: string; isFocused: boolean; onTry: () => void };

/** Introduces plates, the first time that the profile shows. */
export function PlatesEducation({ userId, isFocused, onTry }: Props) {
  const { t } = useTranslation();
  const { userPreferences, isLoading } = usePreferences();
  // Only an explicit true hides the modal, so a person without a stored preference counts as not
  // having seen it.
  const { isVisible, dismiss, handleCta } = useOneTimeEducationModal({
    isEnabled: true,
    isHidden: userPreferences.hideProfilePlatesEducationModal === true,
    arePreferencesLoading: isLoading,
    isFocused,
    onShow: () => trackEvent('plates_education_modal_shown'),
    onPersist() {
      if (!userId) return;
      // The write isn't awaited, and a failure is only logged, so it doesn't hold up the modal.
      updateUserPreferences(
        userId,
        { hideProfilePlatesEducationModal: true },
        { mayWait: true },
      ).catch((error) =>
        logger.warn('persistHideProfilePlatesEducationModal: updateUserPreferences failed', {
          error,
        }),
      );
    },
  });

  if (!isVisible) return null;
  return (
    <NewFeatureEducationModal
      isVisible
      isFullScreen={false}
      backgroundImage={yourPlatesEducation}
      title={t('Settings.ProfileCard.ProfileTabs.PlatesTab.NewFeatureEducation.Title')}
      subtitle={t('Settings.ProfileCard.ProfileTabs.PlatesTab.NewFeatureEducation.Subtitle')}
      primaryButtonText={t(
        'Settings.ProfileCard.ProfileTabs.PlatesTab.NewFeatureEducation.CtaButton',
      )}
      primaryButtonAction={() =>
        handleCta(() => {
          // The button has its own event; the dismissed event belongs to onClose alone.
          onTry();
          trackEvent('plates_education_modal_cta_tapped');
        })
      }
      onClose={() => {
        trackEvent('plates_education_modal_dismissed');
        dismiss();
      }}
    />
  );
}
