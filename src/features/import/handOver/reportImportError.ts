import { showErrorModal, showSimpleErrorModal } from '#/core/errorModal';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { LARGEST_MB, MOST, UnusablePhotos } from './photoFiles';

const logger = createLogger({ module: 'useRecipeImport' });

const TEXTS = { browser: 'BrowserError', scan: 'RecipeScanningError' } as const;

/** Promises the recipe: only for what goes wrong after the back end has taken the import. */
export function reportImportError(error: unknown, kind: keyof typeof TEXTS = 'browser'): void {
  logger.error('Recipe import error', { error });
  const texts = `GlobalErrorModal.${TEXTS[kind]}` as const;
  showErrorModal({
    title: t(`${texts}.title`),
    message: t(`${texts}.body`),
    primaryText: t(`${texts}.primaryButtonText`),
  });
}

/** For photos that can't be sent at all, so that trying again wouldn't help. */
export function reportUnusablePhotos(error: unknown, onClose?: () => void): void {
  logger.error('Image import validation failed', { error });
  showSimpleErrorModal({
    title: t('GlobalErrorModal.RecipeScanningError.title'),
    message:
      error instanceof UnusablePhotos
        ? t('ErrorMessages.RecipeImport.unusablePhotos', { most: MOST, megabytes: LARGEST_MB })
        : t('ErrorMessages.RecipeImport.failedToProcess'),
    onClose,
  });
}
