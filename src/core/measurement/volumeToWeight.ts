import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import type { Measured } from './units';

export const ML_PER_TSP = 4.92892;
export const ML_PER_CUP = 236.588;

const MILLILITRES = new Map([
  ['tsp', ML_PER_TSP],
  ['Tbs', 3 * ML_PER_TSP],
  ['cup', ML_PER_CUP],
  ['qt', 946.353],
  ['gal', 3785.41],
  ['fl-oz', 29.5735],
  ['ml', 1],
  ['l', 1000],
]);

const GRAMS_PER_CUP: [keyword: string, grams: number][] = [
  ['kosher salt', 240],
  ['sea salt', 288],
  ['table salt', 288],
  ['black pepper', 100],
  ['ground pepper', 100],
  ['red pepper flakes', 90],
  ['chili flakes', 90],
  ['crushed red pepper', 90],
  ['brown sugar', 220],
  ['powdered sugar', 120],
  ['bread crumbs', 113],
  ['breadcrumbs', 113],
  ['cherry tomatoes', 142],
  ['bell peppers', 149],
  ['bell pepper', 149],
  ['green onions', 50],
  ['sweet potato', 156],
  ['green bell pepper', 149],
  ['red bell pepper', 149],
  ['salt', 288],
  ['pepper', 100],
  ['paprika', 104],
  ['cinnamon', 96],
  ['cumin', 96],
  ['oregano', 28],
  ['flour', 120],
  ['sugar', 200],
  ['rice', 185],
  ['oats', 85],
  ['butter', 227],
  ['cheese', 113],
  ['onion', 156],
  ['potato', 156],
];
// The longest keyword says the most: "salted butter" is butter.
const longestFirst = [...GRAMS_PER_CUP]
  .sort(([a], [b]) => b.length - a.length)
  // As a word of its own: "Buttermilch" is no butter, and unsalted peanuts are no salt.
  .map(([keyword, grams]) => [new RegExp(`\\b${keyword}(?:e?s)?\\b`), grams] as const);

const LIQUIDS = [
  ...['coconut milk', 'almond milk', 'soy milk', 'oat milk', 'buttermilk', 'half and half'],
  ...['half-and-half', 'heavy cream', 'olive oil', 'vegetable oil', 'canola oil', 'sesame oil'],
  ...['peanut oil', 'avocado oil', 'fish sauce', 'soy sauce', 'worcestershire', 'lemon juice'],
  ...['lime juice', 'orange juice', 'tomato sauce', 'pasta sauce', 'maple syrup', 'corn syrup'],
  ...['vanilla extract', 'almond extract', 'peppermint extract', 'water', 'broth', 'stock'],
  ...['milk', 'cream', 'oil', 'vinegar', 'juice', 'wine', 'beer', 'marinara', 'salsa'],
];
const NOT_LIQUID = [
  ...['cream cheese', 'sour cream', 'peanut butter', 'almond butter', 'bell pepper', 'pepperoni'],
  ...['salted butter', 'unsalted butter', 'salt pork'],
];

const plain = (name: string) => name.trim().toLowerCase();

export const isVolumeUnit = (unit: string) => MILLILITRES.has(unit);

export function isPourableLiquidIngredientName(name: string): boolean {
  const words = plain(name);
  const holdsOneOf = (keywords: string[]) => keywords.some((keyword) => words.includes(keyword));
  return !holdsOneOf(NOT_LIQUID) && holdsOneOf(LIQUIDS);
}

/** Nothing for a food that the table doesn't know: a cup of honey weighs four times a cup of oats. */
export function getDryIngredientGramsPerCup(name: string): number | undefined {
  const words = plain(name);
  return longestFirst.find(([keyword]) => keyword.test(words))?.[1];
}

/** Grams where it is known what the food weighs; else it stays a volume, in millilitres. */
export function convertVolumeToMetricGrams(amount: number, unit: string, name: string): Measured {
  const millilitres = amount * (MILLILITRES.get(unit) ?? 0);
  const gramsPerCup = getDryIngredientGramsPerCup(name);
  if (gramsPerCup) return inThousands((millilitres * gramsPerCup) / ML_PER_CUP, 'g', 'kg');
  return unit === 'ml' || unit === 'l' ? { amount, unit } : inThousands(millilitres, 'ml', 'l');
}

const inThousands = (amount: number, small: string, large: string): Measured =>
  amount >= 1000 ? { amount: amount / 1000, unit: large } : { amount, unit: small };

/** The name by which the tables know an ingredient. */
export const englishName = ({ english_name, name }: Ingredient) => english_name ?? name ?? '';

/** Metric cooks weigh what others measure in cups, unless it can be poured. */
export const shouldConvertVolumeToMetricGrams = (
  ingredient: Ingredient,
  system: MeasurementSystem,
  unit: string,
) =>
  system === MeasurementSystem.Metric &&
  isVolumeUnit(unit) &&
  !isPourableLiquidIngredientName(englishName(ingredient));
