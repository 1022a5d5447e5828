import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from '#/core/grocery/fromIngredients';
import { addProcessedIngredientsToGroceryList, withItemIds } from '#/core/grocery/items';
import type { GroceryItem } from '#/core/grocery/records';
import { fetchFullRecipe } from '#/core/recipes/documents';

import { mustSucceed } from '../handleError';

/** Puts recipes on a list. A recipe keeps its items' ids, so a second try doubles nothing. */
export function recipeAdder(listId: string, userId: string) {
  const prepared = new Map<string, GroceryItem[]>();

  return async function addRecipe(recipeId: string): Promise<void> {
    // A search hit has no ingredients, and those of a kitchen entry may be from before an edit.
    const { ingredients } = await fetchFullRecipe(recipeId);
    const items =
      prepared.get(recipeId) ?? withItemIds(toItems(ingredients ?? [], 1, recipeId, userId));
    prepared.set(recipeId, items);
    const write = addProcessedIngredientsToGroceryList(listId, items, userId, 'mobile');
    await mustSucceed(write, 'Error adding recipes to grocery list');
  };
}
