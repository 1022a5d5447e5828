import type { Ingredient, Nutrition } from '#/core/recipes/records';
import { type Food, findFood, foodWordsOf } from './ingredients/foods';
import { gramsOf } from './ingredients/weight';
import { nutritionOf } from './nutrients';

/** Below this share of weighable ingredients an estimate would be a guess. */
const ENOUGH = 0.8;
/** Most of what something is fried or boiled in is not eaten. */
const STAYS_BEHIND =
  /\bfor (?:(?:deep.?)?frying|boiling|greasing|dusting|the (?:pan|tin|water))\b/i;

/** What a serving holds, estimated from the ingredients; undefined when too few are known. */
export function estimateNutrition(
  ingredients: Ingredient[],
  servings: number,
): Nutrition | undefined {
  const measured = ingredients.filter(({ amount }) => amount?.[0]?.quantity);
  const weighed = measured.flatMap((ingredient) => {
    const food = findFood(foodWordsOf(ingredient));
    const grams = food && gramsOf(ingredient, food);
    const eaten = STAYS_BEHIND.test(ingredient.purpose?.text ?? '') ? 0.1 : 1;
    return food && grams !== undefined ? [{ food, grams: grams * eaten }] : [];
  });
  if (weighed.length === 0 || weighed.length < measured.length * ENOUGH) return undefined;
  const sum = (pick: (food: Food) => number) =>
    weighed.reduce((total, { food, grams }) => total + pick(food) * grams, 0) /
    Math.max(1, servings);
  const per = (name: keyof Food['values']) => sum(({ values }) => values[name]) / 100;
  return nutritionOf(
    {
      Calories: Math.round(per('calories')),
      Fat: per('fat'),
      'Saturated Fat': per('saturatedFat'),
      Carbohydrates: per('carbohydrates'),
      Fiber: per('fiber'),
      Sugar: per('sugar'),
      Cholesterol: per('cholesterol'),
      Sodium: Math.round(per('sodium')),
      Protein: per('protein'),
    },
    sum(() => 1),
  );
}
