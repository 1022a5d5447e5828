/*
 * Takes recipes out of kitchens, folders and the store, and hides creator folders when their last
 * visible recipe becomes private. removeRecipe first settles whether the person wrote the recipe,
 * then removes the kitchen entry, the recipe itself if it is their work, and its place in their
 * folders. Errors from the kitchen or the recipe's document reach the caller, while those from
 * tidying folders are only logged. updateRecipeVisibility reports a failed update in its result
 * instead of throwing.
 */
import { FOLDERS_COLLECTION } from '#/core/appLinks';
import {
  getCollectionWithWhere,
  getDocument,
  getStoredWithWhere,
  removeDocument,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { listStorageItems, removeStorageItem } from '#/core/backend/files';
import { folderHasPublicRecipes, removeRecipeFromFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import { createLogger } from '#/platform/logger';
import { fetchRecipe, RECIPES } from './documents';
import { isWrittenBy } from './helpers';
import { fetchKitchenEntriesOfRecipe, isImport, kitchenOf } from './kitchen';
import { cancelProcessingImport } from './processing';
import type { ContentVisibility, KitchenEntry, KitchenRecipe, Recipe } from './records';

// No screen calls deleteRecipe yet.

const logger = createLogger({ api: 'recipes.api' });

// Out of the kitchen

/**
 * With the entry's id a running import is stopped too. False when there is no such entry.
 */
export async function removeRecipeFromKitchen(
  userId: string,
  recipeId: string,
  entryId?: string,
): Promise<boolean> {
  try {
    // Without an entry id the entry is looked up by its recipe. A running import has no recipe
    // reference yet, so it needs the id.
    if (!entryId) {
      const { wasRemoved } = await removeKitchenEntryByRecipeId(userId, recipeId);
      if (!wasRemoved) logger.warn('No kitchen entry found', { userId, recipeId });
      return wasRemoved;
    }
    // Reading from the server fails without a connection, before anything is deleted. Otherwise
    // the entry could vanish from the device while the request to stop its import never got
    // through.
    const options = { fromServer: true };
    const entry = await getDocument<KitchenEntry>(kitchenOf(userId), entryId, options);
    await removeDocument(kitchenOf(userId), entryId);
    // The processing id comes from the entry read above, since the document is gone by now.
    if (entry?.processing_id) await stopImport(entry.processing_id);
    return true;
  } catch (error) {
    logger.error('Error removing recipe from kitchen', { userId, recipeId, entryId, error });
    // Thrown on so that removeRecipe stops here and doesn't delete the recipe while its entry
    // remains.
    throw error;
  }
}

async function removeKitchenEntryByRecipeId(userId: string, recipeId: string) {
  // An empty result leaves entry undefined: nothing is deleted and wasRemoved is false.
  const [entry] = await fetchKitchenEntriesOfRecipe(userId, recipeId);
  if (entry) await removeDocument(kitchenOf(userId), entry.uid);
  return { wasRemoved: entry !== undefined, processingId: entry?.processing_id };
}

/**
 * Never throws: the entry is already removed, and an import that can't be cancelled must not make
 * that look like a failure.
 */
async function stopImport(processingId: string): Promise<void> {
  const isStopped = await cancelProcessingImport(processingId).catch(() => false);
  if (isStopped) return;
  logger.debug('Could not cancel processing import (may already be finished)', { processingId });
}

/**
 * The stored recipe is read only if the given one passes as the user's own but lacks a medium. One
 * stored with "notes" then turns out not to be their work. If it can't be found, the given recipe
 * decides.
 */
async function isOwnWork(userId: string, recipe: Recipe): Promise<boolean> {
  if (!isWrittenBy(userId, recipe)) return false;
  // A search hit doesn't say what the recipe was made from.
  return !!recipe.medium || isWrittenBy(userId, (await fetchRecipe(recipe.uid)) ?? recipe);
}

/** What a person means by deleting: what they wrote is gone, anything else leaves their kitchen. */
export async function removeRecipe(
  userId: string,
  recipe: Recipe & Partial<Pick<KitchenRecipe, 'kitchenEntryUid'>>,
): Promise<true> {
  const { uid, kitchenEntryUid = uid } = recipe;
  // Settled before any removal, because it may have to read the recipe that is deleted below.
  const isWork = await isOwnWork(userId, recipe);
  await removeRecipeFromKitchen(userId, uid, isImport(recipe) ? kitchenEntryUid : undefined);
  if (isWork) await removeDocument(RECIPES, uid);
  // Only folders the user owns are searched, not those merely shared with them. This runs for
  // recipes of others too, as they also leave the folders.
  await removeRecipeFromUserFolders(uid, userId, true);
  return true;
}

// Out of folders

/** Never fails: the recipe's own removal matters more. */
async function removeFromFolders(
  recipeId: string,
  whereClauses: WhereClause[],
  failure: string,
): Promise<void> {
  try {
    const folders = await getStoredWithWhere<RecipeFolder>(FOLDERS_COLLECTION, ...whereClauses);
    // Firestore takes one array-contains per query and the collaborators clause may already use
    // it, so the recipe is looked for here. Folders without a list drop out.
    const holding = folders.filter(({ recipes }) => recipes?.includes(recipeId));
    await Promise.all(holding.map((folder) => removeRecipeFromFolder(folder, recipeId)));
  } catch (error) {
    logger.error(failure, { recipeId, error });
  }
}

const removeRecipeFromUserFolders = (recipeId: string, userId: string, ownedOnly = false) =>
  removeFromFolders(
    recipeId,
    [ownedOnly ? ['owner_uid', '==', userId] : ['collaborators', 'array-contains', userId]],
    '[removeRecipeFromUserFolders] Failed to remove recipe from folders:',
  );

const creatorFoldersOf = (ownerId: string): WhereClause[] => [
  ['owner_uid', '==', ownerId],
  ['isCreatorOwned', '==', true],
];

export const removeRecipeFromCreatorFolders = (recipeId: string, ownerId: string) =>
  removeFromFolders(
    recipeId,
    creatorFoldersOf(ownerId),
    '[removeRecipeFromCreatorFolders] Failed:',
  );

// Gone for good

/** Deletes the recipe with its files and everything beside it. */
export async function deleteRecipe(
  recipeId: string,
  userId: string,
  creatorOwnerId?: string,
): Promise<true> {
  // Each folder is listed by itself, one after the other; files kept in a further place would have
  // to be added here.
  for (const folder of ['', '/thumbs', '/media', '/media/thumbs']) {
    const files = await listStorageItems(`${RECIPES}/${recipeId}${folder}`);
    await Promise.all(files.map(({ fullPath }) => removeStorageItem(fullPath)));
  }
  // Firestore doesn't delete the documents beneath a document along with it, so each is removed by
  // name.
  for (const part of ['nutrition', 'content', 'taste_profiles']) {
    await removeDocument(`${RECIPES}/${recipeId}/${part}`, 'latest');
  }
  await removeRecipeFromUserFolders(recipeId, userId);
  if (creatorOwnerId) await removeRecipeFromCreatorFolders(recipeId, creatorOwnerId);
  // The recipe goes last: if removing a file or a part fails, it is still there and the call can
  // be repeated.
  return removeDocument(RECIPES, recipeId);
}

// Visibility

export async function updateRecipeVisibility(
  recipeId: string,
  visibility: ContentVisibility,
): Promise<{ success: boolean; error?: unknown }> {
  try {
    await updateDocument(RECIPES, recipeId, { visibility });
  } catch (error) {
    return { success: false, error };
  }
  // Making a recipe visible again doesn't reopen folders. The recipe is already updated here, so
  // trouble with its folders is logged and the result stays a success.
  if (visibility === 'private') {
    await privatiseFoldersIfAllRecipesPrivate(recipeId).catch((error) =>
      logger.error('Failed to update the visibility of folders', {
        function: 'privatiseFoldersIfAllRecipesPrivate',
        recipeId,
        error,
      }),
    );
  }
  return { success: true };
}

/** A creator's folder doesn't outlive its last recipe that others can see. */
async function privatiseFoldersIfAllRecipesPrivate(recipeId: string): Promise<void> {
  const recipe = await fetchRecipe(recipeId);
  // An empty creator_id falls through to the owner as well.
  const ownerId = recipe?.creator_id || recipe?.owner_uid;
  if (!ownerId) return;
  const folders = await getCollectionWithWhere<RecipeFolder>(
    FOLDERS_COLLECTION,
    ...creatorFoldersOf(ownerId),
    ['recipes', 'array-contains', recipeId],
  );
  await Promise.all(
    folders.map(async ({ uid, recipes = [] }) => {
      // The recipe itself is left out, so its stored visibility plays no part. With "a" just
      // hidden, a folder of "a" and a public "b" stays as it is; one of "a" and a private "c"
      // becomes private.
      const others = recipes.filter((id) => id !== recipeId);
      if (await folderHasPublicRecipes(others)) return;
      await updateDocument(FOLDERS_COLLECTION, uid, { visibility: 'private' });
    }),
  );
}
