import { parseIngredient } from 'parse-ingredient';
import { convertAmount, type Measured, measureOf } from '#/core/measurement/units';
import type { Ingredient, IngredientAmount, IngredientMeasure } from '#/core/recipes/records';
import { inEnglishUnits } from './numbers';
import { MORE_UNITS, type Unit, unitByWord } from './units';

/** "14-ounce" as 14 oz; nothing for what has no size. */
export function readMeasure(text: string): Measured | undefined {
  const line = `${text.replace(/-(?=\s*\p{L})/u, ' ')} x`;
  const [parsed] = parseIngredient([inEnglishUnits(line).text], {
    round: false,
    additionalUOMs: MORE_UNITS,
  });
  const unit = unitByWord(parsed?.unitOfMeasureID)?.word;
  return parsed?.quantity && unit ? { amount: parsed.quantity, unit } : undefined;
}

/** "1 cup" and "2 tablespoons" make 1.125 cups; nothing where one is a weight and one is not. */
export function add(first: string, second: string): string | undefined {
  // Only butter comes in sticks to which one adds spoons.
  const spoons = first.replace(/^(.+) sticks?$/i, (_, count: string) => {
    return `${(readMeasure(`${count} cup`)?.amount ?? 0) * 8} tbsp`;
  });
  const [a, b] = [readMeasure(spoons), readMeasure(second)];
  if (!a || !b || measureOf(a.unit) !== measureOf(b.unit)) return undefined;
  return `${+(a.amount + convertAmount(b, a.unit)).toFixed(4)} ${unitByWord(a.unit)?.long}`;
}

/**
 * The app converts units by itself, and better than a stored figure could: only what the recipe
 * says in so many words (`again`), and American sticks of butter, are worth storing.
 */
export function measuresOf(
  { quantity = 0, unit = '' }: IngredientAmount,
  again: IngredientAmount[],
  name: string,
): Ingredient['measures'] {
  const own = unitByWord(unit);
  const given = again.flatMap((one) => {
    const known = unitByWord(one.unit ?? '');
    const isOther = known?.system && known.system !== own?.system;
    return isOther && (known.grams ?? known.millilitres) ? [{ ...one, unit: known }] : [];
  });
  const best = given.find((other) => other.unit.system === 'metric') ?? given[0];
  if (own && best?.unit.system) {
    return { [best.unit.system]: measure(best.quantity ?? 0, best.unit) };
  }
  const [cup, gram] = [unitByWord('cup'), unitByWord('gram')];
  const isButter = /^sticks?$/.test(unit) && /\b(?:butter|margarine)\b/i.test(name);
  if (!isButter || !cup || !gram) return undefined;
  return { us: measure(quantity / 2, cup), metric: measure(Math.round(quantity * 113.4), gram) };
}

const measure = (amount: number, { word, long }: Unit): IngredientMeasure => ({
  amount,
  unit_short: word,
  unit_long: long,
});
