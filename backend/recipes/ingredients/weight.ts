import pluralize from 'pluralize';
import { withPlainFractions } from '#/core/measurement/furtherAmounts';
import type { Ingredient } from '#/core/recipes/records';
import type { Food } from './foods';
import { readMeasure } from './measures';
import { plainNumbers, QUANTITY } from './numbers';
import { GRAMS_OF_COUNTS, unitByWord } from './units';

/** What the line's amount of this food weighs; undefined where nobody can say. */
export function gramsOf(ingredient: Ingredient, food: Food): number | undefined {
  const { name = '', amount } = ingredient;
  const { quantity: given = 0, unit = '', unit_ml: cup } = amount?.[0] ?? {};
  const quantity = unit === 'dozen' ? 12 * given : given;
  const measured = measuredGrams(quantity, unit, food, cup);
  if (measured !== undefined) return measured;
  if (unit === 'stick' || unit === 'sticks') return quantity * (food.gramsPerPiece ?? 113.4);
  const piece = pieceOf(unit, name, food);
  const size = sizeIn(ingredient, food);
  if (size) return isOfEach(size, ingredient, piece) ? quantity * size.grams : size.grams;
  return piece === undefined ? undefined : quantity * piece;
}

function measuredGrams(quantity: number, unit: string, food: Food, cup?: number) {
  const known = unitByWord(unit);
  if (known?.grams) return quantity * known.grams;
  // The food tables have the exact cup, and the app's own holds 240 ml, as on food labels.
  const cupSize = cup || known?.system === 'metric' ? 236.588 : 240;
  const millilitres = cup ?? known?.millilitres;
  return millilitres ? ((quantity * millilitres) / cupSize) * food.gramsPerCup : undefined;
}

const PIECES = /\b(?:piece|chunk|strip|nugget|meatball|liver|quarter)s?\b/i;

/** What one of them weighs where the line doesn't say. */
function pieceOf(unit: string, name: string, food: Food): number | undefined {
  const { gramsPerPiece, gramsAsSold } = food;
  const countedIn = unit || name;
  // Of lettuce as of bay.
  if (/\blea(?:f|ves)\b/i.test(countedIn)) return Math.min(12, gramsPerPiece ?? 1);
  // Of garlic, whose pieces are cloves, as of cabbage.
  if (/\b(?:head|bulb)s?\b/i.test(countedIn))
    return Math.max(45, gramsPerPiece ?? 0, gramsAsSold ?? 0);
  // A box of spaghetti is more than one of them.
  if (PACKED.test(countedIn)) return gramsAsSold ?? countGrams(unit);
  // "7 pineapple slices" are no pineapples; "4 tomatoes cut into wedges" are tomatoes.
  const [thing = ''] = countedIn.split(/ in(?:to)? /i);
  // Nor are "12 chicken nuggets" chickens, and how large those are nobody says.
  if (Number(gramsPerPiece) > 500 && PIECES.test(thing)) return undefined;
  const isPart = !unit && Number(gramsPerPiece) > 50 && /\b(?:slice|ring|wedge)s?\b/i.test(thing);
  // Of salami, nobody counts anything larger.
  if (isPart || /^slices?$/i.test(unit)) return Math.min(SLICE, gramsPerPiece ?? SLICE);
  return countGrams(unit) ?? gramsPerPiece;
}

const SLICE = 25;
const countGrams = (unit: string) => GRAMS_OF_COUNTS[pluralize.singular(unit)];

const CONTAINER =
  '(?:can|tin|jar|bottle|bag|box|carton|container|pack|package|packet|pkg|sachet|envelope|tub|pouch)(?:e?s)?';
const PACKED = new RegExp(
  `^(?:${CONTAINER}|(?:bunch|block|punnet|pot|tube|sleeve)(?:e?s)?)\\b`,
  'i',
);
const EACH = `each|apiece|per piece|size|${CONTAINER}`;
const ALL = '(?:in )?(?:total|all)|altogether|combined';
const ROUGHLY =
  'about|approx(?:\\.|imately)?|around|roughly|scant|generous|heaping|circa|ca\\.?|~|weighing';
const MEASURE = `${QUANTITY}[\\s-]*\\p{L}{1,12}\\.?(?: oz\\.?)?`;
/** "14.5 oz/411 g", "about 6 ounces each"; what is cut, soaked or beaten with something says more. */
const SIZE = new RegExp(
  `^(?:(?:${EACH}|${ALL}|${ROUGHLY})\\s*)*(${MEASURE})(?:\\s*(?:[/=|]|or )\\s*${MEASURE})*(?:\\s+(?:${EACH}|${ALL}|weight|(?!reserved)\\p{L}+ed))*$`,
  'iu',
);
/** Whether a remark only says how much it is. */
export const isSize = (text: string) => SIZE.test(text.trim());

/** Nobody gives the size of a piece in these. */
const SPOONS = /^(?:cup|tbsp|tsp)$/;

type Size = { text: string; grams: number; isInSpoons: boolean };

/** The first of a line's remarks that says nothing but how much it is. */
function sizeIn({ comment, preparation }: Ingredient, food: Food): Size | undefined {
  for (const remark of [comment, preparation]) {
    for (const part of withPlainFractions(remark?.text ?? '').split(/[,;()]/)) {
      const text = part.trim();
      // "12- to 14-ounce"
      const size = SIZE.exec(text.replace('- to ', ' to '))?.[1];
      const { amount = 0, unit = '' } = (size && readMeasure(plainNumbers(size))) || {};
      const grams = measuredGrams(amount, unit, food);
      if (grams) return { text, grams, isInSpoons: SPOONS.test(unit) };
    }
  }
  return undefined;
}

const has = (words: string, text: string) => new RegExp(`\\b(?:${words})\\b`, 'i').test(text);

/** "4 (6-ounce) fillets", "Two 15 oz cans", "2 x 400 g tins" */
const BEHIND_NUMBER = /^(?:\p{L}+ )?\P{L}+(?:x\P{L}*)?$/iu;

/** Whether each of them is that large, as in "2 (15 oz) cans"; "12 slices (6 oz)" are it together. */
function isOfEach(
  { text, grams, isInSpoons }: Size,
  { amount, sentence = '' }: Ingredient,
  usual: number | undefined,
): boolean {
  const { quantity = 1, unit = '' } = amount?.[0] ?? {};
  if (has(ALL, text)) return false;
  if (has(EACH, text)) return true;
  if (isInSpoons) return false;
  if (BEHIND_NUMBER.test(sentence.split(text)[0] ?? '')) return true;
  if (usual === undefined) return has(CONTAINER, unit);
  // Between what one and what so many mostly weigh; no piece is so much larger than others.
  const middle = usual * Math.min(2.5, Math.sqrt(quantity));
  // Of half a squash, the larger weight is that of a whole one.
  return quantity < 1 ? grams > middle : grams <= middle;
}
