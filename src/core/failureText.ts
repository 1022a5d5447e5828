import { t } from '#/i18n';

import { isConnectionFailure } from './backend/errors';
import { RequestFailure } from './http/requestFailure';

/** What a person is told of a failure: that it was the connection, or else `otherwise`. */
export const failureText = (error: unknown, otherwise: string): string =>
  isConnectionFailure(error) ? t('ErrorMessages.RecipeImport.networkError') : otherwise;

/** The same, with the back end's reason where it gives one: not for a failure of its own. */
export const reasonText = (error: unknown, otherwise: string): string => {
  const isRefusal = error instanceof RequestFailure && Number(error.status) < 500;
  return failureText(error, (isRefusal && error.message) || otherwise);
};
