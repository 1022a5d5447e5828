import { useEffect, useState } from 'react';

import { useLoadMore } from '../async/useLoadMore';
import { cacheKey } from './answerCache';
import {
  DEFAULT_SEARCH_LIMIT,
  prewarmSearchAuth,
  type SearchFilters,
  type SearchResponse,
  type SearchRoute,
  searchCreators,
  searchFolders,
  searchKitchen,
  searchRecipes,
  searchUsers,
} from './searchService';
import { searchSession } from './searchSession';

export type AppSearchOptions = {
  filters?: SearchFilters;
  limit?: number;
  debounceMs?: number;
  cacheSize?: number;
  enabled?: boolean;
};

export type AppSearchResult<Hit> = {
  hits: Hit[];
  /** The matches of all pages. */
  nbHits: number;
  hasMore: boolean;
  /** A page is on its way, the first or a further one. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** The hits belong to an earlier or shorter query, and the answer to this one is on its way. */
  isStale: boolean;
  /** Why the last page didn't come. */
  error: string | null;
  /** Not even the first page came. A further one can be asked for again, and the hits stay. */
  isUnavailable: boolean;
  latencyMs: number | null;
  loadMore: () => Promise<void>;
  refresh: () => Promise<void>;
};

export const useAppSearchKitchen = (query: string, options?: AppSearchOptions) =>
  useAppSearchInternal(searchKitchen, (hit) => hit.recipe_ref, query, options);

export const useAppSearchFolders = (query: string, options?: AppSearchOptions) =>
  useAppSearchInternal(searchFolders, (hit) => hit.folder_id, query, options);

export const useAppSearchRecipes = (query: string, options?: AppSearchOptions) =>
  useAppSearchInternal(searchRecipes, (hit) => hit.recipe_id, query, options);

export const useAppSearchCreators = (query: string, options?: AppSearchOptions) =>
  useAppSearchInternal(searchCreators, (hit) => hit.creator_id, query, options);

export const useAppSearchUsers = (query: string, options?: AppSearchOptions) =>
  useAppSearchInternal(searchUsers, (hit) => hit.uid, query, options);

type Answer<Hit> = SearchResponse<Hit> & { offset: number };

const NO_ANSWERS: never[] = [];

/** The hits for what is typed. Each query is a paged list, so only the newest one's answers count. */
export function useAppSearchInternal<Hit>(
  route: SearchRoute<Hit>,
  idOf: (hit: Hit) => string,
  typed: string,
  options: AppSearchOptions = {},
): AppSearchResult<Hit> {
  const { filters, limit = DEFAULT_SEARCH_LIMIT, debounceMs = 90, enabled = true } = options;
  const question = { q: typed.trim(), limit, filters };
  const [session] = useState(() => searchSession(route, options.cacheSize ?? 50));
  // What stays on screen until the new query has its answer.
  const [held, hold] = useState<Answer<Hit>[]>(NO_ANSWERS);

  const pageAt = (offset: number, answer: SearchResponse<Hit>) => ({
    datas: [{ ...answer, offset }],
    cursor: offset + limit,
    hasMore: answer.hits.length > 0 && offset + limit < answer.nb_hits,
  });
  const list = useLoadMore<string, Answer<Hit>, number>(
    enabled ? cacheKey(question) : null,
    async (_, offset) => pageAt(offset ?? 0, await route({ ...question, offset: offset ?? 0 })),
    {
      keyOf: ({ offset }) => String(offset),
      followFirstPage: (_, onPage, onError) =>
        session.ask(question, debounceMs, {
          onShorter: (answer) => hold(pageAt(0, answer).datas),
          onAnswer: (answer) => onPage(pageAt(0, answer)),
          onError,
        }),
    },
  );
  const answers = !enabled ? NO_ANSWERS : list.datas.length ? list.datas : held;
  if (answers !== held) hold(answers);

  useEffect(() => {
    if (enabled) void prewarmSearchAuth();
  }, [enabled]);

  // What was saved between two pages moves the others on by one.
  const byId = new Map(answers.flatMap(({ hits }) => hits.map((hit) => [idOf(hit), hit] as const)));
  const hits = [...byId.values()];
  const latest = answers.at(-1);
  return {
    hits,
    nbHits: latest?.nb_hits ?? 0,
    hasMore: list.datas.length > 0 && list.hasMore,
    isLoading: list.isLoading || list.isLoadingMore,
    isLoadingMore: list.isLoadingMore,
    isStale: list.isLoading && hits.length > 0,
    error: list.error && (list.error.message || 'search_failed'),
    isUnavailable: list.error !== null && list.datas.length === 0,
    latencyMs: latest?.latency_ms ?? null,
    loadMore: list.loadMore,
    refresh: () => {
      session.forget();
      return list.refresh();
    },
  };
}
