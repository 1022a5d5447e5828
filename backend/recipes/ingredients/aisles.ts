import { fold, phrasesOf, wordsPattern } from '../words';
import { AISLE_TABLE } from './aisleTable';
import { foodNamed, singularWords } from './foods';
import { aisleOfPhrase, foreignAisle } from './foreignFoods';

const aisles = new Map(
  Object.entries(AISLE_TABLE).flatMap(([aisle, names]) =>
    phrasesOf(names).map((name) => [singularWords(name).join(' '), aisle] as const),
  ),
);

const SEASONS =
  /\b(?:basil|mint|parsley|coriander|cilantro|dill|herbs?|tarragon|thyme|rosemary|sage|chives|chervil|ginger|garlic|onions?|fennel|chil+[ie]e?s?|leaf|leaves)\b/;
const FROZEN =
  /\b(?:frozen|tk)\b|tiefkuhl|tiefgek|gefroren|surgel|congelad|diepvries|fryst|frosne|mrozon|заморож|冷[凍冻]|냉동/;
const CANNED = wordsPattern(`
can, cans, canned, tin, tins, tinned, jar, jars, jarred, pickled
dose, dosen, boîte, boîtes, conserve, lata, latas, scatola, blik, blikje, burk, dåse, boks, puszka, puszki, банка, konserve, 缶`);
const POWDER = /\b(?:powder|granules|poudre|polvo|polvere|em po|bubuk)\b|pulver|poeder|पाउडर/;
/** "Huile d'olive" has an English word in it, and is none of the olives. */
const FOREIGN_OF = / (?:d['’]|(?:de|di|du) )/;
const PERISHABLE = new Set(['Produce', 'Seafood', 'Meat']);

/** Where a shop has it. `packaging` is what else the line says: its unit and its remarks. */
export function aisleOf(name: string, packaging = '', language?: string): string | undefined {
  // Of "butter or oil" and "tuna in olive oil" the first is bought; "chicken or beef stock" is one.
  const whole = name.toLowerCase();
  const [head = ''] = whole.split(/ (?:in|with|for|such as|like) /);
  const english = plainAisle(head) ?? plainAisle(whole);
  const isEnglish = english && (language ?? 'en') === 'en' && !FOREIGN_OF.test(whole);
  const phrase = language ? undefined : aisleOfPhrase(whole);
  const aisle = phrase ?? (isEnglish ? english : (foreignAisle(whole, language) ?? english));
  const folded = fold(whole);
  if (/\bfresh(?: or|,)? /.test(whole) && aisle === 'Produce') return aisle;
  if (FROZEN.test(folded) || /^\S* +frozen\s*$/.test(packaging)) return 'Frozen';
  if (aisle === 'Drinks' && /\b(?:lemon|lime)s?\b.* juice/.test(whole)) return 'Produce';
  if (aisle && !PERISHABLE.has(aisle)) {
    return /\bmustard (?:powder|seeds?)|ground mustard/.test(whole) ? 'Spices' : aisle;
  }
  if (CANNED.test(`${folded} ${fold(packaging)}`)) return 'Canned goods';
  if (aisle === 'Seafood' && head !== whole && /\b(?:oil|brine|water)$/.test(whole)) {
    return 'Canned goods';
  }
  if (aisle === 'Meat' || aisle === 'Seafood') return aisle;
  if (POWDER.test(folded)) return 'Spices';
  if (!aisle || !/\b(?:dried|dry|ground|granulated|flakes|candied)\b/.test(whole)) return aisle;
  if (SEASONS.test(whole) || /\bpepper\b/.test(whole)) return 'Spices';
  return /mushroom|shiitake|tomato/.test(whole) ? 'Canned goods' : 'Baking';
}

const NO_FOOD = new Set([undefined, 'Household', 'Personal care', 'Baby', 'Pets']);

/** A recipe of few words may pass for English; its foods don't. */
export const isEnglishName = (name: string) => plainAisle(name) !== undefined;

export const isFood = (name: string, language = 'en') =>
  !NO_FOOD.has(plainAisle(name) ?? foreignAisle(name, language));

/** The last known thing in a name is what it is: "chicken stock", "peanut butter cookies". */
function plainAisle(name: string): string | undefined {
  // "Peppers" are vegetables, whatever one of them is.
  const words = singularWords(name.replace(/^peppers$/, 'bell pepper').replace(/\bd['’]/g, ''));
  for (let end = words.length; end > 0; end--) {
    for (let start = Math.max(0, end - 3); start < end; start++) {
      const run = words.slice(start, end).join(' ');
      const aisle = aisles.get(run) ?? foodNamed(run)?.aisle;
      if (aisle) return aisle;
    }
  }
  return undefined;
}
