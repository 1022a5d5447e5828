import { addingUpTo, formatRecipeCostAmount } from '#/core/money/money';
import type { SavingsBreakdownItem } from '#/core/recipes/cost';
import { isUsdCanonicalRecipeCostCurrency } from '../country/parity';

type Country = { convertUsdToDisplay: (amountUsd: number) => number; displayCurrency: string };

/**
 * Each saving as money of the person's country. What wasn't saved in US dollars keeps its own currency;
 * the others add up to the lifetime total that stands above them.
 */
export function shownSavings(
  items: readonly SavingsBreakdownItem[],
  lifetimeUsd: number,
  { convertUsdToDisplay, displayCurrency }: Country,
): Map<SavingsBreakdownItem, string> {
  const inDollars = items.filter((item) => isUsdCanonicalRecipeCostCurrency(item.currency));
  const amounts = addingUpTo(
    convertUsdToDisplay(lifetimeUsd),
    inDollars.map((item) => convertUsdToDisplay(item.savings_delta_local)),
    displayCurrency,
  );
  return new Map(
    items.map((item) => {
      const amount = amounts[inDollars.indexOf(item)];
      const text =
        amount === undefined
          ? formatRecipeCostAmount(item.savings_delta_local, item.currency)
          : formatRecipeCostAmount(amount, displayCurrency);
      return [item, text];
    }),
  );
}
