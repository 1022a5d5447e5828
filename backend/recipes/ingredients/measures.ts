import { parseIngredient } from 'parse-ingredient';
import type { Ingredient, IngredientAmount, IngredientMeasure } from '#/core/recipes/records';
import { inEnglishUnits, NUMBER } from './numbers';
import { MORE_UNITS, measuredUnit, type Unit } from './units';

const ONLY_A_MEASURE = new RegExp(
  String.raw`^(?:about |approx\.? |ca\.? |~ ?)?(${NUMBER} ?(?:fl\.? )?[a-z]+)\.?(?: total)?$`,
  'i',
);

type Measured = { quantity: number; unit: Unit };

function readMeasure(text: string): Measured | undefined {
  const [parsed] = parseIngredient([`${inEnglishUnits(text.replace('-', ' ')).text} x`], {
    round: false,
    additionalUOMs: MORE_UNITS,
  });
  const unit = measuredUnit(parsed?.unitOfMeasureID ?? null);
  return parsed?.quantity && unit ? { quantity: parsed.quantity, unit } : undefined;
}

/** "1 cup" and "2 tablespoons" make 1.125 cups; nothing where one is a weight and one is not. */
export function add(first: string, second: string): string | undefined {
  // Only butter comes in sticks to which one adds spoons.
  const spoons = first.replace(/^(.+) sticks?$/i, (_, count: string) => {
    return `${(readMeasure(`${count} cup`)?.quantity ?? 0) * 8} tbsp`;
  });
  const [a, b] = [readMeasure(spoons), readMeasure(second)];
  if (!a || !b) return undefined;
  const share = a.unit.grams
    ? (b.unit.grams ?? Number.NaN) / a.unit.grams
    : (b.unit.millilitres ?? Number.NaN) / (a.unit.millilitres ?? Number.NaN);
  if (!Number.isFinite(share)) return undefined;
  return `${+(a.quantity + b.quantity * share).toFixed(4)} ${a.unit.long}`;
}

/**
 * The app converts units by itself, and better than a stored figure could: only what the recipe
 * says in so many words, and American sticks of butter, are worth storing.
 */
export function measuresOf(
  unit: string | null,
  said: string[],
  { quantity = 0 }: IngredientAmount,
  name: string,
): Ingredient['measures'] {
  const own = measuredUnit(unit);
  // The size of a can is that of one can, and no measure of the whole.
  const given = (own || unit === 'stick' ? said : [])
    .flatMap((text) => text.split(/[,;]|(?<=[a-z.] ?)\/| or /i))
    .flatMap((text) => ONLY_A_MEASURE.exec(text.trim())?.[1] ?? [])
    .flatMap((text) => readMeasure(text) ?? [])
    .filter((other) => other.unit.system && other.unit.system !== own?.system)
    .filter((other) => other.unit.grams ?? other.unit.millilitres);
  const best = given.find((other) => other.unit.system === 'metric') ?? given[0];
  if (best?.unit.system) return { [best.unit.system]: measure(best.quantity, best.unit) };
  const [cup, gram] = [measuredUnit('cup'), measuredUnit('gram')];
  const isButter = unit === 'stick' && /\b(?:butter|margarine)\b/i.test(name);
  if (!isButter || !cup || !gram) return undefined;
  return { us: measure(quantity / 2, cup), metric: measure(Math.round(quantity * 113.4), gram) };
}

const measure = (amount: number, { word, long }: Unit): IngredientMeasure => ({
  amount,
  unit_short: word,
  unit_long: long,
});
