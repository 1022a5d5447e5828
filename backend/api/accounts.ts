import { type ApiRoutes, serverTime } from '../types';

export const accountRoutes: ApiRoutes = {
  'POST /delete_account': ({ caller, body, services: { accounts, store } }) => {
    const reason =
      typeof body.reason === 'string' && body.reason ? body.reason : 'No reason provided';
    store.add('deletions', { user_id: caller.uid, reason, created_at: serverTime() });
    accounts.delete(caller.uid);
    return { success: true };
  },
};
