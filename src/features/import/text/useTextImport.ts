import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { resetRoutesToHome } from '#/app/navigationRef';
import { showErrorModal } from '#/core/errorModal';
import type { HttpApiResult } from '#/core/http/httpApi';
import { explain, processRecipeNote } from '#/core/recipes/processing';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';

export const MOST_CHARACTERS = 5000;

const logger = createLogger({ screen: 'ImportNote' });

/** Hands a text over as it is, and leads home once the back end has taken it. */
export function useTextImport(text: string) {
  const { t } = useTranslation();

  const refuse = (problem: 'emptyText' | 'textTooLong') =>
    showErrorModal({
      title: t(`ImportNote.validation.${problem}.title`),
      message: t(`ImportNote.validation.${problem}.message`, {
        maxCharacters: MOST_CHARACTERS,
        currentLength: text.length,
      }),
      primaryText: t(`ImportNote.validation.${problem}.buttonText`),
    });
  const offerRetry = (message: string) =>
    showErrorModal({
      title: t('ErrorMessages.RecipeImport.title'),
      message,
      onPrimary: () => void handleImportPress(),
    });

  async function handleImportPress() {
    if (text.length === 0) return refuse('emptyText');
    if (text.length > MOST_CHARACTERS) return refuse('textTooLong');

    eventBus.publishEventRecipeImportLoadingScreenShown();
    let answer: HttpApiResult;
    try {
      answer = await processRecipeNote(text);
    } catch (error) {
      logger.error('Text import failed', { error });
      eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
      return offerRetry(t('ErrorMessages.RecipeImport.networkError'));
    }
    eventBus.publishEventRecipeImportLoadingScreenDismissed();
    const { success, message, error, userKitchenRecipeDocUid } = answer;
    if (success !== true) {
      return offerRetry(explain(message || error, t('ErrorMessages.RecipeImport.failedToProcess')));
    }
    trackRecipeManagementFeatureComplete(FeatureName.RECIPE_ADD_TEXT);
    if (typeof userKitchenRecipeDocUid === 'string') {
      eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
    }
    resetRoutesToHome();
  }
  return handleImportPress;
}
