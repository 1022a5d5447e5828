import { ingredientLine, showIngredient } from '#/core/measurement/shownIngredient';
import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

/** Some older recipes have lines that say nothing. They stay stored, but need no row. */
export const isBlankIngredient = (ingredient: Ingredient) =>
  ingredientLine(showIngredient(ingredient, 1, MeasurementSystem.Original)) === '';
