/*
 * Joins a recipe's cost lines with the swaps proposed for them and works out what a selection
 * saves. Both sides are matched by normalized text, since swaps name their ingredient in free
 * wording. buildSavingsRows produces the rows, and the selection helpers and totals all work from
 * these. A selection is a list of swap keys, which counts only for rows that have a swap.
 */
import { roundToCents } from '#/core/money/rounding';
import type {
  RecipeCostBreakdownLine,
  RecipeCostEstimate,
  RecipeCostReduction,
  RecipeCostSwap,
} from '#/core/recipes/cost';

// No screen calls getSavingsRowKey yet.

/** An ingredient of the recipe with what could take its place. */
export type RecipeCostSavingsRow = {
  /**
   * Ends in the line's position in the recipe, so two lines with the same text still get different
   * keys.
   */
  rowKey: string;
  /** Lines with the same label share it: they are swapped together. */
  swapKey: string;
  originalIngredient: string;
  originalDisplayName: string;
  originalQuantityLabel: string;
  originalCostLocal: number;
  /**
   * Stricter than has_swap in the data: a suggestion or an omission is needed as well.
   */
  hasSwap: boolean;
  substituteIngredient: string | null;
  /**
   * Null when the saving is unknown, except for an omission, which costs 0.
   */
  substituteCostLocal: number | null;
  savingsLocal: number | null;
  savingsSource: string | null;
  swapRationale: string | null;
};

const normalizeLabel = (text: string | null | undefined) =>
  (text ?? '').trim().toLowerCase().replace(/\s+/g, ' ');

/** "• 2 cups White Rice [long grain] — the base" is about "2 cups white rice". */
export function normalizeSwapOriginalLabel(text: string | null | undefined): string {
  let label = (text ?? '').trim().replace(/^[-•]\s*/, '');
  // A spaced dash is preferred wherever it stands: "sun–dried tomatoes — chopped" is cut before
  // "chopped", not after "sun".
  const cut = [/\s[—–]\s/, /—/, /–/].map((dash) => label.search(dash)).find((at) => at >= 0);
  if (cut !== undefined) label = label.slice(0, cut).trim();
  // Only brackets that close the label are dropped; in "rice [long] cooked" they stay.
  if (label.endsWith(']') && label.includes('[')) label = label.slice(0, label.indexOf('['));
  return normalizeLabel(label);
}

/**
 * Files each swap under its cleaned label and also under its whole text, so a recipe line that
 * itself contains a dash or brackets can match. For the same cleaned label the later swap wins,
 * while the whole text never displaces an entry.
 */
function indexSwaps(swaps: readonly RecipeCostSwap[]): Map<string, RecipeCostSwap> {
  const index = new Map<string, RecipeCostSwap>();
  for (const swap of swaps) {
    if (!swap.original_ingredient) continue;
    const key = normalizeSwapOriginalLabel(swap.original_ingredient);
    if (key) index.set(key, swap);
    const whole = normalizeLabel(swap.original_ingredient);
    if (whole && !index.has(whole)) index.set(whole, swap);
  }
  return index;
}

/** Swaps first, the largest saving on top; the other ingredients in the recipe's order. */
export function buildSavingsRows(
  estimate: RecipeCostEstimate,
  reduction: RecipeCostReduction,
): RecipeCostSavingsRow[] {
  const swaps = indexSwaps(reduction.swaps ?? []);
  const rows = (estimate.breakdown ?? []).map((line, position) => {
    // The label is tried before the name, because it is the more specific of the two.
    const keys = [line.quantity_label, line.display_name].map(normalizeLabel).filter(Boolean);
    return rowOf(line, swaps.get(keys.find((key) => swaps.has(key)) ?? ''), position);
  });
  const rank = ({ hasSwap, savingsLocal }: RecipeCostSavingsRow) =>
    hasSwap ? (savingsLocal ?? 0) : Number.NEGATIVE_INFINITY;
  // Equal ranks are caught first, because subtracting one negative infinity from another gives
  // NaN. The stable sort then keeps the recipe's order, and it works on the new array from map,
  // not on the estimate.
  return rows.sort((a, b) => (rank(a) === rank(b) ? 0 : rank(b) - rank(a)));
}

function rowOf(
  line: RecipeCostBreakdownLine,
  found: RecipeCostSwap | undefined,
  position: number,
): RecipeCostSavingsRow {
  const { ingredient_key = '', display_name = '', quantity_label = '', amount_local = 0 } = line;
  const isOmission = found?.swap_type === 'omit';
  // A swap that names no substitute and is no omission is treated as if there were none.
  const swap = found?.has_swap && (found.swap_suggestion || isOmission) ? found : undefined;
  const savings = swap?.estimated_savings_local ?? null;
  const originalIngredient = quantity_label || display_name;
  const swapKey = normalizeSwapOriginalLabel(originalIngredient);
  // 2 less a saving of 0.5 gives 1.5; a saving above the line's cost gives 0 instead of a negative
  // price.
  let substituteCost = savings === null ? null : roundToCents(Math.max(0, amount_local - savings));
  if (swap && isOmission) substituteCost = 0;
  return {
    rowKey: `${ingredient_key}-${swapKey}-${position}`,
    swapKey,
    originalIngredient,
    originalDisplayName: display_name,
    originalQuantityLabel: quantity_label,
    originalCostLocal: amount_local,
    hasSwap: Boolean(swap),
    substituteIngredient: swap ? swap.swap_suggestion || 'Omitted' : null,
    substituteCostLocal: substituteCost,
    savingsLocal: savings,
    savingsSource: swap?.savings_source ?? null,
    swapRationale: swap?.swap_rationale ?? null,
  };
}

export const partitionSavingsRows = (rows: readonly RecipeCostSavingsRow[]) => ({
  swapRows: rows.filter(({ hasSwap }) => hasSwap),
  budgetFriendlyRows: rows.filter(({ hasSwap }) => !hasSwap),
});

/**
 * Lines that share a swap key each add it, so the list may contain duplicates.
 */
export const getDefaultSelectedSwapKeys = (rows: readonly RecipeCostSavingsRow[]): string[] =>
  rows.filter(({ hasSwap }) => hasSwap).map(({ swapKey }) => swapKey);

/**
 * One key selects every row that shares it, and a key without a swap behind it selects nothing.
 */
const selectedRows = (rows: readonly RecipeCostSavingsRow[], selectedKeys: readonly string[]) =>
  rows.filter(({ hasSwap, swapKey }) => hasSwap && selectedKeys.includes(swapKey));

export const mapSelectedSwapKeysToOriginalIngredients = (
  rows: readonly RecipeCostSavingsRow[],
  selectedKeys: readonly string[],
): string[] => selectedRows(rows, selectedKeys).map(({ originalIngredient }) => originalIngredient);

/**
 * A selected swap of unknown saving adds 0 to the sum but still counts as selected. Servings of 0
 * or less divide by 1, and the reduced cost never falls below 0.
 */
export function computeSelectedSavingsTotals(
  rows: readonly RecipeCostSavingsRow[],
  selectedKeys: readonly string[],
  estimatedTotalLocal: number,
  servings: number,
) {
  const selected = selectedRows(rows, selectedKeys);
  const totalSavedLocal = roundToCents(
    selected.reduce((sum, { savingsLocal }) => sum + (savingsLocal ?? 0), 0),
  );
  return {
    totalSavedLocal,
    perServingSavedLocal: roundToCents(totalSavedLocal / (servings > 0 ? servings : 1)),
    selectedSwapCount: selected.length,
    reducedCostLocal: roundToCents(Math.max(0, estimatedTotalLocal - totalSavedLocal)),
  };
}

/**
 * Looks at the raw flag only, without asking for a suggestion or a matching line as the rows do.
 */
export const getActiveSwaps = (reduction: RecipeCostReduction): RecipeCostSwap[] =>
  (reduction.swaps ?? []).filter(({ has_swap }) => has_swap === true);

export const getSavingsRowKey = ({ rowKey }: RecipeCostSavingsRow): string => rowKey;
