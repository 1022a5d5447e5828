import { FetchProvider } from '@firebase/auth/internal';
import type { Auth } from 'firebase/auth';

const PATIENCE_MS = 4000;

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
    if (!isRestoring) return fetch(address, options);
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), PATIENCE_MS);
    try {
      const answer = await fetch(address, { ...options, signal: limit.signal });
      if (answer.status >= 500) throw new TypeError('The service is out of order.');
      return answer;
    } finally {
      clearTimeout(timer);
    }
  });
  return auth;
}
