import { showTryLaterModal } from '#/core/errorModal';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'RecipePreviewNested' });

export const isOffline = (error: unknown) =>
  (error as { code?: unknown } | undefined)?.code === 'unavailable';

/** Logs what failed and tells the person to try again later. */
export function reportFailure(action: string, error?: unknown): void {
  logger.error('Action on the recipe screen failed', { action, error });
  showTryLaterModal(error);
}
