import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { getAnnotation } from './annotation';
import { convertAmountText, convertIngredient } from './convertIngredient';
import { countedName } from './countedName';
import { otherFoods, rewriteFurther } from './furtherAmounts';
import { getDisplayName } from './getDisplayName';

export type ShownIngredient = { amount: string; name: string; remark: string };

/**
 * An ingredient as every screen, list, text and page shows it, for so many times the servings. Of a
 * range, cooks need both ends and shoppers the upper one (`useMax`).
 */
export function showIngredient(
  ingredient: Ingredient,
  scale: number,
  system: MeasurementSystem,
  useMax = false,
): ShownIngredient {
  const shown = withFurtherAmounts(ingredient, scale, system);
  const name = getDisplayName({ ...shown, name: countedName(shown, scale) });
  return {
    amount: convertIngredient(ingredient, scale, system, useMax),
    // A list shows no remarks, but what they measure has to be bought too.
    name: useMax ? [name, ...otherFoods(shown)].join(', ') : name,
    remark: getAnnotation(shown),
  };
}

/** With the further amounts in its name and remarks measured in the same way. */
export const withFurtherAmounts = <Item extends Ingredient>(
  ingredient: Item,
  scale: number,
  system: MeasurementSystem,
): Item =>
  scale === 1 && system === MeasurementSystem.Original
    ? ingredient
    : rewriteFurther(ingredient, (amount, food) => convertAmountText(amount, food, scale, system));

/** The same in one line: "2 cups flour, sifted". */
export const ingredientLine = ({ amount, name, remark }: ShownIngredient): string =>
  [`${amount} ${name}`.trim(), remark].filter(Boolean).join(', ');
