import type { User } from 'firebase/auth';
import type { AuthClaims } from './authTypes';

/** What the session's last token said, even when that has run out and can't be renewed just now. */
export function lastClaimsOf(user: User): AuthClaims {
  const { stsTokenManager } = user.toJSON() as { stsTokenManager?: { accessToken?: string } };
  const [, payload = ''] = stsTokenManager?.accessToken?.split('.') ?? [];
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
}
