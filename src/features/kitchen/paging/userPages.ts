/*
 * Reads a person's recipes and folders page by page. Two fetchers reshape what the backend calls
 * return into `datas`, `cursor` and `hasMore`, and two hooks hand them to `useLoadMore` with an
 * object that says whose list to read. Without a user id that object is null.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { fetchUserFoldersPaginated } from '#/core/folders/folders';
import { fetchUserKitchenRecipesPaginated } from '#/core/recipes/kitchen';
import { useAuth } from '#/features/accounts';

type Owner = { userId: string; limit: number };
type Kitchen = Owner & { sortBy?: string; onlyPublicPlateMedia?: boolean };

/**
 * What is left of `kitchen` once `limit` and `sortBy` are taken out goes on as the owner, so a
 * field added to `Kitchen` reaches the fetch too.
 */
export async function kitchenPage(kitchen: Kitchen, after: Cursor | null) {
  const { limit, sortBy = 'updated_at', ...owner } = kitchen;
  const page = await fetchUserKitchenRecipesPaginated(after, limit, sortBy, owner);
  return { datas: page.recipes, cursor: page.cursor, hasMore: page.isMoreRecipes };
}

async function foldersPage(owner: Owner, lastDoc: Cursor | null) {
  const { folders, cursor, hasMore } = await fetchUserFoldersPaginated({ ...owner, lastDoc });
  return { datas: folders, cursor, hasMore };
}

/** One's own kitchen or that of `userId`, the last changed first; null reads none. */
export function useLoadMoreUserRecipes(options: { userId?: string | null; limit?: number } = {}) {
  const viewerId = useAuth().user?.uid;
  // The default steps in for undefined but not for null, so leaving `userId` out reads the
  // viewer's kitchen.
  const { userId = viewerId, limit = DEFAULT_PAGINATION_LIMIT } = options;
  // True for another person's kitchen, and also while nobody is signed in but a `userId` is given.
  const onlyPublicPlateMedia = userId !== viewerId;
  return useLoadMore(userId ? { userId, limit, onlyPublicPlateMedia } : null, kitchenPage);
}

/** The folders that one belongs to, the last changed first. */
export function useLoadMoreUserFolders({ limit = DEFAULT_PAGINATION_LIMIT } = {}) {
  const userId = useAuth().user?.uid;
  return useLoadMore(userId ? { userId, limit } : null, foldersPage);
}
