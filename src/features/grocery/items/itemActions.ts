import { FeatureName } from '#/analytics/events';
import {
  clearTickedItems,
  deleteGroceryItems,
  markAllItemsAsCompleted,
  updateGroceryItemChecked,
} from '#/core/grocery/items';
import type { GroceryItem } from '#/core/grocery/records';

import { handleError } from '../handleError';
import { trackGroceryFeature } from '../tracking';
import type { ItemOrigin } from './grouping';

// None of these rejects, and none changes the screen: the live items do that.

const isDeletedMeanwhile = ({ code }: { code?: string }) => code === 'not-found';

/** What somebody else has deleted needs no change any more. */
export const unlessDeleted = (change: Promise<void>) =>
  change.catch((error) => {
    if (!isDeletedMeanwhile(error)) throw error;
  });

const setChecked = (listId: string, itemId: string, checked: boolean) =>
  unlessDeleted(updateGroceryItemChecked(listId, itemId, checked));

/** Goes by the item as it was tapped: two people who tick it at once mustn't untick it. */
export const toggleItemChecked = (listId: string, { uid, checked }: GroceryItem) =>
  setChecked(listId, uid, !checked).catch(handleError);

async function remove(
  feature: FeatureName,
  listId: string,
  items: readonly ItemOrigin[],
  send: (listId: string, items: readonly ItemOrigin[]) => Promise<void> = deleteGroceryItems,
) {
  trackGroceryFeature(feature);
  if (items.length === 0) return;
  await unlessDeleted(send(listId, items)).catch(handleError);
}

export const handleDeleteItem = (listId: string, item: GroceryItem) =>
  remove(FeatureName.GROCERY_ITEM_DELETION, listId, [item]);

export const handleRecipeDelete = (listId: string, items: ItemOrigin[], recipeId?: string) =>
  remove(
    FeatureName.GROCERY_LIST_DELETE_BY_RECIPE,
    listId,
    items.filter((item) => item.recipeId === recipeId),
  );

export const clearAllGroceries = (listId: string, items: GroceryItem[]) =>
  remove(FeatureName.GROCERY_ITEM_CLEAR_ALL, listId, items);

export const clearCompletedItems = (listId: string, items: GroceryItem[]) =>
  remove(
    FeatureName.GROCERY_ITEM_CLEAR_ALL,
    listId,
    items.filter(({ checked }) => checked),
    clearTickedItems,
  );

export async function checkAllItems(listId: string, items: GroceryItem[]): Promise<boolean> {
  trackGroceryFeature(FeatureName.GROCERY_ITEM_MARK_ALL_AS_COMPLETED);
  const open = items.filter(({ checked }) => !checked).map(({ uid }) => uid);
  try {
    await markAllItemsAsCompleted(listId, open).catch((error) => {
      // One item that somebody else has deleted fails the write of all.
      if (!isDeletedMeanwhile(error)) throw error;
      return Promise.all(open.map((uid) => setChecked(listId, uid, true)));
    });
    return true;
  } catch (error) {
    handleError(error);
    return false;
  }
}
