import { getDocument } from '#/core/backend/documents';

/** Fails without a connection, where a write would be kept and happen some time later. */
export const reachServer = (userId: string) =>
  getDocument(`users/${userId}/recipes`, 'any', { fromServer: true });
