import { type ApiRoutes, serverTime } from '../types';

export const accountRoutes: ApiRoutes = {
  'POST /delete_account': ({ caller, body, services: { accounts, store } }) => {
    const reason =
      typeof body.reason === 'string' && body.reason ? body.reason : 'No reason provided';
    accounts.delete(caller.uid);
    // It tells why somebody left, and no longer who.
    store.add('deletions', { reason, created_at: serverTime() });
    return { success: true };
  },
};
