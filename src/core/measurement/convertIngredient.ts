import {
  type Ingredient,
  type IngredientAmount,
  type IngredientMeasure,
  MeasurementSystem,
} from '#/core/recipes/records';

import { type Amount, amountText } from './amountText';
import { withStatedWeight } from './statedWeight';
import { inSystem } from './targetUnit';
import { convertAmount, convertStringToUnit, isRange } from './units';
import { englishName } from './volumeToWeight';

const { Original, Metric, US } = MeasurementSystem;

/**
 * The amount that stands before an ingredient's name, such as "1 1/2 cups"; empty without one.
 * Cooking needs a range as it is, shopping only its upper end (`useMax`).
 */
export function convertIngredient(
  stored: Ingredient,
  scale: number,
  system: MeasurementSystem,
  useMax = false,
): string {
  const amount = measureIngredient(stored, scale, system, useMax);
  return amount ? textOf(amount) : '';
}

/** The same as numbers and a unit. */
export function measureIngredient(
  stored: Ingredient,
  scale: number,
  system: MeasurementSystem,
  useMax = false,
): Amount | undefined {
  const ingredient = system === Metric ? withStatedWeight(stored) : stored;
  const own = bestAmount(ingredient, system);
  return own && measure(own, englishName(ingredient), scale, system, useMax);
}

/** One amount of a food, as a text. */
export const convertAmountText = (
  own: IngredientAmount,
  food: string,
  scale: number,
  system: MeasurementSystem,
) => textOf(measure(own, food, scale, system, false));

function measure(
  own: IngredientAmount,
  food: string,
  scale: number,
  system: MeasurementSystem,
  useMax: boolean,
): Amount {
  const numbers = isRange(own) ? [own.quantity, own.quantity_max] : [own.quantity];
  const ends = (useMax ? numbers.slice(-1) : numbers).map((end) => Number(end) * scale);
  const unit = convertStringToUnit(own.unit) ?? own.unit?.trim() ?? '';
  const written: Amount = { ends, unit, words: own.unit_words };
  if (system === Original) return written;
  const { unit_ml: size = 0 } = own;
  const inCups = (end: number) => convertAmount({ amount: end * size, unit: 'ml' }, 'cup');
  const known = size ? { ends: ends.map(inCups), unit: 'cup' } : written;
  return inSystem(known, system, food);
}

/** Next to nothing isn't worth a number. */
function textOf(amount: Amount): string {
  const text = amountText(amount);
  return /^(?:0|NaN)(?: |$)/.test(text) ? '' : text;
}

/**
 * Where the amount is taken from: what the recipe itself says in the wanted system, else its own
 * amount, else whatever there is.
 */
function bestAmount({ amount, measures }: Ingredient, system: MeasurementSystem) {
  const own = amount?.[0];
  const us = asAmount(measures?.us, own);
  const metric = asAmount(measures?.metric, own);
  const given = { [Original]: undefined, [US]: us, [Metric]: metric }[system];
  // One number beside a range doesn't say of which end it speaks.
  if (isRange(own)) return given?.quantity_max ? given : own;
  return given ?? (own?.quantity ? own : (us ?? metric));
}

const asAmount = (
  measure: IngredientMeasure | null | undefined,
  own: IngredientAmount | undefined,
): IngredientAmount | undefined =>
  measure?.amount
    ? {
        quantity: measure.amount,
        unit: measure.unit_short || own?.unit,
        ...(measure.amount_max && { quantity_max: measure.amount_max, markers: ['RANGE'] }),
      }
    : undefined;
