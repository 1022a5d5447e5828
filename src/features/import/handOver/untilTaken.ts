import { eventBus } from '#/app/events';
import { reachServer } from '#/core/backend/reachServer';
import { whileImportKept } from '#/core/recipes/importKey';
import { createLogger } from '#/platform/logger';

import { askAfterFailure } from './askAfterFailure';
import { type Entry, type ImportRequest, rememberPerson, sendImport } from './sendImport';

const logger = createLogger({ module: 'useRecipeImport' });

/**
 * Shows the overlay while an import is sent, and offers to try again where that may help. Undefined
 * when the person gives up or signs out. Should the app be closed before, the next start sends it.
 */
export const untilTaken = (request: ImportRequest, onTaken?: (entries: Entry[]) => void) =>
  whileImportKept(request, async (): Promise<Entry[] | undefined> => {
    const isStillThere = rememberPerson();
    do {
      eventBus.publishEventRecipeImportLoadingScreenShown();
      try {
        await reachServer();
        const entries = isStillThere() ? await sendImport(request) : [];
        if (isStillThere()) onTaken?.(entries);
        eventBus.publishEventRecipeImportLoadingScreenDismissed();
        return isStillThere() ? entries : undefined;
      } catch (error) {
        logger.error('Recipe import error', { error });
        eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
        if (!isStillThere() || !(await askAfterFailure(error))) return undefined;
      }
    } while (isStillThere());
    return undefined;
  });

/** Tells the app of new entries of the kitchen. */
export function tellOfEntries(entries: Entry[]): void {
  for (const userKitchenRecipeDocUid of entries) {
    if (userKitchenRecipeDocUid) eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
  }
}
