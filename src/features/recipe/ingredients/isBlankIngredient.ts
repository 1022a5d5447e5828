import { convertIngredient } from '#/core/measurement/convertIngredient';
import { getDisplayName } from '#/core/measurement/getDisplayName';
import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { getAnnotation } from './annotation';

/** Some older recipes have lines that say nothing. They stay stored, but need no row. */
export const isBlankIngredient = (ingredient: Ingredient) =>
  !getDisplayName(ingredient) &&
  !getAnnotation(ingredient) &&
  !convertIngredient(ingredient, 1, MeasurementSystem.Original);
