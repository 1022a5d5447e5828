import { type UnitOfMeasureDefinitions, unitsOfMeasure } from 'parse-ingredient';
import pluralize from 'pluralize';
import {
  COUNTED,
  convertAmount,
  convertStringToUnit,
  isMetricUnit,
  measureOf,
} from '#/core/measurement/units';

export type Unit = {
  /** The short word under which recipes store it. */
  word: string;
  long: string;
  /** Which cooks use it; undefined where both do. */
  system?: 'us' | 'metric';
  grams?: number;
  millilitres?: number;
};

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
  rasher: 25,
  loaf: 450,
};

/** Words that recipes measure with and the parser doesn't know. */
export const MORE_UNITS: UnitOfMeasureDefinitions = {
  ...Object.fromEntries(
    [...COUNTED]
      .filter((one) => !Object.hasOwn(unitsOfMeasure, one))
      .map((one) => [one, { short: '', plural: pluralize(one), alternates: [], type: 'count' }]),
  ),
  centiliter: { short: 'cl', plural: 'centiliters', alternates: [], type: 'volume' },
};

/** Those that have a size, by the app's own words for them. */
const measured = new Map<string, Unit>();
for (const [name, { plural }] of Object.entries({ ...unitsOfMeasure, ...MORE_UNITS })) {
  const word = convertStringToUnit(name) ?? '';
  const kind = measureOf(word);
  if (!kind || (kind === 'length' && word !== 'cm')) continue;
  const size = (target: string) => convertAmount({ amount: 1, unit: word }, target);
  measured.set(word, {
    word,
    long: plural,
    system: /^t/.test(word) ? undefined : isMetricUnit(word) ? 'metric' : 'us',
    grams: kind === 'mass' ? size('g') : undefined,
    millilitres: kind === 'volume' ? size('ml') : undefined,
  });
}

/** By any word that a recipe or the parser has for it. */
export const unitByWord = (word: string | null | undefined): Unit | undefined =>
  measured.get(convertStringToUnit(word ?? undefined) ?? '');
