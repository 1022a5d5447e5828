import {
  collection,
  disableNetwork,
  documentId,
  enableNetwork,
  getDocsFromServer,
  query,
  where,
} from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { fetchWithin, readWhole } from '#/platform/services/fetchWithin';
import { isJustAnswered, noteAnswer } from './answers';
import { isConnectionFailure, unreachable } from './errors';
import { FirebaseServices, getStoreUrl } from './services';

// A connection may die without a word, and the store wait on it for minutes. Once it has given the
// server up, it says no for a while after the connection is back. So there is one rule: what stays
// silent, or is told no, while the server answers a question connects the store anew, once.

/** Over a slow line a read takes two or three ways there and back. */
const SILENCE_MS = 2000;
/** The store may be busy with a long list, open a stream first, or ask one by one what a fling wants. */
const BUSY_MS = 4000;
const ROUNDS = 15;
/**
 * Long lists over a slow line, as after the start, are silent too, and would be broken off each time
 * by what waits behind them. So each pause that follows at once is twice as long.
 */
const FIRST_PAUSE_MS = 15_000;

/** One request may have taken a connection that died meanwhile, so others follow it. */
const PATIENCE_MS = 3000;
const QUESTIONS = 3;
const PAUSE_MS = 500;
const MOST_REPEATS = 4;
/** Between questions that nobody waits for. */
const OFFLINE_PAUSE_MS = 10_000;

/** What is asked together needs one question. */
const SHARED_MS = 500;

/**
 * `isLost`: the last question had no answer. `since` is told by the wall clock: the other one, which
 * serves for everything shorter, stands still while an Android phone sleeps.
 */
let connection = {
  since: Date.now(),
  made: Promise.resolve(),
  isLost: false,
  pauseMs: FIRST_PAUSE_MS,
};
let asked: { at: number; answer: Promise<number> } | undefined;

/**
 * Fails soon without a connection, where the store would keep a write and send it some time later.
 * Asks for what no screen follows: that the store would answer from memory.
 */
export async function reachServer(): Promise<void> {
  if (isJustAnswered()) return;
  const question = anyQuestion();
  await untilAnswered(() => getDocsFromServer(question)).catch((error) => {
    // Any answer will do, also an unfriendly one.
    if (isConnectionFailure(error)) throw error;
  });
  noteAnswer();
}

/** Finds nothing: what it found, the store would remember, and a list that is refused would show it as all. */
function anyQuestion() {
  const { auth, firestore } = FirebaseServices;
  const own = collection(firestore, `users/${auth.currentUser?.uid}/recipes`);
  return query(own, where(documentId(), '==', 'none'));
}

/** For a read that only the server may answer. */
export async function untilAnswered<Answer>(
  read: () => Promise<Answer>,
  attempt = 0,
): Promise<Answer> {
  const before = connection;
  const answer = read();
  await endSilence(answer);
  try {
    return await answer;
  } catch (error) {
    if (!isConnectionFailure(error) || attempt === MOST_REPEATS) throw error;
  }
  await askServer();
  // Connecting anew ends what was asked before, which tells nothing of the new connection.
  if (connection === before) connectAnew();
  await connection.made;
  await new Promise((resolve) => setTimeout(resolve, attempt * PAUSE_MS));
  return untilAnswered(read, attempt + 1);
}

/**
 * For any other read, with what memory holds where the server doesn't answer. Connecting anew ends
 * it with that too, so it is made once more.
 */
export async function undisturbed<Answer extends { metadata: { fromCache: boolean } }>(
  read: () => Promise<Answer>,
  recall: () => Promise<Answer>,
): Promise<Answer> {
  const before = connection;
  const reading = read();
  try {
    await endSilence(reading);
  } catch {
    return recall();
  }
  const answer = await reading.catch((error) => {
    if (connection === before) throw error;
  });
  if (answer && (connection === before || !answer.metadata.fromCache)) return answer;
  await connection.made;
  return read();
}

/** Changes arrive one after the other, so each is looked after once those before it have arrived. */
let lastArrival = Promise.resolve();

/**
 * For a change that waits for a connection by itself, however long that takes: a line that has died
 * without a word would keep it waiting for minutes after the connection is back.
 */
export function ensureArrival(change: Promise<unknown>): void {
  const { firestore } = FirebaseServices;
  lastArrival = lastArrival.then(async () => {
    while (FirebaseServices.firestore === firestore) {
      try {
        return await endSilence(change);
      } catch {
        await new Promise((resolve) => setTimeout(resolve, OFFLINE_PAUSE_MS));
      }
    }
  });
}

/** Fails where the server doesn't answer either. */
async function endSilence(answer: Promise<unknown>): Promise<void> {
  const { firestore } = FirebaseServices;
  const end = answer.then(
    () => 0,
    () => 0,
  );
  const hasEnded = (ms: number) =>
    withTimeLimit(end, ms).then(
      () => true,
      () => false,
    );
  for (let since = performance.now(); ; since = performance.now()) {
    const { isLost } = connection;
    if (await hasEnded(isLost ? 0 : SILENCE_MS)) return;
    const tookMs = await Promise.race([end, askServer()]);
    const patience = Math.max(BUSY_MS, ROUNDS * tookMs) - (performance.now() - since);
    if (await hasEnded(isLost ? 0 : patience)) return;
    // Somebody else is here by now: the store of who has left stays silent, and theirs does not.
    if (FirebaseServices.firestore !== firestore) return;
    const { pauseMs } = connection;
    // Whoever puts the clock back must not wait until it has caught up.
    const lastedMs = Math.abs(Date.now() - connection.since);
    if (connection.isLost) connectAnew();
    else if (lastedMs > pauseMs) connectAnew(lastedMs < 2 * pauseMs ? 2 * pauseMs : undefined);
  }
}

/**
 * Ends whatever the store was asked before. It takes both steps at once, so that no other comes between
 * them: a store that is connected twice in a row talks over two lines, and breaks for good.
 */
function connectAnew(pauseMs = FIRST_PAUSE_MS): void {
  const { firestore } = FirebaseServices;
  void disableNetwork(firestore);
  connection = { since: Date.now(), made: enableNetwork(firestore), isLost: false, pauseMs };
}

/** By a request of its own, which breaks off nothing. Gives how long the answer took. */
function askServer(): Promise<number> {
  if (!asked || performance.now() - asked.at > SHARED_MS) {
    asked = { at: performance.now(), answer: askRepeatedly() };
  }
  return asked.answer;
}

async function askRepeatedly(): Promise<number> {
  const answers: Promise<number>[] = [];
  for (let left = QUESTIONS; left > 0; left--) {
    answers.push(ask(left * PATIENCE_MS));
    const tookMs = await withTimeLimit(Promise.any(answers), PATIENCE_MS).catch(() => undefined);
    if (tookMs !== undefined) return tookMs;
  }
  connection.isLost = true;
  throw unreachable();
}

/**
 * Not by the SDK, whose questions never give up: a phone sends five requests at a time, a browser six,
 * and what a dead line has swallowed would keep those places until nothing gets out any more. So would
 * requests for a new token, of which each question would make one, and an old one is answered too.
 */
async function ask(limitMs: number): Promise<number> {
  const begun = performance.now();
  const { currentUser } = FirebaseServices.auth;
  const { address, root } = getStoreUrl();
  const token = Object(currentUser?.toJSON()).stsTokenManager?.accessToken;
  try {
    const { status } = await fetchWithin(limitMs, `${address}/v1/${root}:batchGet`, readWhole, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: JSON.stringify({ documents: [`${root}/users/${currentUser?.uid}/recipes/none`] }),
    });
    // Any other answer will do, also an unfriendly one.
    if (status >= 500) throw unreachable();
  } catch (error) {
    // What has just come back, or changes from Wi-Fi to mobile, often breaks off once more.
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    throw error;
  }
  return performance.now() - begun;
}
