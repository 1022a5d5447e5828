/*
 * Joins two sources into one result for the screen: the paged kitchen of a person, and a search
 * that runs when a query is active. Both hooks are called on each render, as hooks must be, and
 * the choice between them falls only at the end. While a search is shown, the kitchen's pages are
 * kept, so clearing the query brings them back.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { isImport } from '#/core/recipes/kitchen';
import { kitchenHitToRecipe } from '#/core/search/hitMappers';
import { useAppSearchKitchen } from '#/core/search/useAppSearch';
import { useSearchBackendMode } from '#/core/search/useSearchBackendMode';
import { useAuth } from '#/features/accounts';
import { type KitchenListItem, useLoadMoreUserRecipes } from '#/features/kitchen';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';

import { useFilledList } from '../useFilledList';

/** A person's kitchen page by page, or what of one's own fits the query. */
export function useProfileRecipes(userId: string, query: string) {
  // Search by SQL is supported only if the signed-in user is the owner of this kitchen.
  const { isSearchQueryActive, useSqlForQuery, noBackendForQuery, normalizedQuery } =
    useSearchBackendMode({ query, supportsSql: useAuth().user?.uid === userId });
  const found = useAppSearchKitchen(normalizedQuery, {
    enabled: useSqlForQuery,
    filters: { user_id: userId },
    limit: DEFAULT_PAGINATION_LIMIT,
  });
  const isUnavailable = noBackendForQuery || found.isUnavailable;
  useResultAnnouncement(query, { ...found, isUnavailable });
  const kitchen = useLoadMoreUserRecipes({ userId });
  const hasFailed = kitchen.error !== null;
  // There is nothing yet to look at in an import.
  const saved = kitchen.datas.filter((recipe) => !isImport(recipe));
  // The count is taken after imports are left out. A page of 20 with 20 imports adds nothing to
  // look at, and the raw count would hide that.
  useFilledList({ ...kitchen, hasFailed }, saved.length);

  // Hits already there stay visible during a new search, since isLoading holds only without any.
  if (isSearchQueryActive) {
    const recipes: KitchenListItem[] = found.hits.map(kitchenHitToRecipe);
    return {
      recipes,
      isQueryActive: true,
      isUnavailable,
      isLoading: found.isLoading && !recipes.length,
      isLoadingMore: found.isLoadingMore,
      loadMore: found.loadMore,
    };
  }
  // An empty list with more pages to come counts as loading, so a first page of nothing but
  // imports doesn't pass for an empty kitchen. A failure ends that state and lets the screen offer
  // a retry.
  return {
    recipes: saved,
    isQueryActive: false,
    isLoading: !saved.length && kitchen.hasMore && !hasFailed,
    isLoadingMore: kitchen.isLoadingMore,
    hasFailed,
    loadMore: kitchen.loadMore,
  };
}
