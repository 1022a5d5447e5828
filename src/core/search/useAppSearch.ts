import { useEffect, useRef, useState } from 'react';

import { createLruCache } from './answerCache';
import { prewarmSearchAuth, type SearchRoute, searchFolders, searchKitchen } from './searchService';

const LIMIT = 20;
const DEBOUNCE_MS = 90;
const CACHE_SIZE = 50;

type AppSearchOptions = { enabled: boolean };

export type AppSearchResult<Hit> = {
  hits: Hit[];
  /** The hits belong to an earlier or shorter query, and the answer to this one is on its way. */
  isLoading: boolean;
  error: string | null;
};

const NOTHING = { query: '', hits: [], isAnswer: false, error: null };

export const useAppSearchKitchen = (query: string, options: AppSearchOptions) =>
  useAppSearchInternal(searchKitchen, query, options);

export const useAppSearchFolders = (query: string, options: AppSearchOptions) =>
  useAppSearchInternal(searchFolders, query, options);

/** The first page of hits for what is typed. Only the newest query's answer counts. */
export function useAppSearchInternal<Hit>(
  route: SearchRoute<Hit>,
  typed: string,
  { enabled }: AppSearchOptions,
): AppSearchResult<Hit> {
  const query = typed.trim();
  const [cache] = useState(() => createLruCache<Hit[]>(CACHE_SIZE));
  const hasSucceeded = useRef(false);
  const [shown, show] = useState<{
    query: string;
    hits: Hit[];
    isAnswer: boolean;
    error: string | null;
  }>(NOTHING);

  useEffect(() => {
    if (!enabled) return show(NOTHING);
    prewarmSearchAuth();
    const cached = cache.get(query);
    if (cached) return show({ query, hits: cached, isAnswer: true, error: null });

    const shorter = cache.findPrefix(query);
    show(({ hits }) => ({ ...NOTHING, query, hits: shorter?.length ? shorter : hits }));
    const request = new AbortController();
    const search = () =>
      route({ q: query, limit: LIMIT, offset: 0 }, request.signal).then(
        ({ hits }) => {
          if (request.signal.aborted) return;
          hasSucceeded.current = true;
          cache.set(query, hits);
          show({ query, hits, isAnswer: true, error: null });
        },
        (failure) => {
          if (request.signal.aborted) return;
          const error = failure?.message || 'search_failed';
          show(({ hits }) => ({ query, hits, isAnswer: true, error }));
        },
      );
    const timer = setTimeout(search, hasSucceeded.current ? DEBOUNCE_MS : 0);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [route, query, enabled, cache]);

  if (!enabled) return { hits: NOTHING.hits, isLoading: false, error: null };
  const isAnswered = shown.isAnswer && shown.query === query;
  return { hits: shown.hits, isLoading: !isAnswered, error: isAnswered ? shown.error : null };
}
