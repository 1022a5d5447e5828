/*
 * Takes the kept imports one after the other, once the person is known and at each connection, and
 * renders nothing. A delivered or refused one is forgotten; the first other failure ends the
 * sending, and the rest is put back for another time.
 */
import { useEffect } from 'react';

import { onConnected } from '#/core/backend/connection';
import { takeKeptImports } from '#/core/recipes/importKey';
import { useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { askAfterFailure, isRefusal } from './askAfterFailure';
import { type ImportRequest, rememberPerson, sendImport } from './sendImport';
import { announce } from './untilTaken';

const logger = createLogger({ component: 'KeptImports' });

/** Sends the imports that the app was closed over, as soon as there is a connection. */
export function KeptImports() {
  const uid = useAuth().user?.uid;
  useEffect(() => {
    if (!uid) return;
    void sendAll();
    return onConnected(() => void sendAll());
  }, [uid]);
  return null;
}

async function sendAll() {
  const isStillThere = rememberPerson();
  let isReached = true;
  for (const { work, forget, putBack } of await takeKeptImports<ImportRequest>()) {
    if (!isStillThere()) return;
    try {
      // Of three, where the second finds no connection, the first is forgotten, the second put
      // back, and the third put back without being sent.
      if (isReached) {
        const entries = await sendImport(work);
        if (isStillThere()) announce(entries);
      }
    } catch (error) {
      logger.warn('An import from an earlier start failed', { error });
      isReached = isRefusal(error);
      if (isReached && isStillThere()) void askAfterFailure(error);
    }
    if (isReached) void forget();
    else putBack();
  }
}
