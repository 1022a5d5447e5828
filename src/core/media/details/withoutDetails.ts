import { type Bytes, textAt } from './bytes';
import { withoutHeifDetails } from './heif';
import { withoutJpegDetails } from './jpeg';
import { withoutPngDetails } from './png';
import { withoutTiffPlace } from './tiff';
import { withoutWebpDetails } from './webp';

/** By how a file begins, whatever its name says: Android calls an iPhone's photo a JPEG. */
const kinds: [RegExp, (file: Bytes) => Bytes][] = [
  [/^\xff\xd8\xff/, withoutJpegDetails],
  [/^\x89PNG/, withoutPngDetails],
  [/^RIFF.{4}WEBP/s, withoutWebpDetails],
  [/^.{4}ftyp/s, withoutHeifDetails],
  [/^(II\*\0|MM\0\*)/, withoutTiffPlace],
];

/**
 * The same picture, as upright and in the same colours, without what else the file tells: where and
 * when it was taken, and with what. The bytes that are given may change.
 */
export function withoutDetails(file: Bytes): Bytes {
  const start = textAt(file, 0, 12);
  const [, clean] = kinds.find(([beginning]) => beginning.test(start)) ?? [];
  try {
    return clean ? clean(file) : file;
  } catch {
    // It breaks off, so that nobody can see it.
    return file;
  }
}
