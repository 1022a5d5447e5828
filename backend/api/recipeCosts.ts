import type { RecipeCostEstimate } from '#/core/recipes/cost';
import { type PricedRecipe, pricedContent } from '../costs/content';
import { estimateCost, hashOfContent } from '../costs/estimate';
import { reductionOf } from '../costs/swaps';
import { fieldsOf } from '../recipes/documents';
import { ApiError, type ApiRequest, type ApiRoutes } from '../types';
import { saveBudgetVersion } from './budgetVersions';
import { textIn } from './input';
import { readableRecipe } from './recipeAccess';

/** What a recipe costs, how to cook it cheaper, and the cheaper version. */
export const recipeCostRoutes: ApiRoutes = {
  'POST /estimate_recipe_cost': (request) =>
    estimateOf(request, pricedRecipe(request), request.body.force_refresh === true),

  'POST /find_recipe_cost_savings': (request) => {
    const priced = pricedRecipe(request);
    const { estimate } = estimateOf(request, priced);
    const sessionId = textIn(request.body, 'session_id');
    const reduction = fieldsOf(
      reductionOf(priced.recipe, estimate as RecipeCostEstimate, sessionId),
    );
    request.services.store.set(`recipes/${priced.id}/cost_reduction/latest`, reduction);
    return { reduction, cached: false };
  },

  'POST /save_budget_recipe_version': (request) =>
    saveBudgetVersion(request, pricedRecipe(request)),
};

function pricedRecipe(request: ApiRequest): PricedRecipe {
  const { id, recipe } = readableRecipe(request, request.body);
  if (recipe.dmca_taken_down) throw new ApiError(404, 'Recipe unavailable');
  return { id, recipe: pricedContent(request.services.store, id, recipe) };
}

function estimateOf({ services }: ApiRequest, { id, recipe }: PricedRecipe, isForced = false) {
  const path = `recipes/${id}/cost_estimate/latest`;
  const stored = services.store.get(path)?.fields;
  const isCurrent = stored?.content_hash === hashOfContent(recipe);
  if (stored && isCurrent && !isForced) return { estimate: stored, cached: true };
  const estimate = fieldsOf(estimateCost(recipe));
  services.store.set(path, estimate);
  return { estimate, cached: false };
}
