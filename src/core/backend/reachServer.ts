import { withTimeLimit } from '#/core/async/timeLimit';
import { getDocument } from './documents';
import { FirebaseServices } from './services';

/**
 * Fails soon without a connection, where a write would be kept and happen some time later, and an
 * upload or a long request be waited for.
 */
export const reachServer = async () => {
  const { currentUser } = FirebaseServices.auth;
  await withTimeLimit(
    getDocument(`users/${currentUser?.uid}/recipes`, 'any', { fromServer: true }),
  );
};
