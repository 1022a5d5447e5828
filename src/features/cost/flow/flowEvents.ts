/*
 * Turns the steps of the cost flow into analytics events, mapping the flow's fields to the
 * property names that are sent. The functions keep no state; what they report comes from their
 * arguments and from the savings rules, which supply the swap count and the totals. Amounts go out
 * in the currency of the records handed in, as nothing is converted here.
 */
import { RecipeCostFeatureUsedAction as Action } from '#/analytics/events';
import { trackReduceRecipeCostFeature as track } from '#/analytics/track';
import type {
  BudgetRecipeSaveResult,
  RecipeCostEstimate,
  RecipeCostReduction,
} from '#/core/recipes/cost';

import {
  computeSelectedSavingsTotals,
  getActiveSwaps,
  type RecipeCostSavingsRow,
} from '../rules/savingsRows';

export type Session = { recipeId: string | null; sessionId: string | null };

/**
 * The flow passes its whole state as a Session; picking two fields keeps the rest out of the
 * event.
 */
const idsOf = ({ recipeId, sessionId }: Session) => ({
  recipe_id: recipeId,
  session_id: sessionId,
});

/**
 * Carries no session id: at this point a run without a known reduction has none yet.
 */
export const trackFlowStarted = (
  recipeId: string,
  estimate: RecipeCostEstimate,
  isReductionKnown: boolean,
) =>
  track(Action.FLOW_STARTED, {
    recipe_id: recipeId,
    has_cached_reduction: isReductionKnown,
    estimated_cost_local: estimate.total_amount_local,
    estimated_cost_base_usd: estimate.total_amount_base_usd,
    parseable_ratio: estimate.parseable_ratio,
    servings: estimate.servings,
    currency: estimate.currency,
  });

export const trackSearchStarted = (session: Session) =>
  track(Action.FIND_SAVINGS_STARTED, idsOf(session));

/**
 * Every source except 'api' counts as cached. swap_count goes by has_swap alone, so it can exceed
 * the number of rows that offer a swap.
 */
export const trackSavingsLoaded = (
  session: Session,
  source: 'in_memory' | 'firestore' | 'api' | 'api_cached',
  reduction: RecipeCostReduction,
) =>
  track(Action.SAVINGS_LOADED, {
    ...idsOf(session),
    load_source: source,
    used_cache: source !== 'api',
    swap_count: getActiveSwaps(reduction).length,
    savings_delta_local: reduction.savings_delta_local ?? 0,
    currency: reduction.currency,
  });

/**
 * Expects the selection as it is after the toggle, since is_selected is read from it. A key held
 * twice counts twice.
 */
export const trackSwapToggled = (recipeId: string, swapKey: string, selected: readonly string[]) =>
  track(Action.SWAP_TOGGLED, {
    recipe_id: recipeId,
    swap_key: swapKey,
    is_selected: selected.includes(swapKey),
    selected_swap_count: selected.length,
  });

export function trackBudgetRecipeSaved(
  session: Session,
  saved: BudgetRecipeSaveResult,
  {
    rows,
    selectedKeys,
    estimate,
    currency,
  }: {
    rows: readonly RecipeCostSavingsRow[];
    selectedKeys: readonly string[];
    estimate: RecipeCostEstimate | null;
    currency: string | undefined;
  },
) {
  // Without an estimate the total is 0 and the servings are 1, which lets the event go out with a
  // reduced cost of 0.
  const { total_amount_local = 0, servings = 1 } = estimate ?? {};
  const totals = computeSelectedSavingsTotals(rows, selectedKeys, total_amount_local, servings);
  track(Action.BUDGET_RECIPE_SAVED, {
    ...idsOf(session),
    new_recipe_id: saved.recipeId,
    overwrote_existing: saved.overwroteExisting,
    selected_swap_count: totals.selectedSwapCount,
    selected_total_saved_local: totals.totalSavedLocal,
    selected_per_serving_saved_local: totals.perServingSavedLocal,
    selected_reduced_cost_local: totals.reducedCostLocal,
    currency: currency ?? estimate?.currency ?? null,
  });
}

export const trackFailure = (
  session: Session,
  stage: 'find_savings' | 'save_budget_recipe',
  message: string,
) => track(Action.ERROR, { ...idsOf(session), stage, error_message: message });
