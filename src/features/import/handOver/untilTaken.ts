import { eventBus } from '#/app/events';
import { reachServer } from '#/core/backend/reachServer';
import { askInErrorModal } from '#/core/errorModal';
import type { HttpApiResult } from '#/core/http/httpApi';
import { explain } from '#/core/http/requestFailure';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

/** The back end has answered, and says why it doesn't take the import. */
export class ImportRefusal extends Error {
  constructor({ message, error }: HttpApiResult) {
    super(explain(message || error, t('ErrorMessages.RecipeImport.failedToProcess')));
  }
}

/** The new entry of the kitchen, the first one of several, if the back end named it. */
export type Taken = { entry: string | undefined };

const logger = createLogger({ module: 'useRecipeImport' });

/**
 * Shows the overlay while an import is sent, and offers to try again for as long as that fails.
 * Undefined when the person gives up.
 */
export async function untilTaken(
  send: () => Promise<string | undefined>,
): Promise<Taken | undefined> {
  for (;;) {
    eventBus.publishEventRecipeImportLoadingScreenShown();
    try {
      await reachServer();
      const entry = await send();
      eventBus.publishEventRecipeImportLoadingScreenDismissed();
      return { entry };
    } catch (error) {
      logger.error('Recipe import error', { error });
      eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
      if (!(await offerToTryAgain(error))) return undefined;
    }
  }
}

async function offerToTryAgain(error: unknown) {
  const isRefusal = error instanceof ImportRefusal;
  const answer = await askInErrorModal({
    title: t('ErrorMessages.RecipeImport.title'),
    body: isRefusal ? error.message : t('ErrorMessages.RecipeImport.networkError'),
    primaryButtonText: t('ErrorMessages.Buttons.tryAgain'),
    secondaryButtonText: t('ErrorMessages.Buttons.cancel'),
  });
  return answer === 'primary';
}
