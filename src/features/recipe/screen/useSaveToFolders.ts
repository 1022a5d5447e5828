/*
 * Gives back a function that puts a recipe into the chosen folders side by side, then publishes
 * the event, and lastly adds it to the kitchen.
 */
import { eventBus } from '#/app/events';
import { withPatience } from '#/core/backend/withPatience';
import { addRecipeToFolder } from '#/core/folders/folders';
import { AddToKitchen } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';

import { reportFailure } from './reportFailure';

/** What lies in one's folders is in one's kitchen too. Nothing on the screen waits for this. */
export function useSaveToFolders({ uid, name }: Recipe): (folderIds: string[]) => void {
  const userId = useAuth().user?.uid;

  async function save(owner: string, folderIds: string[]) {
    await Promise.all(folderIds.map((folderId) => addRecipeToFolder(folderId, uid, owner)));
    // Reached only once all the folder writes have succeeded: a single rejection skips the event
    // and the kitchen.
    eventBus.publish('RECIPE_ADDED', { recipeId: uid, folderIds });
    await AddToKitchen(owner, uid, name ?? '');
  }

  return (folderIds) => {
    if (!userId) return;
    withPatience(save(userId, folderIds)).catch((error) => reportFailure('onSaveToFolder', error));
  };
}
