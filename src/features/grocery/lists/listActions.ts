import { FeatureName } from '#/analytics/events';
import { eventBus } from '#/app/events';
import { createGroceryList, deleteGroceryList, renameGroceryList } from '#/core/grocery/lists';
import { removeMyselfFromGroceryList } from '#/core/grocery/members';

import { handleError, mustSucceed } from '../handleError';
import { trackGroceryFeature } from '../tracking';

export async function handleCreateNewList(userId: string, listName: string, listId: string) {
  trackGroceryFeature(FeatureName.GROCERY_LIST_CREATION);
  await createGroceryList({ listName, userId, listId });
  eventBus.publishEventGroceryListsUpdated({ listId });
}

export const handleRenameSubmit = (listId: string, name: string) =>
  mustSucceed(renameGroceryList(listId, name), 'Failed to rename the list');

export async function handleLeaveOrDeleteList(listId: string, type: 'leave' | 'delete') {
  trackGroceryFeature(FeatureName.GROCERY_LIST_LEAVE_OR_DELETE, { type });
  try {
    if (type === 'leave') await removeMyselfFromGroceryList(listId);
    else await mustSucceed(deleteGroceryList(listId), 'Failed to delete the list');
  } catch (error) {
    handleError(error);
    // A list that is being deleted has given way to another already.
    eventBus.publishEventGroceryListsUpdated({ listId });
    return;
  }
  if (type === 'delete') eventBus.publishEventGroceryListDeleted({ listId });
  eventBus.publishEventGroceryListsUpdated();
}
