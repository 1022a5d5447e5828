/*
 * Pins down the cost rules with small tables of input and expected result: label clean-up, display
 * parts, prices, completion, and the savings rows with their totals. Most cases sit on an edge,
 * such as a limit, a missing field or a word that merely contains another. The savings tests share
 * one set of rows, so a change to that fixture shifts several expectations at once.
 */
import type { RecipeCostBreakdownLine, RecipeCostSwap } from '#/core/recipes/cost';

import { formatBreakdownCostDisplay, sortBreakdownLinesByCostDesc } from './breakdown';
import { computePreviewReducedCostLocal, getRecipeCostCompletionStatus } from './completion';
import { getRecipeCostIngredientDisplayParts } from './ingredientParts';
import {
  buildSavingsRows,
  computeSelectedSavingsTotals,
  getDefaultSelectedSwapKeys,
  normalizeSwapOriginalLabel,
} from './savingsRows';

// A spaced or unspaced long dash ends the label, while a hyphen stays even with spaces around it.
// The second row holds two long dashes, and the first one cuts.
test.each([
  ['• 2 cups White Rice [long grain] — the base', '2 cups white rice'],
  ['- 1 can  tomatoes – any kind — really', '1 can tomatoes'],
  ['flour—plain', 'flour'],
  ['half-and-half', 'half-and-half'],
  ['rice - long grain', 'rice - long grain'],
  [undefined, ''],
])('a swap for %j is about %j', (text, key) => {
  expect(normalizeSwapOriginalLabel(text)).toBe(key);
});

// "2 gin" shows that the unit "g" must be a whole word, and "two large cloves" that several units
// may follow one number. In the last row the label serves as the name too, yet its quantity is
// still read.
test.each<[string | undefined, string | undefined, string, string | null]>([
  ['flour', '2 cups all-purpose flour', 'Flour', '2 cups'],
  ['flour', 'flour — 2 cups', 'Flour', '2 cups'],
  ['flour', 'flour - ', 'Flour', null],
  ['eggs', '3 large eggs', 'Eggs', '3 large'],
  ['milk', '1/2 cup milk', 'Milk', '1/2 cup'],
  ['milk', '½ cup milk', 'Milk', '½ cup'],
  ['milk', '1 1/2 cups milk', 'Milk', '1 1/2 cups'],
  ['butter', '1,5 kg butter', 'Butter', '1,5 kg'],
  ['ale', 'an ounce ale', 'Ale', 'an ounce'],
  ['apple', 'apple', 'Apple', null],
  ['garlic', 'two large cloves garlic', 'Garlic', 'two large cloves'],
  ['salt', 'salt to taste', 'Salt', null],
  ['gin', '2 gin', 'Gin', '2'],
  [undefined, '2 cups rice', '2 cups rice', '2 cups'],
])('%s in "%s" is %s, %s', (name, label, shownName, quantity) => {
  expect(getRecipeCostIngredientDisplayParts(name, label)).toEqual({ name: shownName, quantity });
});

// The first two rows have an amount and still show a dash. "handsome" contains "some" but gets no
// "~", because a vague word counts only when it stands alone.
test.each<[RecipeCostBreakdownLine, string]>([
  [{ parseable: false, amount_local: 3 }, '—'],
  [{ parseable: true, price_status: 'unpriced', amount_local: 3 }, '—'],
  [{ parseable: true, price_status: 'estimated', amount_local: 0.5 }, '~$0.50'],
  [{ parseable: true, quantity_label: 'A Pinch of nutmeg', amount_local: 0.5 }, '~$0.50'],
  [{ parseable: true, quantity_label: 'handsome pears', amount_local: 2 }, '$2'],
])('%j costs %s', (line, text) => {
  expect(formatBreakdownCostDisplay(line, 'USD')).toBe(text);
});

// Salt's 9 is ignored because the line is not parseable. It ties with water at 0, and the stable
// sort keeps salt ahead as in the input.
test('the dearest line comes first, those without a price last and in their order', () => {
  const lines = [
    { display_name: 'salt', parseable: false, amount_local: 9 },
    { display_name: 'rice', parseable: true, amount_local: 1 },
    { display_name: 'water', parseable: true, amount_local: 0 },
    { display_name: 'beef', parseable: true, amount_local: 7 },
  ];
  const names = sortBreakdownLinesByCostDesc(lines).map(({ display_name }) => display_name);
  expect(names).toEqual(['beef', 'rice', 'salt', 'water']);
});

// The third row has no ratio and still counts as completed.
test.each([
  [{ status: 'completed', parseable_ratio: 0.49 }, 'Incomplete'],
  [{ status: 'completed', parseable_ratio: 0.5 }, 'Completed (Auto)'],
  [{ status: 'completed', computed_by: 'user' } as const, 'Completed (User)'],
  [{ status: 'running', parseable_ratio: 1 }, 'Incomplete'],
])('%j is %s', (estimate, label) => {
  expect(getRecipeCostCompletionStatus(estimate).label).toBe(label);
});

// Each change is spread over a matching, finished reduction and spoils one condition at a time.
// The simulated figure is 70% of 10.99, rounded to 7.69.
test.each([
  ['that belongs to it', {}, 8, false],
  ['of an older recipe', { content_hash: 'old' }, 7.69, true],
  ['that costs nothing', { reduced_cost_local: 0 }, 7.69, true],
  ['that is not finished', { status: 'running' }, 7.69, true],
])('the card’s figure with a reduction %s', (_, change, amountLocal, isSimulated) => {
  const estimate = { content_hash: 'new', total_amount_local: 10.99 };
  const reduction = { content_hash: 'new', status: 'completed', reduced_cost_local: 8, ...change };
  expect(computePreviewReducedCostLocal(estimate, reduction)).toEqual({ amountLocal, isSimulated });
});

/**
 * Without a third argument the label equals the name, so looking up by either gives the same
 * result.
 */
const line = (display_name: string, amount_local: number, quantity_label = display_name) => ({
  display_name,
  quantity_label,
  amount_local,
  parseable: true,
});
/**
 * more is spread last, so the salt entry below can turn has_swap off.
 */
const swap = (original_ingredient: string, more: RecipeCostSwap): RecipeCostSwap => ({
  original_ingredient,
  has_swap: true,
  ...more,
});

describe('the savings', () => {
  // Covers each way a swap can be found or dropped: rice matches by its label, beef only by its
  // name, oil has neither a suggestion nor an omission, and salt's swap is switched off.
  const rows = buildSavingsRows(
    {
      breakdown: [
        line('salt', 0.1),
        line('rice', 2, '2 cups white rice'),
        line('basil', 1.2),
        line('beef', 9, '1 lb beef'),
        line('oil', 3),
      ],
    },
    {
      swaps: [
        swap('• 2 Cups White Rice [long grain]', {
          swap_suggestion: 'broken rice',
          estimated_savings_local: 0.5,
        }),
        swap('basil — to finish', { swap_type: 'omit', estimated_savings_local: 1.5 }),
        swap('beef', { swap_suggestion: 'beans' }),
        swap('oil', { estimated_savings_local: 1 }),
        swap('salt', { has_swap: false, swap_suggestion: 'sand' }),
      ],
    },
  );

  // Basil costs 1.2 and saves 1.5, but an omission costs 0. Beef has a swap of unknown saving, so
  // it ranks as 0, below rice and above the rows without a swap. Salt and oil keep the recipe's
  // order.
  test('find their ingredients by label, else by name', () => {
    expect(
      rows.map((row) => [
        row.originalDisplayName,
        row.substituteIngredient,
        row.substituteCostLocal,
        row.savingsLocal,
      ]),
    ).toEqual([
      ['basil', 'Omitted', 0, 1.5],
      ['rice', 'broken rice', 1.5, 0.5],
      ['beef', 'beans', null, null],
      ['salt', null, null, null],
      ['oil', null, null, null],
    ]);
  });

  // For all three, 1.5 + 0.5 + an unknown saving counted as 0 makes 2, which is 0.5 for each of 4
  // servings and leaves 13.3 of 15.3. In the last row 0 servings divide by 1, and the reduced cost
  // stops at 0.
  test.each([
    ['all', ['basil', '2 cups white rice', '1 lb beef'], 15.3, 4, [2, 0.5, 3, 13.3]],
    ['none', [], 15.3, 4, [0, 0, 0, 15.3]],
    ['more than it costs', ['basil'], 1, 0, [1.5, 1.5, 1, 0]],
  ])('of %s', (_, keys, total, servings, [saved, each, count, reduced]) => {
    expect(computeSelectedSavingsTotals(rows, keys, total, servings)).toEqual({
      totalSavedLocal: saved,
      perServingSavedLocal: each,
      selectedSwapCount: count,
      reducedCostLocal: reduced,
    });
  });

  // The keys are normalized labels in row order, so beef appears as "1 lb beef".
  test('start with every swap', () => {
    expect(getDefaultSelectedSwapKeys(rows)).toEqual(['basil', '2 cups white rice', '1 lb beef']);
  });
});
