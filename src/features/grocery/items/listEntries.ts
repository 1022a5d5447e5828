/*
 * Flattens the sections and the checked items of a grocery list into one array of rows. Each
 * section gives its title and then its open items; the adder, the title of the completed items and
 * those items follow. Keys begin with the kind of row, so a section and an item can't clash.
 */
import type { GroceryItem } from '#/core/grocery/records';

import type { GrocerySection } from './grouping';

/** Of a section that isn't simply open. */
export type Fold = 'folding' | 'folded' | 'opening';

/** A card can hold hundreds of rows, so the list is virtualised by rows and not by cards. */
export type ListEntry = { key: string } & (
  | { type: 'section'; section: GrocerySection; fold: Fold | undefined }
  | { type: 'open' | 'completed'; item: GroceryItem; isLast: boolean }
  | { type: 'add' }
  | { type: 'completedTitle'; count: number }
);

const rowsOf = (type: 'open' | 'completed', items: readonly GroceryItem[]): ListEntry[] =>
  items.map((item, index) => ({
    key: `${type}/${item.uid}`,
    type,
    item,
    isLast: index === items.length - 1,
  }));

export function listEntries(
  sections: readonly GrocerySection[],
  folds: ReadonlyMap<string, Fold>,
  checkedItems: readonly GroceryItem[],
): ListEntry[] {
  const entries = sections.flatMap((section): ListEntry[] => {
    const fold = folds.get(section.name);
    // Any fold state leaves the rows out, also while the section is still moving.
    const rows = fold ? [] : rowsOf('open', section.groceryItemList);
    return [{ key: `section/${section.name}`, type: 'section', section, fold }, ...rows];
  });
  const count = checkedItems.length;
  // A list with neither sections nor checked items gives an empty array, without an adder.
  if (entries.length > 0 || count > 0) entries.push({ key: 'add', type: 'add' });
  if (count > 0) entries.push({ key: 'completed', type: 'completedTitle', count });
  return [...entries, ...rowsOf('completed', checkedItems)];
}
