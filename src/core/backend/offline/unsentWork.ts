import { isRetryableError } from '#/core/retry';
import { getAllKeys, getItem, removeItem, setItem } from '#/platform/device/largeValues';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';

import { reachServer } from '../reachServer';
import { FirebaseServices } from '../services';
import { deviceOwner, UNSENT_WORK } from './index';

// What a person has handed over takes a while to reach the server. Should the app be closed
// meanwhile, the next start finds it here. It goes with the person when they sign out.

export type UnsentWork<Work> = {
  work: Work;
  /** The server has it, or the person has given it up. */
  forget: () => Promise<void>;
  /** For another try. */
  putBack: () => void;
};

const logger = createLogger({ module: 'unsentWork' });
const warn = (error: unknown) => logger.warn('Unsent work could not be kept', { error });

const prefixOf = (kind: string) => `${UNSENT_WORK}${deviceOwner()}/${kind}/`;

const signedIn = () => FirebaseServices.auth.currentUser?.uid;

/**
 * What one person has handed over never goes out under the account of the next: begin with this, and
 * call what it gives before each request that would also do for somebody else.
 */
export function samePerson(person = signedIn()): () => void {
  return () => {
    if (signedIn() !== person) throw new Error('Somebody else is signed in by now');
  };
}

/** The keys that this run of the app looks after. */
const inHand = new Set<string>();

/** Gives the function that forgets it again. */
export function keepUnsent(kind: string, work: unknown): () => Promise<void> {
  // Nothing of an impersonated person stays on the device.
  if (!deviceOwner()) return async () => {};
  const key = `${prefixOf(kind)}${Date.now()}-${uuid()}`;
  inHand.add(key);
  const kept = setItem(key, JSON.stringify(work));
  kept.catch(warn);
  return () => kept.then(() => removeItem(key)).catch(warn);
}

/** For the next `sendUnsent`, in this run of the app or a later one. */
export function putOff(kind: string, work: unknown): void {
  if (!deviceOwner()) return;
  setItem(`${prefixOf(kind)}${Date.now()}-${uuid()}`, JSON.stringify(work)).catch(warn);
}

/** Should the app be closed before this ends, the next start finds the work. */
export async function whileKept<Result>(
  kind: string,
  work: unknown,
  run: () => Promise<Result>,
): Promise<Result> {
  const forget = keepUnsent(kind, work);
  try {
    return await run();
  } finally {
    void forget();
  }
}

/** What earlier runs of the app didn't get to the server, in order. Each is handed out once. */
export const takeUnsent = <Work>(kind: string): Promise<UnsentWork<Work>[]> =>
  read<Work>(kind).catch((error) => {
    warn(error);
    return [];
  });

async function read<Work>(kind: string): Promise<UnsentWork<Work>[]> {
  if (!deviceOwner()) return [];
  const prefix = prefixOf(kind);
  const keys = (await getAllKeys()).filter((key) => key.startsWith(prefix) && !inHand.has(key));
  for (const key of keys) inHand.add(key);
  return (await Promise.all(keys.sort().map(readOne<Work>))).flat();
}

/** By itself: one that can't be read must not hold up the others. */
async function readOne<Work>(key: string): Promise<UnsentWork<Work>[]> {
  const forget = () => removeItem(key).catch(warn);
  const putBack = () => inHand.delete(key);
  const text = await getItem(key).catch((error) => {
    // It is there, and may be had another time.
    warn(error);
    putBack();
  });
  if (text === undefined) return [];
  try {
    return [{ work: JSON.parse(text ?? ''), forget, putBack }];
  } catch (error) {
    warn(error);
    void forget();
    return [];
  }
}

/** What is refused would be refused another time too; a busy server or a lost line pass. */
const isRefused = (error: unknown) =>
  !isRetryableError(Object(error).cause ?? error) &&
  reachServer().then(
    () => true,
    () => false,
  );

/** Sends what earlier runs of the app didn't get to the server. What fails has another try later. */
export async function sendUnsent<Work>(
  kind: string,
  send: (work: Work) => Promise<unknown>,
  failsForGood: (error: unknown) => boolean | Promise<boolean> = isRefused,
): Promise<void> {
  const owner = deviceOwner();
  const hasLeft = () => deviceOwner() !== owner || signedIn() !== owner;
  for (const { work, forget, putBack } of await takeUnsent<Work>(kind)) {
    if (hasLeft()) {
      // It is theirs, for their return, unless it has gone with them.
      putBack();
      continue;
    }
    try {
      await send(work);
      void forget();
    } catch (error) {
      logger.warn('What an earlier start has left could not be sent', { kind, error });
      if (!hasLeft() && (await failsForGood(error))) void forget();
      else putBack();
    }
  }
}
