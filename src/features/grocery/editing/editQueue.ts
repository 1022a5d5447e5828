import { addProcessedIngredientsToGroceryList } from '#/core/grocery/items';
import type { GroceryItem } from '#/core/grocery/records';

import { readLine } from '../adding/typedLines';
import { handleError, mustSucceed } from '../handleError';
import { waitBriefly } from '../waitBriefly';

export type EditQueue = ReturnType<typeof editQueue>;

/** The texts typed in edit mode. They are held here, as the list hands its rows on to other items. */
export function editQueue() {
  const texts = new Map<string, string>();

  /** A text that fails stays, and is back in its row at the next "Edit". */
  async function applyOne(listId: string, userId: string, item: GroceryItem) {
    const text = texts.get(item.uid) ?? '';
    const fail = (error: unknown) => {
      texts.set(item.uid, text);
      handleError(error);
    };
    texts.delete(item.uid);
    try {
      const replacement = { ...(await readLine(text, userId)), user_input: text };
      const write = addProcessedIngredientsToGroceryList(listId, [replacement], userId, 'mobile', [
        item,
      ]);
      await waitBriefly(mustSucceed(write, 'Failed to replace an item').catch(fail));
    } catch (error) {
      fail(error);
    }
  }

  return {
    textOf: ({ uid }: GroceryItem) => texts.get(uid),

    /** An edit replaces the item, which loses its recipe: so only a real change counts. */
    note({ uid }: GroceryItem, typed: string, shown: string) {
      const text = typed.trim();
      if (text && text !== shown) texts.set(uid, text);
      else texts.delete(uid);
    },

    edited: (items: readonly GroceryItem[]) => items.filter(({ uid }) => texts.has(uid)),

    /** Each on its own; never rejects. */
    apply: (listId: string, userId: string, items: readonly GroceryItem[]) =>
      Promise.all(items.map((item) => applyOne(listId, userId, item))),
  };
}
