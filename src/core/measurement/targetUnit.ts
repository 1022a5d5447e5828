import { MeasurementSystem } from '#/core/recipes/records';

import { type Amount, isPlain } from './amountText';
import { convertAmount, isMetricUnit, measureOf } from './units';
import { getDryIngredientGramsPerCup, isPourableLiquidIngredientName } from './volumeToWeight';

/** No kitchen scale and no jug shows less, in grams or millilitres. */
const LEAST = 5;

/** An amount as cooks of the other system would measure this food. */
export function inSystem(amount: Amount, system: MeasurementSystem, food: string): Amount {
  if (system === MeasurementSystem.Metric) return inMetric(amount, food);
  const isForeign = isMetricUnit(amount.unit) && measureOf(amount.unit) !== 'length';
  return system === MeasurementSystem.US && isForeign ? inUs(amount) : amount;
}

function inMetric(amount: Amount, food: string): Amount {
  const { ends, unit } = amount;
  const kind = measureOf(unit);
  const inUnit = (target: string) =>
    ends.map((end) => convertAmount({ amount: end, unit }, target));
  if (kind === 'length') {
    const ends = inUnit('cm').map((end) => Math.round(end * 2) / 2);
    return isMetricUnit(unit) ? amount : { ends, unit: 'cm' };
  }
  if (kind === 'mass') return isMetricUnit(unit) ? amount : round({ ends: inUnit('g'), unit: 'g' });
  if (kind !== 'volume') return amount;

  const millilitres = inUnit('ml');
  const gramsPerCup = getDryIngredientGramsPerCup(food);
  const isSpoon = ['krm', 'tsp', 'tbsp'].includes(unit);
  if (gramsPerCup) {
    const grams = inUnit('cup').map((cups) => cups * gramsPerCup);
    return isSpoon && grams.some((end) => end < LEAST) ? amount : round({ ends: grams, unit: 'g' });
  }
  if (unit === 'ml' || unit === 'l') return amount;
  // Everybody has spoons; only what is poured is as easily measured in a jug.
  const staysInSpoons =
    isSpoon && (!isPourableLiquidIngredientName(food) || millilitres.some((end) => end < LEAST));
  return staysInSpoons ? amount : round({ ends: millilitres, unit: 'ml' });
}

/** As a scale or a jug is read, and thousands in the larger unit. */
function round({ ends, unit }: Amount): Amount {
  const rounded = ends.map((end) => {
    const step = STEPS.find(([from]) => end >= from)?.[1] ?? 0.1;
    return Number((Math.round(end / step) * step).toFixed(1));
  });
  return rounded.every((end) => end >= 1000)
    ? { ends: rounded.map((end) => end / 1000), unit: unit === 'g' ? 'kg' : 'l' }
    : { ends: rounded, unit };
}

const STEPS: [from: number, step: number][] = [
  [500, 10],
  [100, 5],
  [20, 1],
  [5, 0.5],
];

/** The smallest measure of which one doesn't need too many. */
function inUs(amount: Amount): Amount {
  const to = (unit: string) =>
    amount.ends.map((end) => convertAmount({ amount: end, unit: amount.unit }, unit));
  const isMass = measureOf(amount.unit) === 'mass';
  const unit = isMass ? weightUnit(to('lb')[0] ?? 0) : spoonOrCup(to('cup')[0] ?? 0);
  if (unit !== 'oz') return { ends: to(unit), unit };
  const ounces = to(unit).map((end) => ({ end, shown: onScale(end) }));
  // 5 g are between two eighths of an ounce, so they stay grams.
  const isShown = ounces.every(({ end, shown }) => Math.abs(shown - end) < 0.07 * end);
  return isShown ? { ends: ounces.map(({ shown }) => shown), unit } : amount;
}

/** As a kitchen scale shows ounces. */
function onScale(ounces: number): number {
  const parts = ounces < 4 ? 8 : ounces < 8 ? 4 : 2;
  return Math.round(ounces * parts) / parts;
}

const weightUnit = (pounds: number) =>
  pounds >= 2 || (pounds > 0.95 && isPlain(pounds, 'lb')) ? 'lb' : 'oz';

function spoonOrCup(cups: number): string {
  if (cups < 0.06) return 'tsp';
  if (cups < 0.24) return 'tbsp';
  return cups <= 24 ? 'cup' : 'qt';
}
