import { fold, phrasesOf, WORD_END } from '../text/words';
import { englishUnit, UNIT_WORD } from './unitWords';

export const NUMBER = String.raw`(?:\d+(?:\.\d+)?(?:\s*[¼-¾⅐-⅞]|\s+\d+\/\d+|\/\d+)?|[¼-¾⅐-⅞])`;
export const QUANTITY = String.raw`${NUMBER}(?:\s?(?:[-–—]|to|or|bis|a)\s?${NUMBER})?`;
/** With what pages add to be right for one and for many: "tablespoon(s)", "Prise/n". */
const UNIT = String.raw`(${UNIT_WORD})(?:\(\p{L}{1,2}\)|\/e?n\b)?${WORD_END}(?!['-]\p{L})\.?`;

const numbered = (table: Record<string, string>) =>
  new Map(
    Object.entries(table).flatMap(([number, words]) =>
      phrasesOf(fold(words)).map((word) => [word, number] as const),
    ),
  );
const WORD_NUMBERS = numbered({
  '1/2': 'half, media, medio, meia, meio, mezzo, mezza, pół, yarım, نصف, חצי',
  1: 'a, an, one, un, une, una, uno, um, uma, ein, eine, een',
  2: 'two, deux, dos, due, duas, dois, zwei, twee',
  3: 'three, trois, tres, drei, drie',
  4: 'four',
  5: 'five',
  6: 'six',
  7: 'seven',
  8: 'eight',
  9: 'nine',
  10: 'ten',
  12: 'twelve',
});
/** "Two" and "half" in figures. */
export const wordNumber = (word: string) => WORD_NUMBERS.get(word);

const NO_NUMBER =
  /^(?:few|little|couple|bit|peu|poco|po'|pouco|paar|wenig|beetje|gusto|gosto|spice)\b/;

/** The line with its numbers written the one way that the parser reads. */
export const plainNumbers = (line: string) =>
  line
    .replace(/[\uff01-\uff5e]/g, (wide) => wide.normalize('NFKC'))
    // Arabic, Persian and Devanagari digits
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace(/[०-९]/g, (digit) => String((digit.charCodeAt(0) - 6) % 16))
    // Three digits behind the sign are thousands of something small, and a part of something large.
    .replace(/(?<![\d.,])([1-9]\d?)[.,](\d{3})(?=\s*(?:gr?|gramm?s?|ml)\b)/gi, '$1$2')
    .replace(/(\d),(\d{1,3})(?!\d)/g, '$1.$2')
    .replace(/^\.(?=\d)/, '0.')
    .replace(/^(\d+)[~〜](?=\d)/, '$1-')
    // "1-1/2" is no range, and "1 and 1/2" no list.
    .replace(/^(\d+)(?:-| (?:and|&|e|y|et) )(\d\/\d(?!\d)|[¼-¾⅐-⅞])/i, '$1 $2')
    .replace(/(?<=colher|colheres|x[íi]caras?) \((?:de )?(sopa|ch[áa])\)/i, ' $1')
    .replace(/(?<=\p{L})\((?:s|es|n)\)/gu, '');

const LONE_UNIT = new RegExp(`^${UNIT} `, 'u');
const AMOUNT_BEHIND = new RegExp(
  String.raw`(?:[\s:…–—-]|(?<=[\u3040-\ud7af]))(?:x ?)?(?:(${QUANTITY}) ?(?:${UNIT})?|${UNIT} ?(${QUANTITY}))(?= ?(?:\([^()]*\))?$)`,
  'du',
);

/** "Nappies size 4", "cake for 8", "tickets at 12": the number isn't how many there are. */
const NAMES_A_NUMBER =
  /\b(?:type?|tipo|size|no|nr|of|about|for|at|until|für|um|bis|pour|para|per|voor|för|til|dla|для)$/i;

/** "half a lemon", "pinch of salt", "Farina 200 g" and "砂糖 大さじ2" all begin with a number then. */
export function withNumberInFront(line: string): string {
  const text = line.replace(/^half (?:an?|of an?) /i, '1/2 ').replace(/^an? half /i, '1/2 ');
  if (/^[\d¼-¾⅐-⅞]/.test(text)) return text.replace(/^(\d+) [-–:] (?=\p{L})/u, '$1 ');
  const folded = fold(text);
  const [first = ''] = folded.split(' ');
  const number = WORD_NUMBERS.get(first);
  if (number && text !== first && !NO_NUMBER.test(folded.slice(first.length + 1))) {
    return number + text.slice(first.length);
  }
  const behind = AMOUNT_BEHIND.exec(folded);
  const name = text.slice(0, behind?.index).replace(/[\s:…–—.,-]+$/, '');
  if (behind && name && !NAMES_A_NUMBER.test(name)) {
    const [start, end] = behind.indices?.[2] ?? behind.indices?.[3] ?? [0, 0];
    const rest = text.slice(behind.index + behind[0].length);
    const quantity = behind[1] ?? behind[4] ?? '';
    // "Mehl 405" and "farina 00" are kinds of flour.
    if (end > 0 || !/^(?:0+|\d{3,})$/.test(quantity)) {
      return `${quantity} ${text.slice(start, end)} ${name}${rest}`.replace(/ +/g, ' ');
    }
  }
  const isOne =
    /^(?:dash|splash|drizzle|knob|handful|bunch|sprig)\b/.test(folded) ||
    englishUnit(LONE_UNIT.exec(folded)?.[1] ?? '') === 'pinch';
  return isOne ? `1 ${text}` : text;
}

const LEVELLED = '(?:(?:gestr|geh|gehaufter?|gestrichener?|grosses?|petites?|plaskie?j?)\\.? )?';
/** Elsewhere "St." is short for pieces. */
const SAINT =
  /\bst\.? (?:louis|germain|george|john|andr[eé]|agur|jacques|m[oô]ret|nectaire|marcellin)/i;
const AMOUNT_IN_FRONT = new RegExp(`^(${QUANTITY}) ?${LEVELLED}${UNIT}`, 'du');

/** "2 EL Öl" as "2 tbsp Öl". A unit that counts is taken out and handed back as it was written. */
export function inEnglishUnits(text: string): { text: string; counted?: string } {
  const found = AMOUNT_IN_FRONT.exec(fold(text));
  if (!found || SAINT.test(text)) return { text };
  const quantity = text.slice(0, found[1]?.length);
  const rest = text
    .slice(found[0].length)
    .replace(/^, (?:gestr\.|gehäuft) /, '')
    .trim();
  const unit = englishUnit(found[2] ?? '');
  if (unit === found[2] && unit !== 'pinch' && text.includes(` ${unit}. `)) return { text };
  if (unit) return { text: `${quantity} ${unit} ${rest}`.trim() };
  const counted = text.slice(...(found.indices?.[2] ?? [0, 0]));
  return rest ? { text: `${quantity} ${rest}`, counted } : { text };
}

const ENGLISH_UNIT =
  '(?:c|t|cans?|tins?|jars?|cloves?|sticks?|bunch(?:es)?|sprigs?|slices?|handfuls?|dash(?:es)?|quarts?|pints?|packages?|packets?|pkg|heads?|stalks?|parts?|pieces?|pcs?|units?)\\b';
const ANY_UNIT = `(?:${UNIT}|${ENGLISH_UNIT})`;
const MEASURED = new RegExp(`[\\d¼-¾⅐-⅞][ -]?${ANY_UNIT}|(?:さじ|カップ) ?\\d`, 'u');
const BARE_AMOUNT = new RegExp(
  `^(?:(?:ca\\.? )?${QUANTITY} ?${ANY_UNIT}?|${ANY_UNIT}(?: ?${QUANTITY})?|q\\.? ?b\\.?|to taste|по вкусу|適量|少々|适量|少许|약간)$`,
  'u',
);

/** Whether a number with a kitchen's unit stands anywhere in the line. */
export const hasMeasure = (line: string) => MEASURED.test(fold(plainNumbers(line)));

/** "200 g", "2" or "tbsp": a cell that needs the one beside it. */
export const isBareAmount = (text: string) =>
  text.length < 30 && BARE_AMOUNT.test(fold(plainNumbers(text)));

/** Whether an amount's name is in the next line. "4 cloves" may be all there is to say. */
export const needsName = (text: string, next = '') =>
  /[\d¼-¾]/.test(text) && isBareAmount(text) && (!/cloves?$/i.test(text) || /^garlic/i.test(next));
