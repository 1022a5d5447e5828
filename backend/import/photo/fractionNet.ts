import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { COLUMNS, ROWS } from './signs';

/** Each layer looks at fields of `rows` times `columns` of the one below, `step` apart, and makes `depth` values of each. */
const LAYERS = [
  { rows: 5, columns: 5, step: 2, margin: 2, depth: 10 },
  { rows: 3, columns: 3, step: 2, margin: 1, depth: 20 },
  { rows: 5, columns: 11, step: 1, margin: 0, depth: 48 },
  { rows: 1, columns: 1, step: 1, margin: 0, depth: 20 },
];
const FRACTIONS = ['', '½', '¼', '¾', '⅓', '⅔', '⅛', '⅜', '⅝', '⅞'];
/** Nine and more */
export const MANY = 'many';
const COUNTS = ['', '1', '2', '3', '4', '5', '6', '7', '8', MANY];

type Values = { rows: number; columns: number; depth: number; values: Float32Array };

/** Learned with scripts/fractions, from 600 pages in the fonts of a hundred Debian packages. */
const weights = () => {
  const file = readFileSync(join(__dirname, 'fractionNet.bin'));
  return Float32Array.from({ length: file.length / 2 }, (_, i) => file.readInt16LE(2 * i) / 4096);
};
let learned: Float32Array | undefined;

type Likely = { name: string; share: number };
/** What a sign is most likely to be, and how likely it is no fraction at all. */
export type Seen = { fraction: Likely; count: Likely; none: number };

/** Which fraction it is, if any, and the digit in front of it. */
export function fractionIn(sign: Uint8Array): Seen {
  learned ??= weights();
  let seen: Values = {
    rows: ROWS,
    columns: COLUMNS,
    depth: 1,
    values: Float32Array.from(sign, (ink) => ink / 255),
  };
  let used = 0;
  for (const layer of LAYERS) {
    const size = layer.rows * layer.columns * seen.depth * layer.depth + layer.depth;
    seen = looked(seen, layer, learned.subarray(used, used + size));
    used += size;
  }
  const shares = sharesOf(seen.values.subarray(0, FRACTIONS.length));
  return {
    fraction: likeliest(shares, FRACTIONS),
    count: likeliest(sharesOf(seen.values.subarray(FRACTIONS.length)), COUNTS),
    none: shares[0] ?? 1,
  };
}

function looked(below: Values, layer: (typeof LAYERS)[number], learned: Float32Array): Values {
  const { step, margin, depth } = layer;
  const rows = Math.floor((below.rows + 2 * margin - layer.rows) / step) + 1;
  const columns = Math.floor((below.columns + 2 * margin - layer.columns) / step) + 1;
  const values = new Float32Array(rows * columns * depth);
  const base = learned.subarray(learned.length - depth);
  for (let place = 0; place < rows * columns; place++) {
    const made = values.subarray(place * depth, (place + 1) * depth);
    made.set(base);
    const top = Math.floor(place / columns) * step - margin;
    const left = (place % columns) * step - margin;
    for (let i = 0; i < layer.rows * layer.columns; i++) {
      const row = top + Math.floor(i / layer.columns);
      const column = left + (i % layer.columns);
      if (row < 0 || row >= below.rows || column < 0 || column >= below.columns) continue;
      for (let from = 0; from < below.depth; from++) {
        const value = below.values[(row * below.columns + column) * below.depth + from] ?? 0;
        if (value <= 0) continue;
        const at = (i * below.depth + from) * depth;
        for (let to = 0; to < depth; to++)
          made[to] = (made[to] ?? 0) + value * (learned[at + to] ?? 0);
      }
    }
  }
  return { rows, columns, depth, values };
}

function sharesOf(values: Float32Array): Float32Array {
  const most = Math.max(...values);
  const powers = values.map((value) => Math.exp(value - most));
  const sum = powers.reduce((all, power) => all + power, 0);
  return powers.map((power) => power / sum);
}

function likeliest(shares: Float32Array, names: readonly string[]): Likely {
  const share = Math.max(...shares);
  return { name: names[shares.indexOf(share)] ?? '', share };
}
