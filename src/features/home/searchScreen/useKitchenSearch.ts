/*
 * Brings two sources into one shape: the searches for recipes and folders, and the paged lists of
 * everything. All four hooks run on every render, as React demands, and whether a query is active
 * decides which pair fills the lists. Recipes from both pairs pass the same filter.
 */
import { useEffect, useState } from 'react';

import { eventBus } from '#/app/events';
import { folderHitToFolder, kitchenHitToRecipe } from '#/core/search/hitMappers';
import { useAppSearchFolders, useAppSearchKitchen } from '#/core/search/useAppSearch';
import { useSearchBackendMode } from '#/core/search/useSearchBackendMode';
import {
  type KitchenListItem,
  useLoadMoreUserFolders,
  useLoadMoreUserRecipes,
} from '#/features/kitchen';

/** What fits the query; without one, the whole kitchen page by page. */
export function useKitchenSearch(query: string) {
  const mode = useSearchBackendMode({ query, supportsSql: true });
  // Without SQL for the query the search is switched off rather than skipped, which keeps the
  // order of hooks the same.
  const foundRecipes = useAppSearchKitchen(query, { enabled: mode.useSqlForQuery });
  const foundFolders = useAppSearchFolders(query, { enabled: mode.useSqlForQuery });
  const allRecipes = useLoadMoreUserRecipes();
  const allFolders = useLoadMoreUserFolders();

  // These lists aren't live: what is deleted from here has to go, and an import would never end.
  const [deleted, setDeleted] = useState<string[]>([]);
  // Subscribes once, so ids are added through the updater; the array of the first render would be
  // out of date by the second deletion.
  useEffect(
    () =>
      eventBus.subscribeToEventRecipeDeleted(({ recipeId }) =>
        setDeleted((ids) => [...ids, recipeId]),
      ),
    [],
  );
  // An error after some items have arrived doesn't count, since those can still be shown. During a
  // search it doesn't either, as these lists are out of view.
  const isMissing = (list: { error: Error | null; datas: unknown[] }) =>
    !mode.isSearchQueryActive && list.error !== null && list.datas.length === 0;
  const canOpen = ({ uid, processing_status }: KitchenListItem) =>
    processing_status !== 'processing' && !deleted.includes(uid);

  // One search that reports itself unavailable is enough for the whole screen, but the paged lists
  // must both be missing: with recipes refused and three folders loaded, the folders still show.
  // The paged lists have no searching flags, so their first load is passed on as loading more.
  return {
    isQueryActive: mode.isSearchQueryActive,
    isUnavailable:
      mode.noBackendForQuery ||
      foundRecipes.isUnavailable ||
      foundFolders.isUnavailable ||
      (isMissing(allRecipes) && isMissing(allFolders)),
    found: { Recipes: foundRecipes, Folders: foundFolders },
    lists: mode.isSearchQueryActive
      ? {
          recipes: foundRecipes.hits.map(kitchenHitToRecipe).filter(canOpen),
          folders: foundFolders.hits.map(folderHitToFolder),
          isSearchingRecipes: foundRecipes.isLoading,
          isSearchingFolders: foundFolders.isLoading,
          isLoadingMoreRecipes: foundRecipes.isLoadingMore,
          isLoadingMoreFolders: foundFolders.isLoadingMore,
          onRecipesEndReached: foundRecipes.loadMore,
          onFoldersEndReached: foundFolders.loadMore,
        }
      : {
          recipes: allRecipes.datas.filter(canOpen),
          folders: allFolders.datas,
          isLoadingMoreRecipes: allRecipes.isLoading || allRecipes.isLoadingMore,
          isLoadingMoreFolders: allFolders.isLoading || allFolders.isLoadingMore,
          onRecipesEndReached: allRecipes.loadMore,
          onFoldersEndReached: allFolders.loadMore,
        },
  };
}
