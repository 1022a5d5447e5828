import type { Trigger } from '../types';

/** Administrators write roles into a document; the app and the access rules read them from the token. */
export const roleClaims: Trigger = ({ accounts, store }) => {
  store.onChange('users/{uid}/meta/roles', ({ params: { uid = '' }, before, after }) => {
    const account = accounts.get(uid);
    if (!account) return;
    const { adminRole, demo_mode: demoMode } = after?.fields ?? {};
    const claims = { ...account.claims };
    if (before?.fields.adminRole !== adminRole) claims.adminRole = adminRole ?? undefined;
    if (before?.fields.demo_mode !== demoMode) claims.demoMode = demoMode;
    accounts.setClaims(uid, claims);
  });
};
