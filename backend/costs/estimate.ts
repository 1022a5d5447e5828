import { convertIngredient } from '#/core/measurement/convertIngredient';
import type { RecipeCostBreakdownLine, RecipeCostEstimate } from '#/core/recipes/cost';
import type { Ingredient, Recipe } from '#/core/recipes/records';
import { hashOf } from '../recipes/documents';
import { findFood, foodWordsOf } from '../recipes/ingredients/foods';
import { unitByWord } from '../recipes/ingredients/units';
import { gramsOf } from '../recipes/ingredients/weight';
import { pricedFood, priceOf } from './prices';

export type Priced = { food: string; grams: number; cents: number };

/** An ingredient in exact terms, or undefined where its food or its weight isn't known. */
export function priceIngredient(ingredient: Ingredient): Priced | undefined {
  // "Paprika" is a spice in English, and a vegetable in German.
  const name = foodWordsOf(ingredient);
  const [food, weighed] = [pricedFood(name), findFood(name)];
  const grams = weighed && ingredient.amount?.[0]?.quantity && gramsOf(ingredient, weighed);
  if (!food || !grams) return undefined;
  return { food, grams, cents: centsFor(food, grams) };
}

/** Next to nothing still costs a cent, unless it comes from the tap. */
export function centsFor(food: string, grams: number): number {
  const price = priceOf(food);
  return price && Math.max(1, Math.round((grams * price) / 10));
}

/** Names an ingredient in its estimate, in its swap and in the choice of swaps. */
export function labelOf(ingredient: Ingredient): string {
  const own = ingredient.amount?.[0];
  // The text has its unit in English.
  const text = own?.unit_words ? convertIngredient(ingredient, 1, 'Original') : own?.text;
  return labelFrom(text, ingredient.name ?? '');
}

export function labelFrom(quantity: string | undefined, name: string): string {
  if (!quantity) return name;
  // The app tells these from the name that follows, and would cut any other short.
  const isPlain =
    /^[\d/., ]+(?: (?:cups?|tbsp|tsp|lb|oz|g|kg|ml|cans?|cloves?|slices?|heads?))?$/.test(quantity);
  return isPlain ? `${quantity} ${name}` : `${name} — ${quantity}`;
}

export const hashOfContent = ({ ingredients, directions, servings }: Partial<Recipe>) =>
  hashOf(
    JSON.stringify([
      servings ?? null,
      (ingredients ?? []).map((line) => line.sentence ?? line.name),
      (directions ?? []).map(({ text }) => text),
    ]),
  ).slice(0, 32);

/** What the recipe costs at the prices of the table. What can't be weighed has no price. */
export function estimateCost(recipe: Partial<Recipe>): RecipeCostEstimate {
  const { ingredients = [], servings = 1 } = recipe;
  const priced = ingredients.map(priceIngredient);
  const known = priced.filter((line) => line !== undefined);
  const total = known.reduce((sum, { cents }) => sum + cents, 0) / 100;
  return {
    status: 'completed',
    content_hash: hashOfContent(recipe),
    computed_by: 'auto',
    parseable_ratio: ingredients.length > 0 ? known.length / ingredients.length : 0,
    parseable_count: known.length,
    total_count: ingredients.length,
    servings,
    breakdown: ingredients.map((line, index) => lineOf(line, index, priced[index])),
    total_amount_base_usd: total,
    total_amount_local: total,
    currency: 'USD',
    country_alpha2: 'US',
    parity_multiplier: 1,
    cost_per_serving_local: Math.round((total / Math.max(1, servings)) * 100) / 100,
  };
}

function lineOf(
  ingredient: Ingredient,
  index: number,
  priced: Priced | undefined,
): RecipeCostBreakdownLine {
  const amount = (priced?.cents ?? 0) / 100;
  const unit = unitByWord(ingredient.amount?.[0]?.unit ?? '');
  const isMeasured = unit?.grams !== undefined || unit?.millilitres !== undefined;
  const status = isMeasured ? 'exact' : 'estimated';
  return {
    ingredient_key: ingredient.id ?? `ingredient_${index}`,
    display_name: ingredient.name ?? '',
    quantity_label: labelOf(ingredient),
    parseable: priced !== undefined,
    price_status: priced ? status : 'unpriced',
    amount_base_usd: amount,
    amount_local: amount,
  };
}
