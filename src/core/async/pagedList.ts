import { createLogger } from '#/platform/logger';

import { observable } from './observable';
import { toError } from './toError';

export type Page<Item, Mark> = { datas: Item[]; cursor: Mark | null; hasMore: boolean };

export type PageSource<Item, Mark> = {
  fetchPage: (after: Mark | null) => Promise<Page<Item, Mark>>;
  /** Makes the first page live; gives the way to stop. */
  followFirstPage?: (
    onPage: (page: Page<Item, Mark>) => void,
    onError: (error: Error) => void,
  ) => () => void;
  keyOf: (item: Item) => string;
};

export type PagedState<Item> = {
  datas: Item[];
  hasMore: boolean;
  /** The first page is on its way. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** Why the last page didn't come. `loadMore` asks for it again. */
  error: Error | null;
};

const logger = createLogger({ module: 'pagedList' });

/** A list that grows page by page. Its operations never reject: a failure is part of its state. */
export function pagedList<Item, Mark>(source: PageSource<Item, Mark> | null) {
  const state = observable<PagedState<Item>>({
    datas: [],
    hasMore: source !== null,
    isLoading: source !== null,
    isLoadingMore: false,
    error: null,
  });
  let cursor: Mark | null = null;
  /** How far the list has come: a failed first page leaves it at nothing. */
  let reach: 'nothing' | 'firstPage' | 'further' = 'nothing';
  /** Counts restarts: a page that was asked for before one is dropped. */
  let round = 0;
  let stopFollowing: (() => void) | undefined;

  function distinct(items: Item[]): Item[] {
    const keys = new Set<string | undefined>();
    return items.filter((item) => keys.size < keys.add(source?.keyOf(item)).size);
  }

  function fail(error: unknown) {
    logger.error('Error fetching data:', { error });
    state.set({ isLoading: false, isLoadingMore: false, error: toError(error) });
  }

  function show(page: Page<Item, Mark>, before: Item[] = []) {
    cursor = page.cursor;
    const datas = distinct([...before, ...page.datas]);
    state.set({
      datas,
      hasMore: page.hasMore,
      isLoading: false,
      isLoadingMore: false,
      error: null,
    });
  }

  function showLive(page: Page<Item, Mark>) {
    const { datas } = state.get();
    const last = page.datas.at(-1);
    const end = datas.findIndex((item) => last && source?.keyOf(item) === source?.keyOf(last));
    // What stands behind the live page stays, also what a new item has just pushed off it.
    if (reach === 'further' && page.hasMore && end >= 0) {
      state.set({ datas: distinct([...page.datas, ...datas.slice(end + 1)]) });
      return;
    }
    round++;
    reach = 'firstPage';
    show(page);
  }

  async function fetchAfter(after: Mark | null, onPage: (page: Page<Item, Mark>) => void) {
    const asked = round;
    try {
      const page = await source?.fetchPage(after);
      if (page && asked === round) onPage(page);
    } catch (error) {
      if (asked === round) fail(error);
    }
  }

  function stop() {
    round++;
    stopFollowing?.();
    stopFollowing = undefined;
  }

  /** Reads the first page anew; the items stay until it has come. */
  async function refresh() {
    if (!source) return;
    stop();
    reach = 'nothing';
    state.set({ hasMore: true, isLoading: true, isLoadingMore: false, error: null });
    if (source.followFirstPage) {
      stopFollowing = source.followFirstPage(showLive, fail);
      return;
    }
    await fetchAfter(null, (page) => {
      reach = 'firstPage';
      show(page);
    });
  }

  /** Forgets everything and reads the first page. */
  function initialize() {
    state.set({ datas: [] });
    return refresh();
  }

  async function loadMore() {
    const { hasMore, isLoading, isLoadingMore } = state.get();
    if (isLoading || isLoadingMore || !hasMore) return;
    if (reach === 'nothing') return refresh();
    reach = 'further';
    state.set({ isLoadingMore: true, error: null });
    await fetchAfter(cursor, (page) => show(page, state.get().datas));
  }

  /** Pages that were read once don't hear of changes: whoever makes one tells the list. */
  const change = (edit: (datas: Item[]) => Item[]) => state.set({ datas: edit(state.get().datas) });

  return { state, stop, operations: { initialize, refresh, loadMore, change } };
}
