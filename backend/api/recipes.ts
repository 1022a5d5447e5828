import type { ApiRoutes } from '../types';
import { recipeImportRoutes } from './recipeImports';
import { recipeUpkeepRoutes } from './recipeUpkeep';
import { writtenRecipeRoutes } from './writtenRecipes';

export const recipeRoutes: ApiRoutes = {
  ...recipeImportRoutes,
  ...writtenRecipeRoutes,
  ...recipeUpkeepRoutes,
};
