/*
 * Checks the path from a device's region to the amounts on screen: which country applies, which
 * parity it gets, and how US dollars are converted, rounded and written. The larger part localises
 * one stored estimate and one reduction for several countries and feeds them to the savings rows,
 * as the screens do. What matters there is that the rounded figures people see add up, not merely
 * the exact ones.
 */
import { formatRecipeCostAmount, roundAsShown } from '#/core/money/money';
import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import { deviceLocales } from '#/platform/device/locale';
import {
  buildSavingsRows,
  computeSelectedSavingsTotals,
  getDefaultSelectedSwapKeys,
} from '../rules/savingsRows';
import { localizeRecipeCostEstimate, localizeRecipeCostReduction } from './localize';
import {
  convertRecipeCostUsdToDisplay,
  getDeviceCountryAlpha2,
  listRecipeCostParityCountries,
  resolveRecipeCostCountryFromDeviceRegion,
  resolveRecipeCostParity,
} from './parity';

jest.mock('#/platform/device/locale', () => ({ deviceLocales: jest.fn() }));

// Switzerland has no row, so its language decides: German leads to the euro, English to the United
// States. The language "constructor" is the name of an inherited object property and mustn't be
// found in the language table. A missing region and "USA" both become "US", which has a row, so
// Japanese isn't considered.
test.each<[string | undefined, string, string]>([
  ['FR', 'en', 'EU'],
  ['fr', 'ja', 'EU'],
  ['CH', 'de', 'EU'],
  ['CH', 'en', 'US'],
  ['CH', 'constructor', 'US'],
  ['EC', 'es', 'EC'],
  [undefined, 'ja', 'US'],
  ['USA', 'ja', 'US'],
])('region %s and language %s make the country %s', (region, language, country) => {
  expect(resolveRecipeCostCountryFromDeviceRegion(region, language)).toBe(country);
});

// Without a region the last part of the tag is tried. "Hans" has four letters and names no
// country, so the answer is "US".
test.each([
  [[{ tag: 'pt-BR', language: 'pt', region: undefined }], 'BR'],
  [[{ tag: 'zh-Hans', language: 'zh', region: undefined }], 'US'],
  [[{ tag: 'en', language: 'en', region: 'de' }], 'DE'],
  [[], 'US'],
])('the device says %j: region %s', (locales, region) => {
  jest.mocked(deviceLocales).mockReturnValue(locales);
  expect(getDeviceCountryAlpha2()).toBe(region);
});

// "ZZ" keeps its own code but takes the currency, multiplier and name of the US row.
test.each([
  ['de', { countryAlpha2: 'EU', currency: 'EUR', multiplier: 0.9331, fxFromUsd: 0.86 }],
  ['USA', { countryAlpha2: 'US', currency: 'USD', multiplier: 1 }],
  ['ZZ', { countryAlpha2: 'ZZ', currency: 'USD', multiplier: 1, name: 'United States' }],
])('%s has the parity %j', (code, parity) => {
  expect(resolveRecipeCostParity(code)).toMatchObject(parity);
});

// This table states no bounds, so the defaults 0.12 and 1.2 apply.
test('a table can ask for no more than its bounds allow', () => {
  const table = { countries: { XX: { multiplier: 9 }, YY: { multiplier: 0.01 } } };
  expect(resolveRecipeCostParity('XX', table).multiplier).toBe(1.2);
  expect(resolveRecipeCostParity('YY', table).multiplier).toBe(0.12);
});

// The table has 40 rows; Ecuador is left out of the offer because it shares the dollar with the
// United States.
test('every currency is offered once', () => {
  const offered = listRecipeCostParityCountries();
  expect(offered).toHaveLength(39);
  expect(new Set(offered.map(({ currency }) => currency)).size).toBe(39);
});

// Ecuador pays in dollars but at its own price level: 18.5 × 0.4568 × 1 = 8.4508, so 8.45.
test.each([
  [10, 'EU', 8.02],
  [10, 'JP', 1228.16],
  [18.5, 'EC', 8.45],
])('%s US dollars in %s', (usd, country, amount) => {
  expect(convertRecipeCostUsdToDisplay(usd, country).amountLocal).toBe(amount);
});

/** Prices that each round up in euros. */
const PRICES = [3.47, 1.11, 2.23, 0.59, 4.35, 0.06];
/**
 * The six prices add up to exactly 11.81. In euros they round to 2.78, 0.89, 1.79, 0.47, 3.49 and
 * 0.05, together 9.47, while the total becomes 9.48, so one line has to take up the missing cent.
 */
const stored: RecipeCostEstimate = {
  status: 'completed',
  content_hash: 'now',
  currency: 'USD',
  servings: 4,
  breakdown: PRICES.map((price, index) => ({
    display_name: `food ${index}`,
    parseable: true,
    amount_base_usd: price,
    amount_local: price,
  })),
  total_amount_base_usd: 11.81,
  total_amount_local: 11.81,
};
/**
 * The savings 1.27, 0.83 and 2.21 make 4.31, and 11.81 − 4.31 = 7.5. The second swap has just a
 * local amount, which is read as US dollars.
 */
const reduction: RecipeCostReduction = {
  status: 'completed',
  content_hash: 'now',
  swaps: [
    { original_ingredient: 'food 0', estimated_savings_usd: 1.27 },
    { original_ingredient: 'food 2', estimated_savings_local: 0.83 },
    { original_ingredient: 'food 4', estimated_savings_usd: 2.21 },
  ].map((swap) => ({ ...swap, has_swap: true, swap_suggestion: 'something cheaper' })),
  estimated_cost_base_usd: 11.81,
  reduced_cost_base_usd: 7.5,
  savings_delta_base_usd: 4.31,
};

describe.each(['US', 'EU', 'JP', 'CO', 'EC', 'NO'])('in %s', (country) => {
  const estimate = localizeRecipeCostEstimate(stored, country);
  const { currency = '', breakdown = [], total_amount_local: total = 0 } = estimate;
  const shown = (amount: number | null | undefined) => roundAsShown(amount ?? 0, currency);
  // The sum is rounded once more, so the tiny remainders of floating point addition don't fail a
  // comparison.
  const sumOf = (amounts: number[]) => shown(amounts.reduce((sum, amount) => sum + amount, 0));

  test('the lines add up to the total', () => {
    expect(sumOf(breakdown.map((line) => shown(line.amount_local)))).toBe(shown(total));
  });

  test('whatever is chosen adds up to the saving', () => {
    const found = localizeRecipeCostReduction(reduction, country);
    const rows = buildSavingsRows(estimate, found);
    const keys = getDefaultSelectedSwapKeys(rows);
    expect(keys).toHaveLength(3);
    // Three swaps, then two, then one: the sums have to hold for a partial choice as well.
    for (const chosen of [keys, keys.slice(1), keys.slice(0, 1)]) {
      const totals = computeSelectedSavingsTotals(rows, chosen, total, 4);
      const saved = rows
        .filter(({ swapKey }) => chosen.includes(swapKey))
        .map(({ savingsLocal }) => shown(savingsLocal));
      expect(sumOf(saved)).toBe(shown(totals.totalSavedLocal));
      expect(sumOf([shown(total), -shown(totals.totalSavedLocal)])).toBe(
        shown(totals.reducedCostLocal),
      );
    }
    // The reduced cost in the record has to equal what the rows give with the default choice.
    const all = computeSelectedSavingsTotals(rows, keys, total, 4);
    expect(found.reduced_cost_local).toBe(all.reducedCostLocal);
  });

  // Passing through pounds or won leaves no trace, because the dollar amounts travel with the
  // record and the local ones are made from them again.
  test('a record that was localised before gives the same', () => {
    const abroad = localizeRecipeCostEstimate(stored, 'GB');
    expect(localizeRecipeCostEstimate(abroad, country)).toEqual(estimate);
    const found = localizeRecipeCostReduction(reduction, country);
    const foundAbroad = localizeRecipeCostReduction(reduction, 'KR');
    expect(localizeRecipeCostReduction(foundAbroad, country)).toEqual(found);
  });
});

// 11.81 / 4 = 2.9525, shown as 2.95. Zero servings are counted as one, so the share is the whole
// total.
test('a serving costs its share, also in the United States', () => {
  expect(localizeRecipeCostEstimate(stored, 'US').cost_per_serving_local).toBe(2.95);
  const alone = localizeRecipeCostEstimate({ ...stored, servings: 0 }, 'CA');
  expect(alone.cost_per_serving_local).toBe(alone.total_amount_local);
});

// Whole dollars lose their cents. 1.005 lies slightly below that value in binary and still has to
// round up, and a negative amount that rounds to nothing shows no minus sign. "XX" is not a valid
// currency code and falls back to a plain dollar sign without grouping.
test.each([
  [12, 'USD', '$12'],
  [12.5, 'USD', '$12.50'],
  [0.5, 'USD', '$0.50'],
  [1.005, 'USD', '$1.01'],
  [1234.5, 'USD', '$1,234.50'],
  [1228.16, 'JPY', '¥1,228'],
  [1234.567, 'KRW', '₩1,235'],
  [8.02, 'EUR', '€8.02'],
  [3, '', '$3'],
  [-0.001, 'USD', '$0'],
  [12.5, 'XX', '$12.50'],
  [1234, 'XX', '$1234'],
])('%s %s is written %s', (amount, currency, text) => {
  expect(formatRecipeCostAmount(amount, currency)).toBe(text);
});
