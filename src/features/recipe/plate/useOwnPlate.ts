import { useEffect, useEffectEvent } from 'react';

import { usePerSource } from '#/core/async/usePerSource';
import { useLive } from '#/core/backend/live';
import { subscribeToUserPlateForRecipe, type UserPlate } from '#/core/plates/plates';
import { getRecipeUserPlatePhoto } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';

import { isFailedImport } from '../screen/loadRecipe';
import { useRecipeContext } from '../screen/RecipeContext';

type Source = { userId: string; recipeId: string };

const follow = (
  source: Source,
  onUpdate: (plate: UserPlate | null) => void,
  onError: (error: Error) => void,
) => subscribeToUserPlateForRecipe({ ...source, onUpdate, onError });

/** The viewer's newest photo of the dish, live. Until it is known, what the recipe came with. */
export function useOwnPlate(recipe: Recipe) {
  const userId = useAuth().user?.uid;
  const { setRecipe } = useRecipeContext();
  const wanted = userId && !isFailedImport(recipe) ? { userId, recipeId: recipe.uid } : null;
  const source = usePerSource(wanted, () => wanted);
  const { data: plate, isLoading, error } = useLive(source, follow, null);

  const isKnown = source !== null && !isLoading && !error;
  const held = getRecipeUserPlatePhoto(recipe);
  const photo = isKnown ? (plate?.media ?? null) : held;

  // An edit of the recipe takes the photo along.
  const keep = useEffectEvent(() => setRecipe(recipe.uid, { viewer_plate_photo: photo }));
  const isOutdated = photo?.storage_path !== held?.storage_path;
  useEffect(() => {
    if (isOutdated) keep();
  }, [isOutdated]);

  return { plate, photo, isLoading };
}
