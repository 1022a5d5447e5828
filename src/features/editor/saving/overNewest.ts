import { fetchFullRecipe, fetchRecipe, RECIPES } from '#/core/recipes/documents';
import type { Recipe } from '#/core/recipes/records';

import { type RecipeFormValues, startValuesOf } from '../form/recipeFormValues';
import { withNewest, wordsOf } from './withNewest';

const fromServer = { fromServer: true };

/**
 * Lays each try to save a form over what others have made of its recipe since. Gives null when the
 * recipe is gone.
 */
export function overNewest(edited: Recipe) {
  let theirs = edited;
  let sent = '';

  return async (values: RecipeFormValues): Promise<RecipeFormValues | null> => {
    const newest = await fetchRecipe(edited.uid, RECIPES, fromServer);
    if (!newest) return null;
    if (newest.updated_at !== theirs.updated_at) {
      const whole = await fetchFullRecipe(edited.uid, false, false, fromServer);
      // An earlier try that was stored, though its answer got lost, is no change by others.
      if (wordsOf(startValuesOf(whole)) !== sent) theirs = whole;
    }
    const merged = theirs === edited ? values : withNewest(values, edited, theirs);
    sent = wordsOf(merged);
    return merged;
  };
}
