import { eventBus } from '#/app/events';
import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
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

/** False once somebody else is signed in, or nobody: what is sent now would be made theirs. */
export type IsStillThere = () => boolean;

const logger = createLogger({ module: 'useRecipeImport' });

/**
 * Shows the overlay while an import is sent, and offers to try again for as long as that fails.
 * Undefined when the person gives up or signs out.
 */
export async function untilTaken(
  send: (isStillThere: IsStillThere) => Promise<string | undefined>,
): Promise<Taken | undefined> {
  const isStillThere = rememberPerson();
  do {
    eventBus.publishEventRecipeImportLoadingScreenShown();
    try {
      await reachServer();
      const entry = isStillThere() ? await send(isStillThere) : undefined;
      eventBus.publishEventRecipeImportLoadingScreenDismissed();
      return isStillThere() ? { entry } : undefined;
    } catch (error) {
      logger.error('Recipe import error', { error });
      eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
      if (!isStillThere() || !(await offerToTryAgain(error))) return undefined;
    }
  } while (isStillThere());
  return undefined;
}

function rememberPerson(): IsStillThere {
  const { auth } = FirebaseServices;
  const uid = auth.currentUser?.uid;
  // Right after the start the sign-in may not have been restored yet.
  return () => uid === undefined || auth.currentUser?.uid === uid;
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
