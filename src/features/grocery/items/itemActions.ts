import { FeatureName } from '#/analytics/events';
import {
  deleteGroceryItems,
  markAllItemsAsCompleted,
  updateGroceryItemChecked,
} from '#/core/grocery/items';
import type { GroceryItem } from '#/core/grocery/records';

import { handleError, mustSucceed } from '../handleError';
import { trackGroceryFeature } from '../tracking';

// None of these rejects, and none changes the screen: the live items do that.

/** Goes by the item as it was tapped: two people who tick it at once mustn't untick it. */
export async function toggleItemChecked(listId: string, { uid, checked }: GroceryItem) {
  await updateGroceryItemChecked(listId, uid, !checked).catch((error) => {
    const isDeletedMeanwhile = error.code === 'not-found';
    if (!isDeletedMeanwhile) handleError(error);
  });
}

async function remove(feature: FeatureName, listId: string, items: readonly GroceryItem[]) {
  trackGroceryFeature(feature);
  if (items.length === 0) return;
  await mustSucceed(deleteGroceryItems(listId, items), 'Failed to delete items').catch(handleError);
}

export const handleDeleteItem = (listId: string, item: GroceryItem) =>
  remove(FeatureName.GROCERY_ITEM_DELETION, listId, [item]);

export const handleRecipeDelete = (listId: string, items: GroceryItem[], recipeId?: string) =>
  remove(
    FeatureName.GROCERY_LIST_DELETE_BY_RECIPE,
    listId,
    items.filter((item) => item.recipeId === recipeId),
  );

export const clearAllGroceries = (listId: string, items: GroceryItem[]) =>
  remove(FeatureName.GROCERY_ITEM_CLEAR_ALL, listId, items);

export const clearCompletedItems = (listId: string, items: GroceryItem[]) =>
  clearAllGroceries(
    listId,
    items.filter(({ checked }) => checked),
  );

export async function checkAllItems(listId: string, items: GroceryItem[]): Promise<boolean> {
  trackGroceryFeature(FeatureName.GROCERY_ITEM_MARK_ALL_AS_COMPLETED);
  const open = items.filter(({ checked }) => !checked).map(({ uid }) => uid);
  try {
    await markAllItemsAsCompleted(listId, open);
    return true;
  } catch (error) {
    handleError(error);
    return false;
  }
}
