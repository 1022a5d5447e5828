/*
 * Talks to the recipe cost endpoints, reads stored cost documents and works out what a person's
 * budget versions save. Requests go through ask, which limits the wait and throws a RequestFailure
 * unless the answer holds its main field, so the callers can destructure without checks. The
 * stored estimate and reduction are read as documents instead, with missing lists filled in.
 * fetchUserSavingsBreakdown loads records and versions, then leaves the joining to
 * savingsBreakdownOf, which does no loading and can be tested alone.
 */
import { withTimeLimit } from '#/core/async/timeLimit';
import { getCollection, getCollectionWithWhere, getDocument } from '#/core/backend/documents';
import { httpApi } from '#/core/http/httpApi';
import { RequestFailure } from '#/core/http/requestFailure';
import type {
  BudgetRecipeSaveResult,
  RecipeCostEstimate,
  RecipeCostReduction,
  RecipeCostSavingsRecord,
  SavingsBreakdownItem,
} from '#/core/recipes/cost';
import type { Recipe } from '#/core/recipes/records';
import { uuid } from '#/platform/device/uuid';
import { getMediaItemImageUrl } from '#/ui/media/mediaAddress';

// No screen calls createAdminPreviewSessionId yet.

export const RECIPE_COST_ADMIN_PREVIEW_HEADER = 'X-Recipe-Cost-Admin-Preview';

/** The back end prices for the United States only; what a country pays is worked out here. */
const PRICED_FOR = { country_alpha2: 'US' };

const ESTIMATE_TIMEOUT_MS = 30_000;
const SAVINGS_TIMEOUT_MS = 60_000;
const SAVE_TIMEOUT_MS = 30_000;

type AdminPreview = { adminPreview?: boolean };

/**
 * Without the preview flag this is an empty object, so the header is absent rather than sent as
 * false.
 */
const adminHeaders = ({ adminPreview }: AdminPreview): Record<string, string> =>
  adminPreview ? { [RECIPE_COST_ADMIN_PREVIEW_HEADER]: 'true' } : {};

/** The answer, which must have the field that the call is about. */
async function ask<Answer extends object>(
  needed: keyof Answer & string,
  path: string,
  body: object,
  headers: Record<string, string>,
  timeoutMs: number,
): Promise<Answer> {
  // The client's own limit doesn't cover the token that it waits for first.
  const request = httpApi.post(path, body, headers, timeoutMs);
  // For an estimate this is 30 + 5 = 35 seconds, so the client's own limit normally has the chance
  // to end a slow request first.
  const result = await withTimeLimit(request, timeoutMs + 5000);
  // The field has to be truthy, so an empty recipe_id fails just like a missing one, even when the
  // result is ok.
  if (result.ok && result[needed]) return result as unknown as Answer;
  throw new RequestFailure(result);
}

export async function estimateRecipeCost(
  recipeId: string,
  { forceRefresh, ...preview }: AdminPreview & { forceRefresh?: boolean } = {},
): Promise<{ estimate: RecipeCostEstimate; cached: boolean }> {
  // An answer that doesn't mention cached counts as freshly made.
  const { estimate, cached = false } = await ask<{
    estimate: RecipeCostEstimate;
    cached?: boolean;
  }>(
    'estimate',
    '/estimate_recipe_cost',
    { recipe_id: recipeId, ...PRICED_FOR, ...(forceRefresh && { force_refresh: true }) },
    adminHeaders(preview),
    ESTIMATE_TIMEOUT_MS,
  );
  return { estimate, cached };
}

export async function findRecipeCostSavings(
  recipeId: string,
  sessionId: string,
  preview: AdminPreview = {},
): Promise<{ reduction: RecipeCostReduction; cached?: boolean }> {
  const { reduction, cached } = await ask<{ reduction: RecipeCostReduction; cached?: boolean }>(
    'reduction',
    '/find_recipe_cost_savings',
    { recipe_id: recipeId, session_id: sessionId, ...PRICED_FOR },
    adminHeaders(preview),
    SAVINGS_TIMEOUT_MS,
  );
  // Here cached stays undefined when the answer lacks it, unlike in estimateRecipeCost.
  return { reduction, cached };
}

export async function saveBudgetRecipeVersion(
  recipeId: string,
  sessionId: string,
  originalIngredients: readonly string[],
): Promise<BudgetRecipeSaveResult> {
  // With no original ingredients given, selected_original_ingredients is left out of the body
  // instead of being sent as an empty list.
  const answer = await ask<{
    recipe_id: string;
    overwrote_existing?: boolean;
    previous_budget_recipe_id?: string;
  }>(
    'recipe_id',
    '/save_budget_recipe_version',
    {
      recipe_id: recipeId,
      session_id: sessionId,
      ...(originalIngredients.length > 0 && { selected_original_ingredients: originalIngredients }),
    },
    {},
    SAVE_TIMEOUT_MS,
  );
  return {
    recipeId: answer.recipe_id,
    overwroteExisting: answer.overwrote_existing ?? false,
    previousBudgetRecipeId: answer.previous_budget_recipe_id,
  };
}

export async function fetchRecipeCostEstimate(
  recipeId: string,
): Promise<RecipeCostEstimate | null> {
  const stored = await getDocument<RecipeCostEstimate>(
    `recipes/${recipeId}/cost_estimate`,
    'latest',
  );
  // A missing document is passed on as it came; a stored one without a breakdown gets an empty
  // list, so that callers can loop over it.
  return stored && { ...stored, breakdown: stored.breakdown ?? [] };
}

export async function fetchRecipeCostReduction(
  recipeId: string,
): Promise<RecipeCostReduction | null> {
  const stored = await getDocument<RecipeCostReduction>(
    `recipes/${recipeId}/cost_reduction`,
    'latest',
  );
  // Swaps are treated as the breakdown is in fetchRecipeCostEstimate.
  return stored && { ...stored, swaps: stored.swaps ?? [] };
}

/** Ties a search for savings to the version that is saved from it. */
export const createRecipeCostSessionId = () => sessionIdWith('recipe-cost-');
export const createAdminPreviewSessionId = () => sessionIdWith('admin-preview-');

function sessionIdWith(prefix: string): string {
  try {
    return prefix + uuid();
  } catch {
    // If uuid throws, the time in milliseconds and up to eight random base 36 characters make a
    // clash unlikely, and the flow can still go on.
    return `${prefix}${Date.now()}-${Math.random().toString(36).slice(2, 10)}`;
  }
}

/** What each cheaper version that the person still has saves, the largest saving first. */
export async function fetchUserSavingsBreakdown(userId: string): Promise<SavingsBreakdownItem[]> {
  // Both loads start together, and if either fails the whole breakdown is rejected rather than
  // shown in part.
  const [records, versions] = await Promise.all([
    getCollection<RecipeCostSavingsRecord>(`users/${userId}/recipe_cost_savings`),
    getCollectionWithWhere<Recipe>(
      'recipes',
      ['owner_uid', '==', userId],
      ['recipe_variant', '==', 'budget'],
    ),
  ]);
  return savingsBreakdownOf(records, versions);
}

export function savingsBreakdownOf(
  records: readonly RecipeCostSavingsRecord[],
  versions: readonly Recipe[],
): SavingsBreakdownItem[] {
  /** By the version, or by the original where a record doesn't name one. */
  const saved = new Map<string, { amount: number; currency: string }>();
  for (const { recipe_id, budget_recipe_id, savings_delta = 0, currency } of records) {
    if (!recipe_id) continue;
    // Records that name no version are gathered under the original recipe, where versions without
    // an entry of their own find them.
    const key = budget_recipe_id ?? recipe_id;
    const known = saved.get(key) ?? { amount: 0, currency: 'USD' };
    // Records with the same key add up, so 3 and 4 become 7, and the last currency that isn't
    // empty is kept.
    saved.set(key, {
      amount: known.amount + savings_delta,
      currency: currency || known.currency,
    });
  }
  return versions
    .flatMap(({ uid, name = '', media, fork }) => {
      const recipe_id = fork?.parent_recipe_id ?? '';
      // The version's own entry wins over its parent's. With 3 saved under stew and 10 under new,
      // the version new shows 10, while another version of stew without an entry shows 3.
      const { amount = 0, currency = 'USD' } = saved.get(uid) ?? saved.get(recipe_id) ?? {};
      // Written as a negation so that NaN is dropped too, along with zero and negative amounts;
      // the empty array makes flatMap leave the row out.
      if (!(amount > 0)) return [];
      return {
        recipe_id,
        budget_recipe_id: uid,
        recipe_name: name,
        recipe_image_url: media?.map(getMediaItemImageUrl).find(Boolean) ?? null,
        savings_delta_local: amount,
        currency,
      };
    })
    .sort((a, b) => b.savings_delta_local - a.savings_delta_local);
}
