import { readFileSync } from 'node:fs';
import { joined } from './bytes';
import { withoutDetails } from './withoutDetails';

// A turned phone's photo of a soup in Berlin. An Android phone writes its numbers from right to left.
const soup = (kind: string) => Uint8Array.from(readFileSync(`src/testing/photos/soup.${kind}`));

const has = (file: Uint8Array, part: string | Uint8Array) => Buffer.from(file).includes(part);

const latitude = [52, 1, 31, 1];
const tells = (file: Uint8Array) => [
  [latitude.flatMap((part) => [0, 0, 0, part]), latitude.flatMap((part) => [part, 0, 0, 0])].some(
    (numbers) => has(file, Uint8Array.from(numbers)),
  ),
  has(file, 'Berlin'),
  has(file, 'Apple'),
];
const turned = Uint8Array.of(0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, 6);

test.each([
  ['jpg', 1477, 94],
  ['png', 711, 151],
  ['webp', 494, 66],
  ['heic', 1062, 135],
  ['avif', 858, 70],
])('a %s file names no place, and shows the same picture upright', (kind, at, length) => {
  const file = soup(kind);
  const picture = file.slice(at, at + length);
  expect(tells(file)).toEqual([true, true, true]);
  const clean = withoutDetails(file);
  expect(tells(clean)).toEqual([false, false, false]);
  expect([has(clean, turned), has(clean, picture)]).toEqual([true, true]);
  // A kept photo may go this way twice.
  expect(withoutDetails(clean.slice())).toEqual(clean);
});

test('a HEIF picture stays in whichever of its two boxes it is', () => {
  const file = soup('heic');
  const picture = file.slice(1062, 1062 + 135);
  file.set(Buffer.from('imda'), Buffer.from(file).indexOf('mdat'));
  expect(has(withoutDetails(file), picture)).toBe(true);
});

test.each([
  ['jpg', []],
  ['heic', [0, 0, 0, 0, ...Buffer.from('mpvd')]],
  ['heic', [0, 0, 0, 2, ...Buffer.from('SEFH')]],
])('the film that a phone puts behind a %s photo goes too', (kind, start) => {
  const film = joined([Uint8Array.from(start), soup('avif')]);
  const clean = withoutDetails(joined([soup(kind), film]));
  expect(clean).toEqual(withoutDetails(soup(kind)));
});

test.each(['II', 'MM'])('a raw photo keeps all but the place (%s)', (order) => {
  const isLittle = order === 'II';
  const view = new DataView(new ArrayBuffer(80));
  const entry = (at: number, tag: number, type: number, count: number, value: number) => {
    view.setUint16(at, tag, isLittle);
    view.setUint16(at + 2, type, isLittle);
    view.setUint32(at + 4, count, isLittle);
    view.setUint32(at + 8, value, isLittle);
  };
  const file = new Uint8Array(view.buffer);
  file.set(Buffer.from(order));
  view.setUint16(2, 42, isLittle);
  view.setUint32(4, 8, isLittle);
  view.setUint16(8, 2, isLittle);
  entry(10, 0x0100, 4, 1, 4000);
  entry(22, 0x8825, 4, 1, 38);
  view.setUint16(38, 1, isLittle);
  entry(40, 0x0002, 5, 3, 56);
  file.set(Buffer.from('52 31 12, by the soup'), 56);

  const clean = Buffer.from(withoutDetails(file.slice()));
  expect(clean.subarray(0, 56)).toEqual(Buffer.from(file.subarray(0, 56)));
  expect(clean.subarray(56)).toEqual(Buffer.alloc(24));
});

test.each([
  ['promise more values than there are', 14, 0xff],
  ['begin in another way', 5, 0xff],
])('a photo stays upright whose details %s', (_, place, byte) => {
  const file = soup('jpg');
  file[Buffer.from(file).indexOf('Exif') + place] = byte;
  const clean = withoutDetails(file);
  expect([has(clean, turned), ...tells(clean)]).toEqual([true, false, false, false]);
});

test.each([
  ['no picture', Buffer.from('Soup')],
  ['an empty file', Buffer.alloc(0)],
  ['half a picture', soup('webp').slice(0, 520)],
  ['a film', Buffer.from('\0\0\0\x08ftyp\0\0\0\x0cmoofSoup\0\0\0\x08mdat')],
  ['a box without an end', Buffer.from('\0\0\0\x08ftyp\0\0\0\x20meta\0\0\0\0\0\0\0\x99iloc')],
])('%s stays as it is', (_, file) => {
  expect(withoutDetails(Uint8Array.from(file))).toEqual(Uint8Array.from(file));
});

test('a photo that breaks off anywhere holds nothing up', () => {
  for (const kind of ['jpg', 'png', 'webp', 'heic', 'avif']) {
    const file = soup(kind);
    for (let length = 0; length < file.length; length += 7) {
      expect(withoutDetails(file.slice(0, length)).length).toBeLessThan(file.length);
    }
  }
});
