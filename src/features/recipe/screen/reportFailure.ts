/*
 * Turns a failure on the recipe screen into a log entry and a modal, chosen by the error's code:
 * 'not-found' says that the recipe is gone, everything else asks to try later.
 */
import { showSimpleErrorModal, showTryLaterModal } from '#/core/errorModal';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'RecipePreviewNested' });

/**
 * Takes whatever was thrown. Null, undefined and errors without a code all give undefined, which
 * matches no known code, so reportFailure falls through to the try-later modal.
 */
const codeOf = (error: unknown) => (error as { code?: unknown } | undefined)?.code;

export const isOffline = (error: unknown) => codeOf(error) === 'unavailable';

export const showRecipeNotFound = () =>
  showSimpleErrorModal({
    title: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Title'),
    message: t('RecipePreviewScreen.ErrorModals.RecipeNotFound.Message'),
  });

/** Logs what failed and tells the person to try again later, unless the recipe is gone. */
export function reportFailure(action: string, error?: unknown): void {
  logger.error('Action on the recipe screen failed', { action, error });
  if (codeOf(error) === 'not-found') showRecipeNotFound();
  else showTryLaterModal(error);
}
