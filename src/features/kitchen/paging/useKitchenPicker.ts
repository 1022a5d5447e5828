import { useEffect } from 'react';

import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { isImport } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { kitchenHitToRecipe } from '#/core/search/hitMappers';
import { useAppSearchKitchen } from '#/core/search/useAppSearch';
import { useSearchBackendMode } from '#/core/search/useSearchBackendMode';
import { useAuth } from '#/features/accounts';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';

import { useRecipePagination } from './useRecipePagination';

/** Fewer rows can't be scrolled, and so would never ask for more. */
const ROWS_OF_A_SCREEN = 10;

type Options = {
  query: string;
  /** Recipes that can't be picked, such as those that the folder holds already. */
  excludedIds?: readonly string[];
  searchLimit?: number;
  sortBy?: 'updated_at' | 'created_at';
};

/** The own recipes to pick from: those that fit the query, and without one the whole kitchen. */
export function useKitchenPicker({ query, excludedIds = [], searchLimit = 40, sortBy }: Options) {
  const mode = useSearchBackendMode({ query, supportsSql: true });
  const isSearching = mode.isSearchQueryActive;
  const search = useAppSearchKitchen(query, { enabled: mode.useSqlForQuery, limit: searchLimit });
  // No cap: excluded recipes would push those that can be picked off the top of the list.
  const kitchen = useRecipePagination({ userId: useAuth().user?.uid, sortBy, maxCacheSize: 0 });

  const { hasMore, error, loadMore } = isSearching ? search : kitchen;
  const isBusy = isSearching ? search.isLoading : kitchen.loadingMore;
  const read: Recipe[] = isSearching ? search.hits.map(kitchenHitToRecipe) : kitchen.recipes;
  const excluded = new Set(excludedIds);
  const canPick = (recipe: Recipe) => !excluded.has(recipe.uid) && !isImport(recipe);
  const recipes = read.filter(canPick);

  const lastPage = read.slice(isSearching ? -searchLimit : -DEFAULT_PAGINATION_LIMIT);
  const goesOn =
    hasMore && !error && (recipes.length < ROWS_OF_A_SCREEN || !lastPage.some(canPick));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that has come asks anew
  useEffect(() => {
    if (goesOn && !isBusy) void loadMore();
  }, [goesOn, isBusy, loadMore, read.length]);

  const isFetching = isBusy || goesOn;
  const isUnavailable = mode.noBackendForQuery || search.isUnavailable;
  useResultAnnouncement(query, {
    nbHits: search.hasMore ? search.nbHits : recipes.length,
    isLoading: isFetching,
    isLoadingMore: search.isLoadingMore,
    isUnavailable,
  });
  const isFirstPage = isSearching ? search.isStale : kitchen.loading;
  return {
    /** While searching these are hits, which hold no ingredients. */
    recipes,
    isSearching,
    /** There is nothing to show yet. */
    isLoading: isFetching && recipes.length === 0,
    /** More rows are on their way below those shown. */
    isLoadingMore: isFetching && recipes.length > 0 && !isFirstPage,
    hasMore,
    /** The search is switched off, or has failed. */
    isUnavailable,
    /** The kitchen or a further page of hits could not be read; `loadMore` tries again. */
    hasFailed: error !== null && !search.isUnavailable,
    isKitchenEmpty: kitchen.recipes.length === 0 && !kitchen.hasMore,
    loadMore,
    refresh: kitchen.refresh,
  };
}
