import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { reachServer } from '#/core/backend/reachServer';
import { showTryLaterModal } from '#/core/errorModal';
import { createLogger } from '#/platform/logger';

/** Deleting takes several requests in a row. */
const LIMIT_MS = 20_000;

const logger = createLogger({ module: 'behindOverlay' });

/** Covers the screen while something is deleted, shows a failure, and tells whether it was done. */
export async function behindOverlay(title: string, work: () => Promise<unknown>): Promise<boolean> {
  eventBus.publishEventLoadingScreenShown({ title });
  try {
    await withTimeLimit(reachServer());
    await withTimeLimit(work(), LIMIT_MS);
    return true;
  } catch (error) {
    logger.error('Deleting failed', { title, error });
    showTryLaterModal(error);
    return false;
  } finally {
    eventBus.publishEventLoadingScreenDismissed();
  }
}
