import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import type { Ingredient, Recipe } from '#/core/recipes/records';
import { findFood } from '../recipes/ingredients/foods';
import { inNumber, mentions, type Substitute, substituteFor } from './cheaperFoods';
import { centsFor, labelFrom, labelOf, type Priced, priceIngredient } from './estimate';
import { pricedFood } from './prices';

export type Swap = {
  index: number;
  label: string;
  /** The new ingredient without its preparation. */
  quantity: string;
  name: string;
  substitute: Substitute;
  savedCents: number;
};

/** Nobody changes a recipe for less. */
const WORTH_CENTS = 40;

/** Cheaper foods that this recipe would still work with. */
export function findSwaps(recipe: Partial<Recipe>): Swap[] {
  const { ingredients = [], language = 'en' } = recipe;
  // The table speaks English, and the steps have to name the new food.
  if (language !== 'en') return [];
  return ingredients.flatMap((ingredient, index) => {
    const priced = priceIngredient(ingredient);
    const substitute = priced && substituteFor(priced.food);
    if (!substitute || !fits(recipe, index, substitute)) return [];
    const cheaper = exchange(ingredient, priced, substitute);
    const savedCents = priced.cents - cheaper.cents;
    if (savedCents < WORTH_CENTS) return [];
    const { quantity, name } = cheaper;
    return [{ index, label: labelOf(ingredient), quantity, name, substitute, savedCents }];
  });
}

/** What gave the dish its name stays, and so does what the steps could confuse with something else. */
function fits(recipe: Partial<Recipe>, index: number, to: Substitute) {
  const { name = '', ingredients = [], times } = recipe;
  if (mentions(name, to) || (to.onlyCooked && !times?.cook_time)) return false;
  const food = pricedFood(to.name);
  return ingredients.every(
    (other, place) =>
      place === index || (!mentions(other.name ?? '', to) && pricedFood(other.name ?? '') !== food),
  );
}

/** The same weight of the cheaper food, in whole pieces where people count them. */
function exchange({ amount }: Ingredient, { grams }: Priced, { name }: Substitute) {
  const food = pricedFood(name) ?? '';
  const { text = '', unit } = amount?.[0] ?? {};
  const piece = findFood(name)?.gramsPerPiece;
  if (unit || !piece) return { quantity: text, name, cents: centsFor(food, grams) };
  const count = Math.max(1, Math.round(grams / piece));
  return {
    quantity: String(count),
    name: inNumber(name, count > 1),
    cents: centsFor(food, count * piece),
  };
}

export function reductionOf(
  recipe: Partial<Recipe>,
  estimate: RecipeCostEstimate,
  sessionId: string,
): RecipeCostReduction {
  const found = findSwaps(recipe);
  const total = estimate.total_amount_base_usd ?? 0;
  const saved = found.reduce((sum, { savedCents }) => sum + savedCents, 0) / 100;
  const reduced = Math.round((total - saved) * 100) / 100;
  return {
    status: 'completed',
    content_hash: estimate.content_hash,
    computed_by: sessionId.startsWith('admin-preview-') ? 'admin' : 'user',
    session_id: sessionId,
    swaps: (recipe.ingredients ?? []).map((ingredient, index) => {
      const swap = found.find((one) => one.index === index);
      if (!swap) return { original_ingredient: labelOf(ingredient), has_swap: false };
      return {
        original_ingredient: swap.label,
        has_swap: true,
        swap_suggestion: labelFrom(swap.quantity, swap.name),
        swap_type: 'substitute',
        estimated_savings_usd: swap.savedCents / 100,
        estimated_savings_local: swap.savedCents / 100,
        savings_source: 'price_table',
        swap_rationale: 'Cooks much the same and costs less by weight.',
      };
    }),
    estimated_cost_base_usd: total,
    reduced_cost_base_usd: reduced,
    savings_delta_base_usd: saved,
    estimated_cost_local: total,
    reduced_cost_local: reduced,
    savings_delta_local: saved,
    currency: 'USD',
    country_alpha2: 'US',
    parity_multiplier: 1,
  };
}
