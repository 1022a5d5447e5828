import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { convertAmount, type Measured, measureOf } from './units';
import {
  convertVolumeToMetricGrams,
  englishName,
  shouldConvertVolumeToMetricGrams,
} from './volumeToWeight';

const TARGET_UNITS: Record<MeasurementSystem, string[]> = {
  [MeasurementSystem.Original]: [],
  [MeasurementSystem.Metric]: ['g', 'kg', 'ml', 'l', 'mm', 'cm', 'm'],
  [MeasurementSystem.US]: ['oz', 'lb', 'tsp', 'Tbs', 'cup', 'qt', 'gal', 'fl-oz'],
};

/** An amount as cooks of the other system would measure it. */
export const resolveMetricConversion = (
  ingredient: Ingredient,
  system: MeasurementSystem,
  { amount, unit }: Measured,
): Measured =>
  shouldConvertVolumeToMetricGrams(ingredient, system, unit)
    ? convertVolumeToMetricGrams(amount, unit, englishName(ingredient))
    : convertMeasurement({ amount, unit }, system);

/** The same, in a unit that is settled already. */
export function resolveInUnit(
  ingredient: Ingredient,
  system: MeasurementSystem,
  { amount, unit }: Measured,
  target: string,
): number {
  if (!shouldConvertVolumeToMetricGrams(ingredient, system, unit)) {
    return convertAmount({ amount, unit }, target);
  }
  return convertAmount(convertVolumeToMetricGrams(amount, unit, englishName(ingredient)), target);
}

function convertMeasurement(measured: Measured, system: MeasurementSystem): Measured {
  const measure = measureOf(measured.unit);
  const candidates = TARGET_UNITS[system].filter((unit) => measureOf(unit) === measure);
  if (candidates.length === 0 || candidates.includes(measured.unit)) return measured;
  return convertToClosestMagnitudeToOne(measured, candidates);
}

/** The unit whose number is nearest to 10 on a logarithmic scale; of two, the larger number. */
function convertToClosestMagnitudeToOne(measured: Measured, candidates: string[]): Measured {
  const distance = ({ amount }: Measured) => Math.abs(Math.log10(amount) - 1);
  return candidates
    .map((unit) => ({ amount: convertAmount(measured, unit), unit }))
    .sort((a, b) => b.amount - a.amount)
    .reduce((best, next) => (distance(next) < distance(best) ? next : best));
}
