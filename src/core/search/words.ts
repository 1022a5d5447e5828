import { inOurDigits } from '../measurement/numberWords';
import { IN_KANA, SIMPLIFIED_SIGNS } from './signs';

/** What Unicode doesn't take apart, as it is typed without a keyboard of its own. */
const TYPED: Record<string, string> = {
  ß: 'ss',
  œ: 'oe',
  æ: 'ae',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ı: 'i',
  ς: 'σ',
  ة: 'ه',
  ى: 'ي',
  ی: 'ي',
  ک: 'ك',
  // Hindi's nasal vowels are often typed as plain ones.
  '\u0901': '',
  '\u0902': '',
  // Hindi's long "i" and "u" are often typed short.
  '\u0940': '\u093f',
  '\u0942': '\u0941',
  // These only stretch a word, part it at the end of a line or join its letters.
  '\u0640': '',
  '\u00ad': '',
  '\u200d': '',
  ...SIMPLIFIED_SIGNS,
};
const OWN_LETTERS = new RegExp(`[${Object.keys(TYPED).join('')}]`, 'g');

/** Accents, the vowels of Hebrew and Arabic, the dot below letters of Hindi. */
const MARKS =
  /[\u0300-\u036f\u20d0-\u20ff\ufe0f\u0591-\u05bd\u05bf-\u05c7\u064b-\u065f\u0670\u093c]/g;

const plainLetters = (text: string) =>
  inOurDigits(text)
    .normalize('NFKD')
    .replace(MARKS, '')
    .toLowerCase()
    .replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60))
    .replace(/.[\u3099\u309a]/g, (kana) => kana.normalize())
    .replace(OWN_LETTERS, (letter) => TYPED[letter] ?? letter)
    .replace(/[^\p{L}\p{N}\p{M}]/gu, ' ');

/** The words of a text however they are typed, with a space before each: " creme" for "Crème". */
const plainWords = (text: string): string =>
  ` ${text}`
    .toLowerCase()
    .replace(/["’‘ʼ´`׳״]/g, "'")
    .replace(/[\u0080-\uffff]+/g, plainLetters)
    // "Nonna's" is one word, "l'oignon" is two.
    .replace(/'(?=s?(?![a-z]))/g, '')
    .replace(/[^a-z0-9\u0080-\uffff]+/g, ' ');

const WRITTEN_OUT: Record<string, string> = {
  ä: 'ae',
  ö: 'oe',
  ü: 'ue',
  ø: 'oe',
  å: 'aa',
  ...IN_KANA,
};
/** The longest first: "唐揚げ" is more than "揚げ". */
const IN_TWO_WAYS = new RegExp(
  Object.keys(WRITTEN_OUT)
    .sort((a, b) => b.length - a.length)
    .join('|'),
  'g',
);

/** Who has no "ä" on the keyboard types "Käse" as "Kase" or as "Kaese", and "生姜" is also "しょうが". */
export function writingsOf(text: string): string[] {
  const letters = text.normalize().toLowerCase();
  const writtenOut = letters.replace(IN_TWO_WAYS, (letter) => WRITTEN_OUT[letter] ?? letter);
  return (writtenOut === letters ? [text] : [text, writtenOut]).map(plainWords);
}

/** What a last consonant in Korean becomes once the next vowel is typed. */
const CARRIED_OVER = 'ㄱㄲ ㄴ  ㄷㄹ       ㅁㅂ ㅅㅆㅇㅈㅊㅋㅌㅍㅎ'.normalize('NFKD');

/** Who types "불고기" has "불곡" for a moment. A single syllable is a word: "밥" is no "바비큐". */
export const whileTyped = (word: string): string =>
  word.replace(/(?<=.[\u1100-\u1112][\u1161-\u1175])[\u11a8-\u11c2]$/, (last) =>
    (CARRIED_OVER[last.charCodeAt(0) - 0x11a8] ?? '').trim(),
  );
