export type Box = { x0: number; y0: number; x1: number; y1: number };
export type Word = { text: string; confidence: number; bbox: Box };
/** Words beside each other, without a gap between them. */
export type Line = { words: Word[]; bbox: Box };

export const textOf = ({ words }: Line) => words.map(({ text }) => text).join(' ');
export const heightOf = ({ bbox }: { bbox: Box }) => bbox.y1 - bbox.y0;
export const widthOf = ({ bbox }: { bbox: Box }) => bbox.x1 - bbox.x0;
export const middleOf = ({ bbox }: { bbox: Box }) => (bbox.y0 + bbox.y1) / 2;

export const overlap = (a: Box, b: Box) => a.x0 < b.x1 && b.x0 < a.x1 && a.y0 < b.y1 && b.y0 < a.y1;

export const lineOf = (words: Word[]): Line => ({
  words,
  bbox: {
    x0: Math.min(...words.map(({ bbox }) => bbox.x0)),
    y0: Math.min(...words.map(({ bbox }) => bbox.y0)),
    x1: Math.max(...words.map(({ bbox }) => bbox.x1)),
    y1: Math.max(...words.map(({ bbox }) => bbox.y1)),
  },
});

/** How sure the reader is of these letters, in per cent. */
export function confidenceOf(words: Word[]): number {
  const letters = words.reduce((sum, { text }) => sum + text.length, 0);
  const sure = words.reduce((sum, { text, confidence }) => sum + text.length * confidence, 0);
  return sure / letters || 0;
}

/** More words are no recipe but a whole page with its comments, and everybody else would wait for them. */
export const isLong = (scan: Word[][]) => scan.flat().length > 1500;

/** How many letters the reader tells for sure, in words. */
export const clearLettersIn = (scan: Word[][]) =>
  scan
    .flat()
    .filter(({ text, confidence }) => confidence >= 75 && /\p{L}{3}/u.test(text))
    .reduce((sum, { text }) => sum + text.length, 0);

export const medianOf = (numbers: number[]) =>
  numbers.toSorted((a, b) => a - b)[numbers.length >> 1] ?? 0;
