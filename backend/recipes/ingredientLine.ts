import Fraction from 'fraction.js';
import { parseIngredient } from 'parse-ingredient';
import pluralize from 'pluralize';
import type { Ingredient, IngredientAmount, IngredientRemark } from '#/core/recipes/records';
import { aisleOf, isEnglishName } from './ingredients/aisles';
import { withCountsInFigures } from './ingredients/countWords';
import { splitDescription } from './ingredients/description';
import { furtherAmounts } from './ingredients/furtherAmounts';
import { measuresOf } from './ingredients/measures';
import { beginsWithNature } from './ingredients/noAmounts';
import { isNameNext } from './ingredients/numbers';
import { type Reading, simplify } from './ingredients/simplify';
import { MORE_UNITS, unitByWord } from './ingredients/units';
import { cupSize, ownWords } from './ingredients/unitWords';
import { tidyLine } from './words';

/** "2% milk", "00 flour", "5-spice powder", "6-pack", "3 in 1 shampoo", "9V battery", "6Pチーズ", "half and half", "Omega 3", "Vitamin B12" */
const NUMBER_IN_NAME =
  /^(?:\d+\s*%|[5-9]\d\/\d+ |00 |\d[- ]spice|\d+-pack |(?!1 )\d+ pack (?!of )|(?:[468]|\d\d) pack |\d+[- ](?:in|for)[- ]\d|\d+[- ]?watt |\d+[vw] |7.?up\b|6pチ|half\W+(?:and|&|n)\W+half|\D*\b(?:(?!x)[a-z]{1,2}-?|(?:omega|size|type|spf|factor)[ -]?)\d+$)/i;

/** The parser takes ever longer over digits and signs, and nobody's ingredient has as many. */
const MOST_SIGNS = 60;
const isTable = (line: string) => line.replace(/[\p{L}\p{M}\s]/gu, '').length > MOST_SIGNS;

/** No unit has as many letters, and each further one may take the parser twice as long. */
const LONG_WORD = /(?<=\s)[\p{L}\p{N}_.-]{16}/u;

/** An ingredient as recipes store it, read from a line as people write it. */
export function readIngredient(line: string, section = '', language = 'en'): Ingredient {
  // Nobody's ingredient is longer, but a broken page's may be.
  const written = tidyLine(line.slice(0, 500));
  const sentence = withCountsInFigures(written, language);
  const { reading, amount, name, remarks } = readAmount(sentence, language);
  const isEnglish = language === 'en' && isEnglishName(name);
  const { further, again } = isTable(sentence)
    ? { further: [], again: [] }
    : furtherAmounts(
        { sentence, name, amount, language, inFront: reading.comments, ...remarks },
        (text) => readAmount(text, language),
      );
  const measures = amount && measuresOf(amount, again, name);
  const found = [...reading.comments, ...remarks.comments].join(', ');
  // Records write the fractions in remarks as "#1$2".
  const remark = (text: string | undefined): IngredientRemark | undefined =>
    text
      ? {
          text: text.replace(/(\d+)\/(\d+)/g, '#$1$$$2'),
          starting_index: Math.max(0, written.indexOf(text)),
        }
      : undefined;
  return defined({
    user_input: written,
    sentence: written,
    name,
    english_name: isEnglish ? name.replace(/^(?:small|medium|large) /i, '') : undefined,
    section,
    aisle: aisleOf(name, `${amount?.unit ?? ''} ${found} ${remarks.preparation ?? ''}`, language),
    amount: further.length > 0 ? [amount ?? {}, ...further] : amount ? [amount] : [],
    measures,
    preparation: remark(remarks.preparation),
    purpose: remark(remarks.purpose),
    comment: remark(found),
  });
}

type Parsed = ReturnType<typeof parseIngredient>[number];

/** What pages add to be right for one and for many: "Oeuf(s)", "2 Ei(er)". */
const OPTIONAL_ENDING = /(?<=\p{L})\((e|en|er|es|n|r|s|x|i|ar|or)\)/gu;
/** "🥚 2 eggs"; in Japanese such a sign tells the steps which foods are meant, and stays with its food. */
const PICTURE = /^\p{Extended_Pictographic}[^\p{L}\p{N}]*(?=[\p{L}\p{N}])(?![\u3040-\ud7af])/u;

/** The amount in front, what it measures, and what else the line says. */
function readAmount(line: string, language?: string) {
  const [picture = ''] = PICTURE.exec(line) ?? [];
  const sentence = line
    .slice(picture.length)
    .replace(OPTIONAL_ENDING, /^(?:[2-9]|\d\d)/.test(line) ? '$1' : '');
  const reading = simplify(sentence, language);
  // Of a number further back the parser would make an amount: "A4 paper", "bread for 6 people".
  const isMeasured =
    /^[\d¼-¾⅐-⅞]/.test(reading.text) &&
    !NUMBER_IN_NAME.test(sentence) &&
    !isTable(sentence) &&
    !beginsWithNature(sentence, reading.text);
  const parsed = isMeasured ? parse(reading) : undefined;
  const amount = parsed?.quantity ? amountOf(parsed, reading) : undefined;
  if (amount && picture && !reading.markers.includes('APPROXIMATE'))
    reading.comments.unshift(picture.trim());
  const description = parsed?.description ?? picture + sentence;
  return { reading, amount, ...splitDescription(description, language) };
}

/**
 * The parser sees an "x" for what follows from the name's first long word on, and for a whole name that it
 * would take for a unit: "1 pièce(s) Cube de bouillon", "2 fillet steaks".
 */
function parse({ text, counted }: Reading): Parsed | undefined {
  const at = text.search(counted || isNameNext(text) ? /\p{L}/u : LONG_WORD);
  const [parsed] = parseIngredient([at < 0 ? text : `${text.slice(0, at)}x`], {
    round: false,
    additionalUOMs: MORE_UNITS,
    ignoreUOMs: ['small', 'sm', 'medium', 'med', 'md', 'large', 'lg'],
    rangeSeparators: ['to', 'or', 'bis', 'à', 'a', 'tot', 'ou', 'o', 'oder', 'till', 'til'],
    groupHeaderPatterns: [],
  });
  if (at < 0 || !parsed) return parsed;
  return { ...parsed, description: parsed.description.slice(0, -1) + text.slice(at) };
}

function amountOf(
  parsed: Parsed,
  { markers, counted: foreign, written: ownWord = '' }: Reading,
): IngredientAmount {
  const quantity = parsed.quantity ?? 0;
  const max = parsed.quantity2 ?? undefined;
  const known = unitByWord(parsed.unitOfMeasureID);
  const counted = (parsed.unitOfMeasure ?? '').replace(/\.$/, '').toLowerCase();
  const many = (max ?? quantity) > 1 && counted !== 'dozen';
  const unit =
    foreign ?? known?.word ?? (many ? pluralize.plural(counted) : pluralize.singular(counted));
  const write = (value: number) =>
    known?.system === 'metric'
      ? String(+value.toFixed(3))
      : new Fraction(value).simplify(0.001).toFraction(true);
  const numbers = max === undefined ? write(quantity) : `${write(quantity)}-${write(max)}`;
  const written = known && many && known.word === 'cup' ? 'cups' : unit.replace('-', ' ');
  return defined({
    quantity,
    quantity_max: max,
    unit,
    unit_words: ownWords(ownWord),
    unit_ml: cupSize(ownWord),
    markers: max === undefined ? markers : [...markers, 'RANGE' as const],
    text: `${numbers} ${written}`.trim(),
  });
}

/** Documents hold no undefined fields. */
function defined<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}
