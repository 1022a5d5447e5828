import { t } from '#/i18n';

import { isConnectionFailure } from './backend/errors';

/** What a person is told of a failure: that it was the connection, or else `otherwise`. */
export const failureText = (error: unknown, otherwise: string): string =>
  isConnectionFailure(error) ? t('ErrorMessages.RecipeImport.networkError') : otherwise;
