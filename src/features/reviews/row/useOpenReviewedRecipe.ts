/*
 * Gives back a function that opens the recipe of a review, using only its recipe_id, in the
 * preview screen nested within its stack.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { Review } from '#/core/reviews/records';

export function useOpenReviewedRecipe() {
  const navigation = useNavigation();
  return ({ recipe_id: recipeId }: Review) =>
    navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId },
    });
}
