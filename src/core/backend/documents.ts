import {
  average,
  collection,
  collectionGroup,
  count,
  type DocumentData,
  type DocumentReference,
  type DocumentSnapshot,
  doc,
  documentId,
  getAggregateFromServer,
  getCountFromServer,
  getDoc,
  getDocFromCache,
  getDocFromServer,
  getDocs,
  getDocsFromCache,
  getDocsFromServer,
  limit as limitTo,
  orderBy,
  type Query,
  type QueryConstraint,
  type QueryDocumentSnapshot,
  query,
  runTransaction,
  startAfter as startAfterCursor,
  Timestamp,
  type Transaction,
  waitForPendingWrites,
  where,
} from 'firebase/firestore';
import type { StoredTime } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { noteAnswer } from './answers';
import { type Fields, withTimes } from './atomicWrites';
import { isPermissionDeniedError, unreachable } from './errors';
import { malformedFields } from './malformed';
import { commitWrites, keepDocument, keepsDocument, type WriteOptions } from './offline';
import { reachServer, undisturbed, untilAnswered } from './reachServer';
import { FirebaseServices } from './services';

// Values of a write that depend on what is stored.
export {
  arrayRemove,
  arrayUnion,
  deleteField as getFieldDelete,
  increment as fieldIncrement,
  serverTimestamp,
  Timestamp,
} from 'firebase/firestore';

type Operator = '==' | '!=' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains';
/** The field "__name__" is the document's id; a dotted field lies in a nested record. */
export type WhereClause = readonly [field: string, operator: Operator, value: unknown];
export type OrderBy = readonly [field: string, direction: 'asc' | 'desc'];
/** Marks a document of a listing, from which the next page goes on. */
export type Cursor = QueryDocumentSnapshot;

export type QueryOptions = {
  whereClauses?: readonly WhereClause[];
  orderBy?: OrderBy;
  limit?: number;
  startAfter?: Cursor | null;
};
/** With neither, the server answers, and memory where the server can't. */
export type ReadOptions = { fromServer?: boolean; fromMemory?: boolean };
export type Page<T> = { docs: T[]; lastDoc: Cursor | null };

/** The store takes at most this many values in one "in" clause. */
const MOST_IDS = 30;

const logger = createLogger({ api: 'documents' });

// Queries

export function buildQuery(source: Query, options: QueryOptions = {}): Query {
  const { whereClauses = [], orderBy: order, limit, startAfter } = options;
  const fieldOf = (name: string) => (name === '__name__' ? documentId() : name);
  const constraints: QueryConstraint[] = whereClauses.map(([field, operator, value]) =>
    where(fieldOf(field), operator, value),
  );
  if (order) constraints.push(orderBy(fieldOf(order[0]), order[1]));
  if (startAfter) constraints.push(startAfterCursor(startAfter));
  if (limit) constraints.push(limitTo(limit));
  return query(source, ...constraints);
}

export const collectionAt = (path: string) => collection(FirebaseServices.firestore, path);

/** The clauses for texts that begin with `start`, in the same letter case. */
export const startsWith = (field: string, start: string): WhereClause[] => [
  [field, '>=', start],
  [field, '<=', `${start}\uf8ff`],
];

/** Null also for a malformed document: one of them must not take a whole screen down. */
export function toRecord<T>(snapshot: DocumentSnapshot): T | null {
  // A time that the server has yet to set counts as now.
  const fields = snapshot.data({ serverTimestamps: 'estimate' });
  if (!fields) return null;
  const { path } = snapshot.ref;
  let malformed = malformedFields(path, fields);
  if (malformed.length) {
    // A gap in a list costs no more than its own entry.
    for (const name of malformed) {
      const value = fields[name];
      if (Array.isArray(value)) fields[name] = value.filter((entry) => entry !== null);
    }
    malformed = malformedFields(path, fields);
  }
  if (malformed.length) {
    logger.warn('A malformed record was left out', { path, malformed });
    // Without their profile a person could not get into the app, and so not mend it.
    if (snapshot.ref.parent.path !== 'users') return null;
    for (const name of malformed) delete fields[name];
  }
  return { ...fields, uid: snapshot.id } as T;
}

const recordsOf = <T>(snapshots: Cursor[]) =>
  snapshots.flatMap((snapshot) => {
    const record = toRecord<T>(snapshot);
    return record ? [{ record, snapshot }] : [];
  });

// Reads. Each record carries its document's id as `uid`.

export const getDocRef = (collectionPath: string, id: string) =>
  doc(collectionAt(collectionPath), id);

export const createDocRef = (collectionPath: string) => doc(collectionAt(collectionPath));

export async function getDocumentByRef<T = DocumentData>(
  reference: DocumentReference,
  { fromServer, fromMemory }: ReadOptions = {},
): Promise<T | null> {
  const read = fromMemory ? getDocFromCache : readPatiently;
  const snapshot = fromServer
    ? await untilAnswered(() => getDocFromServer(reference))
    : await read(reference);
  keepDocument(snapshot);
  return toRecord<T>(snapshot);
}

const PATIENCE_MS = 2500;

/** Where a connection leads nowhere, the store tries for ten seconds before it takes its own copy. */
function readPatiently(reference: DocumentReference) {
  const reading = undisturbed(
    () => getDoc(reference),
    () => getDocFromCache(reference),
  );
  if (!keepsDocument(reference.path)) return reading;
  return new Promise<DocumentSnapshot>((resolve, reject) => {
    const takeCopy = () =>
      getDocFromCache(reference).then(
        // One that was missing a moment ago may be there by now.
        (copy) => copy.exists() && resolve(copy),
        () => {},
      );
    const timer = setTimeout(takeCopy, PATIENCE_MS);
    reading.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** Async, so that an empty or malformed id rejects like every other failure. */
export const getDocument = async <T = DocumentData>(
  collectionPath: string,
  id: string,
  options?: ReadOptions,
): Promise<T | null> => getDocumentByRef<T>(getDocRef(collectionPath, id), options);

/** The documents that exist, in no order. */
export async function getDocumentsByIds<T = DocumentData>(
  collectionPath: string,
  ids: readonly string[],
  options?: ReadOptions,
): Promise<T[]> {
  const wanted = [...new Set(ids)];
  const chunks = Array.from({ length: Math.ceil(wanted.length / MOST_IDS) }, (_, index) =>
    wanted.slice(index * MOST_IDS, (index + 1) * MOST_IDS),
  );
  const found = await Promise.all(
    chunks.map((chunk) =>
      getCollectionWithParams<T>({
        ...options,
        collectionPath,
        whereClauses: [['__name__', 'in', chunk]],
      }),
    ),
  );
  return found.flatMap(({ docs }) => docs);
}

/** Finding nothing in memory says nothing: without a connection that is an error. */
async function readQuery(asked: Query, fromServer = false): Promise<Cursor[]> {
  const { docs, metadata } = fromServer
    ? await untilAnswered(() => getDocsFromServer(asked))
    : await undisturbed(
        () => getDocs(asked),
        () => getDocsFromCache(asked),
      );
  if (!docs.length && metadata.fromCache) throw unreachable();
  return docs;
}

export async function getCollectionWithParams<T = DocumentData>({
  collectionPath,
  includeSnapshotDocs = false,
  fromServer = false,
  ...options
}: QueryOptions &
  ReadOptions & {
    collectionPath: string;
    includeSnapshotDocs?: boolean;
  }): Promise<Page<T> & { snapshotDocs?: Cursor[] }> {
  const found: { record: T; snapshot: Cursor }[] = [];
  let { limit, startAfter } = options;
  let lastDoc: Cursor | null = null;
  do {
    const asked = buildQuery(collectionAt(collectionPath), { ...options, limit, startAfter });
    // Without a connection the store would answer from memory, and the list seem to end here.
    const docs = await readQuery(asked, fromServer || Boolean(options.startAfter));
    const sound = recordsOf<T>(docs);
    found.push(...sound);
    lastDoc = docs.at(-1) ?? lastDoc;
    startAfter = lastDoc;
    // A page that is not full counts as the last one, so what was left out is made up for.
    limit = docs.length === limit ? limit - sound.length : 0;
  } while (limit);
  return {
    docs: found.map(({ record }) => record),
    lastDoc,
    ...(includeSnapshotDocs && { snapshotDocs: found.map(({ snapshot }) => snapshot) }),
  };
}

export const getCollection = <T = DocumentData>(collectionPath: string): Promise<T[]> =>
  getCollectionWithWhere<T>(collectionPath);

/** The documents that fit every clause. */
export async function getCollectionWithWhere<T = DocumentData>(
  collectionPath: string,
  ...whereClauses: WhereClause[]
): Promise<T[]> {
  return (await getCollectionWithParams<T>({ collectionPath, whereClauses })).docs;
}

/** The same by the server's word, for whoever writes what depends on it. */
export async function getStoredWithWhere<T = DocumentData>(
  collectionPath: string,
  ...whereClauses: WhereClause[]
): Promise<T[]> {
  return (await getCollectionWithParams<T>({ collectionPath, whereClauses, fromServer: true }))
    .docs;
}

/** One page, with the highest value of the order field first. */
export const getCollectionPaged = <T = DocumentData>(
  collectionPath: string,
  orderField: string,
  startAfter: Cursor | null,
  limit: number,
  whereClauses: readonly WhereClause[] = [],
): Promise<Page<T>> =>
  getCollectionWithParams<T>({
    collectionPath,
    whereClauses,
    orderBy: [orderField, 'desc'],
    startAfter,
    limit,
  });

/** Searches all collections of one name; `parentId` is the document that holds a result's collection. */
export async function getCollectionGroupWithWhere<T = DocumentData>(
  collectionName: string,
  ...whereClauses: WhereClause[]
): Promise<(T & { parentId: string | undefined })[]> {
  const group = collectionGroup(FirebaseServices.firestore, collectionName);
  const docs = await readQuery(buildQuery(group, { whereClauses }));
  return recordsOf<T>(docs).map(({ record, snapshot }) => ({
    ...record,
    parentId: snapshot.ref.parent.parent?.id,
  }));
}

type Counted = { collectionPath: string; whereClauses?: readonly WhereClause[] };

export async function getQueryCount({ collectionPath, whereClauses }: Counted): Promise<number> {
  const counted = buildQuery(collectionAt(collectionPath), { whereClauses });
  return (await getCountFromServer(counted)).data().count;
}

/** How many documents fit, and the mean of one of their fields; 0 where there is none. */
export async function getQueryMean({
  collectionPath,
  whereClauses,
  field,
}: Counted & { field: string }): Promise<{ count: number; mean: number }> {
  const asked = buildQuery(collectionAt(collectionPath), { whereClauses });
  const answer = await getAggregateFromServer(asked, { count: count(), mean: average(field) });
  const { count: found, mean } = answer.data();
  return { count: found, mean: found > 0 && Number.isFinite(mean) ? Number(mean) : 0 };
}

// Writes

/**
 * Gives the new document's id. The store sends it again where the line has broken off before the
 * answer, and whoever may create such a document but not change it is refused then.
 */
export async function createDocument(collectionPath: string, fields: Fields): Promise<string> {
  const { id } = createDocRef(collectionPath);
  try {
    return await createDocumentWithId(collectionPath, id, fields);
  } catch (error) {
    // Nobody else knows the id, so what is there has come from here.
    const hasArrived =
      isPermissionDeniedError(error) &&
      (await getDocument(collectionPath, id, { fromServer: true }).catch(() => null));
    if (!hasArrived) throw error;
    return id;
  }
}

export async function createDocumentWithId(
  collectionPath: string,
  id: string,
  fields: Fields,
): Promise<string> {
  await commitWrites([{ type: 'create', path: `${collectionPath}/${id}`, data: fields }]);
  return id;
}

const MOST_ATTEMPTS = 5;
const isOvertaken = (error: unknown) =>
  ['aborted', 'failed-precondition', 'already-exists'].includes(Object(error).code);

/**
 * Starts over when somebody else writes meanwhile, but not after a lost connection as the store would:
 * that could happen after its failure was shown.
 */
export async function transact<Result>(
  work: (transaction: Transaction) => Promise<Result>,
  attempt = 1,
): Promise<Result> {
  await reachServer();
  // The store breaks for good when a transaction finds that its token has run out and can't be renewed.
  await FirebaseServices.auth.currentUser?.getIdToken();
  try {
    const result = await runTransaction(FirebaseServices.firestore, work, { maxAttempts: 1 });
    noteAnswer();
    return result;
  } catch (error) {
    if (!isOvertaken(error) || attempt === MOST_ATTEMPTS) throw error;
    // Those that have met would meet again.
    await new Promise((resolve) => setTimeout(resolve, Math.random() * attempt * 300));
    return transact(work, attempt + 1);
  }
}

/** False, with nothing written, when there is such a document already. */
export function createDocumentIfAbsent(
  collectionPath: string,
  id: string,
  fields: Fields,
): Promise<boolean> {
  const reference = getDocRef(collectionPath, id);
  return transact(async (transaction) => {
    if ((await transaction.get(reference)).exists()) return false;
    transaction.set(reference, withTimes(fields));
    return true;
  });
}

/** With `merge` the document keeps its other fields, in nested records too. */
export async function setDoc(
  collectionPath: string,
  id: string,
  fields: Fields,
  { merge = false, ...options }: { merge?: boolean } & WriteOptions = {},
): Promise<void> {
  const type = merge ? 'set' : 'replace';
  await commitWrites([{ type, path: `${collectionPath}/${id}`, data: fields }], options);
}

/** A dotted field changes one value of a nested record. Fails when there is no such document. */
export async function updateDocument(
  collectionPath: string,
  id: string,
  fields: Fields,
  options?: WriteOptions,
): Promise<true> {
  await commitWrites([{ type: 'update', path: `${collectionPath}/${id}`, data: fields }], options);
  return true;
}

/**
 * An update that depends on what is stored; it starts over when somebody else writes meanwhile.
 * False, with nothing written, when `change` gives nothing.
 */
export function changeDocument<T>(
  collectionPath: string,
  id: string,
  change: (stored: T | null) => Fields | undefined,
): Promise<boolean> {
  const reference = getDocRef(collectionPath, id);
  return transact(async (transaction) => {
    const fields = change(toRecord<T>(await transaction.get(reference)));
    if (fields) transaction.update(reference, fields);
    return Boolean(fields);
  });
}

export async function removeDocument(collectionPath: string, id: string): Promise<true> {
  await commitWrites([{ type: 'delete', path: `${collectionPath}/${id}` }]);
  return true;
}

export type { AtomicWrite } from './atomicWrites';
export type { WriteOptions } from './offline';

export const commitAtomicWrites = commitWrites;

export const batchUpdateDocuments = (
  collectionPath: string,
  changes: readonly { docId: string; data: Fields }[],
) =>
  commitAtomicWrites(
    changes.map(({ docId, data }) => ({
      type: 'update',
      path: `${collectionPath}/${docId}`,
      data,
    })),
  );

/** Writes that wait for a connection are in memory only. */
export const untilWritesAreSent = () => waitForPendingWrites(FirebaseServices.firestore);

// Times

export const getClientTimestamp = () => Timestamp.now();

/** Older documents hold times as text, newer ones as timestamps. */
export const toDate = (time: StoredTime): Date =>
  typeof time === 'string' ? new Date(time) : time.toDate();
