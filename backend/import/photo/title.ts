import { headingOf } from '../text/headings';
import { isFigure } from '../text/likeness';
import { isItem } from './items';
import {
  type Box,
  confidenceOf,
  heightOf,
  type Line,
  lineOf,
  medianOf,
  overlap,
  textOf,
  type Word,
} from './scan';

/** A line's, also where the page lies on its side */
const thicknessOf = (words: Word[]) => {
  const { x0, x1, y0, y1 } = lineOf(words).bbox;
  return Math.min(x1 - x0, y1 - y0);
};
const isClear = (words: Word[]) =>
  words.map(({ text }) => text).join('').length > 3 && confidenceOf(words) >= 75;

/** Whether some line is set larger than the text. */
export function hasTitle(scan: Word[][]): boolean {
  const usual = medianOf(scan.map(thicknessOf));
  return scan.some((words) => isClear(words) && thicknessOf(words) > 1.35 * usual);
}

const holds = (a: Box, b: Box) => a.x0 <= b.x0 && b.x1 <= a.x1 && a.y0 <= b.y0 && b.y1 <= a.y1;

/** A light title over other light letters may pass for words as high as both lines: they hold those below. */
export function withoutMuddle(scan: Word[][]): Word[][] {
  const sure = scan.flat().filter(({ text, confidence }) => text.length > 1 && confidence >= 75);
  const isMuddle = (word: Word) =>
    sure.some((other) => other !== word && holds(word.bbox, other.bbox));
  return scan.filter((words) => words.filter(isMuddle).length <= words.length / 2);
}

/** A title in light letters on something dark is only found when the picture is inverted. */
export function withLightLines(scan: Word[][], light: Word[][]): Word[][] {
  const known = scan.flat().map(({ bbox }) => bbox);
  const isNew = (words: Word[]) =>
    words.every(({ bbox }) => !known.some((other) => overlap(bbox, other)));
  return [...scan, ...light.filter((words) => isClear(words) && isNew(words))];
}

/** The page with its title on top: in a book, the name of that or of a chapter may stand above. */
export function withTitleFirst([column = [], ...more]: Line[][]): Line[][] {
  const sizeOf = ({ words }: Line) => medianOf(words.map(heightOf));
  const least = 1.35 * medianOf([column, ...more].flat().map(sizeOf));
  const isHeading = (line: Line) => headingOf(textOf(line)) !== undefined;
  const mayName = (line: Line) => !isHeading(line) && !isFigure(textOf(line));
  const isTitle = column.map(
    (line) => isClear(line.words) && sizeOf(line) > least && mayName(line),
  );
  const begin = isTitle.indexOf(true);
  const above = column.slice(0, Math.max(0, begin));
  const isBegun = (line: Line) => isHeading(line) || (isClear(line.words) && isItem(textOf(line)));
  // Below a plain title and a text, what is large is an advert or "Why you'll love it".
  const isText = (line: Line) => isClear(line.words) && textOf(line).length > 40;
  // What is as large and hardly told may be the title itself, in fancy letters.
  const isFancy = (line: Line) => sizeOf(line) > least && /\p{L}{4}/u.test(textOf(line));
  const isNamed = above.findIndex(isText) > 0 || above.some(isFancy);
  if (above.length === 0 || isNamed || above.some(isBegun)) return [column, ...more];
  const end = isTitle.indexOf(false, begin);
  const title = column.slice(begin, end < 0 ? undefined : end);
  return [[...title, ...above, ...column.slice(begin + title.length)], ...more];
}
