import type { Box } from './scan';

/** The shades of a picture, row by row. */
export type Picture = { width: number; shades: Uint8Array };

export const ROWS = 20;
export const COLUMNS = 42;

/** What stands at a place, always in the same size and at the right edge: ink is 255. */
export function signAt(picture: Picture, place: Box): Uint8Array | undefined {
  const { light, dark } = contrastIn(picture, place);
  if (light - dark < 25) return undefined;
  const isInk = (x: number, y: number) => shadeAt(picture, x, y) < (light + dark) / 2;
  const box = wholeSign(place, isInk);
  if (!box) return undefined;
  const step = (box.y1 - box.y0) / ROWS;
  const sign = new Uint8Array(ROWS * COLUMNS);
  for (let i = 0; i < sign.length; i++) {
    const [row, column] = [Math.floor(i / COLUMNS), i % COLUMNS];
    let ink = 0;
    for (let part = 0; part < 9; part++) {
      const across = COLUMNS - column - ((part % 3) + 0.5) / 3;
      const x = Math.floor(box.x1 - across * step);
      const y = Math.floor(box.y0 + (row + (Math.floor(part / 3) + 0.5) / 3) * step);
      const shade = x < box.x0 ? light : shadeAt(picture, x, y);
      ink += Math.min(1, Math.max(0, (light - shade) / (light - dark)));
    }
    sign[i] = Math.round((255 * ink) / 9);
  }
  return sign;
}

const shadeAt = ({ width, shades }: Picture, x: number, y: number) =>
  x < 0 || x >= width ? 255 : (shades[y * width + x] ?? 255);

function contrastIn(picture: Picture, { x0, x1, y0, y1 }: Box) {
  const found = new Uint8Array((x1 - x0) * (y1 - y0));
  for (let i = 0; i < found.length; i++) {
    found[i] = shadeAt(picture, x0 + (i % (x1 - x0)), y0 + Math.floor(i / (x1 - x0)));
  }
  found.sort();
  const at = (part: number) => found[Math.floor(part * found.length)] ?? 0;
  return { dark: at(0.03), light: at(0.85) };
}

/** The reader may see half of a sign only: it goes on up to the next gap. */
function wholeSign(place: Box, isInk: (x: number, y: number) => boolean): Box | undefined {
  const height = place.y1 - place.y0;
  const gap = Math.max(2, Math.round(0.16 * height));
  const inColumn = (x: number) => {
    for (let y = place.y0; y < place.y1; y++) if (isInk(x, y)) return true;
    return false;
  };
  const edge = (from: number, by: 1 | -1) => {
    let last = from;
    for (let x = from; Math.abs(x - from) < height && Math.abs(x - last) <= gap; x += by) {
      if (inColumn(x)) last = x;
    }
    return last;
  };
  let [x0, x1] = [edge(place.x0, -1), edge(place.x1 - 1, 1) + 1];
  while (x0 < x1 && !inColumn(x0)) x0++;
  while (x1 > x0 && !inColumn(x1 - 1)) x1--;
  const inRow = (y: number) => {
    for (let x = x0; x < x1; x++) if (isInk(x, y)) return true;
    return false;
  };
  let [y0, y1] = [place.y0 - 1, place.y1 + 1];
  while (y0 < y1 && !inRow(y0)) y0++;
  while (y1 > y0 && !inRow(y1 - 1)) y1--;
  return y1 - y0 > height / 2 ? { x0, x1, y0, y1 } : undefined;
}
