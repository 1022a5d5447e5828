import { formatRecipeCostAmount } from '#/core/money/money';
import type { RecipeCostBreakdownLine } from '#/core/recipes/cost';

const VAGUE =
  /(?<![\p{L}\p{N}])(?:to taste|as needed|optional|handful|pinch|dash|some)(?![\p{L}\p{N}])/iu;

/** The price of one line; a "~" marks those that nobody can know exactly. */
export function formatBreakdownCostDisplay(
  line: RecipeCostBreakdownLine,
  currency: string,
  locale?: string,
): string {
  const { parseable, price_status: status, amount_local = 0, quantity_label = '' } = line;
  if (!parseable || status === 'unpriced') return '—';
  const amount = formatRecipeCostAmount(amount_local, currency, locale);
  const isRough = status === 'unknown' || status === 'estimated' || VAGUE.test(quantity_label);
  return isRough ? `~${amount}` : amount;
}

/** The dearest first; lines without a price keep their order at the end. */
export function sortBreakdownLinesByCostDesc(
  lines: readonly RecipeCostBreakdownLine[],
): RecipeCostBreakdownLine[] {
  const costOf = ({ parseable, amount_local = 0 }: RecipeCostBreakdownLine) =>
    parseable ? Math.max(0, amount_local) : 0;
  return [...lines].sort((a, b) => costOf(b) - costOf(a));
}
