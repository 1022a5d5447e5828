import {
  type DocumentData,
  doc,
  type FirestoreError,
  getDocFromServer,
  getDocsFromServer,
  onSnapshot,
  type Query,
  queryEqual,
} from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { createLogger } from '#/platform/logger';
import { afterSystemWindow } from '#/platform/screen/systemWindow';
import { connectionWatch } from './connection';
import { buildQuery, type Cursor, collectionAt, type QueryOptions, toRecord } from './documents';
import { isConnectionFailure, unreachable } from './errors';
import { keepDocument, type ListKeeper, listKeeper } from './offline';
import { FirebaseServices } from './services';

type OnError = (error: Error) => void;
type Stop = () => void;

/** When somebody signs out the store closes, and says so to every listener. */
const unlessClosed = (onError: OnError) => (error: FirestoreError) => {
  if (error.code !== 'aborted') onError(error);
};

/**
 * For one listener that found nothing in memory. The store hands that over where it has given the
 * server up, but also while it asks again for what was empty the last time: only the first is an
 * error. It asks together with the listener, so this costs no read.
 */
function cutOffWatch(askServer: () => Promise<unknown>, onError: OnError) {
  let isWaiting = true;
  return {
    async check() {
      try {
        await askServer();
      } catch (error) {
        // A store that is just closing refuses to be asked at all.
        if (isWaiting && isConnectionFailure(error)) onError(unreachable());
      }
    },
    end() {
      isWaiting = false;
    },
  };
}

/**
 * Hands over the record, or null while there is none, now and after every change. Not to know
 * whether there is one is an error; the answer follows once the server can be reached.
 */
export function subscribeToDocument<T = DocumentData>(
  path: string,
  onNext: (record: T | null) => void,
  onError: OnError,
): Stop {
  let shown: string | undefined;
  const reference = doc(FirebaseServices.firestore, path);
  const watchConnection = connectionWatch();
  const cutOff = cutOffWatch(() => getDocFromServer(reference), onError);
  const stop = onSnapshot(
    reference,
    // Or the server's word on what was taken from memory would not be heard.
    { includeMetadataChanges: true },
    (snapshot) => {
      keepDocument(snapshot);
      watchConnection(snapshot.metadata.fromCache);
      const { fromCache, hasPendingWrites } = snapshot.metadata;
      const isKnown = snapshot.exists() || !fromCache || hasPendingWrites;
      if (!isKnown && shown === undefined) return cutOff.check();
      cutOff.end();
      const text = JSON.stringify(snapshot.data() ?? null);
      if (text === shown) return;
      shown = text;
      onNext(toRecord<T>(snapshot));
    },
    unlessClosed(onError),
  );
  return () => {
    cutOff.end();
    stop();
  };
}

/**
 * A record that didn't change stays the same object, so that its row needn't be drawn again. To
 * find nothing in memory is an error, unless the server once said so of a list that is kept.
 */
function subscribeToQuery<T>(
  query: Query,
  onUpdate: (records: T[], cursor: Cursor | null, leftOut: number) => void,
  onError: OnError,
  keeper?: ListKeeper,
): Stop {
  const records: (T | null)[] = [];
  let isAnswered = false;
  const watchConnection = connectionWatch();
  const cutOff = cutOffWatch(() => getDocsFromServer(query), onError);
  const stop = onSnapshot(
    query,
    { includeMetadataChanges: true },
    (snapshot) => {
      keeper?.take(snapshot);
      watchConnection(snapshot.metadata.fromCache);
      const isKnown = !snapshot.empty || !snapshot.metadata.fromCache || keeper?.isKnown();
      if (!isAnswered && !isKnown) return cutOff.check();
      cutOff.end();
      if (isAnswered && !snapshot.docChanges().length) return;
      isAnswered = true;
      for (const { doc: changed, oldIndex, newIndex } of snapshot.docChanges()) {
        if (oldIndex >= 0) records.splice(oldIndex, 1);
        if (newIndex >= 0) records.splice(newIndex, 0, toRecord<T>(changed));
      }
      const sound = records.filter((record) => record !== null);
      onUpdate(sound, snapshot.docs.at(-1) ?? null, records.length - sound.length);
    },
    unlessClosed(onError),
  );
  return () => {
    cutOff.end();
    stop();
  };
}

/** Hands over all records of the query now and after every change. */
export function subscribeToCollectionWithParams<T = DocumentData>({
  collectionName,
  onUpdate,
  onError,
  limit,
  ...options
}: QueryOptions & {
  collectionName: string;
  /** The cursor marks the last record, so that a page can follow. */
  onUpdate: (records: T[], cursor: Cursor | null) => void;
  onError: OnError;
}): Stop {
  const keeper = listKeeper(collectionName, options.whereClauses);
  // A page that is not full counts as the last one, so malformed records are made up for.
  const follow = (spare: number): Stop =>
    subscribeToQuery<T>(
      buildQuery(collectionAt(collectionName), { ...options, limit: limit && limit + spare }),
      (records, cursor, leftOut) => {
        const isShort =
          limit && records.length < limit && records.length + leftOut === limit + spare;
        const isLong = limit && records.length > limit;
        if (!isShort && !isLong) return onUpdate(records, cursor);
        stop();
        stop = follow(leftOut);
      },
      onError,
      keeper,
    );
  let stop = follow(0);
  return () => stop();
}

export const subscribeToCollection = <T = DocumentData>(
  collectionName: string,
  onUpdate: (records: T[]) => void,
  onError: OnError,
): Stop => subscribeToCollectionWithParams<T>({ collectionName, onUpdate, onError });

export type Live<Data> = {
  data: Data;
  /** True until the first answer for this path or query. */
  isLoading: boolean;
  /** As long as `data` says nothing: while it loads, and where the server can't be asked. */
  isUnknown: boolean;
  error: Error | null;
};

const logger = createLogger({ hook: 'live' });

/**
 * Follows whatever `subscribe` does for a source, such as a person's id, for as long as the
 * component shows; null follows nothing. Give it a function that stays the same between drawings.
 */
export function useLive<Source, Data>(
  source: Source | null,
  subscribe: (source: Source, onData: (data: Data) => void, onError: OnError) => Stop,
  nothing: Data,
): Live<Data> {
  const [answer, setAnswer] = useState<{ source: Source; data?: Data; error?: Error }>();

  useEffect(() => {
    if (source === null) return;
    return subscribe(
      source,
      // What is gone, or closed to this person, may take its window with it.
      (data) => afterSystemWindow(() => setAnswer({ source, data })),
      (error) => {
        logger.error('A live listener failed', { error });
        afterSystemWindow(() =>
          setAnswer((now) => ({ ...(now?.source === source ? now : { source }), error })),
        );
      },
    );
  }, [source, subscribe]);

  // What arrived for another path or query must not show under this one.
  const current = answer && answer.source === source ? answer : undefined;
  const isLoading = source !== null && !current;
  const isCutOff = current?.data === undefined && isConnectionFailure(current?.error);
  return {
    data: current?.data ?? nothing,
    isLoading,
    isUnknown: isLoading || isCutOff,
    error: current?.error ?? null,
  };
}

/** Follows a document for as long as the component shows; null follows nothing. */
export const useLiveDocument = <T = DocumentData>(path: string | null): Live<T | null> =>
  useLive<string, T | null>(path, subscribeToDocument, null);

const NO_RECORDS: never[] = [];

const followQuery = <T>(query: Query, onUpdate: (records: T[]) => void, onError: OnError) =>
  subscribeToQuery<T>(query, onUpdate, onError);

/** Follows the documents of a collection for as long as the component shows. */
export function useLiveCollection<T = DocumentData>(
  path: string | null,
  options?: QueryOptions,
): Live<T[]> {
  const asked = path === null ? null : buildQuery(collectionAt(path), options);
  const [query, setQuery] = useState(asked);
  // Each drawing builds the query anew; only another one starts another listener.
  const isSame = query && asked ? queryEqual(query, asked) : query === asked;
  if (!isSame) setQuery(asked);
  return useLive<Query, T[]>(isSame ? query : asked, followQuery, NO_RECORDS);
}
