import type { DocumentSnapshot, QuerySnapshot } from 'firebase/firestore';
import * as keyValue from '#/platform/device/keyValue';
import * as largeValues from '#/platform/device/largeValues';
import { createLogger } from '#/platform/logger';
import { isSessionUnread } from '#/platform/services/authAtStart';
import { type AtomicWrite, sendWrites } from '../atomicWrites';
import { hasConnection } from '../connection';
import { isUploading } from '../files';
import { ensureArrival, reachServer } from '../reachServer';
import { loadDocuments } from './bundle';
import { copyOfDocument, copyOfList, urgent } from './copies';
import { COPIES, DeviceCopies } from './deviceCopies';
import { UNSENT, UnsentChanges } from './unsentChanges';

// What a phone's document store would do by itself: it keeps what the person needs in a place
// without reception, and what they changed there. The SDK holds both in memory only. Copies go into
// its memory at the start, older than any answer, so that every read finds them until the server
// speaks. Nothing above the document store knows of it.

type Device = { uid: string; copies: DeviceCopies; unsent: UnsentChanges; isRead: Promise<void> };

const logger = createLogger({ module: 'offline' });

/** The person's id stands next to this, so that it goes with the copies. */
export const UNSENT_WORK = 'unsent_work/';

const STORES = [keyValue, largeValues];

/** A browser may refuse the app a store: then nothing is kept there. */
const keysOf = ({ getAllKeys }: (typeof STORES)[number]) =>
  getAllKeys().catch((error) => {
    logger.warn('What the device keeps could not be read', { error });
    return [];
  });

/** The first screens have been drawn by then. */
const AFTER_START_MS = 2000;

let device: Device | undefined;

/**
 * From now on this person's copies serve and are kept up to date; those of others go. Screens that
 * follow the person's lists start after it, or the first answers would not be kept.
 */
export function openDevice(uid: string): Promise<void> {
  if (device?.uid === uid) return device.isRead;
  leaveDevice();
  const copies = new DeviceCopies(uid);
  const unsent = new UnsentChanges(uid);
  const isRead = readDevice(uid, copies)
    .catch(startAnew(copies))
    .then(() => unsent.resend());
  device = { uid, copies, unsent, isRead };
  return isRead;
}

const startAnew = (copies: DeviceCopies) => (error: unknown) => {
  logger.error('The copies on the device could not be read', { error });
  return copies.startAnew().catch(() => {});
};

async function readDevice(uid: string, copies: DeviceCopies) {
  await erase((owner) => owner !== uid);
  const kept = await copies.read();
  const isUrgent = urgent(kept);
  const documentsOf = (isWanted: boolean) =>
    [...kept]
      .filter(([name]) => isUrgent(name) === isWanted)
      .flatMap(([, { documents }]) => [...documents]);
  const rest = documentsOf(false);
  setTimeout(() => {
    if (device?.copies === copies) loadDocuments(rest).catch(startAnew(copies));
  }, AFTER_START_MS);
  await loadDocuments(documentsOf(true));
}

/** Whose things the device keeps now. */
export const deviceOwner = () => device?.uid;

/** Nothing more is kept; what there is stays for the person's return. */
export function leaveDevice(): void {
  device?.copies.close();
  device = undefined;
}

/** Whether signing out would lose something that the server doesn't have yet. */
export async function hasUnsentThings(): Promise<boolean> {
  const uid = deviceOwner();
  const keys = (await Promise.all(STORES.map(keysOf))).flat();
  const isKept = (key: string) =>
    [UNSENT, UNSENT_WORK].some((kind) => key.startsWith(`${kind}${uid}/`));
  return isUploading() || keys.some(isKept);
}

/** At sign-out. */
export async function eraseDevice(): Promise<void> {
  // Nobody has left: whose things these are can't be read for now.
  if (!device && isSessionUnread()) return;
  leaveDevice();
  await erase(() => true).catch((error) => logger.error('Copies were left behind', { error }));
}

async function erase(isWanted: (owner: string | undefined) => boolean) {
  const isKept = (key: string) =>
    [COPIES, UNSENT, UNSENT_WORK].some((kind) => key.startsWith(kind)) &&
    isWanted(key.split('/')[1]);
  for (const store of STORES) {
    await Promise.all((await keysOf(store)).filter(isKept).map(store.removeItem));
  }
}

export const keepsDocument = (path: string) =>
  device !== undefined && copyOfDocument(path, device.uid) !== undefined;

/** Keeps what the server has just said of a document, if that is one to keep. */
export function keepDocument(snapshot: DocumentSnapshot): void {
  const { fromCache, hasPendingWrites } = snapshot.metadata;
  if (!device || fromCache || hasPendingWrites) return;
  const name = copyOfDocument(snapshot.ref.path, device.uid);
  if (name) device.copies.putDocument(name, snapshot);
}

export const markRecipeOpened = (id: string) => device?.copies.markOpened(`recipes/${id}`);

const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

type Filters = readonly (readonly unknown[])[];

export type ListKeeper = ReturnType<typeof listKeeper>;

/** For one live query: takes each of its snapshots. */
export function listKeeper(collection: string, filters: Filters | undefined) {
  const documents = new Map<string, DocumentSnapshot>();
  const nameNow = () => device && copyOfList(collection, device.uid, filters);
  return {
    take(snapshot: QuerySnapshot) {
      for (const { type, doc } of snapshot.docChanges({ includeMetadataChanges: true })) {
        if (type === 'removed') documents.delete(doc.ref.path);
        // A change that isn't confirmed is kept as such, apart from the copies.
        else if (!doc.metadata.hasPendingWrites) documents.set(doc.ref.path, doc);
      }
      const name = nameNow();
      if (device && name && !snapshot.metadata.fromCache) device.copies.putList(name, documents);
    },
    /** Whether the server's last word, perhaps long ago, was about this list, or it was begun here. */
    isKnown: () =>
      device !== undefined &&
      (device.copies.has(nameNow() ?? '') || device.unsent.hasMade(parentOf(collection))),
  };
}

const GROCERIES = /^groceryList\/[^/]+(\/items\/[^/]+)?$/;

/** The store takes no more in one batch. */
const MOST_WRITES = 500;

export type WriteOptions = {
  /** For what nobody is told of: shows at once, and waits in memory for a connection. */
  mayWait?: boolean;
};

/**
 * All writes hold or none does, unless they are too many: then one batch follows the other. Changes
 * of groceries outlive the app until the server has them. Others fail without a connection: the store
 * would keep them, and they would happen after their failure was shown.
 */
export async function commitWrites(
  writes: readonly AtomicWrite[],
  { mayWait = false }: WriteOptions = {},
): Promise<void> {
  if (writes.length > MOST_WRITES) {
    const first = commitWrites(writes.slice(0, MOST_WRITES), { mayWait });
    await Promise.all([first, commitWrites(writes.slice(MOST_WRITES), { mayWait })]);
  } else if (device && writes.every(({ path }) => GROCERIES.test(path))) {
    await device.unsent.commit(writes, hasConnection());
  } else {
    if (!mayWait) await reachServer();
    const sending = sendWrites(writes);
    // What a dead line has swallowed would hold up all that follows, for minutes after there is another.
    if (mayWait) ensureArrival(sending);
    await sending;
  }
}
