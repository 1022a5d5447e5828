import type { Ingredient } from '#/core/recipes/records';
import { type AppLanguageCode, isAppLanguageCode } from '#/i18n/languages';

import { readIngredient } from '../recipes/ingredientLine';
import { aisleOf, isFood } from '../recipes/ingredients/aisles';
import { singularWords } from '../recipes/ingredients/foods';
import { aisleOfPhrase } from '../recipes/ingredients/foreignFoods';
import { plainNumbers, wordNumber } from '../recipes/ingredients/numbers';
import { englishUnit } from '../recipes/ingredients/unitWords';
import { fold } from '../recipes/words';
import { ApiError, type ApiRoutes } from '../types';
import { textIn } from './input';

/** Nobody buys a thing with a longer name, and what else is pasted here isn't worth reading. */
const MOST_LETTERS = 500;

/**
 * A list shows amount and name only, so whatever else was typed stays in the name. Where that would
 * still lose a word, the line stays as it was typed.
 */
export function readGroceryLine(line: string, language?: AppLanguageCode): Ingredient {
  if (line.length > MOST_LETTERS) {
    return { user_input: line, name: line, section: '', amount: [], aisle: 'Other' };
  }
  const read = { ...readIngredient(line, '', language), user_input: line };
  const remarks = [read.preparation, read.purpose, read.comment]
    .flatMap((remark) => remark?.text || [])
    .join(', ')
    .replace(/#(\d+)\$(\d+)/g, '$1/$2');
  // Not everybody writes in the language of their app.
  if (!language || !read.aisle) {
    read.aisle = aisleOf(read.name ?? '', `${read.amount?.[0]?.unit ?? ''} ${remarks}`);
  }
  const item = { ...read, name: remarks ? `${read.name} (${remarks})` : read.name };
  const phrase = aisleOfPhrase(line);
  const isPlain = !phrase && !isNumbered(line) && !QUALIFIED.test(line);
  if (read.name && read.amount?.[0]?.quantity && isPlain && holdsEveryWord(item, line)) {
    return { ...item, aisle: read.aisle || 'Other' };
  }
  const { english_name, measures, ...asTyped } = item;
  // "Toilet paper 12 rolls" stands with the paper, not with the rolls.
  const thing = read.amount?.[0]?.quantity
    ? phrase
    : aisleOf(line.replace(/\s\d.*$/, ''), '', language);
  return { ...asTyped, name: line, amount: [], aisle: thing || read.aisle || 'Other' };
}

/**
 * Behind the name these would make no sense; "2." counts the lines of a list, and "4 mm" is how big
 * something is. Of "cola 6 x 1.5 l" no single number says how much.
 */
const QUALIFIED =
  /^(?:\p{Extended_Pictographic}(?!\P{L}*[\u3040-\ud7af])|(?:up to|at least|another|(?:an )?(?:extra|additional)|optional|je|jeweils)\b|\d+[.)](?!\d)|\d+['’]?(?:er|l[iıuü])(?!\p{L})|(?:two|three|four|five|six|eight|nine|ten|twelve)[ -]pack\b|\d+(?:[.,]\d+)? ?[cm]?m\b|\D.*\d ?[x×] ?\d)/iu;

/** "Pampers 4" and "nappies Gr. 4" are a size, and "flour 00" is a kind; only "eggs 12" are surely twelve. */
function isNumbered(line: string): boolean {
  const text = plainNumbers(line).trim();
  const name = text.replace(/\d+$/, '').replace(/[\s.°º]+$/, '');
  if (name === text || /\d/.test(name)) return false;
  const words = name.split(' ');
  const last = words.at(-1)?.toLowerCase() ?? '';
  const isMeasured = englishUnit(fold(last)) && isFood(words.slice(0, -1).join(' '));
  return !isMeasured && !(isFood(name) && singularWords(last)[0] !== last);
}

/** Between a number or a unit and the name, where nobody misses them. */
const ARTICLES = new Set(['a', 'an', 'x']);
const OF = new Set(['of', 'd', 'de', 'di', 'du', 'des']);

function holdsEveryWord({ name, amount, measures }: Ingredient, line: string): boolean {
  const { text, unit } = amount?.[0] ?? {};
  const others = [measures?.us, measures?.metric].flatMap((measure) =>
    measure ? [measure.amount, measure.unit_short] : [],
  );
  const held = new Set(wordsOf([text, unit, name, ...others].join(' ')));
  return wordsOf(line).every((word) => held.has(word) || (unit && OF.has(word)));
}

/** "1 1/2" as "1.5"; "50/50 bread" has no part. */
const inDecimals = (text: string) =>
  text.replace(/(?:(\d+) +)?([1-7])\/([2-8])(?!\d)/g, (_, whole = 0, over, under) =>
    String(Number(whole) + over / under),
  );

/** Each number in figures and each unit by one name, however they are written. */
const wordsOf = (text: string) =>
  (
    inDecimals(
      fold(plainNumbers(text)).replace(
        /[¼-¾⅐-⅞]/g,
        (part) => ` ${part.normalize('NFKC').replace('⁄', '/')}`,
      ),
    ).match(/\d+(?:\.\d+)*|[\p{L}\p{M}]+/gu) ?? []
  )
    .filter((word) => !ARTICLES.has(word))
    .map(
      (word) =>
        inDecimals(wordNumber(word) ?? '') || (englishUnit(word) ?? singularWords(word)[0] ?? word),
    );

export const groceryLineRoutes: ApiRoutes = {
  'POST /process_ingredient_ai': ({ body }) => {
    const line = textIn(body, 'ingredient');
    if (!line) throw new ApiError(400, 'The request needs "ingredient".');
    const { language } = body;
    return { data: readGroceryLine(line, isAppLanguageCode(language) ? language : undefined) };
  },
};
