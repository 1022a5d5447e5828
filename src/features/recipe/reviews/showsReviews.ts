import { isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import { ContentVisibility, type Recipe, type RecipePreviewMode } from '#/core/recipes/records';

import { isFailedImport } from '../screen/loadRecipe';
import { isOnboarding } from '../screen/modes';

/** Whether people can say something about the recipe here. */
export function showsReviews(
  recipe: Recipe,
  mode: RecipePreviewMode,
  userId: string | undefined,
): boolean {
  const isHidden = recipe.visibility === ContentVisibility.PRIVATE && recipe.owner_uid !== userId;
  return (
    Boolean(recipe.uid && recipe.ingredients?.length) &&
    !isOnboarding(mode) &&
    !isHidden &&
    !isFailedImport(recipe) &&
    !isDmcaTakenDownRecipe(recipe) &&
    !(recipe.reviews_disabled && recipe.ratings_disabled)
  );
}
