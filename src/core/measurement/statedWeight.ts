import type { Ingredient } from '#/core/recipes/records';
import type { Amount } from './amountText';
import {
  canBeSame,
  convertAmount,
  convertStringToUnit,
  isMetricUnit,
  isRange,
  measureOf,
} from './units';
import { englishName, isPourableLiquidIngredientName } from './volumeToWeight';

const NUMBER = String.raw`(?:\d+ )?\d/[1-9]|\d+(?:[.,]\d{1,2})?`;
const UNIT = '(?:g|grams?|kg|oz|ounces?|lb|pounds?)';
const WEIGHT = new RegExp(
  String.raw`^(?:about|approx\.?|ca\.?|~)?\s*(${NUMBER})\s*(?:(${UNIT})?\s*(?:[-–]|to)\s*(${NUMBER})\s*)?(${UNIT})s?\.?$`,
  'i',
);

const readNumber = (text: string) =>
  text.split(' ').reduce((sum, part) => {
    const [above, below = 1] = part.replace(',', '.').split('/').map(Number);
    return sum + Number(above) / below;
  }, 0);

/** Weights that stand by themselves in brackets: "(190 g)", "(8 oz/225 g)", but not "(400 g each)". */
function weightsIn(line: string): Amount[] {
  // What follows a "plus" is a second amount, with a weight of its own.
  const [first = ''] = line.split(/\bplus\b|\+/i);
  return [...first.matchAll(/\(([^()]*)\)/g)]
    .flatMap(([, inside = '']) => inside.split(/(?<!\d)[/,;]| or /))
    .flatMap((part) => {
      const [, low, lowWord, high, word] = WEIGHT.exec(part.trim()) ?? [];
      const unit = convertStringToUnit(word);
      if (!low || !unit) return [];
      const lower = { amount: readNumber(low), unit: convertStringToUnit(lowWord) ?? unit };
      return { ends: [convertAmount(lower, unit), ...(high ? [readNumber(high)] : [])], unit };
    });
}

const inGrams = ({ ends, unit }: Amount): Amount => ({
  ends: ends.map((amount) => Math.round(convertAmount({ amount, unit }, 'g'))),
  unit: 'g',
});

/**
 * "1 cup lentils (190 g)" with the 190 g as its metric measure, where the record has them only in its
 * line. Whoever multiplies a record's amounts takes this first: the line stays as it was written.
 */
export function withStatedWeight<Item extends Ingredient>(ingredient: Item): Item {
  const { amount, measures, sentence, user_input } = ingredient;
  const own = amount?.[0];
  const volume = { amount: own?.quantity ?? 0, unit: convertStringToUnit(own?.unit) ?? '' };
  const isOneVolume =
    measureOf(volume.unit) === 'volume' && !own?.markers?.includes('IS_COMPOSITE');
  const given = measures?.metric;
  const isWeighed = isRange(own)
    ? given?.amount_max
    : given?.amount && measureOf(given.unit_short) === 'mass';
  // An item whose amounts were multiplied has an empty measure: its line speaks of the old ones.
  const isMultiplied = given?.unit_short === '';
  if (!isOneVolume || isWeighed || isMultiplied) return ingredient;

  // One weight beside a range doesn't say of which end it speaks.
  const weights = weightsIn(sentence ?? user_input ?? '').filter(
    ({ ends, unit }) =>
      ends.length === (isRange(own) ? 2 : 1) && canBeSame(volume, { amount: ends[0] ?? 0, unit }),
  );
  // Ounces of what is poured are fluid ounces.
  const other = isPourableLiquidIngredientName(englishName(ingredient)) ? undefined : weights[0];
  const weight = weights.find(({ unit }) => isMetricUnit(unit)) ?? (other && inGrams(other));
  if (!weight) return ingredient;
  const [low, high] = weight.ends;
  const metric = { amount: low, ...(high && { amount_max: high }), unit_short: weight.unit };
  return { ...ingredient, measures: { ...measures, metric } };
}
