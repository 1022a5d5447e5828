import { convertAmountText } from '#/core/measurement/convertIngredient';
import { countedName } from '#/core/measurement/countedName';
import { rewriteFurther } from '#/core/measurement/furtherAmounts';
import { withStatedWeight } from '#/core/measurement/statedWeight';
import {
  type Ingredient,
  type IngredientAmount,
  type IngredientMeasure,
  MeasurementSystem,
} from '#/core/recipes/records';
import type { NewGroceryItem } from './records';

const NO_MEASURE = { amount: 0, unit_short: '', unit_long: '' };

function scaleMeasure(measure: IngredientMeasure | null | undefined, factor: number) {
  if (!measure) return NO_MEASURE;
  return {
    ...measure,
    amount: (measure.amount || 0) * factor,
    ...(measure.amount_max && { amount_max: measure.amount_max * factor }),
  };
}

/** An amount in words alone, such as "a pinch", stays as it is. */
function scaleAmount(amount: IngredientAmount, index: number, factor: number): IngredientAmount {
  // Older recipes hold some numbers as texts.
  const quantity = Number(amount.quantity || Number.NaN) * factor;
  if (Number.isNaN(quantity)) return amount;
  return {
    ...amount,
    quantity,
    ...(amount.quantity_max && { quantity_max: amount.quantity_max * factor }),
    // Further amounts are found by their texts, which have been written anew already.
    text: index > 0 ? amount.text : `${quantity} ${amount.unit ?? ''}`.trim(),
  };
}

function scale(ingredient: Ingredient, factor: number): Ingredient {
  const rewritten = rewriteFurther(ingredient, (one, food) =>
    convertAmountText(one, food, factor, MeasurementSystem.Original),
  );
  const { amount, measures, aisle, ...rest } = rewritten;
  return {
    ...rest,
    name: countedName(rewritten, factor),
    amount: amount?.map((entry, index) => scaleAmount(entry, index, factor)) ?? null,
    measures: {
      us: scaleMeasure(measures?.us, factor),
      metric: scaleMeasure(measures?.metric, factor),
    },
    aisle: aisle || 'Other',
  };
}

/**
 * The same whoever adds the recipe, so that two people who do it at once don't double it. A list is
 * sorted by its items' ids.
 */
const itemId = (recipeId: string, position: number) =>
  `${recipeId}-${String(position).padStart(3, '0')}`;

export const scaleAndConvertProcessedIngredientToGroceryItemIngredient = (
  ingredients: readonly Ingredient[],
  factor = 1,
  recipeId = '',
  userId?: string,
): NewGroceryItem[] =>
  ingredients.map((ingredient, position) => ({
    ...(factor === 1 ? ingredient : scale(withStatedWeight(ingredient), factor)),
    ...(recipeId && { uid: itemId(recipeId, position) }),
    recipeId,
    userId,
    checked: false,
  }));
