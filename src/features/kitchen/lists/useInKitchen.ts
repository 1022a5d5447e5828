import { useEffect, useState } from 'react';

import { addRecipeToKitchen, checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { fetchRecipeById } from '#/core/store/recipesSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import type { KitchenListItem } from '../body/kitchenOrder';

const logger = createLogger({ component: 'RecipeListItem' });

type Place = 'unknown' | 'elsewhere' | 'adding' | 'kitchen';

/** Whether the viewer has the recipe in their kitchen, and the way to put it there. */
export function useInKitchen(recipe: KitchenListItem) {
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const { uid: recipeId, kitchenEntryUid } = recipe;
  const [found, setFound] = useState<{ recipeId: string; place: Place }>();

  useEffect(() => {
    // What comes from a kitchen listing is in the kitchen.
    if (!userId || kitchenEntryUid) return;
    let isCurrent = true;
    checkIfRecipeInKitchen(userId, recipeId)
      .catch((error) => logger.error('Error checking the kitchen:', { recipeId, error }))
      .then((isThere) => {
        if (isCurrent) setFound({ recipeId, place: isThere ? 'kitchen' : 'elsewhere' });
      });
    return () => {
      isCurrent = false;
    };
  }, [userId, recipeId, kitchenEntryUid]);

  async function add() {
    if (!userId) return;
    setFound({ recipeId, place: 'adding' });
    dispatch(fetchRecipeById(recipeId));
    try {
      await addRecipeToKitchen(userId, recipe);
      setFound({ recipeId, place: 'kitchen' });
    } catch (error) {
      logger.error('Error adding recipe to kitchen:', { recipeId, error });
      setFound({ recipeId, place: 'elsewhere' });
    }
  }

  const place: Place = found?.recipeId === recipeId ? found.place : 'unknown';
  return { place: kitchenEntryUid ? 'kitchen' : place, add };
}
