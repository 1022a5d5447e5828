import { type Recipe, RecipeProcessingStatus } from '#/core/recipes/records';

import { resolveImportOutcomeContext } from './importOutcomeContext';

/** What there is to explain about a recipe, and whether that takes the place of its contents. */
export function useImportOutcomeContext(recipe: Recipe | null | undefined) {
  const context = recipe ? resolveImportOutcomeContext({ recipe }) : null;
  const hasFailed = recipe?.processing_status === RecipeProcessingStatus.FAILED;
  return { context, shouldForceImportOutcomePreview: context !== null && hasFailed };
}
