import { useEffect, useRef, useState } from 'react';

import type { Cursor } from '#/core/backend/documents';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ hook: 'useLoadMore' });

export type Page<Item> = { datas: Item[]; cursor: Cursor | null; hasMore: boolean };
type FetchPage<Item> = (ownerId: string, after: Cursor | null) => Promise<Page<Item>>;

/**
 * Somebody's list, page by page; the first page comes by itself, and one that failed is asked for
 * again by the next `loadMore`. Give it a function that stays the same between drawings.
 */
export function useLoadMore<Item>(ownerId: string | undefined, fetchPage: FetchPage<Item>) {
  const [list, setList] = useState({ ownerId, datas: [] as Item[], isLoadingMore: true });
  const next = useRef(() => {});

  useEffect(() => {
    if (!ownerId) return;
    let held: Page<Item> = { datas: [], cursor: null, hasMore: true };
    let isLoadingMore = false;
    let isCurrent = true;
    const setLoading = (isLoading: boolean) => {
      isLoadingMore = isLoading;
      if (isCurrent) setList({ ownerId, datas: held.datas, isLoadingMore });
    };

    next.current = () => {
      if (isLoadingMore || !held.hasMore) return;
      setLoading(true);
      fetchPage(ownerId, held.cursor)
        .then((page) => {
          held = { ...page, datas: [...held.datas, ...page.datas] };
        })
        .catch((error) => logger.error('Error fetching data:', { error }))
        .then(() => setLoading(false));
    };
    next.current();
    return () => {
      isCurrent = false;
    };
  }, [ownerId, fetchPage]);

  const isOwn = list.ownerId === ownerId;
  return {
    datas: isOwn ? list.datas : [],
    isLoadingMore: !isOwn || list.isLoadingMore,
    loadMore: () => next.current(),
  };
}
