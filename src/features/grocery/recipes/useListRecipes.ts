import type { GroceryItem } from '#/core/grocery/records';
import { fetchRecipe } from '#/core/recipes/documents';
import type { Recipe } from '#/core/recipes/records';
import type { PublicProfile } from '#/features/accounts';

import { getRecipesWithAddedByUserId, recipeIdsOf } from '../items/grouping';
import { fetchCollaboratorProfile } from '../lists/profiles';
import { useRecordsOf } from '../useRecordsOf';

export type GroceryListRecipe = Recipe & {
  addedByUserId?: string;
  addedByUserProfile?: PublicProfile;
};

/** The recipes that the items came from, each with who added it. */
export function useListRecipes(items: GroceryItem[]): GroceryListRecipe[] {
  const recipes = getRecipesWithAddedByUserId(useRecordsOf(recipeIdsOf(items), fetchRecipe), items);
  const adderIds = new Set(recipes.flatMap(({ addedByUserId }) => addedByUserId ?? []));
  const adders = useRecordsOf([...adderIds], fetchCollaboratorProfile);
  return recipes.map((recipe) => ({
    ...recipe,
    addedByUserProfile: adders.find(({ uid }) => uid === recipe.addedByUserId),
  }));
}
