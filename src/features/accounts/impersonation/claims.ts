import type { AuthClaims } from '../auth/authTypes';

export interface ImpersonationSession {
  isImpersonating: boolean;
  impersonationAdminUid: string | undefined;
  impersonationSessionId: string | undefined;
}

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

export function getImpersonationSessionFromClaims(claims: AuthClaims | null): ImpersonationSession {
  return {
    isImpersonating: claims?.is_impersonation === true,
    impersonationAdminUid: textOrNothing(claims?.impersonation_admin_uid),
    impersonationSessionId: textOrNothing(claims?.impersonation_session_id),
  };
}
