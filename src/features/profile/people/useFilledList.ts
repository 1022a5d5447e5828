import { useEffect, useEffectEvent } from 'react';

/** Fewer don't fill a screen. */
const ENOUGH = 8;

type List = {
  hasMore: boolean;
  isLoading: boolean;
  isLoadingMore: boolean;
  hasFailed: boolean;
  loadMore: () => Promise<void>;
};

/**
 * What the viewer may not see is left out of a page. A list that stays too short to be scrolled asks
 * for the next page by itself, or what comes later could never be reached.
 */
export function useFilledList(list: List, shown: number) {
  const { hasMore, isLoading, isLoadingMore, hasFailed } = list;
  const isShort = shown < ENOUGH && hasMore && !isLoading && !isLoadingMore && !hasFailed;
  const loadMore = useEffectEvent(() => void list.loadMore());
  useEffect(() => {
    if (isShort) loadMore();
  }, [isShort]);
}
