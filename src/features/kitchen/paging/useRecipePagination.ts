import { useEffect, useState } from 'react';

import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import type { KitchenRecipe } from '#/core/recipes/records';

import { kitchenPage } from './userPages';

const TOP_UP_DELAY_MS = 100;

type Options = {
  /** Nothing is read without it. */
  userId?: string | null;
  limit?: number;
  sortBy?: 'updated_at' | 'created_at';
  /** The earliest pages give way beyond it; 0 keeps all. */
  maxCacheSize?: number;
  /** Shown in place of the first page, until `refresh`. */
  initialRecipes?: KitchenRecipe[];
  /** Later pages go before the earlier ones. */
  prependNewRecipes?: boolean;
};

type Mark = { page: number; after: Cursor | null };
type PagedRecipe = { page: number; recipe: KitchenRecipe };

/** A person's own kitchen, page by page, for lists to pick from. */
export function useRecipePagination(options: Options) {
  const { userId, limit = DEFAULT_PAGINATION_LIMIT, sortBy, initialRecipes = [] } = options;
  const initialIds = initialRecipes.map(({ uid }) => uid).join();
  const [outdatedIds, setOutdatedIds] = useState('');
  const given = initialIds === outdatedIds ? '' : initialIds;

  const list = useLoadMore(
    userId ? { userId, given, limit, sortBy } : null,
    async (kitchen, mark: Mark | null) => {
      const { page, after } = mark ?? { page: 0, after: null };
      const { datas, cursor, hasMore } =
        given && page === 0
          ? { datas: initialRecipes, cursor: null, hasMore: true }
          : await kitchenPage({ userId: kitchen.userId, limit, sortBy }, after);
      const paged = datas.map((recipe): PagedRecipe => ({ page, recipe }));
      return { datas: paged, cursor: { page: page + 1, after: cursor }, hasMore };
    },
    { keyOf: ({ recipe }) => recipe.uid },
  );
  const { datas, hasMore, isLoading, isLoadingMore, loadMore } = list;

  // Entries whose recipe is gone leave a page short, and a short list can't be scrolled for more.
  const isShort = !given && !isLoading && !list.error && hasMore && datas.length < limit;
  useEffect(() => {
    if (!isShort || isLoadingMore) return;
    const timer = setTimeout(loadMore, TOP_UP_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isShort, isLoadingMore, loadMore]);

  const refresh = async () => (given ? setOutdatedIds(given) : list.refresh());
  return {
    recipes: given && !datas.length ? initialRecipes : recipesHeld(datas, options),
    loading: isLoading,
    /** Any page is on its way, the first too. */
    loadingMore: isLoading || isLoadingMore,
    hasMore,
    error: list.error && (list.error.message || 'Failed to fetch recipes'),
    loadMore,
    refresh,
    fetchRecipes: (reset = false) => (reset ? refresh() : loadMore()),
  };
}

function recipesHeld(read: PagedRecipe[], { maxCacheSize = 200, prependNewRecipes }: Options) {
  const held = prependNewRecipes
    ? [...read].sort((a, b) => b.page - a.page).slice(0, maxCacheSize || undefined)
    : read.slice(-maxCacheSize);
  return held.map(({ recipe }) => recipe);
}
