import type { Ingredient } from '#/core/recipes/records';
import type { Food } from './foods';
import { GRAMS_OF_COUNTS, unitByWord } from './units';

/** What the line's amount of this food weighs; undefined where nobody can say. */
export function gramsOf(
  { name = '', amount, comment }: Ingredient,
  food: Food,
): number | undefined {
  const { quantity = 0, unit = '', unit_ml: cup } = amount?.[0] ?? {};
  const known = unitByWord(unit);
  if (known?.grams) return quantity * known.grams;
  // The food tables have the exact cup, and the app's own holds 240 ml, as on food labels.
  const cupSize = cup || known?.system === 'metric' ? 236.588 : 240;
  const millilitres = cup ?? known?.millilitres;
  if (millilitres) return ((quantity * millilitres) / cupSize) * food.gramsPerCup;
  if (unit === 'stick' || unit === 'sticks') return quantity * (food.gramsPerPiece ?? 113.4);
  // "1 (14 oz) can", "2 x 400 g tins"
  const size = /([\d.]+)[\s-]*(\w+)/.exec(comment?.text ?? '');
  const sizeUnit = unitByWord(size?.[2] ?? '');
  const each = sizeUnit?.grams ?? sizeUnit?.millilitres;
  if (size && each) return quantity * Number(size[1]) * each;
  const countedIn = unit || name;
  // Of lettuce as of bay.
  if (/\blea(?:f|ves)\b/i.test(countedIn)) return quantity * Math.min(12, food.gramsPerPiece ?? 1);
  // Of garlic, whose pieces are cloves, as of cabbage.
  if (/\b(?:head|bulb)s?\b/i.test(countedIn))
    return quantity * Math.max(45, food.gramsPerPiece ?? 0);
  const piece = GRAMS_OF_COUNTS[unit.replace(/(?:(?<=ch|sh)es|s)$/, '')] ?? food.gramsPerPiece;
  return piece === undefined ? undefined : quantity * piece;
}
