import { FetchProvider } from '@firebase/auth/internal';
import type { Auth, Persistence } from 'firebase/auth';

import { createLogger } from '../logger';
import { fetchWithin, readWhole } from './fetchWithin';

const logger = createLogger({ module: 'authAtStart' });

/** The SDK's own limit, which ends with an answer's head. */
const LIMIT_MS = 60_000;
const LIMIT_AT_START_MS = 4000;

/** What the service says of a person or their session. Any other refusal is about the service. */
const IS_OVER = /USER_DISABLED|USER_NOT_FOUND|TOKEN_EXPIRED|INVALID_(ID|REFRESH)_TOKEN/;

/**
 * To restore a session the SDK asks the service, for up to a minute, and signs the person out when
 * that refuses to answer. Until it is done, both count as having no connection.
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
    if (isAtStart && !answer.ok && !IS_OVER.test(await answer.clone().text()))
      throw new TypeError('The service is out of order.');
    return answer;
  });
  return auth;
}

/** What the SDK asks of a storage. */
export type SessionStorage = {
  _get(key: string): Promise<unknown>;
  _set(key: string, session: object): Promise<void>;
  _remove(key: string): Promise<void>;
};

let isUnread = false;

/** Whether somebody may be signed in of whom this start knows nothing. */
export const isSessionUnread = (): boolean => isUnread;

/**
 * The SDK would end a session that can't be written down, as when the device is full, and erase one
 * that can't be read.
 */
export function lenient(storage: Persistence): Persistence {
  const Base = storage as unknown as new () => SessionStorage;
  isUnread = true;
  class Lenient extends Base {
    override async _get(key: string) {
      const session = await super._get(key);
      isUnread = false;
      return session;
    }
    override async _set(key: string, session: object) {
      isUnread = false;
      await super._set(key, session).catch((error) => {
        logger.warn('The session is not kept', { error });
      });
    }
    override async _remove(key: string) {
      if (!isUnread) await super._remove(key);
    }
  }
  return Lenient as unknown as Persistence;
}
