/*
 * Reads from a token's claims whether the session is an impersonation, and whose. The claims are
 * looked up by the keys below and checked for their type, so a malformed value comes out as
 * absent.
 */
import type { AuthClaims } from '../auth/authTypes';

/** What the back end writes into the token of a session. */
export const IMPERSONATION_CLAIM_KEYS = {
  isImpersonation: 'is_impersonation',
  adminUid: 'impersonation_admin_uid',
  sessionId: 'impersonation_session_id',
  startedAt: 'impersonation_started_at',
} as const;

export interface ImpersonationSession {
  isImpersonating: boolean;
  impersonationAdminUid: string | undefined;
  impersonationSessionId: string | undefined;
}

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * Only the boolean true counts, not 'true' or 1. Null claims give a session that isn't
 * impersonating, with both ids undefined.
 */
export function getImpersonationSessionFromClaims(claims: AuthClaims | null): ImpersonationSession {
  const { isImpersonation, adminUid, sessionId } = IMPERSONATION_CLAIM_KEYS;
  return {
    isImpersonating: claims?.[isImpersonation] === true,
    impersonationAdminUid: textOrNothing(claims?.[adminUid]),
    impersonationSessionId: textOrNothing(claims?.[sessionId]),
  };
}

export function useImpersonationSession(claims: AuthClaims | null): ImpersonationSession {
  return getImpersonationSessionFromClaims(claims);
}
