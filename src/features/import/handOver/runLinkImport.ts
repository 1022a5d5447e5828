import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { createLogger } from '#/platform/logger';

const PAUSE_MS = 1500;
const TRANSIENT = /network|timed out|failed to fetch|unauthorized|api base url/i;

const logger = createLogger({ module: 'useRecipeImport' });

/** Shows the overlay until the back end has taken the link; gives the new kitchen entry. */
export async function runLinkImport(url: string): Promise<string | undefined> {
  eventBus.publishEventRecipeImportLoadingScreenShown();
  eventBus.publishEventRecipeBackgroundImportStarted();
  try {
    // Right after the start the sign-in may not have been restored yet.
    if (!FirebaseServices.auth.currentUser) {
      logger.warn('Firebase currentUser not ready, waiting before import');
      await pause();
    }
    const { userKitchenRecipeDocUid } = await sendLink(url);
    eventBus.publishEventRecipeImportLoadingScreenDismissed();
    return userKitchenRecipeDocUid;
  } catch (error) {
    eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
    throw error;
  }
}

async function sendLink(url: string) {
  try {
    return await importRecipeFromLinkAsync(url);
  } catch (error) {
    if (!(error instanceof Error && TRANSIENT.test(error.message))) throw error;
    logger.warn('Import attempt failed with transient error, retrying', { error });
    await pause();
    return importRecipeFromLinkAsync(url);
  }
}

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
