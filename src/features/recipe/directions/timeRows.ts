import { isMeant, type TimeWord, timeWord, WORD } from './timeWords';

/** In small letters, with the digits of Arabic, Persian, Hindi and Japanese as ours; letter for letter. */
export const plain = (text: string) =>
  text
    .replace(/[٠-٩۰-۹０-９]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace(/[०-९]/g, (digit) => String(digit.charCodeAt(0) - 0x966))
    .replace(/’/g, "'")
    .replace(/İ/g, 'i')
    .toLowerCase();

export type Token = TimeWord & { start: number; end: number };

/** "1 1/2", "1-1/2", "1½" */
const MIXED = String.raw`(?:\d\d?(?:\s?-\s?|\s))?\d+\/\d+|(?:\d\d?(?:\s?-\s?|\s?))?[¼-¾⅐-⅞]`;
const FIGURE = String.raw`(?<!(?:^|\s)\.)(?:${MIXED}|\d+(?::\d\d(?!\d)|[.,]\d+)?)(?!\d*\s?[%°º℃])`;
const TOKEN = new RegExp(`(?<figure>${FIGURE})|(?<mark>[,.])|${WORD}|[-~〜、&]`, 'gu');

/** The words that times are made of, in rows that nothing else interrupts. */
export function rowsOf(text: string, step?: string): Token[][] {
  const rows: Token[][] = [[]];
  let end = 0;
  for (const { 0: written, index, groups: { figure, mark } = {} } of text.matchAll(TOKEN)) {
    const isNext = /^\s{0,3}$/.test(text.slice(end, index));
    const last = isNext ? rows.at(-1)?.at(-1) : undefined;
    end = index + written.length;
    const word = figure
      ? readFigure(figure)
      : mark
        ? isInTime(mark, text, last) && { kind: mark, value: 0 }
        : !isOtherWord(text, index, written) &&
          (!step || isMeant(written, step)) &&
          timeWord(written);
    const token = word && { ...word, start: index, end };
    if (token && last) rows.at(-1)?.push(token);
    else rows.push(token ? [token] : []);
  }
  return rows;
}

const SHORTENED = /^(?:std|hrs?|mins?|secs?|sek|seg|tim|godz|h|u|ч|мин|сек)$/;
// "10 minutes before serving" is a time of its own.
const OF_ITS_OWN =
  /^(?:\s{1,3}\S{1,20}){2,4}?\s(?:before|after|later|into|prior|vor|danach|später|avant|après|plus tard|antes|después|más tarde|prima|dopo|depois|voor|later|före|senare|før|senere|przed|później|înainte|după|до|после|önce|sonra|sebelum|setelah|selepas|bago|पहले|बाद|قبل|بعد|לפני|אחרי|לאחר)(?!\p{L})/u;

/** Whether a comma or dot stands in "2 hours, 10 minutes" or "1 Std. 10 Min.". */
function isInTime(mark: string, text: string, last?: Token): boolean {
  if (!last || !/[hm]/.test(last.kind) || OF_ITS_OWN.test(text.slice(last.end + 1, last.end + 90)))
    return false;
  return mark === ',' || SHORTENED.test(text.slice(last.start, last.end));
}

/** "十分に" is "well", "8分立て" how stiff cream is, "3分の1" a third, "半分" a half and "반죽" a dough. */
const isOtherWord = (text: string, index: number, word: string) =>
  /^(?:[分분][熟立目の之通搗咲量의도]|半分|반죽)/.test(text.slice(index, index + 2)) ||
  (/^[分秒분초]$/.test(word) && !/\d\s?$/.test(text.slice(Math.max(0, index - 2), index)));

function readFigure(written: string): TimeWord | undefined {
  const [first = '', sixtieths = 0] = written.split(':');
  const spread = first.replace(/[¼-¾⅐-⅞]/g, (sign) => ` ${sign.normalize('NFKC')}`);
  const value = (spread.match(/\d+(?:[.,]\d+|[/⁄]\d+)?/g) ?? []).reduce((sum, part) => {
    const [numerator = 0, denominator = 1] = part.replace(',', '.').split(/[/⁄]/).map(Number);
    // Nobody times in sixths or twelfths: "10/12 minutes" is a range.
    return sum + (numerator > 1 && denominator > 4 ? numerator : numerator / denominator);
  }, Number(sixtieths) / 60);
  if (!Number.isFinite(value)) return undefined;
  if (value > 0 && value < 1) return { kind: 'd', value };
  return { kind: value < 100 ? 'n' : 'N', value };
}
