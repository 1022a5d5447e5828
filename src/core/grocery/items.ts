import {
  batchUpdateDocuments,
  commitAtomicWrites,
  createDocRef,
  getCollection,
  getDocument,
  getStoredWithWhere,
  startsWith,
  updateDocument,
} from '#/core/backend/documents';
import { subscribeToCollection } from '#/core/backend/live';
import { putOff, sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';
import type { HttpApiResult } from '#/core/http/httpApi';
import { isBlankIngredient } from '#/core/recipes/isBlankIngredient';
import type { Ingredient, Recipe } from '#/core/recipes/records';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { getLanguage } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { post } from '../http/post';
import {
  GROCERY_LISTS,
  type GroceryItem,
  isFromRecipe,
  type NewGroceryItem,
  timeNow,
} from './records';

// No screen calls clearAllItems yet.

const logger = createLogger({ api: 'grocery.api' });

const itemsOf = (listId: string) => `${GROCERY_LISTS}/${listId}/items`;

const shown = (items: GroceryItem[]) =>
  items.filter(({ checked, cleared }) => !checked || cleared !== true);

export const getGroceryItems = async (listId: string): Promise<GroceryItem[]> =>
  listId ? shown(await getCollection<GroceryItem>(itemsOf(listId))) : [];

export function subscribeToGroceryItems(
  listId: string,
  onItems: (items: GroceryItem[]) => void,
  onError: (error: Error) => void,
): () => void {
  if (listId) {
    return subscribeToCollection<GroceryItem>(
      itemsOf(listId),
      (items) => onItems(shown(items)),
      onError,
    );
  }
  onItems([]);
  return () => {};
}

/** Without a connection the store wouldn't know what stands on the list. */
const getItemsOfRecipe = (listId: string, recipeId: string) =>
  getStoredWithWhere<GroceryItem>(itemsOf(listId), ['recipeId', '==', recipeId]);

/** All that `putItemsOfRecipe` has to know of a list, however long that is. */
export async function getItemsAround(listId: string, recipeId: string): Promise<GroceryItem[]> {
  const found = await Promise.all([
    getItemsOfRecipe(listId, recipeId),
    // An item that has left the recipe keeps its id.
    getStoredWithWhere<GroceryItem>(itemsOf(listId), ...startsWith('__name__', recipeId)),
  ]);
  return [...new Map(found.flat().map((item) => [item.uid, item])).values()];
}

export const checkRecipeExistsInList = async (listId: string, recipeId: string): Promise<boolean> =>
  shown(await getItemsOfRecipe(listId, recipeId)).length > 0;

/** Has the back end read one typed line; nothing is stored. */
export const addIngredientGroceryList = (
  ingredient: string,
): Promise<HttpApiResult & { data?: Ingredient }> =>
  post('/process_ingredient_ai', { ingredient, language: getLanguage() });

/**
 * Gives items their ids before they are written, so that a second try can't double them. The store
 * lists by id: rising ones keep the items in this order.
 */
export function withItemIds(items: readonly NewGroceryItem[]): GroceryItem[] {
  const ids = items.map(() => createDocRef(GROCERY_LISTS).id).sort();
  return items.map((item, index) => ({ ...item, uid: item.uid ?? (ids[index] as string) }));
}

/** Readers take null for nothing. */
const NO_INGREDIENT: Record<keyof Ingredient, null> = {
  id: null,
  user_input: null,
  name: null,
  english_name: null,
  brand_name: null,
  section: null,
  aisle: null,
  amount: null,
  measures: null,
  preparation: null,
  purpose: null,
  comment: null,
  sentence: null,
};

/** Stores all items, unchecked, or none. What they replace goes in the same write. */
export async function addProcessedIngredientsToGroceryList(
  listId: string,
  items: readonly NewGroceryItem[],
  userId?: string,
  source = 'mobile',
  replaced: readonly Stored[] = [],
): Promise<void> {
  const wasThere = new Set(replaced.map(({ uid }) => uid));
  const added = withItemIds(items);
  const writes = added.map(({ uid, ...fields }) => ({
    type: 'set' as const,
    path: `${itemsOf(listId)}/${uid}`,
    data: { ...(wasThere.has(uid) && NO_INGREDIENT), ...fields, checked: false },
  }));
  const gone = replaced.filter(({ uid }) => !added.some((item) => item.uid === uid));
  await commitAtomicWrites([...removals(listId, gone), ...writes]);

  const recipeId = items.find(isFromRecipe)?.recipeId;
  if (userId && recipeId) {
    // The items are stored whatever becomes of this, so nobody waits for it.
    trackTasteProfileSignal({
      userId,
      type: 'added_to_grocery_list',
      recipeId,
      signalKey: `grocery_${listId}_recipe_${recipeId}`,
      source,
    }).catch((error) => logger.errorNoReport('Failed to record a taste signal', { error }));
  }
}

/**
 * Puts a recipe on a list, in place of what is there of it: the list never stands without its items,
 * nor with them twice. An item that says something else by now is no longer the recipe's, but it has
 * kept its id, which the recipe's items leave to it.
 */
export async function putItemsOfRecipe(
  listId: string,
  { uid: recipeId, owner_uid: owner }: Pick<Recipe, 'uid' | 'owner_uid'>,
  items: readonly NewGroceryItem[],
  userId: string,
  onList: readonly GroceryItem[],
): Promise<void> {
  const replaced = onList.filter((item) => item.recipeId === recipeId);
  // Those that the recipe's owner has put there lend it to the others, so they stay the owner's.
  const owners = new Set(
    replaced.flatMap((item) => (owner && item.userId === owner ? item.uid : [])),
  );
  const taken = new Set(onList.flatMap((item) => (replaced.includes(item) ? [] : item.uid)));
  const freeId = (id: string): string => (taken.has(id) ? freeId(`${id}+`) : id);
  const added = items
    .filter((item) => !isBlankIngredient(item))
    .map((item) => {
      const uid = item.uid && freeId(item.uid);
      return { ...item, uid, ...(uid && owners.has(uid) && { userId: owner }) };
    });
  await addProcessedIngredientsToGroceryList(listId, added, userId, 'mobile', replaced);
}

type Changes = { [Field in keyof Omit<GroceryItem, 'uid'>]?: GroceryItem[Field] | null };

export async function updateGroceryItemFields(
  listId: string,
  itemId: string,
  fields: Changes,
): Promise<void> {
  await updateDocument(itemsOf(listId), itemId, { ...fields, updated_at: timeNow() });
}

/**
 * Gives an item another text, with which it leaves its recipe. It stays the same item: two people
 * who change it at once are left with one line, and a tick that comes meanwhile holds.
 */
export const rewriteGroceryItem = (
  listId: string,
  { uid, checked: _, ...fields }: GroceryItem,
): Promise<void> => updateGroceryItemFields(listId, uid, { ...NO_INGREDIENT, ...fields });

/** Adds what was read of a typed line, unless the item says something else by now. */
export async function completeGroceryItem(
  listId: string,
  { uid, user_input }: GroceryItem,
  { uid: _, checked: __, ...read }: NewGroceryItem,
): Promise<void> {
  const stored = await getDocument<GroceryItem>(itemsOf(listId), uid);
  if (stored?.user_input === user_input) await updateGroceryItemFields(listId, uid, read);
}

export const updateGroceryItemChecked = (listId: string, itemId: string, checked: boolean) =>
  updateGroceryItemFields(listId, itemId, { checked, cleared: false });

export const markAllItemsAsCompleted = (listId: string, itemIds: readonly string[]) =>
  batchUpdateDocuments(
    itemsOf(listId),
    itemIds.map((docId) => ({ docId, data: { checked: true, cleared: false } })),
  );

const CLEARED = 'cleared_groceries';

type Cleared = { listId: string; ids: readonly string[] };

/**
 * They are hidden at once, also without a connection. What somebody else unticks until there is one is
 * still needed, so the server is asked before any of them is deleted.
 */
export function clearTickedItems(listId: string, items: readonly Stored[]): Promise<void> {
  const work: Cleared = { listId, ids: items.map(({ uid }) => uid) };
  return whileKept(CLEARED, work, async () => {
    await batchUpdateDocuments(
      itemsOf(listId),
      work.ids.map((docId) => ({ docId, data: { cleared: true } })),
    );
    await deleteTicked(work).catch(() => putOff(CLEARED, work));
  });
}

async function deleteTicked({ listId, ids }: Cleared): Promise<void> {
  const ticked = await getStoredWithWhere<GroceryItem>(itemsOf(listId), ['checked', '==', true]);
  const cleared = new Set(ids);
  await removeItems(
    listId,
    ticked.filter(({ uid }) => cleared.has(uid)),
  );
}

export const deleteClearedItems = () => sendUnsent(CLEARED, deleteTicked);

type Stored = Pick<GroceryItem, 'uid'>;

const removals = (listId: string, items: readonly Stored[]) =>
  items.map(({ uid }) => ({ type: 'delete' as const, path: `${itemsOf(listId)}/${uid}` }));

const removeItems = (listId: string, items: readonly Stored[]) =>
  commitAtomicWrites(removals(listId, items));

export const deleteItemsByRecipeId = async (listId: string, recipeId: string): Promise<void> =>
  removeItems(listId, await getItemsOfRecipe(listId, recipeId));

/** With a recipe, its items go in place of the given ones. */
export const deleteGroceryItems = (
  listId: string,
  items: readonly Stored[],
  recipeId?: string,
): Promise<void> =>
  recipeId ? deleteItemsByRecipeId(listId, recipeId) : removeItems(listId, items);

export const clearAllItems = async (listId: string): Promise<void> =>
  removeItems(listId, await getGroceryItems(listId));
