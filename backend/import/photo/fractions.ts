import { type Box, heightOf, medianOf, type Word, widthOf } from './scan';

/** The shades of a picture, row by row. */
export type Picture = { width: number; shades: Uint8Array };

const FRACTIONS: Record<string, string> = {
  12: '½',
  13: '⅓',
  23: '⅔',
  14: '¼',
  34: '¾',
  18: '⅛',
};
/** What a fraction consists of. */
export const FRACTION_DIGITS = '12348';

const shapeOf = (word: Word) => widthOf(word) / heightOf(word);

/** The reader knows no fraction that is one sign: it takes "½" for "%", "¥2" or "Y", or for a digit too wide. */
export function likelyFractions(words: Word[]): Word[] {
  const digits = words.filter(({ text }) => /^[2-9]$/.test(text));
  const usual = Math.min(medianOf(digits.map(shapeOf)) || NARROW, NARROW);
  return words
    .filter((word, i) => {
      if (heightOf(word) < 8) return false;
      if (/^\d$/.test(word.text)) return shapeOf(word) > 1.33 * usual;
      // In Spanish, "Y" and "Ya" are words.
      if (/^Y[as]?$/.test(word.text)) return MEASURE.test(words[i + 1]?.text ?? '');
      return /^\d?[%¥Y][\d%¥:;]{0,2}$/.test(word.text);
    })
    .slice(0, MOST);
}

const MEASURE =
  /^(?:cups?|tsp|tbsp|thsp|teaspoons?|tablespoons?|lb|pounds?|oz|ounces?|pints?|inch)\b/i;
const MOST = 30;
/** Most digits are two thirds as wide as they are high. */
const NARROW = 0.68;

/** What the word says if its fraction has these digits; without them nobody knows how much it is. */
export function withFraction(word: Word, digits: string): string {
  const fraction = FRACTIONS[digits.replace(/\s/g, '')];
  const [count = ''] = /^\d/.exec(word.text) ?? [];
  // "3%" may be all of "¾": beside a count, a fraction is wider than it is high.
  const isCounted = word.text !== count && shapeOf(word) > 1.1;
  if (fraction) return isCounted ? count + fraction : fraction;
  return count && !isCounted ? '%' : word.text;
}

/** How high the digits become */
const HEIGHT = 88;
const MARGIN = 20;

/** The two digits of a fraction, enlarged and side by side, without the stroke between them. */
export function digitsApart(picture: Picture, word: Word): Buffer {
  const height = heightOf(word);
  const from = Math.max(word.bbox.x0, word.bbox.x1 - Math.round(1.12 * height));
  const box = { ...word.bbox, x0: from };
  const across = Math.round(0.62 * widthOf({ bbox: box }));
  const down = Math.round(0.66 * height);
  const scale = HEIGHT / down;
  const wide = Math.round(scale * across);
  const width = 2 * wide + 3 * MARGIN;
  const made = Buffer.alloc(width * (HEIGHT + 2 * MARGIN), 255);
  for (const [i, shadeAt] of [upperLeft(picture, box), lowerRight(picture, box)].entries()) {
    const left = MARGIN + i * (wide + MARGIN);
    for (let y = 0; y < HEIGHT; y++) {
      for (let x = 0; x < wide; x++) {
        made[(MARGIN + y) * width + left + x] = smooth(shadeAt, x / scale, y / scale);
      }
    }
  }
  return Buffer.concat([Buffer.from(`P5 ${width} ${made.length / width} 255\n`), made]);
}

type ShadeAt = (x: number, y: number) => number;

const upperLeft = (picture: Picture, box: Box) => half(picture, box, 0, 0, (side) => side < -0.13);
const lowerRight = (picture: Picture, box: Box) =>
  half(picture, box, 0.42, 0.38, (side) => side > 0.13);

/** `isShown` is asked how far a point lies from the stroke. */
function half(
  { width, shades }: Picture,
  { x0, x1, y0, y1 }: Box,
  left: number,
  top: number,
  isShown: (side: number) => boolean,
): ShadeAt {
  const [across, down] = [x1 - x0, y1 - y0];
  return (x, y) => {
    const column = Math.round(left * across) + x;
    const row = Math.round(top * down) + y;
    if (column >= across || row >= down || !isShown(column / across + row / down - 1)) return 255;
    return shades[(y0 + row) * width + x0 + column] ?? 255;
  };
}

function smooth(shadeAt: ShadeAt, x: number, y: number): number {
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [right, down] = [x - column, y - row];
  const between = (a: number, b: number, part: number) => a + (b - a) * part;
  return between(
    between(shadeAt(column, row), shadeAt(column + 1, row), right),
    between(shadeAt(column, row + 1), shadeAt(column + 1, row + 1), right),
    down,
  );
}
