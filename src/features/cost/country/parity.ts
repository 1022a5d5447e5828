/*
 * Turns a country code into a price level, a currency and an exchange rate, and US dollars into
 * local amounts with them. Codes are normalised before the table is consulted, so euro countries
 * share one row and odd input ends at the United States. The device's region and the app language
 * are used to guess a country. The functions keep no state, and several accept another table.
 */
import { roundToCents } from '#/core/money/rounding';
import { deviceLocales } from '#/platform/device/locale';
import {
  APP_LANGUAGE_TO_RECIPE_COST_COUNTRY,
  EURO_AREA,
  RECIPE_COST_DISPLAY_COUNTRY_ORDER,
  RECIPE_COST_PARITY_TABLE,
} from './parityTable';

// No screen calls convertRecipeCostUsdToDisplay yet.

/** How a price in the United States becomes one in this country. */
export type RecipeCostParity = {
  countryAlpha2: string;
  multiplier: number;
  currency: string;
  name: string;
  fxFromUsd: number;
};

/**
 * "fr" becomes "FR" and then "EU". Codes of another length aren't translated: "DEU" gives "US",
 * not "EU".
 */
function canonicalCountry(code: string | null | undefined): string {
  const normal = (code ?? '').trim().toUpperCase();
  if (normal.length !== 2) return 'US';
  return EURO_AREA.has(normal) ? 'EU' : normal;
}

/** A country without a row has US prices under its own code. */
export function resolveRecipeCostParity(
  country: string | null | undefined,
  table = RECIPE_COST_PARITY_TABLE,
): RecipeCostParity {
  const countryAlpha2 = canonicalCountry(country);
  const row = table.countries[countryAlpha2] ??
    table.countries.US ?? { multiplier: 1, currency: 'USD', name: 'United States', fx_from_usd: 1 };
  // The bounds limit the multiplier alone; the exchange rate is taken as it is.
  const { multiplier_min: least = 0.12, multiplier_max: most = 1.2 } = table;
  return {
    countryAlpha2,
    multiplier: Math.min(most, Math.max(least, row.multiplier ?? 1)),
    currency: row.currency ?? 'USD',
    name: row.name ?? countryAlpha2,
    fxFromUsd: row.fx_from_usd ?? 1,
  };
}

/**
 * Rounds once, after both factors: 10 dollars in Japan are 10 × 0.7676 × 160 = 1228.16. Rounding
 * in between would be magnified by the rate.
 */
export const toRecipeCostLocalAmount = (
  amountUsd: number,
  { multiplier, fxFromUsd }: RecipeCostParity,
): number => roundToCents(amountUsd * multiplier * fxFromUsd);

export function convertRecipeCostUsdToDisplay(
  amountUsd: number,
  country: string,
  table = RECIPE_COST_PARITY_TABLE,
) {
  const parity = resolveRecipeCostParity(country, table);
  return { amountLocal: toRecipeCostLocalAmount(amountUsd, parity), currency: parity.currency };
}

export const isUsdCanonicalRecipeCostCurrency = (currency: string | null | undefined): boolean =>
  (currency ?? 'USD').trim().toUpperCase() === 'USD';

/** What a person can choose from, in this order. */
export const listRecipeCostParityCountries = (
  table = RECIPE_COST_PARITY_TABLE,
): RecipeCostParity[] =>
  RECIPE_COST_DISPLAY_COUNTRY_ORDER.filter((code) => table.countries[code]).map((code) =>
    resolveRecipeCostParity(code, table),
  );

/** The region wins over the language, which only helps where the region has no row. */
export function resolveRecipeCostCountryFromDeviceRegion(
  region: string | null | undefined,
  language: string | null | undefined,
  table = RECIPE_COST_PARITY_TABLE,
): string {
  const spoken = (language ?? '').trim();
  // A plain lookup would also find inherited properties, hence the check for an own key.
  const byLanguage = Object.hasOwn(APP_LANGUAGE_TO_RECIPE_COST_COUNTRY, spoken)
    ? [APP_LANGUAGE_TO_RECIPE_COST_COUNTRY[spoken as 'en']]
    : [];
  const candidates = [region, ...byLanguage].map(canonicalCountry);
  // A candidate counts only if it has a row. An absent region was already turned into "US", so the
  // language is reached just for two-letter regions the table lacks.
  return candidates.find((code) => table.countries[code]) ?? 'US';
}

export function getDeviceCountryAlpha2(): string {
  const [preferred] = deviceLocales();
  const region = (preferred?.region || preferred?.tag.split('-').at(-1) || '').trim().toUpperCase();
  return region.length === 2 ? region : 'US';
}
