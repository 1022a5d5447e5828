import { disableNetwork, enableNetwork } from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { hasLostConnection } from './connection';
import { getDocument } from './documents';
import { isConnectionFailure } from './errors';
import { FirebaseServices } from './services';

const PAUSE_MS = 500;

/** What has just come back, or changes from Wi-Fi to mobile, often breaks off once more. */
const SHAKY_MS = 5000;

let hasFailed = false;
let shakyUntil = 0;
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
    if (hasFailed) shakyUntil = Date.now() + SHAKY_MS;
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
  // once, or nothing. Whoever presses a button wants it to try now.
  if (hasFailed || Date.now() < shakyUntil || hasLostConnection()) await connectAnew();
  const { currentUser } = FirebaseServices.auth;
  await getDocument(`users/${currentUser?.uid}/recipes`, 'any', { fromServer: true });
}

async function connectAnew(): Promise<void> {
  const { firestore } = FirebaseServices;
  await disableNetwork(firestore);
  await enableNetwork(firestore);
}
