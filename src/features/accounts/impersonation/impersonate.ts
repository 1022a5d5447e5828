import { resetRoutesToHome } from '#/app/navigationRef';
import { FirebaseServices } from '#/core/backend/services';
import { createLogger } from '#/platform/logger';
import type { AuthClaims, ImpersonationStart } from '../auth/authTypes';
import { getImpersonationSessionFromClaims } from './claims';
import { requestImpersonationToken, stopImpersonation } from './requests';
import { clearRestoreState, readRestoreState, storeRestoreState } from './restoreState';

type SignInWithToken = (customToken: string) => Promise<unknown>;

const FAILED_START = 'Failed to start impersonation';

const logger = createLogger({ context: 'AuthProvider' });

/** Signs the super administrator in as the target; the way back is kept in the secure store. */
export async function startImpersonation(
  request: { target: string; reason?: string },
  signIn: SignInWithToken,
): Promise<ImpersonationStart> {
  const adminUid = FirebaseServices.auth.currentUser?.uid;
  let sessionId: string | undefined;
  try {
    const session = await requestImpersonationToken({ ...request, platform: 'mobile' });
    ({ sessionId } = session);
    await storeRestoreState({ restoreToken: session.adminRestoreToken, sessionId });
    await signIn(session.token);
    resetRoutesToHome();
    return { success: true };
  } catch (failure) {
    logger.errorNoReport(FAILED_START, { error: failure, happensIn: 'startImpersonation' });
    // Once signed in as the target, the administrator still needs the way back.
    if (sessionId && FirebaseServices.auth.currentUser?.uid === adminUid) {
      await stopImpersonation(sessionId).catch(warnOfOpenSession);
      await clearRestoreState();
    }
    return { success: false, error: (failure as Error).message || FAILED_START };
  }
}

/** Signs the administrator back in. False when the way back is lost: then only log-out helps. */
export async function endImpersonation(
  claims: AuthClaims | null,
  signIn: SignInWithToken,
): Promise<boolean> {
  try {
    const stored = await readRestoreState();
    const sessionId = stored.sessionId || sessionIdOf(claims);
    if (!sessionId || !stored.restoreToken) {
      await clearRestoreState();
      return false;
    }
    await stopImpersonation(sessionId).catch(warnOfOpenSession);
    await signIn(stored.restoreToken);
    // Not before: without a connection it takes a second try.
    await clearRestoreState();
    resetRoutesToHome();
    return true;
  } catch (error) {
    logger.errorNoReport('Failed to end impersonation', { error, happensIn: 'endImpersonation' });
    return false;
  }
}

/** Before signing out: ends a running session, and leaves no way back on the device. */
export async function leaveImpersonation(claims: AuthClaims | null): Promise<void> {
  try {
    if (!getImpersonationSessionFromClaims(claims).isImpersonating) return;
    const sessionId = (await readRestoreState()).sessionId || sessionIdOf(claims);
    if (sessionId) await stopImpersonation(sessionId).catch(warnOfOpenSession);
  } finally {
    await clearRestoreState();
  }
}

/** It ends by itself in time, and nobody is kept in it. */
const warnOfOpenSession = (error: unknown) =>
  logger.warn('Failed to stop impersonation session cleanly', { error });

const sessionIdOf = (claims: AuthClaims | null) =>
  getImpersonationSessionFromClaims(claims).impersonationSessionId;
