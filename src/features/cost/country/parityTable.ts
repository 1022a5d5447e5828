/*
 * Holds the price levels and exchange rates that US dollar prices are converted with, and the
 * lists that lead to a row. Euro countries are mapped to the single key "EU", and app languages to
 * a country for regions without a row. A new row can be detected at once, but it is offered for
 * choice only when its code is in the display order too; a code there without a row is skipped.
 */
import type { AppLanguageCode } from '#/i18n/languages';

export type ParityRow = {
  /** The level of grocery prices relative to the United States. */
  multiplier?: number;
  /**
   * Without one, prices are taken to be in US dollars.
   */
  currency?: string;
  /**
   * The country code stands in where this is missing.
   */
  name?: string;
  /**
   * Units of the currency for one US dollar, 160 for the yen. It is separate from the price level,
   * and both are multiplied in.
   */
  fx_from_usd?: number;
  /**
   * The conversion reads the multiplier, not this index, so changing the index alone moves no
   * price.
   */
  groceries_index?: number;
};

export type RecipeCostParityTable = {
  version?: number;
  base_country?: string;
  base_index?: number;
  /**
   * Where a bound is missing, 0.12 and 1.2 are used. The rows below run from 0.2459 for Pakistan
   * to 1.1541 for Norway, so none of them is cut off.
   */
  multiplier_min?: number;
  multiplier_max?: number;
  source?: string;
  /**
   * Keys are two capital letters. A row under the code of a euro country such as "DE" would not be
   * reached, since that code becomes "EU" first. A lookup can come back undefined, and callers
   * then fall back to the US row.
   */
  countries: Record<string, ParityRow | undefined>;
  _notes?: string;
};

/**
 * The last three arguments are all numbers, so the compiler won't notice if two of them change
 * places: multiplier, rate, index.
 */
const row = (
  name: string,
  currency: string,
  multiplier: number,
  fx_from_usd: number,
  groceries_index: number,
) => ({ multiplier, currency, name, fx_from_usd, groceries_index });

/**
 * A multiplier follows from the index divided by the base index: for Canada 69.6 / 74 = 0.9405.
 * The quotient is stored here rather than worked out when prices are converted.
 */
export const RECIPE_COST_PARITY_TABLE: RecipeCostParityTable = {
  version: 4,
  base_country: 'US',
  base_index: 74,
  multiplier_min: 0.12,
  multiplier_max: 1.2,
  source: 'Grocery price index by country, snapshot of June 2026',
  countries: {
    US: row('United States', 'USD', 1, 1, 74),
    CA: row('Canada', 'CAD', 0.9405, 1.41, 69.6),
    EU: row('Euro', 'EUR', 0.9331, 0.86, 69.1),
    GB: row('United Kingdom', 'GBP', 0.8486, 0.75, 62.8),
    SE: row('Sweden', 'SEK', 0.9243, 10.5, 68.4),
    NO: row('Norway', 'NOK', 1.1541, 10.8, 85.4),
    DK: row('Denmark', 'DKK', 0.9824, 6.85, 72.7),
    PL: row('Poland', 'PLN', 0.5554, 3.95, 41.1),
    RO: row('Romania', 'RON', 0.527, 4.58, 39),
    AU: row('Australia', 'AUD', 1.0338, 1.43, 76.5),
    MX: row('Mexico', 'MXN', 0.6297, 17.2, 46.6),
    BR: row('Brazil', 'BRL', 0.4054, 5.06, 30),
    CO: row('Colombia', 'COP', 0.4432, 4200, 32.8),
    AR: row('Argentina', 'ARS', 0.5554, 1100, 41.1),
    CL: row('Chile', 'CLP', 0.5689, 950, 42.1),
    PE: row('Peru', 'PEN', 0.5095, 3.75, 37.7),
    UY: row('Uruguay', 'UYU', 0.7446, 42, 55.1),
    BO: row('Bolivia', 'BOB', 0.3838, 6.9, 28.4),
    PY: row('Paraguay', 'PYG', 0.377, 7800, 27.9),
    VE: row('Venezuela', 'VES', 0.5703, 50, 42.2),
    EC: row('Ecuador', 'USD', 0.4568, 1, 33.8),
    TR: row('Turkey', 'TRY', 0.5284, 38.5, 39.1),
    IL: row('Israel', 'ILS', 1, 3.65, 74),
    SA: row('Saudi Arabia', 'SAR', 0.5568, 3.75, 41.2),
    AE: row('United Arab Emirates', 'AED', 0.6, 3.67, 44.4),
    IN: row('India', 'INR', 0.2919, 94.35, 21.6),
    JP: row('Japan', 'JPY', 0.7676, 160, 56.8),
    KR: row('South Korea', 'KRW', 1.0473, 1515, 77.5),
    MY: row('Malaysia', 'MYR', 0.5676, 4.45, 42),
    ZA: row('South Africa', 'ZAR', 0.4405, 16.19, 32.6),
    ID: row('Indonesia', 'IDR', 0.4541, 17700, 33.6),
    VN: row('Vietnam', 'VND', 0.4297, 26300, 31.8),
    PH: row('Philippines', 'PHP', 0.4784, 60.3, 35.4),
    EG: row('Egypt', 'EGP', 0.3, 50.35, 22.2),
    BD: row('Bangladesh', 'BDT', 0.3622, 122.9, 26.8),
    PK: row('Pakistan', 'PKR', 0.2459, 278, 18.2),
    NG: row('Nigeria', 'NGN', 0.4243, 1359, 31.4),
    IR: row('Iran', 'IRR', 0.2797, 42000, 20.7),
    RU: row('Russia', 'RUB', 0.4824, 92, 35.7),
    CN: row('China', 'CNY', 0.4689, 7.25, 34.7),
  },
  _notes:
    'Local amount = US dollars × multiplier × fx_from_usd. The rates are curated mid-market rates of June 2026, not live ones.',
};

/** All of these stand for the row "EU". */
export const EURO_AREA = new Set(
  'AD AT BE CY DE EE ES FI FR GR HR IE IT LT LU LV MC ME MT NL PT SI SK SM VA XK'.split(' '),
);

/** One country for each currency; Ecuador, which pays in US dollars too, is only ever detected. */
export const RECIPE_COST_DISPLAY_COUNTRY_ORDER: readonly string[] =
  'US CA EU GB SE NO DK PL RO AU MX BR CO AR CL PE UY BO PY VE TR IL SA AE IN JP KR MY ZA ID VN PH EG BD PK NG IR RU CN'.split(
    ' ',
  );

/** Assumed where the device's region has no row. */
export const APP_LANGUAGE_TO_RECIPE_COST_COUNTRY: Record<AppLanguageCode, string> = {
  en: 'US',
  'en-GB': 'GB',
  es: 'CO',
  ko: 'KR',
  ja: 'JP',
  he: 'IL',
  ch: 'CN',
  ru: 'RU',
  ar: 'SA',
  de: 'EU',
  nl: 'EU',
  pt: 'EU',
  tr: 'TR',
  fr: 'EU',
  it: 'EU',
  fa: 'IR',
  hi: 'IN',
  fil: 'PH',
  da: 'DK',
  id: 'ID',
  ms: 'MY',
  no: 'NO',
  pl: 'PL',
  ro: 'RO',
  sv: 'SE',
};
