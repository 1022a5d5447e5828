import { type Bytes, textAt, viewOf } from './bytes';
import { onlyOrientation } from './tiff';

// An iPhone's photos, and other HEIC and AVIF files, are boxes in boxes, each with its length and its
// name. They say at which byte of the file a thing stands, so the details are blanked where they are.

type Box = { name: string; at: number; end: number };

function boxes(file: Bytes, from: number, to: number): Box[] {
  const found: Box[] = [];
  const view = viewOf(file);
  for (let start = from; start + 8 <= to; ) {
    const length = view.getUint32(start);
    const isLong = length === 1;
    // Without a length it is the last one.
    const end = length ? start + (isLong ? reader(file, start + 8)(8) : length) : to;
    const at = start + (isLong ? 16 : 8);
    // Behind its boxes a file may have anything.
    if (end < at) break;
    found.push({ name: textAt(file, start + 4, 4), at, end });
    start = end;
  }
  return found;
}

/** Reads numbers of some bytes each, one after the other. */
function reader(file: Bytes, from: number) {
  let at = from;
  return (size: number): number => {
    at += size;
    if (at > file.length) throw new Error('The file breaks off');
    return file.subarray(at - size, at).reduce((number, byte) => 256 * number + byte, 0);
  };
}

/** By the numbers of the things that aren't part of the picture, what they are. */
function readKinds(file: Bytes, { at, end }: Box): Map<number, string> {
  const start = at + (file[at] ? 8 : 6);
  return new Map(
    boxes(file, start, end).map((thing) => {
      const read = reader(file, thing.at + 4);
      const number = read(file[thing.at] === 2 ? 2 : 4);
      read(2);
      return [number, String.fromCharCode(read(1), read(1), read(1), read(1))];
    }),
  );
}

/** Where a thing, or a part of it, stands in the file. */
type Stretch = { number: number; at: number; end: number };

function readStretches(file: Bytes, { at }: Box, contents: Box | undefined): Stretch[] {
  const version = file[at] ?? 0;
  const read = reader(file, at + 4);
  const [sizes, moreSizes] = [read(1), read(1)];
  const stretches: Stretch[] = [];
  for (let left = read(version < 2 ? 2 : 4); left > 0; left--) {
    const number = read(version < 2 ? 2 : 4);
    const isInContents = version > 0 && (read(2) & 0xf) === 1;
    read(2);
    const base = read(moreSizes >> 4) + (isInContents ? (contents?.at ?? 0) : 0);
    for (let parts = read(2); parts > 0; parts--) {
      if (version > 0) read(moreSizes & 0xf);
      const start = base + read(sizes >> 4);
      stretches.push({ number, at: start, end: start + read(sizes & 0xf) });
    }
  }
  return stretches;
}

function blankDetails(file: Bytes, { at, end }: Stretch): void {
  // The details say first how far away they begin.
  const beginning = at + 4 + reader(file, at)(4);
  const start = beginning < end ? beginning : at;
  const details = onlyOrientation(file.subarray(start, end));
  file.fill(0, start, end);
  if (start + details.length <= end) file.set(details, start);
}

const PICTURE = ['ftyp', 'meta', 'mdat', 'imda', 'moov'];

export function withoutHeifDetails(file: Bytes): Bytes {
  const all = boxes(file, 0, file.length);
  const meta = all.find(({ name }) => name === 'meta');
  // A film is made of other boxes.
  if (!meta) return file;
  for (const { name, at, end } of all) if (!PICTURE.includes(name)) file.fill(0, at, end);
  const parts = boxes(file, meta.at + 4, meta.end);
  const [kinds, stretches, contents] = ['iinf', 'iloc', 'idat'].map((wanted) =>
    parts.find(({ name }) => name === wanted),
  );
  if (kinds && stretches) {
    const kindOf = readKinds(file, kinds);
    for (const stretch of readStretches(file, stretches, contents)) {
      const kind = kindOf.get(stretch.number);
      if (kind === 'Exif') blankDetails(file, stretch);
      else if (kind === 'mime') file.fill(0x20, stretch.at, stretch.end);
    }
  }
  // Behind the picture a phone may have put a short film.
  const last = Math.max(...all.map(({ name, end }) => (PICTURE.includes(name) ? end : 0)));
  return last < file.length ? file.slice(0, last) : file;
}
