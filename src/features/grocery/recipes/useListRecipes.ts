import { useMemo } from 'react';

import { usePerSource } from '#/core/async/usePerSource';
import { type GroceryItem, isFromRecipe } from '#/core/grocery/records';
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

/** The recipes that the items came from, each with who added it. A tick changes nothing of this. */
export function useListRecipes(items: GroceryItem[]) {
  const latest = items
    .filter(isFromRecipe)
    .map(({ uid, recipeId, userId }) => ({ uid, recipeId, userId }));
  const origins = usePerSource(latest, () => latest);
  const records = useRecordsOf(recipeIdsOf(origins), fetchRecipe);
  // The compiler doesn't remember this one, and every new one regroups the whole list.
  const added = useMemo(() => getRecipesWithAddedByUserId(records, origins), [records, origins]);
  const adderIds = new Set(added.flatMap(({ addedByUserId }) => addedByUserId ?? []));
  const adders = useRecordsOf([...adderIds], fetchCollaboratorProfile);
  const recipes: GroceryListRecipe[] = added.map((recipe) => ({
    ...recipe,
    addedByUserProfile: adders.find(({ uid }) => uid === recipe.addedByUserId),
  }));
  return { recipes, origins };
}
