/*
 * Reads a folder's recipes in pages, and keeps the folder's cover and visibility in step with the
 * recipes it holds. Adding a recipe can supply the first cover; removing one can change the cover
 * and turn the folder private. Whether a folder may be shared rests on `folderHasPublicRecipes`.
 * There and in paging, a recipe that the back end refuses counts as absent, while other failures
 * are thrown on.
 */
import { FOLDERS_COLLECTION } from '#/core/appLinks';
import type { Page } from '#/core/async/pagedList';
import {
  arrayRemove,
  arrayUnion,
  changeDocument,
  getClientTimestamp,
  getCollectionWithWhere,
  getDocument,
  updateDocument,
} from '#/core/backend/documents';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { messageOf, type OperationResult } from '#/core/creators/records';
import { fetchRecipe } from '#/core/recipes/documents';
import { isValidRecipe } from '#/core/recipes/helpers';
import { ContentVisibility, type MediaItem, type Recipe } from '#/core/recipes/records';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { createLogger } from '#/platform/logger';
import type { RecipeFolder } from './records';

// No screen calls updateFolderVisibility yet.

const logger = createLogger({ api: 'folders.api' });

const isShared = (visibility: ContentVisibility | undefined) =>
  Boolean(visibility) && visibility !== ContentVisibility.PRIVATE;

/** Only private recipes are refused. */
const fetchUnlessRefused = (recipeId: string) =>
  fetchRecipe(recipeId).catch((error) => {
    // Null makes a refused recipe look like one that is gone. Other errors are thrown on, so that
    // a lost connection is not taken for an absence.
    if (isPermissionDeniedError(error)) return null;
    throw error;
  });

/**
 * The recipes of the next `pageSize` ids, without those that are gone or private. It reads on while
 * that leaves none, and fails without a connection: an empty page means that there are no more.
 */
export async function fetchFolderRecipesPage(
  recipeIds: readonly string[],
  offset: number,
  pageSize: number,
): Promise<Page<Recipe, number>> {
  // The cursor counts ids, not the recipes that are shown, so those left out don't shift the next
  // page. With 25 ids, offset 20 and pageSize 10 it becomes 30, and `hasMore` is false.
  const cursor = offset + pageSize;
  const recipes = await Promise.all(recipeIds.slice(offset, cursor).map(fetchUnlessRefused));
  const page = { datas: recipes.filter(isValidRecipe), cursor, hasMore: cursor < recipeIds.length };
  // Each round starts `pageSize` ids further on, so the reading ends at the last id at the latest.
  // This needs a `pageSize` above 0.
  return page.hasMore && !page.datas.length
    ? fetchFolderRecipesPage(recipeIds, cursor, pageSize)
    : page;
}

export async function addRecipeToFolder(
  folderId: string,
  recipeId: string,
  userId?: string,
  source = 'mobile',
): Promise<void> {
  try {
    const options = { fromServer: true };
    const folder = await getDocument<RecipeFolder>(FOLDERS_COLLECTION, folderId, options);
    // Leaves before the taste signal too, so a recipe that is in the folder already sends none.
    if (folder?.recipes?.includes(recipeId)) return;
    const cover = (await fetchRecipe(recipeId))?.media?.[0];
    // Two people can both get past the check above at the same moment; `arrayUnion` still stores
    // the id once. The recipe's first picture becomes the cover only if the folder had none when
    // it was read.
    await updateDocument(FOLDERS_COLLECTION, folderId, {
      recipes: arrayUnion(recipeId),
      ...(cover && !folder?.display_media?.length && { display_media: [cover] }),
    });
  } catch (error) {
    logger.error('Failed to add recipe to folder', { error, folderId });
    throw error;
  }
  // Reached only once the folder has been written, since a failure is thrown on above.
  if (!userId) return;
  const signalKey = `folder_${folderId}_recipe_${recipeId}`;
  // Nobody waits for it.
  trackTasteProfileSignal({
    userId,
    type: 'added_to_folder',
    recipeId,
    signalKey,
    source,
  }).catch((error) => logger.error('Failed to record a taste signal', { error, folderId }));
}

/** What becomes of the cover when a recipe leaves: nothing, unless it was the recipe's picture. */
export async function getDisplayMediaUpdateForRecipeRemoval(
  folder: RecipeFolder,
  recipeId: string,
): Promise<{ display_media: MediaItem[] | null } | undefined> {
  const newest = folder.recipes?.filter((id) => id !== recipeId).at(-1);
  const cover = folder.display_media?.[0]?.storage_path ?? '';
  // A cover stored under the folder's own path belongs to no recipe, so it stays even when the
  // last recipe leaves. That is why this comes before the test for an empty folder.
  if (cover.startsWith(`${FOLDERS_COLLECTION}/${folder.uid}`)) return undefined;
  if (!newest) return { display_media: null };
  // Removing r1 changes nothing while the cover's path contains `recipes/r2`. Only if it contains
  // `recipes/r1` does the last of the remaining recipes supply the next one.
  if (!cover.includes(`recipes/${recipeId}`)) return undefined;
  try {
    const picture = (await fetchRecipe(newest))?.media?.[0];
    return { display_media: picture ? [picture] : null };
  } catch (error) {
    logger.error('Failed to read the next cover', { error, folderId: folder.uid });
    return { display_media: null };
  }
}

export async function folderHasPublicRecipes(recipeIds: readonly string[]): Promise<boolean> {
  // One after another, so that the fetching stops at the first recipe that is not private. A
  // recipe without a visibility counts as private.
  for (const id of recipeIds) {
    // One private recipe must not lock the others in their folder.
    if (isShared((await fetchUnlessRefused(id))?.visibility)) return true;
  }
  return false;
}

/** A shared folder never outlives its last public recipe. */
export async function removeRecipeFromFolder(
  folder: RecipeFolder,
  recipeId: string,
): Promise<boolean> {
  const remaining = (folder.recipes ?? []).filter((id) => id !== recipeId);
  // Only a shared folder needs its recipes fetched. For a private one the count is enough: left
  // empty, it is merely written as private again.
  const [cover, keepsVisibility] = await Promise.all([
    getDisplayMediaUpdateForRecipeRemoval(folder, recipeId),
    isShared(folder.visibility) ? folderHasPublicRecipes(remaining) : remaining.length > 0,
  ]);
  // An undefined `cover` spreads to nothing and leaves the stored one alone, whereas
  // `display_media: null` clears it.
  return updateDocument(FOLDERS_COLLECTION, folder.uid, {
    recipes: arrayRemove(recipeId),
    updated_at: getClientTimestamp(),
    ...cover,
    ...(!keepsVisibility && { visibility: ContentVisibility.PRIVATE }),
  });
}

/** An edit can store a recipe under a new id, which then takes the old one's place. */
export async function replaceRecipeInUserFolders(
  oldRecipeId: string,
  newRecipeId: string,
  ownerUid: string,
): Promise<void> {
  try {
    const folders = await getCollectionWithWhere<RecipeFolder>(FOLDERS_COLLECTION, [
      'owner_uid',
      '==',
      ownerUid,
    ]);
    const holding = folders.filter(({ recipes }) => recipes?.includes(oldRecipeId));
    // Members may have added or moved recipes since the folders were read.
    const replace = (stored: RecipeFolder | null) => ({
      recipes: [...new Set(stored?.recipes?.map((id) => (id === oldRecipeId ? newRecipeId : id)))],
      updated_at: getClientTimestamp(),
    });
    // The set matters when a folder holds both ids: replacing b by d turns [a, b, d] into [a, d,
    // d], which is stored as [a, d].
    await Promise.all(holding.map(({ uid }) => changeDocument(FOLDERS_COLLECTION, uid, replace)));
  } catch (error) {
    // Logged and not thrown, so the caller's promise resolves even if a folder could not be
    // changed.
    logger.error('Failed to replace recipe in folders', { error, oldRecipeId, newRecipeId });
  }
}

export async function updateFolderVisibility(
  folderId: string,
  visibility: ContentVisibility,
): Promise<OperationResult> {
  try {
    const folder = await getDocument<RecipeFolder>(FOLDERS_COLLECTION, folderId);
    if (!folder) return { success: false, error: 'Folder not found' };
    // A folder can go private whatever it holds; the conditions below apply only to sharing it.
    if (visibility !== ContentVisibility.PRIVATE) {
      if (!folder.recipes?.length) {
        const error = 'Cannot make an empty folder visible. Please add recipes first.';
        return { success: false, error };
      }
      if (!(await folderHasPublicRecipes(folder.recipes))) {
        const error =
          'Cannot make this folder visible because all its recipes are private. Please publish at least one recipe first.';
        return { success: false, error };
      }
    }
    await updateDocument(FOLDERS_COLLECTION, folderId, { visibility });
    return { success: true };
  } catch (error) {
    logger.error('Failed to update folder visibility', { error, folderId });
    return { success: false, error: messageOf(error) };
  }
}
