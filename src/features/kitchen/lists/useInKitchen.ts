import { useState } from 'react';

import { useRead } from '#/core/async/useRead';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { addRecipeToKitchen, checkIfRecipeInKitchen, isImport } from '#/core/recipes/kitchen';
import { pushRecipes } from '#/core/store/recipesSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';

import type { KitchenListItem } from '../body/kitchenOrder';

/** Whether the viewer's kitchen lacks the recipe, and the way to put it there. */
export function useInKitchen(recipe: KitchenListItem) {
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const { send, isSending } = useSending({
    timeLimitMs: LONG_TIMEOUT_MS,
    onFailure: showTryLaterModal,
  });
  // Lists hand their rows on to other recipes.
  const [addedIds, setAddedIds] = useState<string[]>([]);

  // What a listing of the own kitchen brings needs no asking; an import is no recipe to be saved.
  const isSettled =
    recipe.kitchenOwnerUid === userId || isImport(recipe) || addedIds.includes(recipe.uid);
  const { data: isThere, error } = useRead(
    userId && !isSettled ? { userId, recipeId: recipe.uid } : null,
    (asked) => checkIfRecipeInKitchen(asked.userId, asked.recipeId),
  );

  async function add() {
    if (!userId) return;
    dispatch(pushRecipes([recipe]));
    const isAdded = await send(() => addRecipeToKitchen(userId, recipe));
    if (isAdded) setAddedIds((ids) => [...ids, recipe.uid]);
  }

  return { canAdd: isThere === false || error !== null, isAdding: isSending, add };
}
