import type { GroceryItem } from '#/core/grocery/records';
import { convertIngredient } from '#/core/measurement/convertIngredient';
import { getDisplayName } from '#/core/measurement/getDisplayName';
import type { MeasurementSystem } from '#/core/recipes/records';

/** Of a range, one buys the upper end. */
export const amountOf = (item: GroceryItem, units: MeasurementSystem = 'Original') =>
  convertIngredient(item, 1, units, true);

export const displayTextOf = (item: GroceryItem, units?: MeasurementSystem) =>
  `${amountOf(item, units)} ${getDisplayName(item)}`.trim();

export const getListContent = (
  listName: string,
  items: readonly GroceryItem[],
  units?: MeasurementSystem,
) =>
  [
    `# ${listName}`,
    ...items.map((item) => `${item.checked ? '✓ ' : ''}${displayTextOf(item, units)}`),
  ].join('\n');
