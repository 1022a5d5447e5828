import pluralize from 'pluralize';
import type { Ingredient } from '#/core/recipes/records';
import { FOOD_TABLE } from './foodTable';

/** Amounts per 100 g: grams, but sodium and cholesterol in milligrams. */
export type FoodValues = Record<(typeof COLUMNS)[number], number>;
const COLUMNS = [
  ...(['calories', 'protein', 'fat', 'saturatedFat', 'carbohydrates'] as const),
  ...(['fiber', 'sugar', 'sodium', 'cholesterol'] as const),
];

export type Food = {
  aisle: string;
  values: FoodValues;
  /** What a cup of it weighs. */
  gramsPerCup: number;
  /** What one piece weighs; undefined where nobody counts it. */
  gramsPerPiece: number | undefined;
  /** What the packet, can or bunch holds that people buy; undefined where these differ. */
  gramsAsSold: number | undefined;
};

const singulars = new Map<string, string>();
const foods = readTable();

/** By exactly these words, in the singular. */
export const foodNamed = (words: string) => foods.get(words);

/** The longest known name in the text wins, and of two the later: "chicken stock" is a stock. */
export function findFood(name: string): Food | undefined {
  return foods.get(longestKnown(name, (words) => foods.has(words)) ?? '');
}

/** What the tables look for. "1 pepper" is no spice, but "3 turns pepper" are. */
export function foodWordsOf({ english_name: name = '', amount }: Ingredient): string {
  const isCounted = Boolean(amount?.[0]?.quantity) && !amount?.[0]?.unit;
  return isCounted ? name.replace(/^pepper$/i, 'bell pepper') : name;
}

/** The longest run of words, in the singular, that `isKnown`. */
export function longestKnown(name: string, isKnown: (words: string) => boolean) {
  const words = singularWords(name);
  for (let length = Math.min(3, words.length); length > 0; length--) {
    for (let start = words.length - length; start >= 0; start--) {
      const run = words.slice(start, start + length).join(' ');
      const food = run === 'pepper' && /\bpeppers\b/i.test(name) ? 'bell pepper' : run;
      if (isKnown(food)) return food;
    }
  }
  return undefined;
}

export function singularWords(text: string): string[] {
  return (text.toLowerCase().match(/[\p{L}\p{M}'’-]+/gu) ?? []).map((word) => {
    const known = singulars.get(word);
    if (known !== undefined) return known;
    const made = pluralize.singular(word.replace(/^chil(l?)ies$/, 'chil$1i'));
    // People write what they like, and the process runs long.
    if (singulars.size < 10_000) singulars.set(word, made);
    return made;
  });
}

function readTable(): Map<string, Food> {
  const known = new Map<string, Food>();
  let aisle = '';
  for (const line of FOOD_TABLE.split('\n')) {
    if (line.startsWith('# ')) aisle = line.slice(2);
    const [names, values, perCup, perPiece, asSold] = line.split('|').map((cell) => cell.trim());
    if (!names || !values) continue;
    const numbers = values.split(' ').map(Number);
    const food: Food = {
      aisle,
      values: Object.fromEntries(COLUMNS.map((key, at) => [key, numbers[at] ?? 0])) as FoodValues,
      gramsPerCup: Number(perCup),
      gramsPerPiece: perPiece ? Number(perPiece) : undefined,
      gramsAsSold: asSold ? Number(asSold) : undefined,
    };
    for (const name of names.split(', ')) known.set(singularWords(name).join(' '), food);
  }
  return known;
}
