import { withPlainFractions } from '#/core/measurement/furtherAmounts';
import type { Ingredient, Recipe } from '#/core/recipes/records';
import { nutritionFor } from '../recipes/documents';
import { readIngredient } from '../recipes/ingredientLine';
import { isSize } from '../recipes/ingredients/weight';
import { reworded } from './cheaperFoods';
import type { Swap } from './swaps';

/** The recipe with the cheaper ingredients, which its texts then speak of too. */
export function withSwaps(recipe: Partial<Recipe>, swaps: Swap[]): Partial<Recipe> {
  const { ingredients = [], directions = [], notes = [], description = '', servings } = recipe;
  const swapped = ingredients.map((ingredient, index) => {
    const swap = swaps.find((one) => one.index === index);
    return swap ? { id: ingredient.id, ...newLine(ingredient, swap) } : ingredient;
  });
  const reword = (text = '') =>
    swaps.reduce((changed, { substitute }) => reworded(changed, substitute), text);
  return {
    ingredients: swapped,
    directions: directions.map((step) => ({
      ...step,
      text: reword(step.text),
      // They repeat lines as they were.
      ingredients: [],
    })),
    notes: notes.map((note) => ({ ...note, text: reword(note.text) })),
    description: reword(description),
    nutrition: nutritionFor(swapped, servings),
  };
}

function newLine({ preparation, section }: Ingredient, { quantity, name }: Swap): Ingredient {
  const line = `${quantity} ${name}`;
  // "About 8 oz each" were the breasts, not the thighs.
  const treated = withPlainFractions(preparation?.text ?? '')
    .split(', ')
    .filter((remark) => !isSize(remark))
    .join(', ');
  return readIngredient(treated ? `${line}, ${treated}` : line, section);
}
