/*
 * Keeps the token and session id for leaving an impersonation in the device's secure store, each
 * under its own key.
 */
import { deleteSecret, getSecret, setSecret } from '#/platform/device/secureStore';

/** The administrator's way back out of a session. */
export const IMPERSONATION_STORAGE_KEYS = {
  restoreToken: 'impersonation_admin_restore_token',
  sessionId: 'impersonation_session_id',
} as const;

const { restoreToken, sessionId } = IMPERSONATION_STORAGE_KEYS;

/**
 * Writes one after the other, so a failure in between can leave the token without its id.
 */
export async function storeRestoreState(state: { restoreToken: string; sessionId: string }) {
  await setSecret(restoreToken, state.restoreToken);
  await setSecret(sessionId, state.sessionId);
}

export async function readRestoreState() {
  return { restoreToken: await getSecret(restoreToken), sessionId: await getSecret(sessionId) };
}

export async function clearRestoreState() {
  await deleteSecret(restoreToken);
  await deleteSecret(sessionId);
}
