import { type ApiRoutes, serverTime } from '../types';

const LONGEST_REASON = 500;

export const accountRoutes: ApiRoutes = {
  'POST /delete_account': ({ caller, body, services: { accounts, store } }) => {
    const given = typeof body.reason === 'string' ? body.reason.trim() : '';
    const reason = given.slice(0, LONGEST_REASON) || 'No reason provided';
    accounts.delete(caller.uid);
    // It tells why somebody left, and no longer who.
    store.add('deletions', { reason, created_at: serverTime() });
    return { success: true };
  },
};
