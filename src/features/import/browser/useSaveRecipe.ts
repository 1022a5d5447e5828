/*
 * Saves the recipe at `url` in one of three ways: a known id is just published, a signed-in person
 * goes through `importRecipe`, and anybody else through `importRecipeFromLinkAsync`. Each ends in
 * `finish` when it succeeds, which publishes the event before it closes the screen. `saveRecipe`
 * wraps them with the busy flag, the haptic and the log.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { showSimpleErrorModal } from '#/core/errorModal';
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { createLogger } from '#/platform/logger';

import { useRecipeImport } from '../handOver/useRecipeImport';

const recipeAddFeatureName = FeatureName.RECIPE_ADD_BROWSER;
const logger = createLogger({ screen: 'BrowserViewer' });

/** Imports the page on screen and closes the browser. A known recipe is only reported, not imported. */
export function useSaveRecipe(url: string, staticRecipeId: string | undefined) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { user, isAuthLoading } = useAuth();
  const { importRecipe } = useRecipeImport();
  const [isSaving, setIsSaving] = useState(false);

  function finish(imported: { recipeId?: string; userKitchenRecipeDocUid?: string }) {
    eventBus.publishEventRecipeImported(imported);
    // The person may have left already.
    if (navigation.isFocused()) navigation.goBack();
  }

  async function save() {
    if (staticRecipeId) {
      trackRecipeManagementFeatureComplete(recipeAddFeatureName);
      finish({ recipeId: staticRecipeId });
    } else if (isAuthLoading) {
      // Before the sign-in is settled a missing `user` doesn't mean signed out, so this stands
      // ahead of the two cases below.
      showSimpleErrorModal({
        title: t('GlobalErrorModal.GenericError.title'),
        message: t('GlobalErrorModal.GenericError.body'),
      });
    } else if (user) {
      await importRecipe({
        url,
        recipeAddFeatureName,
        // Here `finish` waits for `importRecipe` to report completion, and the feature name goes
        // along instead of being tracked here.
        onComplete: (userKitchenRecipeDocUid) => finish({ userKitchenRecipeDocUid }),
      });
    } else {
      const { userKitchenRecipeDocUid } = await importRecipeFromLinkAsync(url);
      trackRecipeManagementFeatureComplete(recipeAddFeatureName);
      finish({ userKitchenRecipeDocUid });
    }
  }

  async function saveRecipe() {
    if (isSaving) return;
    setIsSaving(true);
    triggerHaptic('medium');
    // The error ends in the log, so the flag below falls after a failure too and the person can
    // press again.
    await save().catch((error) => logger.error('Error saving recipe', { error }));
    setIsSaving(false);
  }
  return { isLoadingRecipe: isSaving, saveRecipe };
}
