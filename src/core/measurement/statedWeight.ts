import type { Ingredient } from '#/core/recipes/records';
import type { Measured } from './units';
import { convertAmount, convertStringToUnit, isImperialUnit, measureOf } from './units';
import { englishName, isPourableLiquidIngredientName, isVolumeUnit } from './volumeToWeight';

const WEIGHT =
  /^(?:about|approx\.?|ca\.?|~)?\s*(\d+(?:[.,]\d{1,2})?)\s*(g|grams?|kg|oz|ounces?|lb|pounds?)s?\.?$/i;

/** Weights that stand by themselves in brackets: "(190 g)", "(8 oz/225 g)", but not "(400 g each)". */
function weightsIn(line: string): Measured[] {
  // What follows a "plus" is a second amount, with a weight of its own.
  const [first = ''] = line.split(/\bplus\b|\+/i);
  return [...first.matchAll(/\(([^()]*)\)/g)]
    .flatMap(([, inside = '']) => inside.split(/(?<!\d)[/,;]| or /))
    .flatMap((part) => {
      const [, number, word] = WEIGHT.exec(part.trim()) ?? [];
      const unit = convertStringToUnit(word);
      return number && unit ? { amount: Number(number.replace(',', '.')), unit } : [];
    });
}

/**
 * "1 cup lentils (190 g)" with the 190 g as its metric measure, where the record has them only in its
 * line. Whoever multiplies a record's amounts takes this first: the line stays as it was written.
 */
export function withStatedWeight<Item extends Ingredient>(ingredient: Item): Item {
  const { amount, measures, sentence, user_input } = ingredient;
  const own = amount?.[0];
  const isOneVolume =
    isVolumeUnit(convertStringToUnit(own?.unit) ?? '') && !own?.markers?.includes('IS_COMPOSITE');
  const storedUnit = measures?.metric?.amount && convertStringToUnit(measures.metric.unit_short);
  if (!isOneVolume || (storedUnit && measureOf(storedUnit) === 'mass')) return ingredient;

  const weights = weightsIn(sentence ?? user_input ?? '');
  const metric = weights.find(({ unit }) => !isImperialUnit(unit));
  // Ounces of what is poured are fluid ounces.
  const other = isPourableLiquidIngredientName(englishName(ingredient)) ? undefined : weights[0];
  const weight = metric ?? (other && { amount: Math.round(convertAmount(other, 'g')), unit: 'g' });
  if (!weight) return ingredient;
  return {
    ...ingredient,
    measures: { ...measures, metric: { amount: weight.amount, unit_short: weight.unit } },
  };
}
