import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from '#/core/grocery/fromIngredients';
import type { NewGroceryItem } from '#/core/grocery/records';
import type { Ingredient, Recipe } from '#/core/recipes/records';

export const ingredientKey = ({ id }: Ingredient, index: number) => id || `ingredient-${index}`;

type Choice = {
  recipe: Recipe;
  /** The keys of the ingredients to buy. */
  selection: ReadonlySet<string>;
  scale: number;
  userId: string;
};

/** What goes on the list, in the recipe's order and units. */
export const chosenItems = ({
  recipe: { uid, ingredients },
  selection,
  scale,
  userId,
}: Choice): NewGroceryItem[] =>
  toItems(ingredients ?? [], scale, uid, userId).filter((item, index) =>
    selection.has(ingredientKey(item, index)),
  );
