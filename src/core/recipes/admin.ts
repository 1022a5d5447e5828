/*
 * Lets an administrator weigh, delete, back up and restore recipes. The back end does the deleting
 * and restoring; the stored files are cleared from here once it has confirmed a deletion. Failures
 * differ by call: some throw, one gives an empty list, and one hands the result back.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { getCollectionWithParams, startsWith } from '#/core/backend/documents';
import { listStorageItems, removeStorageItem } from '#/core/backend/files';
import { callFunction } from '#/core/backend/services';
import {
  EXTENDED_TIMEOUT_MS,
  type HttpApiResult,
  httpApi,
  LONG_TIMEOUT_MS,
} from '#/core/http/httpApi';
import { RequestFailure } from '#/core/http/requestFailure';
import { fetchFullRecipe } from './documents';
import type { Recipe } from './records';

// No screen calls these operations yet.

export { updateRecipeAsAdmin } from './writing';

/** What deleting the recipe would touch. */
export async function getRecipeDeletionImpact(recipeId: string): Promise<unknown> {
  const result = await httpApi.get('/get_recipe_deletion_impact', { recipe_id: recipeId });
  // A reply can arrive and still lack success or data; that is thrown like a failed request.
  if (result.ok && result.success === true && result.data) return result.data;
  throw new RequestFailure(result, 'Failed to get deletion impact');
}

export async function deleteRecipeAdmin(recipeId: string) {
  const body = { recipe_id: recipeId };
  const result = await httpApi.post('/delete_recipe_admin', body, {}, LONG_TIMEOUT_MS);
  if (!result.ok || result.success !== true) {
    throw new RequestFailure(result, 'Failed to delete recipe');
  }
  // Runs after the confirmed deletion, so a refusal leaves all files in place.
  for (const folder of ['recipes', 'recipe_images', 'recipe_videos']) {
    // The recipe is gone; files that stay behind are nobody's loss.
    await emptyFolder(`${folder}/${recipeId}`).catch(() => {});
  }
  // The answer may lack warnings; callers get an array either way.
  const data = (result.data ?? {}) as { warnings?: unknown[] } & Record<string, unknown>;
  return { ...data, warnings: [...(data.warnings ?? [])] };
}

async function emptyFolder(folder: string): Promise<void> {
  // One file at a time: the first failure ends this folder, and the caller goes on with the next.
  for (const { fullPath } of await listStorageItems(folder)) await removeStorageItem(fullPath);
}

/** Earlier versions; their ids begin with the recipe's. */
export async function getRecipeBackups(
  recipeId: string,
  limit = DEFAULT_PAGINATION_LIMIT,
): Promise<Recipe[]> {
  try {
    // Filter and order both use the document's id, as the prefix is matched on it.
    const { docs } = await getCollectionWithParams<Recipe>({
      collectionPath: 'recipes_backup',
      whereClauses: startsWith('__name__', recipeId),
      orderBy: ['__name__', 'asc'],
      limit,
    });
    return docs;
  } catch {
    // A failed read looks the same as a recipe without backups.
    return [];
  }
}

export const getBackupRecipe = (backupId: string) => fetchFullRecipe(backupId, true, true);

/**
 * Doesn't throw on a refusal: the caller must look at the result's ok.
 */
export const restoreRecipeFromBackup = (backupId: string): Promise<HttpApiResult> =>
  httpApi.post('/restore_recipe_from_backup', { backup_uid: backupId }, {}, LONG_TIMEOUT_MS);

export const exportCreatorRecipeImagesZip = (request: Record<string, unknown>) =>
  callFunction('exportCreatorRecipeImagesZip', request, EXTENDED_TIMEOUT_MS);
