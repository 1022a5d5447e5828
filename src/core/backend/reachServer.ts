import {
  collection,
  disableNetwork,
  enableNetwork,
  getCountFromServer,
  limit,
  query,
} from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { isJustAnswered, noteAnswer } from './answers';
import { hasLostConnection } from './connection';
import { isConnectionFailure, unreachable } from './errors';
import { FirebaseServices } from './services';

/** One request may have taken a connection that died meanwhile, so others follow it. */
const PATIENCES_MS = [3000, 3000, 4000];
const PAUSE_MS = 500;
const MOST_REPEATS = 4;

/** Writes that go out together need one question. */
const SHARED_MS = 500;

/** So long the store takes to connect over a slow line; it tries again by itself. */
const CONNECTING_MS = 30_000;

let asked: { at: number; answer: Promise<void> } | undefined;
let connecting = { at: 0, end: Promise.resolve() };
/** Whether the store waits for answers that won't come, or has given the server up. */
let isCutOff = false;

const isDoubtful = () => isCutOff || hasLostConnection();

/**
 * Fails soon without a connection, where the store would keep a write and send it some time later.
 * The question goes by a request of its own, and so breaks off nothing that is read or sent.
 */
export function reachServer(): Promise<void> {
  if (isJustAnswered() && !isDoubtful()) return connecting.end;
  if (asked && Date.now() - asked.at < SHARED_MS) return asked.answer;
  const question = { at: Date.now(), answer: reach() };
  const end = () => {
    if (asked === question) asked = undefined;
  };
  question.answer.then(end, end);
  asked = question;
  return question.answer;
}

async function reach(): Promise<void> {
  try {
    await askRepeatedly();
  } catch (error) {
    isCutOff = true;
    connecting.at = 0;
    throw error;
  }
  const isDue = Date.now() - connecting.at > CONNECTING_MS;
  if (isDue && isDoubtful()) {
    isCutOff = false;
    connecting = { at: Date.now(), end: connectAnew() };
  }
  await connecting.end;
}

/** Any answer will do, also a late or an unfriendly one. */
async function askRepeatedly(): Promise<void> {
  const answers: Promise<void>[] = [];
  for (const patience of PATIENCES_MS) {
    answers.push(ask());
    const isAnswered = await withTimeLimit(Promise.any(answers), patience).then(
      () => true,
      () => false,
    );
    if (isAnswered) return noteAnswer();
  }
  throw unreachable();
}

async function ask(): Promise<void> {
  const { auth, firestore } = FirebaseServices;
  try {
    await auth.currentUser?.getIdToken();
    const own = collection(firestore, `users/${auth.currentUser?.uid}/recipes`);
    await getCountFromServer(query(own, limit(1)));
  } catch (error) {
    if (!isConnectionFailure(error)) return;
    // What has just come back, or changes from Wi-Fi to mobile, often breaks off once more.
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    throw error;
  }
}

/**
 * For a read that only the server may answer. The store says no at once where it has given the server
 * up, and goes on so for a while after the connection is back.
 */
export async function untilAnswered<Answer>(
  read: () => Promise<Answer>,
  attempt = 0,
): Promise<Answer> {
  if (isDoubtful()) await reachServer();
  const begun = Date.now();
  try {
    return await read();
  } catch (error) {
    if (!isConnectionFailure(error) || attempt === MOST_REPEATS) throw error;
    // Connecting anew ends what was asked before, which tells nothing of the connection.
    if (begun > connecting.at) isCutOff = true;
  }
  await reachServer();
  await new Promise((resolve) => setTimeout(resolve, attempt * PAUSE_MS));
  return untilAnswered(read, attempt + 1);
}

/** For any other read. Connecting anew ends it with what memory holds, so it is made once more. */
export async function undisturbed<Answer extends { metadata: { fromCache: boolean } }>(
  read: () => Promise<Answer>,
): Promise<Answer> {
  const before = connecting.end;
  const answer = await read().catch((error) => {
    if (connecting.end === before) throw error;
  });
  if (answer && (connecting.end === before || !answer.metadata.fromCache)) return answer;
  await connecting.end;
  return read();
}

/** The store would wait longer and longer before it tries again. */
async function connectAnew(): Promise<void> {
  const { firestore } = FirebaseServices;
  await disableNetwork(firestore);
  await enableNetwork(firestore);
}
