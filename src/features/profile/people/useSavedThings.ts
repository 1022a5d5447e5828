import { useRead } from '#/core/async/useRead';
import { fetchAllFolders } from '#/core/folders/folders';
import { filterViewableFolders } from '#/core/folders/viewable';
import { isImport } from '#/core/recipes/kitchen';
import { useLoadMoreUserRecipes } from '#/features/kitchen';

type Visit = { viewerId: string; userId: string };

const readFolders = async ({ viewerId, userId }: Visit) =>
  filterViewableFolders(await fetchAllFolders(userId), viewerId);

/** The folders and the kitchen of somebody who shows them to the viewer; null reads none. */
export function useSavedThings(visit: Visit | null) {
  const folders = useRead(visit, readFolders);
  const kitchen = useLoadMoreUserRecipes({ userId: visit?.userId ?? null });
  return {
    folders: folders.data ?? [],
    // There is nothing yet to look at in an import.
    recipes: kitchen.datas.filter((recipe) => !isImport(recipe)),
    isLoading: folders.isLoading || kitchen.isLoading,
    hasFailed: Boolean(kitchen.error ?? folders.error),
    hasMore: kitchen.hasMore,
    isLoadingMore: kitchen.isLoadingMore,
    loadMore: kitchen.loadMore,
    refresh() {
      void folders.refresh();
      void kitchen.refresh();
    },
  };
}
export type SavedThings = ReturnType<typeof useSavedThings>;
