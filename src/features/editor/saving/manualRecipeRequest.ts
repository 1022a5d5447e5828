/*
 * Turns a form's recipe into the request that stores it: the name doubles as title, directions
 * become bare texts, and each ingredient's typed line doubles as its name.
 */
import type { ManualRecipeRequest } from '#/core/recipes/writing';

import type { RecipeFormValues } from '../form/recipeFormValues';

export const manualRecipeRequest = (recipe: RecipeFormValues['recipe']): ManualRecipeRequest => ({
  ...recipe,
  title: recipe.name,
  instructions: recipe.directions.map(({ text }) => text ?? ''),
  ingredients: recipe.ingredients.map(({ user_input, section }) => ({
    user_input,
    name: user_input,
    section,
  })),
});
