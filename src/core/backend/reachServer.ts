import { disableNetwork, enableNetwork } from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { hasLostConnection } from './connection';
import { getDocument } from './documents';
import { isConnectionFailure } from './errors';
import { FirebaseServices } from './services';

const PAUSE_MS = 500;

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
  let isOver = false;
  try {
    await withTimeLimit(askAgain(() => isOver));
    hasFailed = false;
  } catch (error) {
    hasFailed = isConnectionFailure(error);
    // What else waits for an answer over a dead line would wait for ever.
    if (hasFailed) void connectAnew();
    throw error;
  } finally {
    isOver = true;
  }
}

/** A connection that has just come back, or changes from Wi-Fi to mobile, breaks off once more. */
async function askAgain(isOver: () => boolean, attempts = 3): Promise<void> {
  try {
    await ask();
  } catch (error) {
    if (attempts === 1 || !isConnectionFailure(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    // To connect anew now would break off what has been asked since.
    if (isOver()) throw error;
    hasFailed = true;
    await askAgain(isOver, attempts - 1);
  }
}

async function ask(): Promise<void> {
  // After a loss the store waits longer and longer before it tries again, and until then says no at
  // once. Whoever presses a button wants it to try now.
  if (hasFailed || hasLostConnection()) await connectAnew();
  const { currentUser } = FirebaseServices.auth;
  await getDocument(`users/${currentUser?.uid}/recipes`, 'any', { fromServer: true });
}

async function connectAnew(): Promise<void> {
  const { firestore } = FirebaseServices;
  await disableNetwork(firestore);
  await enableNetwork(firestore);
}
