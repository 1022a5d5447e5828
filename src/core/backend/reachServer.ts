import { disableNetwork, enableNetwork } from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { hasLostConnection } from './connection';
import { getDocument } from './documents';
import { isConnectionFailure } from './errors';
import { FirebaseServices } from './services';

let hasFailed = false;
let asking: Promise<void> | undefined;

/**
 * Fails soon without a connection, where a write would be kept and happen some time later, and an
 * upload or a long request be waited for.
 */
export function reachServer(): Promise<void> {
  // A second question beside the first would cut it off by connecting anew.
  asking ??= reach().finally(() => {
    asking = undefined;
  });
  return asking;
}

async function reach(): Promise<void> {
  try {
    await withTimeLimit(ask());
    hasFailed = false;
  } catch (error) {
    hasFailed = isConnectionFailure(error);
    throw error;
  }
}

async function ask(): Promise<void> {
  const { auth, firestore } = FirebaseServices;
  if (hasFailed || hasLostConnection()) {
    // After a loss the store holds on to a dead line, or waits longer and longer before it tries
    // again and until then says no at once. Whoever presses a button wants it to try now.
    await disableNetwork(firestore);
    await enableNetwork(firestore);
  }
  await getDocument(`users/${auth.currentUser?.uid}/recipes`, 'any', { fromServer: true });
}
