import { type Bytes, joined, textAt, viewOf } from './bytes';
import { onlyOrientation } from './tiff';

// A WebP file is a row of chunks, each with its name, its length and what it holds.

const START = 12;
const PICTURE = ['VP8 ', 'VP8L', 'VP8X', 'ALPH', 'ANIM', 'ANMF', 'ICCP'];

/** Among the marks of what else the file has. */
const HAS_XMP = 0x04;

export function withoutWebpDetails(file: Bytes): Bytes {
  const parts = [file.slice(0, START)];
  const view = viewOf(file);
  const last = Math.min(file.length, 8 + view.getUint32(4, true));
  for (let at = START; at + 8 <= last; ) {
    const length = view.getUint32(at + 4, true);
    const end = at + 8 + length + (length % 2);
    const name = textAt(file, at, 4);
    if (name === 'EXIF') {
      // Some write what a JPEG file has before it, too.
      const start = at + 8 + (textAt(file, at + 8, 4) === 'Exif' ? 6 : 0);
      const details = onlyOrientation(file.subarray(start, end));
      parts.push(file.subarray(at, at + 4), Uint8Array.of(details.length, 0, 0, 0), details);
    } else if (PICTURE.includes(name)) {
      // It breaks off before the details, and what there is of it can be seen.
      if (end > last + 1) return file;
      const part = file.slice(at, end);
      if (name === 'VP8X') part[8] = Number(part[8]) & ~HAS_XMP;
      parts.push(part);
    }
    at = end;
  }
  const whole = joined(parts);
  viewOf(whole).setUint32(4, whole.length - 8, true);
  return whole;
}
