import { scaleAndConvertProcessedIngredientToGroceryItemIngredient } from '#/core/grocery/fromIngredients';
import type { NewGroceryItem } from '#/core/grocery/records';
import type { Ingredient, Recipe } from '#/core/recipes/records';

export const ingredientKey = ({ id }: Ingredient, index: number) => id || `ingredient-${index}`;

type Choice = {
  recipe: Recipe;
  /** The keys of the ingredients to buy. */
  selection: ReadonlySet<string>;
  scale: number;
  userId: string;
  /** Every try under the same name writes the same items, and so can't double them. */
  attempt: string;
};

/** What goes on the list, in the recipe's order and units. */
export const chosenItems = ({
  recipe: { uid, ingredients },
  selection,
  scale,
  userId,
  attempt,
}: Choice): NewGroceryItem[] =>
  scaleAndConvertProcessedIngredientToGroceryItemIngredient(ingredients ?? [], scale, uid, userId)
    // A list is sorted by its items' ids.
    .map((item, index) => ({ ...item, uid: `${attempt}-${String(index).padStart(3, '0')}` }))
    .filter((item, index) => selection.has(ingredientKey(item, index)));
