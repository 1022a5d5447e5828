import type { Ingredient } from '#/core/recipes/records';

import { BAKERS_CHARTS, NUTRITION_TABLES } from './cupWeights';

/** In a name these words are the food itself only at its end: butter lettuce is no butter. */
const atEnd = (names: string) => new RegExp(`(?<![a-z-])(?:${names})(?:e?s)?$`);

const cupWeights = `${NUTRITION_TABLES},${BAKERS_CHARTS}`
  .split(/[,\n]/)
  .flatMap((row) => {
    const [, name, grams] = /^\s*(.+) ([\d-]+)$/.exec(row) ?? [];
    return name && grams ? [{ name, grams: Number(grams) }] : [];
  })
  // The longest says the most: powdered sugar isn't just sugar.
  .sort((a, b) => b.name.length - a.name.length)
  .map(({ name, grams }) => ({ grams, ending: atEnd(name.replace('…', '.*')) }));

const POURED = atEnd(
  [
    'water|broth|stock|milk|buttermilk|half[ -](?:and|&)[ -]half|(?<!sour |ice |whipped |clotted )cream',
    'oil|vinegar|juice|sauce|worcestershire|marinara|salsa|syrup|extract|cider|coffee|espresso',
    'wine|beer|mirin|sake|rum|vodka|brandy|whisk?ey|bourbon|sherry|port|vermouth|liqueur',
  ].join('|'),
);

/** The food that the amount in front of this name measures: of "cornstarch in 2 tbsp water" the first. */
const foodIn = (name: string) =>
  name
    .toLowerCase()
    .replace(/['’]/g, '')
    .split(/ (?:or|plus|\+|(?:(?:dissolved|mixed|whisked) )?(?:and|&|with|in) (?=\d))|[,(]/)[0]
    ?.trim() ?? '';

export const isPourableLiquidIngredientName = (name: string) => POURED.test(foodIn(name));

/** Nothing for a food that no table has: a cup of honey weighs four times a cup of oats. */
export function getDryIngredientGramsPerCup(name: string): number | undefined {
  const food = foodIn(name);
  // "1 tsp each salt and pepper" is as much of several.
  if (food.startsWith('each')) return undefined;
  return cupWeights.find(({ ending }) => ending.test(food))?.grams || undefined;
}

/** The name by which the tables know an ingredient. */
export const englishName = ({ english_name, name }: Ingredient) => english_name ?? name ?? '';
