import { type PlateSize, plateRings } from './plateRings';

test.each<[PlateSize, number, boolean, number[]]>([
  ['small', 28, true, [14, 11, 9, 7, 6.5]],
  ['large', 96, false, [48, 36, 31, 23, 23]],
  ['xlarge', 380, true, [190, 162, 145, 120, 116]],
  // On a narrower window only the diameter shrinks.
  ['large', 90, true, [45, 33, 28, 20, 19]],
])('%s plate, %d wide', (type, diameter, border, expected) => {
  const { rim, plate, greyRing, centre, content } = plateRings(type, diameter, border);
  expect([rim, plate, greyRing, centre, content]).toEqual(expected);
});
