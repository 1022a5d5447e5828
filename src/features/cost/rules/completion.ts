/*
 * Decides how much a recipe's estimate and reduction can say, and gives the label or the figure to
 * show for it. A reduction counts only while its content hash equals the estimate's, a check that
 * the functions dealing with savings share. The functions change nothing and depend only on the
 * records passed in, with defaults for missing fields.
 */
import { roundToCents } from '#/core/money/rounding';
import type {
  RecipeCostAuthor,
  RecipeCostEstimate,
  RecipeCostReduction,
} from '#/core/recipes/cost';

// No screen calls getRecipeSavingsCompletionStatus and formatParseableRatio yet.

type Maybe<T> = T | null | undefined;

/**
 * kind exists only on the completed variant, so state has to be checked before it is read.
 */
export type RecipeCostCompletionStatus =
  | { state: 'incomplete'; label: string }
  | { state: 'completed'; label: string; kind: RecipeCostAuthor };

/** Below this share of priced lines a total would mislead. */
const ENOUGH_PRICED = 0.5;

/** Stands for the reduced cost until somebody has looked for savings. */
export const RECIPE_COST_PREVIEW_REDUCTION_FACTOR = 0.7;

const INCOMPLETE: RecipeCostCompletionStatus = { state: 'incomplete', label: 'Incomplete' };

/**
 * Any author other than 'auto' and 'admin' is labelled 'User', including one added to the type
 * later.
 */
function completedBy(kind: RecipeCostAuthor): RecipeCostCompletionStatus {
  const names: Partial<Record<RecipeCostAuthor, string>> = { auto: 'Auto', admin: 'Admin' };
  return { state: 'completed', kind, label: `Completed (${names[kind] ?? 'User'})` };
}

export function getRecipeCostCompletionStatus(
  estimate: Maybe<RecipeCostEstimate>,
): RecipeCostCompletionStatus {
  if (estimate?.status !== 'completed') return INCOMPLETE;
  // A missing ratio counts as fully priced. The limit itself is enough: 0.5 passes and 0.49 does
  // not.
  if ((estimate.parseable_ratio ?? 1) < ENOUGH_PRICED) return INCOMPLETE;
  return completedBy(estimate.computed_by ?? 'auto');
}

/** After an edit of the recipe its old reduction no longer belongs to it. */
export const reductionMatchesEstimate = (
  estimate: Maybe<RecipeCostEstimate>,
  reduction: Maybe<RecipeCostReduction>,
): reduction is RecipeCostReduction =>
  Boolean(reduction?.content_hash) && reduction?.content_hash === estimate?.content_hash;

/** Somebody has looked for cheaper ingredients, and there are none. */
export const hasNothingToSave = (
  estimate: Maybe<RecipeCostEstimate>,
  reduction: Maybe<RecipeCostReduction>,
): boolean =>
  reductionMatchesEstimate(estimate, reduction) &&
  reduction.status === 'completed' &&
  !reduction.swaps?.some(({ has_swap }) => has_swap);

export function getRecipeSavingsCompletionStatus(
  estimate: Maybe<RecipeCostEstimate>,
  reduction: Maybe<RecipeCostReduction>,
): RecipeCostCompletionStatus {
  if (!reductionMatchesEstimate(estimate, reduction) || reduction.status === 'error') {
    return INCOMPLETE;
  }
  // Used only when computed_by is missing: the session id's prefix then tells an admin's reduction
  // from a user's, and no session id means 'user'.
  const isAdmin = reduction.session_id?.startsWith('admin-preview-');
  return completedBy(reduction.computed_by ?? (isAdmin ? 'admin' : 'user'));
}

export function computePreviewReducedCostLocal(
  estimate: RecipeCostEstimate,
  reduction: Maybe<RecipeCostReduction>,
): { amountLocal: number; isSimulated: boolean } {
  const reduced = reduction?.reduced_cost_local ?? 0;
  // A reduced cost of 0 or a missing one is not taken as known. A total of 10.99 then gives 10.99
  // × 0.7 = 7.693, shown as 7.69 and marked as simulated.
  const isKnown =
    reductionMatchesEstimate(estimate, reduction) &&
    reduction.status === 'completed' &&
    reduced > 0;
  if (isKnown) return { amountLocal: reduced, isSimulated: false };
  const total = estimate.total_amount_local ?? 0;
  return {
    amountLocal: roundToCents(total * RECIPE_COST_PREVIEW_REDUCTION_FACTOR),
    isSimulated: true,
  };
}

/**
 * The percentage comes from the stored ratio, not from the two counts: 3, 4 and 0.75 give "3/4
 * (75%)".
 */
export function formatParseableRatio(estimate: RecipeCostEstimate): string {
  const { parseable_count = 0, total_count = 0, parseable_ratio = 0 } = estimate;
  return `${parseable_count}/${total_count} (${Math.round(parseable_ratio * 100)}%)`;
}
