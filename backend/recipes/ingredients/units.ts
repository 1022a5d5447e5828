import type { UnitOfMeasureDefinitions } from 'parse-ingredient';

export type Unit = {
  /** The short word under which recipes store it. */
  word: string;
  long: string;
  /** Which cooks use it; undefined where both do. */
  system?: 'us' | 'metric';
  grams?: number;
  millilitres?: number;
};

/** Units that have a size, by the parser's names for them. */
const measured: Record<string, Unit> = {
  gram: { word: 'g', long: 'grams', system: 'metric', grams: 1 },
  kilogram: { word: 'kg', long: 'kilograms', system: 'metric', grams: 1000 },
  milliliter: { word: 'ml', long: 'milliliters', system: 'metric', millilitres: 1 },
  centiliter: { word: 'cl', long: 'centiliters', system: 'metric', millilitres: 10 },
  deciliter: { word: 'dl', long: 'deciliters', system: 'metric', millilitres: 100 },
  liter: { word: 'l', long: 'liters', system: 'metric', millilitres: 1000 },
  ounce: { word: 'oz', long: 'ounces', system: 'us', grams: 28.349523 },
  pound: { word: 'lb', long: 'pounds', system: 'us', grams: 453.59237 },
  'fluid ounce': { word: 'fl-oz', long: 'fluid ounces', system: 'us', millilitres: 29.57353 },
  cup: { word: 'cup', long: 'cups', system: 'us', millilitres: 236.588 },
  pint: { word: 'pint', long: 'pints', system: 'us', millilitres: 473.176 },
  quart: { word: 'qt', long: 'quarts', system: 'us', millilitres: 946.353 },
  gallon: { word: 'gal', long: 'gallons', system: 'us', millilitres: 3785.41 },
  tablespoon: { word: 'tbsp', long: 'tablespoons', millilitres: 14.78676 },
  centimeter: { word: 'cm', long: 'centimeters', system: 'metric' },
  teaspoon: { word: 'tsp', long: 'teaspoons', millilitres: 4.92892 },
};

export const measuredUnit = (id: string | null): Unit | undefined =>
  id !== null && Object.hasOwn(measured, id) ? measured[id] : undefined;

/** By the short or long word that a recipe has for it. */
export const unitByWord = (word: string): Unit | undefined =>
  Object.entries(measured).find(
    ([id, unit]) => word === id || word === unit.word || word === unit.long,
  )?.[1];

/** What one of them weighs, roughly, whatever is in it. */
export const GRAMS_OF_COUNTS: Record<string, number> = {
  can: 400,
  tin: 400,
  jar: 300,
  bunch: 60,
  handful: 25,
  pinch: 0.4,
  dash: 0.6,
  drop: 0.05,
  sprig: 2,
  knob: 15,
  slice: 25,
  rasher: 25,
  packet: 7,
  sachet: 7,
};

const count = (plural: string, ...alternates: string[]) => ({
  short: '',
  plural,
  alternates,
  type: 'count' as const,
});

/** Words that recipes measure with and the parser doesn't know. */
export const MORE_UNITS: UnitOfMeasureDefinitions = {
  tin: count('tins'),
  jar: count('jars'),
  packet: count('packets'),
  sachet: count('sachets'),
  bottle: count('bottles'),
  tub: count('tubs'),
  envelope: count('envelopes'),
  block: count('blocks'),
  slice: count('slices'),
  rasher: count('rashers'),
  stalk: count('stalks'),
  rib: count('ribs'),
  sheet: count('sheets'),
  handful: count('handfuls'),
  knob: count('knobs'),
  splash: count('splashes'),
  drizzle: count('drizzles'),
  centiliter: {
    short: 'cl',
    plural: 'centiliters',
    alternates: ['centilitre', 'centilitres'],
    type: 'volume',
    conversionFactor: 10,
  },
};
