import { eventBus } from '#/app/events';
import { showErrorModal } from '#/core/errorModal';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ module: 'useRecipeImport' });

const TEXTS = { browser: 'BrowserError', scan: 'RecipeScanningError' } as const;

/** Ends the overlay at once and apologises. What went wrong is only logged. */
export function reportImportError(
  error: unknown,
  kind: keyof typeof TEXTS = 'browser',
  onPrimary?: () => void,
): void {
  logger.error('Recipe import error', { error });
  eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
  const texts = `GlobalErrorModal.${TEXTS[kind]}` as const;
  showErrorModal({
    title: t(`${texts}.title`),
    message: t(`${texts}.body`),
    primaryText: t(`${texts}.primaryButtonText`),
    onPrimary,
  });
}
