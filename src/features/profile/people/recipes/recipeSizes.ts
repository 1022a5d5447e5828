export const RECIPE_GAP = 20;
export const RECIPES_SIDE = 18;

/** Two recipes fill a row. */
export const getRecipeWidth = (windowWidth: number) =>
  (windowWidth - 2 * RECIPES_SIDE - RECIPE_GAP) / 2;
