import { withTimeLimit } from '#/core/async/timeLimit';
import { callFunction } from '#/core/backend/services';
import type { GroceryItem } from '#/core/grocery/records';
import { measureIngredient } from '#/core/measurement/convertIngredient';
import { otherFoods } from '#/core/measurement/furtherAmounts';
import { withFurtherAmounts } from '#/core/measurement/shownIngredient';
import { unitText } from '#/core/measurement/units';
import type { Ingredient, MeasurementSystem } from '#/core/recipes/records';

export type ShoppingPlatform = { id: string; name: string; iconUrl: string };
export type ShoppingItem = { name: string; quantity: number; unit: string };

const call = <Answer>(name: string, data: Record<string, unknown>) =>
  withTimeLimit(callFunction<Partial<Answer>>(name, data));

export async function getSupportedShoppingPlatforms(timezone: string) {
  type Answer = { availablePlatforms: ShoppingPlatform[] };
  const answer = await call<Answer>('getSupportedShoppingPlatforms', { timezone });
  return { availablePlatforms: answer?.availablePlatforms ?? [] };
}

export async function generateShoppingUrl(
  platformId: string,
  items: ShoppingItem[],
  listName?: string,
) {
  const request = { platformId, items, ...(listName !== undefined && { listName }) };
  const answer = await call<{ url: string }>('generateShoppingUrl', request);
  if (!answer?.url) throw new Error('Failed to generate shopping URL');
  return { url: answer.url };
}

/**
 * "豆腐 4丁" are four for a shop, too. Where words have spaces, the one behind the figure may be the food:
 * "le jus de 4 citrons".
 */
function countedBehind(shown: string, { amount }: Ingredient): ShoppingItem | undefined {
  const [own, behind] = amount ?? [];
  const [, name, unit] = /^(\D*[\u3040-\ud7af]) \d[\d./-]* ?(\D{1,3})$/.exec(shown) ?? [];
  const quantity = behind?.quantity_max ?? behind?.quantity;
  return name && unit && quantity && !own?.quantity ? { name, quantity, unit } : undefined;
}

/** What is still to be bought, in the words that a shop understands and the amounts that the list shows. */
export const transformGroceryItems = (
  items: readonly GroceryItem[],
  units: MeasurementSystem = 'Original',
): ShoppingItem[] => {
  const open = items.filter(({ checked }) => !checked);
  const foods = open.flatMap((item) => [item, ...otherFoods(item).map(({ food }) => food)]);
  return foods.flatMap((food: Ingredient) => {
    const { english_name, name } = withFurtherAmounts(food, 1, units);
    const known = english_name || name;
    if (!known) return [];
    const counted = countedBehind(known, food);
    if (counted) return [counted];
    const { ends, unit, words } = measureIngredient(food, 1, units, true) ?? { ends: [], unit: '' };
    // Older recipes hold some numbers as texts, for which the shop would refuse the whole list.
    const quantity = ends.at(-1) || 1;
    return { name: known, quantity, unit: unitText(unit, quantity, words) || 'each' };
  });
};
