import { randomUUID } from 'node:crypto';
import { ApiError, type ApiRoutes, type Caller, type Services, serverTime } from '../types';
import { idIn } from './input';

export const impersonationRoutes: ApiRoutes = {
  'POST /impersonation/start': ({ caller, body, services }) => {
    if (!mayActAsOthers(caller)) {
      throw new ApiError(403, 'Only super administrators can act as another user.');
    }
    const target = findUser(body.target, services);
    if (target.uid === caller.uid) throw new ApiError(400, 'You cannot impersonate yourself.');
    const sessionId = randomUUID();
    services.store.set(`impersonation_sessions/${sessionId}`, {
      admin_uid: caller.uid,
      target_uid: target.uid,
      platform: String(body.platform ?? ''),
      reason: typeof body.reason === 'string' ? body.reason : null,
      started_at: serverTime(),
      ended_at: null,
    });
    const token = services.accounts.customToken(target.uid, {
      is_impersonation: true,
      impersonation_admin_uid: caller.uid,
      impersonation_session_id: sessionId,
      impersonation_started_at: services.now().toISOString(),
    });
    return {
      success: true,
      token,
      adminRestoreToken: services.accounts.customToken(caller.uid),
      sessionId,
    };
  },

  'POST /impersonation/stop': ({ caller, body, services: { store } }) => {
    // The session itself speaks through its token; its administrator names it.
    const id = caller.claims.impersonation_session_id ?? idIn(body, 'sessionId');
    const session = store.get(`impersonation_sessions/${id}`);
    const isTheirs = caller.claims.is_impersonation || session?.fields.admin_uid === caller.uid;
    if (!session || !isTheirs) throw new ApiError(404, 'There is no such impersonation session.');
    store.update(session.path, { ended_at: serverTime() });
    return { success: true };
  },
};

const mayActAsOthers = ({ claims }: Pick<Caller, 'claims'>) => claims.adminRole === 'super_admin';

/** Such a session ends when it is stopped, and with its administrator's right to it. */
export function hasImpersonationEnded(
  claims: Caller['claims'],
  { store, accounts }: Services,
): boolean {
  const id = claims.impersonation_session_id;
  if (!id) return false;
  const session = store.get(`impersonation_sessions/${id}`)?.fields;
  const administrator = accounts.get(String(session?.admin_uid));
  const goesOn = !session?.ended_at && administrator && !administrator.disabled;
  return !goesOn || !mayActAsOthers(administrator);
}

function findUser(target: unknown, { accounts, store }: Services) {
  const name = typeof target === 'string' ? target.trim() : '';
  if (!name)
    throw new ApiError(400, 'Say whom to act as: an e-mail address, a username or a user id.');
  const named = store.query({
    from: 'users',
    where: [['username', '==', name.toLowerCase()]],
    limit: 1,
  })[0];
  const user = accounts.get(name) ?? accounts.byEmail(name) ?? (named && accounts.get(named.id));
  if (!user) throw new ApiError(404, 'User not found');
  if (user.disabled) throw new ApiError(409, 'This account is disabled.');
  return user;
}
