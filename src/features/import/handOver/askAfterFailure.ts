import { askInErrorModal } from '#/core/errorModal';
import { reasonText } from '#/core/failureText';
import { RequestFailure } from '#/core/http/requestFailure';
import { isRetryableError } from '#/core/retry';
import { t } from '#/i18n';

/** The back end won't take this import another time either. */
export const isRefusal = (error: unknown): boolean =>
  error instanceof RequestFailure &&
  Math.floor(Number(error.status) / 100) === 4 &&
  !isRetryableError(error);

/** Says why an import failed. True when the person wants to try again, where that may help. */
export async function askAfterFailure(error: unknown): Promise<boolean> {
  const mayHelp = !isRefusal(error);
  const answer = await askInErrorModal({
    title: t('ErrorMessages.RecipeImport.title'),
    body: reasonText(error, t('ErrorMessages.RecipeImport.failedToProcess')),
    primaryButtonText: t(`ErrorMessages.Buttons.${mayHelp ? 'tryAgain' : 'ok'}`),
    secondaryButtonText: mayHelp ? t('ErrorMessages.Buttons.cancel') : undefined,
  });
  return mayHelp && answer === 'primary';
}
