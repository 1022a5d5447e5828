import convert from 'convert-units';

import type { IngredientAmount } from '#/core/recipes/records';

const WORDS: Record<string, string[]> = {
  g: ['g', 'gs', 'gram', 'grams'],
  kg: ['kg', 'kgs', 'kilogram', 'kilograms'],
  ml: ['ml', 'mls', 'milliliter', 'milliliters'],
  l: ['l', 'ls', 'liter', 'liters'],
  mm: ['mm', 'mms', 'millimeter', 'millimeters'],
  cm: ['cm', 'cms', 'centimeter', 'centimeters'],
  m: ['m', 'ms', 'meter', 'meters'],
  lb: ['lb', 'pound', 'pounds'],
  oz: ['oz', 'ounce', 'ounces'],
  tsp: ['t', 'tsp', 'tsps', 'teaspoon', 'teaspoons'],
  Tbs: [
    ...['T', 'TB', 'Tb', 'tb', 'tbl', 'tbs', 'tbsp', 'tbsps', 'Tbsp'],
    ...['tablespoon', 'tablespoons'],
  ],
  cup: ['c', 'cup', 'cups'],
  qt: ['qt', 'qts', 'quart', 'quarts'],
  gal: ['gal', 'gals', 'gallon', 'gallons'],
  'fl-oz': ['fl-oz', 'fluid ounce', 'fluid ounces', 'fl. oz', 'fl. ozs'],
};

/** Words that say what an item is like, not how much there is of it. */
const DESCRIPTORS = new Set([
  ...['count', 'piece', 'pieces', 'item', 'items', 'unit', 'units', 'whole', 'wholes'],
  ...['large', 'larges', 'medium', 'mediums', 'small', 'smalls'],
  ...['extra large', 'extra-large', 'xl', 'xxl', 'fresh', 'ripe', 'organic'],
]);

const unitByWord = new Map(
  Object.entries(WORDS).flatMap(([unit, words]) => words.map((word) => [word, unit] as const)),
);
const known = new Map(
  convert()
    .list()
    .map((unit) => [unit.abbr, unit]),
);
const knownByLowerCase = new Map(
  [...known.keys()].reverse().map((abbreviation) => [abbreviation.toLowerCase(), abbreviation]),
);

// "T" is a tablespoon and "t" a teaspoon, so the exact word goes first.
const lookUp = (word: string) => unitByWord.get(word) ?? unitByWord.get(word.toLowerCase());

/** The converter's name for a unit as recipes write it; nothing for "cloves". */
export const convertStringToUnit = (word: string | undefined): string | undefined =>
  word ? (lookUp(word) ?? knownByLowerCase.get(word.toLowerCase())) : undefined;

export function getDisplayUnit(word: string | undefined): string {
  const unit = word ? (lookUp(word) ?? word) : '';
  if (unit === 'Tbs') return 'tbsp';
  return unit === 'fl-oz' ? 'fl oz' : unit;
}

export const isDescriptorUnit = (word: string | undefined) =>
  word !== undefined && DESCRIPTORS.has(word.trim().toLowerCase());

export const isImperialUnit = (unit: string | undefined) =>
  unit !== undefined && known.get(unit)?.system === 'imperial';

export const measureOf = (unit: string) => known.get(unit)?.measure;

export type Range = IngredientAmount & { quantity: number; quantity_max: number };

export const isRange = (own: IngredientAmount | undefined): own is Range =>
  Boolean(own?.markers?.includes('RANGE') && own.quantity_max && own.quantity);

export type Measured = { amount: number; unit: string };

/** The amount itself where the two units don't measure the same thing. */
export const convertAmount = ({ amount, unit }: Measured, target: string): number =>
  known.has(unit) && measureOf(unit) === measureOf(target)
    ? convert(amount).from(unit).to(target)
    : amount;
