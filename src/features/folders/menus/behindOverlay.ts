import { eventBus } from '#/app/events';
import { withPatience } from '#/core/backend/withPatience';
import { showTryLaterModal } from '#/core/errorModal';
import { createLogger } from '#/platform/logger';

/** Deleting takes several requests in a row. */
const LIMIT_MS = 20_000;

const logger = createLogger({ module: 'behindOverlay' });

/** Covers the screen while something is deleted, shows a failure, and tells whether it was done. */
export async function behindOverlay(title: string, work: () => Promise<unknown>): Promise<boolean> {
  eventBus.publishEventLoadingScreenShown({ title });
  try {
    await withPatience(work(), LIMIT_MS);
    return true;
  } catch (error) {
    logger.error('Deleting failed', { title, error });
    showTryLaterModal(error);
    return false;
  } finally {
    eventBus.publishEventLoadingScreenDismissed();
  }
}
