import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { formatNumberToDecimal, formatNumberToFraction } from './amountText';
import { asWeighedRange, withStatedWeight } from './statedWeight';
import { resolveInUnit, resolveMetricConversion } from './targetUnit';
import {
  convertStringToUnit,
  getDisplayUnit,
  isDescriptorUnit,
  isImperialUnit,
  isRange,
  type Range,
} from './units';
import {
  convertVolumeToMetricGrams,
  englishName,
  shouldConvertVolumeToMetricGrams,
} from './volumeToWeight';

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
  const ingredient = system === Metric ? asWeighedRange(withStatedWeight(stored)) : stored;
  const own = ingredient.amount?.[0];
  if (isRange(own) && !useMax) return convertAndFormatRange(ingredient, own, scale, system);
  const quantity = ((useMax && own?.quantity_max) || own?.quantity || 0) * scale;
  const source = getSystemWithAvailableData(ingredient, system);
  const text =
    source === Original
      ? formatOwnAmount(ingredient, quantity, own?.unit ?? '', system)
      : formatGivenMeasure(ingredient, source, scale, system);
  return text === '0' || text.startsWith('0 ') ? '' : text;
}

/**
 * Where the amount is taken from: what the recipe itself says in the wanted system, else its own
 * amount, else whatever there is.
 */
function getSystemWithAvailableData(
  { amount, measures }: Ingredient,
  target: MeasurementSystem,
): MeasurementSystem {
  const own = amount?.[0];
  if (isRange(own)) return Original;
  const has = {
    [Original]: own?.quantity,
    [US]: measures?.us?.amount,
    [Metric]: measures?.metric?.amount,
  };
  return [target, Original, US, Metric].find((system) => has[system]) ?? Original;
}

function formatOwnAmount(
  ingredient: Ingredient,
  amount: number,
  word: string,
  system: MeasurementSystem,
): string {
  const unit = convertStringToUnit(word);
  if (!unit) return combineAmountWithUnit(formatNumberToDecimal(amount), shownUnit(word));
  const shown = resolveMetricConversion(ingredient, system, { amount, unit });
  if (!isImperialUnit(shown.unit)) {
    return combineAmountWithUnit(formatNumberToDecimal(shown.amount), shownUnit(shown.unit));
  }
  const text = formatNumberToFraction(shown.amount);
  return combineAmountWithUnit(text, pluralUnit(shown.unit, text));
}

/** An amount that the recipe gives in this very system is shown as it stands. */
function formatGivenMeasure(
  ingredient: Ingredient,
  source: typeof US | typeof Metric,
  scale: number,
  system: MeasurementSystem,
): string {
  const measure = source === US ? ingredient.measures?.us : ingredient.measures?.metric;
  const amount = (measure?.amount ?? 0) * scale;
  const unit = measure?.unit_short || (ingredient.amount?.[0]?.unit ?? '').trim();
  if (source === US) return combineAmountWithUnit(formatNumberToFraction(amount), shownUnit(unit));
  const shown = shouldConvertVolumeToMetricGrams(ingredient, system, unit)
    ? convertVolumeToMetricGrams(amount, unit, englishName(ingredient))
    : { amount, unit };
  return combineAmountWithUnit(formatNumberToDecimal(shown.amount), shownUnit(shown.unit));
}

/** The lower end chooses the unit of both. */
function convertAndFormatRange(
  ingredient: Ingredient,
  { quantity, quantity_max, unit: word = '' }: Range,
  scale: number,
  system: MeasurementSystem,
): string {
  const [low, high] = [quantity * scale, quantity_max * scale];
  const unit = convertStringToUnit(word);
  if (!unit || system === Original) {
    const format = isImperialUnit(unit) ? formatNumberToFraction : formatNumberToDecimal;
    return combineAmountWithUnit(`${format(low)}-${format(high)}`, getDisplayUnit(unit ?? word));
  }
  const from = resolveMetricConversion(ingredient, system, { amount: low, unit });
  const to = resolveInUnit(ingredient, system, { amount: high, unit }, from.unit);
  if (system === Metric) {
    const ends = `${formatNumberToDecimal(from.amount)}-${formatNumberToDecimal(to)}`;
    return combineAmountWithUnit(ends, getDisplayUnit(from.unit));
  }
  const last = formatNumberToFraction(to);
  const ends = `${formatNumberToFraction(from.amount)}-${last}`;
  return combineAmountWithUnit(ends, pluralUnit(from.unit, last));
}

const shownUnit = (word: string) => (isDescriptorUnit(word) ? '' : getDisplayUnit(word));

/** Only cups are written out; abbreviations have no plural. */
function pluralUnit(unit: string, amount: string): string {
  const shown = getDisplayUnit(unit);
  return shown === 'cup' && amount !== '1' ? 'cups' : shown;
}

const combineAmountWithUnit = (amount: string, unit: string) =>
  unit ? `${amount} ${unit}` : amount;
