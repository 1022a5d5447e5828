import pluralize from 'pluralize';

import type { IngredientAmount } from '#/core/recipes/records';

type Kind = 'mass' | 'volume' | 'length';

/**
 * What a unit holds, in grams, millilitres or centimetres, and the words for it. American cups and
 * spoons are those of the food labels there: 240 ml, 15 ml and 5 ml, as cooks write them too.
 */
const TABLE: Record<string, [kind: Kind, size: number, words: string]> = {
  mg: ['mass', 0.001, 'mg'],
  g: ['mass', 1, 'g, gs, gram, grams'],
  kg: ['mass', 1000, 'kg, kgs, kilogram, kilograms'],
  ml: ['volume', 1, 'ml, mls, milliliter, milliliters'],
  cl: ['volume', 10, 'cl, centiliter, centiliters'],
  dl: ['volume', 100, 'dl, deciliter, deciliters'],
  l: ['volume', 1000, 'l, ls, liter, liters'],
  mm: ['length', 0.1, 'mm, mms, millimeter, millimeters'],
  cm: ['length', 1, 'cm, cms, centimeter, centimeters'],
  m: ['length', 100, 'm, ms, meter, meters'],
  oz: ['mass', 28.349523, 'oz, ounce, ounces'],
  lb: ['mass', 453.59237, 'lb, lbs, pound, pounds'],
  tsp: ['volume', 5, 't, tsp, tsps, teaspoon, teaspoons'],
  tbsp: ['volume', 15, 'T, TB, Tb, tb, tbl, tbs, tbsp, tbsps, tablespoon, tablespoons'],
  'fl oz': ['volume', 30, 'fl oz, fl-oz, fluid ounce, fluid ounces, fl. oz, fl. ozs'],
  krm: ['volume', 1, 'krm'],
  cup: ['volume', 240, 'c, cup, cups'],
  pint: ['volume', 480, 'pt, pnt, pint, pints'],
  qt: ['volume', 960, 'qt, qts, quart, quarts'],
  gal: ['volume', 3840, 'gal, gals, gallon, gallons'],
  inch: ['length', 2.54, 'in, inch, inches'],
};

const METRIC = new Set(['mg', 'g', 'kg', 'ml', 'cl', 'dl', 'l', 'mm', 'cm', 'm']);

const units = new Map(
  Object.entries(TABLE).map(([unit, [kind, size]]) => [unit, { kind, size }] as const),
);
const unitByWord = new Map(
  Object.entries(TABLE).flatMap(([unit, [, , words]]) =>
    words.split(', ').map((word) => [word, unit] as const),
  ),
);

/** Words that say what an item is like, not how much there is of it. */
const DESCRIPTORS =
  /^(?:(?:count|item|unit|whole|(?:extra[ -])?large|medium|small)s?|xx?l|fresh|ripe|organic)$/i;

/** What English recipes count in. Of these the plural is known; an abbreviation has none. */
export const COUNTED = new Set(
  `cup pint inch can tin jar bottle bag box carton container pack package packet pkg sachet envelope tub block
bar stick knob bunch head ear stalk rib sprig leaf clove bulb slice rasher piece strip sheet loaf roll scoop cube
wedge fillet handful pinch dash drop splash drizzle sprinkle shot link part serving`.split(/\s/),
);

/** The one name for a unit as recipes write it; nothing for "cloves". */
export const convertStringToUnit = (word: string | undefined): string | undefined =>
  // "T" is a tablespoon and "t" a teaspoon, so the exact word goes first.
  word ? (unitByWord.get(word.trim()) ?? unitByWord.get(word.trim().toLowerCase())) : undefined;

export const isDescriptorUnit = (word: string | undefined) =>
  word !== undefined && DESCRIPTORS.test(word.trim());

/** By any word for it. */
const unitOf = (word: string | undefined) => units.get(convertStringToUnit(word) ?? '');
export const measureOf = (word: string | undefined) => unitOf(word)?.kind;
export const isMetricUnit = (unit: string) => METRIC.has(unit);

/**
 * The unit behind its amount: "cup" and "cups", but "tbsp" for any number of them. `words` are its own
 * in another language: for one, for a few where these differ, and for many.
 */
export function unitText(unit: string, amount: number, words?: string[]): string {
  if (words) return wordFor(amount, words);
  if (isDescriptorUnit(unit)) return '';
  const one = pluralize.singular(unit);
  return COUNTED.has(one) ? pluralize(one, amount > 1 ? 2 : 1) : unit;
}

function wordFor(amount: number, words: string[]): string {
  const [one = '', few = one, many, part = few] = words;
  if (many === undefined) return amount > 1 ? few : one;
  // The Slavic languages: 1 стакан, 1/2 стакана, 2 стакана, 5 стаканов.
  if (!Number.isInteger(amount)) return part;
  if (amount === 1) return one;
  return /(?<!1)[2-4]$/.test(String(amount)) ? few : many;
}

export type Measured = { amount: number; unit: string };

/** The amount itself where the two units don't measure the same thing. */
export function convertAmount({ amount, unit }: Measured, target: string): number {
  const [from, to] = [unitOf(unit), unitOf(target)];
  return from && to && from.kind === to.kind ? (amount * from.size) / to.size : amount;
}

/**
 * Whether two measures can be of the same thing: 5 oz and 142 g, or a cup that weighs 120 g. The "(400 g)"
 * behind a spoon is its tin's.
 */
export function canBeSame(one: Measured, other: Measured): boolean {
  const [a, b] = [unitOf(one.unit), unitOf(other.unit)];
  if (!a || !b) return false;
  const share = (one.amount * a.size) / (other.amount * b.size);
  if (a.kind === b.kind) return share > 0.67 && share < 1.5;
  if (a.kind === 'length' || b.kind === 'length') return false;
  // In grams per millilitre, from popcorn to honey.
  const density = a.kind === 'mass' ? share : 1 / share;
  return density > 0.02 && density < 1.6;
}

export type Range = IngredientAmount & { quantity: number; quantity_max: number };

export const isRange = (own: IngredientAmount | undefined): own is Range =>
  Boolean(own?.markers?.includes('RANGE') && own.quantity_max && own.quantity);
