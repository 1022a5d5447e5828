import { addingUpTo, isRoundingApart, roundAsShown } from '#/core/money/money';
import { roundToCents } from '#/core/money/rounding';
import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import { type RecipeCostParity, resolveRecipeCostParity, toRecipeCostLocalAmount } from './parity';
import { RECIPE_COST_PARITY_TABLE } from './parityTable';

/**
 * The record's local amounts for this country. It keeps its US dollars, from which another country's
 * are made, so a record can be localised any number of times.
 */
export function localizeRecipeCostEstimate(
  estimate: RecipeCostEstimate,
  country: string,
  table = RECIPE_COST_PARITY_TABLE,
): RecipeCostEstimate {
  const parity = resolveRecipeCostParity(country, table);
  const lines = estimate.breakdown ?? [];
  const priced = lines.filter(({ parseable }) => parseable);
  // The back end prices in US dollars, so where only a local amount was stored it is one of those.
  const dollars = priced.map((line) => line.amount_base_usd ?? line.amount_local ?? 0);
  const totalUsd = estimate.total_amount_base_usd ?? estimate.total_amount_local ?? 0;
  const total = toRecipeCostLocalAmount(totalUsd, parity);
  const amounts = addingUpTo(
    total,
    dollars.map((amount) => toRecipeCostLocalAmount(amount, parity)),
    parity.currency,
  );
  const { servings = 1 } = estimate;
  return {
    ...estimate,
    ...localFields(parity),
    breakdown: lines.map((line) => {
      const index = priced.indexOf(line);
      if (index < 0) return line;
      return { ...line, amount_base_usd: dollars[index], amount_local: amounts[index] };
    }),
    total_amount_base_usd: totalUsd,
    total_amount_local: total,
    cost_per_serving_local: roundToCents(total / (servings > 0 ? servings : 1)),
  };
}

export function localizeRecipeCostReduction(
  reduction: RecipeCostReduction,
  country: string,
  table = RECIPE_COST_PARITY_TABLE,
): RecipeCostReduction {
  const parity = resolveRecipeCostParity(country, table);
  const localOf = (amountUsd: number) => toRecipeCostLocalAmount(amountUsd, parity);
  const swaps = reduction.swaps?.map((swap) => {
    const usd = swap.estimated_savings_usd ?? swap.estimated_savings_local;
    if (usd === undefined || usd === null) return swap;
    // People choose among them, so every choice has to add up as it is shown.
    const local = roundAsShown(localOf(usd), parity.currency);
    return { ...swap, estimated_savings_usd: usd, estimated_savings_local: local };
  });
  const estimatedUsd = reduction.estimated_cost_base_usd ?? reduction.estimated_cost_local ?? 0;
  const reducedUsd = reduction.reduced_cost_base_usd ?? reduction.reduced_cost_local ?? 0;
  const savedUsd = reduction.savings_delta_base_usd ?? reduction.savings_delta_local ?? 0;
  const estimated = localOf(estimatedUsd);
  const savings = (swaps ?? []).flatMap((swap) =>
    swap.has_swap ? (swap.estimated_savings_local ?? []) : [],
  );
  const sum = roundToCents(savings.reduce((all, amount) => all + amount, 0));
  // Where only rounding lies between them, the sum of the swaps is what people find.
  const atBest = (added: number, converted: number) =>
    isRoundingApart(added, converted, savings.length, parity.currency) ? added : converted;
  return {
    ...reduction,
    ...localFields(parity),
    ...(swaps && { swaps }),
    estimated_cost_base_usd: estimatedUsd,
    reduced_cost_base_usd: reducedUsd,
    savings_delta_base_usd: savedUsd,
    estimated_cost_local: estimated,
    reduced_cost_local: atBest(roundToCents(estimated - sum), localOf(reducedUsd)),
    savings_delta_local: atBest(sum, localOf(savedUsd)),
  };
}

const localFields = ({ currency, countryAlpha2, multiplier }: RecipeCostParity) => ({
  currency,
  country_alpha2: countryAlpha2,
  parity_multiplier: multiplier,
});
