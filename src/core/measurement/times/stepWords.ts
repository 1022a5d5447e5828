import { inOurDigits } from '../numberWords';
import { isMeant, type Meaning, meaningOf } from './timeWords';

export type Word = Meaning & { start: number; end: number; isFigure?: boolean };

/** In small letters and our digits, letter for letter. */
const plain = (text: string) =>
  inOurDigits(text).replace(/’/g, "'").replace(/İ/g, 'i').toLowerCase();

/** "1 1/2", "1-1/2", "1½" */
const MIXED = String.raw`(?:\d\d?(?:\s?-\s?|\s))?\d+\/\d+|(?:\d\d?(?:\s?-\s?|\s?))?[¼-¾⅐-⅞]`;
// Neither heats and percentages nor what is left of ".5".
const FIGURE = String.raw`(?<!(?:^|\s)\.)(?:${MIXED}|\d+(?::\d\d(?!\d)|[.,]\d+)?)(?!\d*\s?[%°º℃])`;
/** Japanese, Chinese and Korean put no spaces between words: there each sign is taken by itself. */
const UNSPACED = String.raw`\u3040-\u9fff\uac00-\ud7af`;
const LETTER = String.raw`[^\s\d\u0000-\u0040\u005b-\u0060\u007b-\u00bf×÷،؛؟־।\u2000-\u2bff\u3000-\u303f\uff00-\uff20${UNSPACED}]`;
const TOKEN = new RegExp(
  `(?<figure>${FIGURE})|(?<word>${LETTER}+(?:'s(?!${LETTER})|'(?=${LETTER}))?|[${UNSPACED}])|\\S`,
  'g',
);
/** Of words: "quarter of an hour". */
const LONGEST_PHRASE = 4;

/** All words and signs of a step, with what they say in a time; a phrase is one. */
export function wordsOf(written: string, step?: string): Word[] {
  const text = plain(written);
  const tokens = [...text.matchAll(TOKEN)];
  const endOf = (place: number) => (tokens[place]?.index ?? 0) + (tokens[place]?.[0].length ?? 0);
  const words: Word[] = [];
  for (let at = 0; at < tokens.length; at++) {
    const { index: start = 0, groups: { figure, word } = {} } = tokens[at] ?? {};
    if (figure) {
      words.push({
        kind: 'number',
        value: numberIn(figure, meaningOf(tokens[at + 1]?.[0] ?? '')),
        isFigure: true,
        start,
        end: endOf(at),
      });
      continue;
    }
    let last = Math.min(at + LONGEST_PHRASE, tokens.length) - 1;
    let meaning: Meaning | undefined;
    for (; last >= at; last--) {
      const phrase = text.slice(start, endOf(last)).replace(/\s+/g, ' ');
      meaning = meaningOf(phrase);
      if (meaning && (!step || isMeant(phrase, step))) break;
      meaning = undefined;
    }
    at = Math.max(at, last);
    words.push({
      ...(meaning ?? { kind: word ? 'other' : 'break', value: 0 }),
      start,
      end: endOf(at),
    });
  }
  return words;
}

/** Not a number where a figure may be read in two ways: "1.15 hours", "1,000 hours", "2/3 hours". */
function numberIn(figure: string, behind?: Meaning): number {
  if (/[.,](?!\d$|[05]0$|[27]5$)/.test(figure)) return Number.NaN;
  if (figure === '2/3' && behind?.value === 3600) return Number.NaN;
  const [first = '', sixtieths = 0] = figure.split(':');
  const spread = first.replace(/[¼-¾⅐-⅞]/g, (sign) => ` ${sign.normalize('NFKC')}`);
  const value = (spread.match(/\d+(?:[.,]\d+|[/⁄]\d+)?/g) ?? []).reduce((sum, part) => {
    const [numerator = 0, denominator = 1] = part.replace(',', '.').split(/[/⁄]/).map(Number);
    // Nobody times in sixths or twelfths, nor in thirds of a minute: "2/3 minuti" is a range.
    const isSmall = part === figure && behind?.kind === 'unit' && behind.value < 3600;
    const isRange = numerator > 1 && (denominator > 4 || isSmall);
    return sum + (isRange ? numerator : numerator / denominator);
  }, Number(sixtieths) / 60);
  return Number.isFinite(value) ? value : Number.NaN;
}
