import { type Bytes, textAt, viewOf } from './bytes';

// Whatever kind of file a photo is, its details stand there as a TIFF file does: in directories of
// tagged values. A raw photo is such a file itself.

const ORIENTATION = 0x0112;
const GPS = 0x8825;
/** Other forms of details, which may name the place as well. */
const XMP = 700;
const IPTC = 33723;
const PHOTOSHOP = 34377;

/** Bytes of a value, by the number of its type. */
const SIZES = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8, 4];

type Value = { tag: number; at: number; end: number };

/** The directory at this place, or the first one. */
function readDirectory(file: Bytes, place?: number): Value[] {
  const view = viewOf(file);
  const isLittle = textAt(file, 0, 2) === 'II';
  const start = place ?? view.getUint32(4, isLittle);
  // Some files promise more values than there are, and what shows them reads those that are there.
  const present = (file.length - start - 2) / 12;
  const count = Math.min(view.getUint16(start, isLittle), present);
  return Array.from({ length: count }, (_, number) => {
    const entry = start + 2 + 12 * number;
    const size = SIZES[view.getUint16(entry + 2, isLittle)] ?? 0;
    const length = size * view.getUint32(entry + 4, isLittle);
    const at = length > 4 ? view.getUint32(entry + 8, isLittle) : entry + 8;
    return { tag: view.getUint16(entry, isLittle), at, end: at + length };
  });
}

function orientationOf(details: Bytes): number {
  try {
    const value = readDirectory(details).find(({ tag }) => tag === ORIENTATION);
    return value ? viewOf(details).getUint16(value.at, textAt(details, 0, 2) === 'II') : 1;
  } catch {
    // They break off, and nobody else can read them either.
    return 1;
  }
}

/** Details that only say how the picture has to be turned. */
export const onlyOrientation = (details: Bytes): Bytes =>
  Uint8Array.from([
    ...[0x4d, 0x4d, 0, 42, 0, 0, 0, 8],
    ...[0, 1, ORIENTATION >> 8, ORIENTATION & 0xff, 0, 3, 0, 0, 0, 1, 0, orientationOf(details)],
    ...[0, 0, 0, 0, 0, 0],
  ]);

/** All else in such a file may be part of the picture. */
export function withoutTiffPlace(file: Bytes): Bytes {
  const view = viewOf(file);
  for (const { tag, at, end } of readDirectory(file)) {
    if (tag === GPS) {
      const place = view.getUint32(at, textAt(file, 0, 2) === 'II');
      for (const value of readDirectory(file, place)) file.fill(0, value.at, value.end);
    } else if ([XMP, IPTC, PHOTOSHOP].includes(tag)) {
      file.fill(0, at, end);
    }
  }
  return file;
}
