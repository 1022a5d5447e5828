/*
 * Imports one link inside `untilTaken`, which supplies the test for whether the person is still
 * there. The start is published first, then a missing sign-in gets one pause, and `sendLink` tries
 * at most twice.
 */
import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { createLogger } from '#/platform/logger';

import { type IsStillThere, untilTaken } from './untilTaken';

const PAUSE_MS = 1500;
/**
 * `Request timed out` matches; `HTTP error! Status: 500` doesn't and is thrown at once.
 */
const TRANSIENT = /network|timed out|failed to fetch|fetch failed|unauthorized|api base url/i;

const logger = createLogger({ module: 'useRecipeImport' });

export const runLinkImport = (url: string) =>
  untilTaken(async (isStillThere) => {
    eventBus.publishEventRecipeBackgroundImportStarted();
    // Right after the start the sign-in may not have been restored yet.
    if (!FirebaseServices.auth.currentUser) {
      logger.warn('Firebase currentUser not ready, waiting before import');
      await pause();
    }
    return (await sendLink(url, isStillThere)).userKitchenRecipeDocUid;
  });

async function sendLink(url: string, isStillThere: IsStillThere) {
  try {
    return await importRecipeFromLinkAsync(url);
  } catch (error) {
    if (!(error instanceof Error && TRANSIENT.test(error.message))) throw error;
    logger.warn('Import attempt failed with transient error, retrying', { error });
    await pause();
    // Asked after the pause, as somebody else may have signed in during those 1500 ms.
    if (!isStillThere()) throw error;
    return importRecipeFromLinkAsync(url);
  }
}

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
