/*
 * Shows a modal about the cost card and notes in the user's preferences that it needn't come
 * again. useOneTimeEducationModal decides on visibility from the flags given here, while this
 * component supplies the analytics, the saving and the texts. The main button also publishes an
 * event that asks for a scroll to the cost card of this recipe.
 */
import { useIsFocused } from '@react-navigation/native';

import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { reduceCostEducation } from '#/assets/images';
import { updateUserPreferences, useAuth, usePreferences } from '#/features/accounts';
import { NewFeatureEducationModal, useOneTimeEducationModal } from '#/features/plates';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { afterInteractions } from '#/platform/screen/interactions';

const logger = createLogger({ screen: 'RecipePreviewNested' });

/** Introduces the cost card, once for each person. */
export function ReduceCostEducation({
  recipeId,
  isEnabled,
}: {
  recipeId: string;
  isEnabled: boolean;
}) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // Undefined without a signed-in user. The modal is then disabled, as there would be no one to
  // save the preference for.
  const userId = useAuth().user?.uid;
  const { userPreferences, isLoading } = usePreferences();
  const event = { recipe_id: recipeId };

  const education = useOneTimeEducationModal({
    isEnabled: isEnabled && userId !== undefined,
    isHidden: userPreferences.hideReduceRecipeCostEducationModal,
    arePreferencesLoading: isLoading,
    isFocused,
    onShow: () => trackEvent('reduce_recipe_cost_education_modal_shown', event),
    // Nobody waits for this write. A failure ends in a logged warning instead of an unhandled
    // rejection.
    onPersist() {
      if (!userId) return;
      updateUserPreferences(
        userId,
        { hideReduceRecipeCostEducationModal: true },
        { mayWait: true },
      ).catch((error) =>
        logger.warn('persistHideReduceRecipeCostEducationModal: updateUserPreferences failed', {
          error,
        }),
      );
    },
  });

  // Closing reports its own event and doesn't pass through handleCta, so dismissals and taps on
  // the main button can be counted apart.
  function close() {
    trackEvent('reduce_recipe_cost_education_modal_dismissed', event);
    education.dismiss();
  }
  const tryIt = () =>
    education.handleCta(() => {
      trackEvent('reduce_recipe_cost_education_modal_cta_tapped', event);
      // Handed to afterInteractions rather than published right in the tap. The recipe id lets a
      // listener tell whether its own recipe is meant.
      afterInteractions(() => eventBus.publishEventScrollToRecipeCost({ recipeId }));
    });

  return (
    <NewFeatureEducationModal
      isVisible={education.isVisible}
      onClose={close}
      title={t('RecipePreviewScreen.ReduceRecipeCostEducation.Title')}
      subtitle={t('RecipePreviewScreen.ReduceRecipeCostEducation.Subtitle')}
      backgroundImage={reduceCostEducation}
      primaryButtonText={t('RecipePreviewScreen.ReduceRecipeCostEducation.CtaTryItNow')}
      primaryButtonAction={tryIt}
      isFullScreen={false}
    />
  );
}
