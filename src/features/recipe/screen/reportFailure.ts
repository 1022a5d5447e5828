import { TimeLimitError } from '#/core/async/timeLimit';
import { showSimpleErrorModal } from '#/core/errorModal';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'RecipePreviewNested' });

export const isOffline = (error: unknown) =>
  (error as { code?: unknown } | undefined)?.code === 'unavailable';

/** Logs what failed and tells the person to try again later. */
export function reportFailure(action: string, error?: unknown): void {
  logger.error('Action on the recipe screen failed', { action, error });
  showSimpleErrorModal({
    title: t('GeneralErrorModal.title'),
    message: t(
      isOffline(error) || error instanceof TimeLimitError
        ? 'ErrorMessages.RecipeImport.networkError'
        : 'GeneralErrorModal.body',
    ),
  });
}
