import { fractionIn, MANY, type Seen } from './fractionNet';
import { type Box, heightOf, isLong, lineOf, overlap, type Word, widthOf } from './scan';
import { type Picture, signAt } from './signs';
import { isOnItsSide } from './straight';

/** Lower signs are a blur. */
const LOWEST = 13;
const SURE = 0.97;

/** The reader knows no fraction that is one sign: it takes "½" for "%", "Y2" or "15", or skips it. */
export function withFractions(scan: Word[][], picture: Picture): Word[][] {
  if (isOnItsSide(scan) || isLong(scan)) return scan;
  const read = scan.map((words) =>
    words.map((word) => ({ ...word, text: readAgain(word, picture) })),
  );
  const told = read.flat().filter(({ text }) => /[\p{L}\p{N}%¥]/u.test(text));
  return read.map((words) => withSkipped(words, told, picture));
}

function readAgain(word: Word, picture: Picture): string {
  // "1'/a" is one and a quarter.
  const mayBe = word.text.length < 5 && !/^\p{L}{3}/u.test(word.text) && heightOf(word) >= LOWEST;
  const sign = mayBe && signAt(picture, word.bbox);
  const text = sign ? amountIn(word, fractionIn(sign)) : word.text;
  // Of "12" the reader may tell only the "2".
  return /^\d$/.test(text) && widthOf(word) > 0.9 * heightOf(word) ? '%' : text;
}

/** A wrong amount spoils the dish: what isn't sure stays a strange sign. */
export function amountIn({ text, confidence }: Omit<Word, 'bbox'>, seen: Seen): string {
  // Of "1-2½" and "81/2" only the end may be seen.
  const isMore = /^\d+[-–—]/.test(text) || (!seen.count.name && /^\d\d+\//.test(text));
  if (isSure(seen) && !isMore) {
    const amount = seen.count.name + seen.fraction.name;
    const isWritten = amount.normalize('NFKC').replace('\u2044', '/') === text;
    return isWritten ? text : `${text.startsWith('(') ? '(' : ''}${amount}`;
  }
  if (/^\d+\/\d$/.test(text)) return confidence < 50 ? '%' : text;
  // "12%" is no amount, "9:41" a phone's clock, "2." counts steps, "(14 oz)" stands behind many cans, and "of" is no fraction.
  return seen.none > 0.2 || /^\d.*[-–—%¥]|^\d+(?:\.|:\d\d)$|^\(\d|^\p{Ll}/u.test(text) ? text : '%';
}

const isSure = ({ fraction, count }: Seen) =>
  fraction.name !== '' && count.name !== MANY && Math.min(fraction.share, count.share) > SURE;

/** "1 cup" may be "1½ cups": what stands in front of a line's first word, though the reader doesn't tell. */
function withSkipped(words: Word[], told: Word[], picture: Picture): Word[] {
  const at = words.findIndex(({ text }) => /^[\p{L}\p{N}%¥]/u.test(text));
  const count = /^\d{1,2}$/.test(words[at]?.text ?? '') ? words[at] : undefined;
  const next = count ? at + 1 : at;
  const bbox = placeBefore(words.slice(next, next + 3), count);
  if (!bbox || told.some((word) => overlap(word.bbox, bbox))) return words;
  const sign = signAt(picture, bbox);
  if (!sign) return words;
  const seen = fractionIn(sign);
  // The sign may reach over the count.
  const isRight = isSure(seen) && ['', count?.text].includes(seen.count.name);
  const text = isRight ? seen.fraction.name : '%';
  if (count ? seen.none > 0.2 : !isRight) return words;
  const found = { text, bbox, confidence: 100 * seen.fraction.share };
  return [...words.slice(0, next), found, ...words.slice(next)];
}

function placeBefore(words: Word[], count: Word | undefined): Box | undefined {
  const [word] = words;
  if (!word || !/^\p{L}/u.test(word.text)) return undefined;
  const { y0, y1 } = lineOf(words).bbox;
  const height = y1 - y0;
  const margin = Math.round(0.2 * height);
  const x1 = word.bbox.x0 - margin;
  const x0 = count ? count.bbox.x1 + margin : Math.max(0, x1 - 2 * height);
  if (height < LOWEST || x1 - x0 < height / 2) return undefined;
  return { x0, x1, y0: Math.max(0, y0 - margin), y1 };
}
