import { showSimpleErrorModal } from '#/core/errorModal';
import { failureText } from '#/core/failureText';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ screen: 'GroceryListScreen' });

/** Every failure that the person must see. */
export function handleError(error: unknown, message?: string): void {
  logger.error('Error:', { error, message });
  showSimpleErrorModal({
    title: t('GlobalErrorModalText.GeneralError.title'),
    message: message ?? failureText(error, t('GlobalErrorModalText.GeneralError.body')),
  });
}
