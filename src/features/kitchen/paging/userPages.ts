import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { fetchUserFoldersPaginated } from '#/core/folders/folders';
import { fetchUserKitchenRecipesPaginated } from '#/core/recipes/kitchen';

async function recipesPage(userId: string, after: Cursor | null) {
  const { recipes, cursor, isMoreRecipes } = await fetchUserKitchenRecipesPaginated(
    after,
    DEFAULT_PAGINATION_LIMIT,
    'updated_at',
    { userId },
  );
  return { datas: recipes, cursor, hasMore: isMoreRecipes };
}

async function foldersPage(userId: string, lastDoc: Cursor | null) {
  const { folders, cursor, hasMore } = await fetchUserFoldersPaginated({ userId, lastDoc });
  return { datas: folders, cursor, hasMore };
}

/** A person's kitchen, the last changed first. */
export const useLoadMoreUserRecipes = (userId: string | undefined) =>
  useLoadMore(userId ?? null, recipesPage);

/** The folders that a person can open, the last changed first. */
export const useLoadMoreUserFolders = (userId: string | undefined) =>
  useLoadMore(userId ?? null, foldersPage);
