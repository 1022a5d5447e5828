import { FetchProvider } from '@firebase/auth/internal';
import type { Auth } from 'firebase/auth';

import { fetchWithin, readWhole } from './fetchWithin';

/** The SDK's own limit, which ends with an answer's head. */
const LIMIT_MS = 60_000;
const LIMIT_AT_START_MS = 4000;

/**
 * To restore a session the SDK asks the service, for up to a minute, and signs the person out when
 * that is out of order. Until it is done, both count as having no connection.
 */
export function keepsSession(auth: Auth): Auth {
  let isRestoring = true;
  void auth.authStateReady().finally(() => {
    isRestoring = false;
  });
  FetchProvider.initialize(async (address, options) => {
    const isAtStart = isRestoring;
    const ms = isAtStart ? LIMIT_AT_START_MS : LIMIT_MS;
    const answer = await fetchWithin(ms, String(address), readWhole, options);
    if (isAtStart && answer.status >= 500) throw new TypeError('The service is out of order.');
    return answer;
  });
  return auth;
}
