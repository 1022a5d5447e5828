import { getDocument } from './documents';
import { FirebaseServices } from './services';

/** Fails without a connection, where a write would be kept and happen some time later. */
export const reachServer = () =>
  getDocument(`users/${FirebaseServices.auth.currentUser?.uid}/recipes`, 'any', {
    fromServer: true,
  });
