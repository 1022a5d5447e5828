import { rewriteGroceryItem } from '#/core/grocery/items';
import { waitBriefly } from '#/core/grocery/kept';
import type { GroceryItem } from '#/core/grocery/records';

import { itemsForLines } from '../adding/typedLines';
import { handleError } from '../handleError';
import { unlessDeleted } from '../items/itemActions';

export type EditQueue = ReturnType<typeof editQueue>;

/** The texts typed in edit mode. They are held here, as the list hands its rows on to other items. */
export function editQueue() {
  const texts = new Map<string, string>();

  /** A text that is refused is back in its row at the next "Edit". */
  async function applyOne(listId: string, userId: string, { uid }: GroceryItem) {
    const text = texts.get(uid) ?? '';
    texts.delete(uid);
    const [line] = await itemsForLines(listId, [text], userId, [uid]);
    if (!line) return;
    const write = unlessDeleted(rewriteGroceryItem(listId, line)).catch((error) => {
      if (!texts.has(uid)) texts.set(uid, text);
      handleError(error);
    });
    await waitBriefly(write);
  }

  return {
    textOf: ({ uid }: GroceryItem) => texts.get(uid),

    /** Only a real change counts: the item loses its recipe with it. */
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
