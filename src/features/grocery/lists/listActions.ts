/*
 * Carries out the creating, renaming, leaving and deleting of grocery lists, and tells the rest of
 * the app through events. Creating and renaming let a rejection reach the caller, so the form can
 * stay open; leaving and deleting handle it here.
 */
import { FeatureName } from '#/analytics/events';
import { eventBus } from '#/app/events';
import { untilKept } from '#/core/grocery/kept';
import { createGroceryList, deleteGroceryList, renameGroceryList } from '#/core/grocery/lists';
import { removeMyselfFromGroceryList } from '#/core/grocery/members';
import type { GroceryList } from '#/core/grocery/records';
import { t } from '#/i18n';
import { announce } from '#/platform/screen/announce';

import { handleError } from '../handleError';
import { trackGroceryFeature } from '../tracking';

export async function handleCreateNewList(userId: string, listName: string, listId: string) {
  trackGroceryFeature(FeatureName.GROCERY_LIST_CREATION);
  // If this rejects, the event below isn't published.
  await untilKept(createGroceryList({ listName, userId, listId }), handleError);
  eventBus.publishEventGroceryListsUpdated({ listId });
}

export const handleRenameSubmit = (listId: string, name: string) =>
  untilKept(renameGroceryList(listId, name), handleError);

export async function handleLeaveOrDeleteList(
  { uid: listId, listName: name }: Pick<GroceryList, 'uid' | 'listName'>,
  type: 'leave' | 'delete',
) {
  trackGroceryFeature(FeatureName.GROCERY_LIST_LEAVE_OR_DELETE, { type });
  // Serves both as the failure callback of the deletion and for errors caught below.
  function fail(error: unknown) {
    handleError(error);
    // A list that is being deleted has given way to another already.
    eventBus.publishEventGroceryListsUpdated({ listId });
  }
  try {
    if (type === 'leave') await removeMyselfFromGroceryList(listId);
    else await untilKept(deleteGroceryList(listId), fail);
  } catch (error) {
    // The error isn't thrown again, so the caller's promise resolves after a failure too, but
    // nothing is announced.
    return fail(error);
  }
  announce(t(`Announcements.${type === 'delete' ? 'Deleted' : 'ListLeft'}`, { name }));
  // Listeners hear of the deletion before they are told to update.
  if (type === 'delete') eventBus.publishEventGroceryListDeleted({ listId });
  eventBus.publishEventGroceryListsUpdated();
}
