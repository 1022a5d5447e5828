import { type Bytes, joined, textAt } from './bytes';
import { onlyOrientation } from './tiff';

// A JPEG file is a row of segments, each with a marker, its length and mostly a name.

const EXIF = 'Exif\0';
/** One more byte follows the name, whatever it is. */
const EXIF_LENGTH = 6;
const [SCAN, END, APP_0, APP_15, COMMENT] = [0xda, 0xd9, 0xe0, 0xef, 0xfe];

/** What applications add, as far as the colours depend on it. */
const COLOURS = /^(JFIF|ICC_PROFILE|Adobe)\0/;

const isMarker = (byte = 0) => byte > 0 && byte < 0xff && (byte < 0xd0 || byte > 0xd7);

function nextMarker(file: Bytes, from: number): number {
  let at = file.indexOf(0xff, from);
  while (at >= 0 && !isMarker(file[at + 1])) at = file.indexOf(0xff, at + 1);
  return at < 0 ? file.length : at;
}

/** Behind its end a phone may have put a short film, or the picture once more. */
export function withoutJpegDetails(file: Bytes): Bytes {
  const parts = [file.subarray(0, 2)];
  for (let at = nextMarker(file, 2); at < file.length; ) {
    const [, marker = END, high = 0, low = 0] = file.subarray(at, at + 4);
    if (marker === END) {
      parts.push(file.subarray(at, at + 2));
      break;
    }
    const segmentEnd = at + 2 + 256 * high + low;
    const next = nextMarker(file, segmentEnd);
    const name = textAt(file, at + 4, 12);
    if (name.startsWith(EXIF)) {
      const details = onlyOrientation(file.subarray(at + 4 + EXIF_LENGTH, segmentEnd));
      const start = file.slice(at, at + 4 + EXIF_LENGTH);
      start.set([0, 2 + EXIF_LENGTH + details.length], 2);
      parts.push(start, details);
    } else if (marker === SCAN) {
      parts.push(file.subarray(at, next));
    } else if (marker !== COMMENT && (marker < APP_0 || marker > APP_15 || COLOURS.test(name))) {
      parts.push(file.subarray(at, segmentEnd));
    }
    at = next;
  }
  return joined(parts);
}
