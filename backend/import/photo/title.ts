import { type Box, confidenceOf, lineOf, medianOf, overlap, type Word } from './scan';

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
