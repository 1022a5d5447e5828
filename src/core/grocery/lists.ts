import {
  commitAtomicWrites,
  createDocRef,
  getCollectionWithWhere,
  getDocument,
  removeDocument,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams, subscribeToDocument } from '#/core/backend/live';
import { CollaboratorRole } from '#/core/folders/records';
import { getGroceryItems } from './items';
import {
  migrateGroceryListStructure,
  migrateMultipleGroceryLists,
  type StoredGroceryList,
} from './migration';
import { GROCERY_LISTS, type GroceryItem, type GroceryList, timeNow } from './records';

// No screen calls getCollaboratingLists and getSingleGroceryList yet.

export const newGroceryListId = () => createDocRef(GROCERY_LISTS).id;

/** Give the same `listId` to a second try, or a first one that arrives late makes a second list. */
export async function createGroceryList({
  listName,
  userId,
  listId = newGroceryListId(),
}: {
  listName: string;
  userId: string;
  listId?: string;
}) {
  const now = timeNow();
  const groceryListData: Omit<GroceryList, 'uid'> = {
    listName,
    owner_uid: userId,
    collaborators: [userId],
    permissions: { [userId]: CollaboratorRole.ADMIN },
    created_at: now,
    updated_at: now,
  };
  const path = `${GROCERY_LISTS}/${listId}`;
  await commitAtomicWrites([{ type: 'set', path, data: groceryListData }]);
  return { newListId: listId, groceryListData };
}

const hasMember = (userId: string): WhereClause => ['collaborators', 'array-contains', userId];

/** Each list with its items. */
export async function getCollaboratingLists(
  userId: string,
): Promise<(GroceryList & { items: GroceryItem[] })[]> {
  const lists = await getCollectionWithWhere<StoredGroceryList>(GROCERY_LISTS, hasMember(userId));
  return Promise.all(
    migrateMultipleGroceryLists(lists).map(async (list) => ({
      ...list,
      items: await getGroceryItems(list.uid),
    })),
  );
}

/** A person's lists, without items, as they are made, renamed, joined and left on any phone. */
export const subscribeToCollaboratingLists = (
  userId: string,
  onLists: (lists: GroceryList[]) => void,
  onError: (error: Error) => void,
) =>
  subscribeToCollectionWithParams<GroceryList>({
    collectionName: GROCERY_LISTS,
    whereClauses: [hasMember(userId)],
    onUpdate: onLists,
    onError,
  });

/** As it is stored, in whichever layout. */
export const getGroceryListDetails = (listId: string) =>
  getDocument<StoredGroceryList>(GROCERY_LISTS, listId);

export async function getSingleGroceryList(listId: string): Promise<GroceryList | null> {
  const stored = listId ? await getGroceryListDetails(listId) : null;
  return stored && migrateGroceryListStructure(stored);
}

export function subscribeToGroceryList(
  listId: string,
  onList: (list: GroceryList | null) => void,
  onError: (error: Error) => void,
): () => void {
  if (listId) return subscribeToDocument(`${GROCERY_LISTS}/${listId}`, onList, onError);
  onList(null);
  return () => {};
}

export async function renameGroceryList(listId: string, name: string): Promise<void> {
  const listName = name.trim();
  if (!listName) throw new Error('A list needs a name');
  await updateDocument(GROCERY_LISTS, listId, { listName, updated_at: timeNow() });
}

/** The back end clears away its items and invitations. */
export async function deleteGroceryList(listId: string): Promise<void> {
  await removeDocument(GROCERY_LISTS, listId);
}
