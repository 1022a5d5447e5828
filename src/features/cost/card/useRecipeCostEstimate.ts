/*
 * Reads a recipe's stored cost and savings through useRead and returns them in the amounts of the
 * person's country. A null source means there is nothing to read, because the hook is disabled or
 * has no id. Two subscriptions follow the source: unlocked savings are kept in state and start a
 * new read, an edited recipe just starts one. The records stay as loaded and are localised while
 * rendering.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { eventBus } from '#/app/events';
import { useRead } from '#/core/async/useRead';
import type { RecipeCostReduction } from '#/core/recipes/cost';

import { useRecipeCostCountry } from '../country/useRecipeCostCountry';
import { getRecipeCostCompletionStatus, reductionMatchesEstimate } from '../rules/completion';
import { estimateRecipeCost, fetchRecipeCostEstimate, fetchRecipeCostReduction } from '../service';

const isComplete = (estimate: Parameters<typeof getRecipeCostCompletionStatus>[0]) =>
  getRecipeCostCompletionStatus(estimate).state === 'completed';

/** The stored estimate, or a fresh one where that is missing or not finished. */
async function loadCost(recipeId: string) {
  const stored = await fetchRecipeCostEstimate(recipeId);
  // A failed pricing falls back to the stored record, finished or not, so the read still reaches
  // the savings. A failing first fetch does reject the read.
  const estimate = isComplete(stored)
    ? stored
    : await estimateRecipeCost(recipeId).then(
        (answer) => answer.estimate,
        () => stored,
      );
  return { estimate, reduction: await fetchRecipeCostReduction(recipeId).catch(() => null) };
}

/** What a recipe costs where the person lives, and what it could cost as far as anybody has looked. */
export function useRecipeCostEstimate(recipeId: string | undefined, enabled: boolean) {
  const { localizeEstimate, localizeReduction } = useRecipeCostCountry();
  const source = enabled && recipeId ? recipeId : null;
  const { data, isLoading, error, refresh } = useRead(source, loadCost);
  const [found, setFound] = useState<RecipeCostReduction>();

  // As an effect event this sees the latest refresh, so the subscription depends on the source
  // alone.
  const takeFound = useEffectEvent((reduction: RecipeCostReduction) => {
    setFound(reduction);
    void refresh();
  });
  useEffect(() => {
    if (!source) return;
    return eventBus.subscribeToEventRecipeCostSavingsUnlocked((event) => {
      if (event.recipeId === source) takeFound(event.reduction);
    });
  }, [source]);

  // With other ingredients it costs something else.
  const readAnew = useEffectEvent(() => void refresh());
  useEffect(
    () =>
      eventBus.subscribeToEventRecipeUpdated(({ recipeId }) => {
        if (recipeId === source) readAnew();
      }),
    [source],
  );

  const known = source && !error ? data : undefined;
  // What an event brought outlives a change of recipe, so it counts only while it matches the
  // estimate on hand.
  const reduction = reductionMatchesEstimate(known?.estimate, found) ? found : known?.reduction;
  const estimate = known?.estimate ? localizeEstimate(known.estimate) : null;
  return {
    estimate,
    previewReduction: reduction ? localizeReduction(reduction) : null,
    isLoading,
    shouldShowCostCard: isComplete(estimate),
    reloadEstimate: refresh,
  };
}
