import type { GroceryItem } from '#/core/grocery/records';
import { showIngredient } from '#/core/measurement/shownIngredient';
import type { MeasurementSystem } from '#/core/recipes/records';

/** Its amount was multiplied when it was added. Of a range, one buys the upper end. */
export const shownItem = (item: GroceryItem, units: MeasurementSystem = 'Original') =>
  showIngredient(item, 1, units, true);

export function displayTextOf(item: GroceryItem, units?: MeasurementSystem): string {
  const { amount, name } = shownItem(item, units);
  return `${amount} ${name}`.trim();
}

export const getListContent = (
  listName: string,
  items: readonly GroceryItem[],
  units?: MeasurementSystem,
) =>
  [
    `# ${listName}`,
    ...items.map((item) => `${item.checked ? '✓ ' : ''}${displayTextOf(item, units)}`),
  ].join('\n');
