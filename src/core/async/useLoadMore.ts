import { useEffect, useSyncExternalStore } from 'react';

import { onConnected } from '../backend/connection';
import type { Cursor } from '../backend/documents';
import { isConnectionFailure } from '../backend/errors';
import { type Page, pagedList } from './pagedList';
import { usePerSource } from './usePerSource';

type Options<Source, Item, Mark> = {
  /** Makes the first page live; gives the way to stop. */
  followFirstPage?: (
    source: Source,
    onPage: (page: Page<Item, Mark>) => void,
    onError: (error: Error) => void,
  ) => () => void;
  /** What makes two items the same; their `uid` unless told otherwise. */
  keyOf?: (item: Item) => string;
};

const uidOf = (item: unknown) => (item as { uid: string }).uid;

/**
 * A list, page by page; the first page comes by itself. The source is plain data that holds all
 * that the pages depend on, such as `{ userId, limit }`: another one starts anew, null reads nothing.
 */
export function useLoadMore<Source, Item, Mark = Cursor>(
  source: Source | null,
  fetchPage: (source: Source, after: Mark | null) => Promise<Page<Item, Mark>>,
  { followFirstPage, keyOf = uidOf }: Options<Source, Item, Mark> = {},
) {
  const list = usePerSource(source, () =>
    pagedList<Item, Mark>(
      source === null
        ? null
        : {
            fetchPage: (after) => fetchPage(source, after),
            followFirstPage: followFirstPage?.bind(null, source),
            keyOf,
          },
    ),
  );

  useEffect(() => {
    void list.operations.refresh();
    return list.stop;
  }, [list]);

  const state = useSyncExternalStore(list.state.subscribe, list.state.get);
  // What a lost connection kept away comes by itself once it is back.
  const isCutOff = isConnectionFailure(state.error);
  useEffect(
    () => (isCutOff ? onConnected(() => void list.operations.loadMore()) : undefined),
    [isCutOff, list],
  );

  return { ...state, ...list.operations };
}
