import { askInErrorModal } from '#/core/errorModal';
import { failureText } from '#/core/failureText';
import { RequestFailure } from '#/core/http/requestFailure';
import { isRetryableError } from '#/core/retry';
import { t } from '#/i18n';

const isBetween = (from: number, to: number, { status = 0 }: RequestFailure) =>
  status >= from && status < to;

/** The back end won't take this import another time either. */
export const isRefusal = (error: unknown): boolean =>
  error instanceof RequestFailure && isBetween(400, 500, error) && !isRetryableError(error);

/** Says why an import failed. True when the person wants to try again, where that may help. */
export async function askAfterFailure(error: unknown): Promise<boolean> {
  const mayHelp = !isRefusal(error);
  // What the back end says of a failure of its own is nothing for people.
  const isExplained = error instanceof RequestFailure && isBetween(200, 500, error);
  const otherwise = isExplained ? error.message : t('ErrorMessages.RecipeImport.failedToProcess');
  const answer = await askInErrorModal({
    title: t('ErrorMessages.RecipeImport.title'),
    body: failureText(error, otherwise),
    primaryButtonText: t(`ErrorMessages.Buttons.${mayHelp ? 'tryAgain' : 'ok'}`),
    secondaryButtonText: mayHelp ? t('ErrorMessages.Buttons.cancel') : undefined,
  });
  return mayHelp && answer === 'primary';
}
