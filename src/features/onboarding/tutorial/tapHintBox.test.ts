/*
 * Pins down the hint's size for three window widths and its place for five anchors.
 */
import { tapHintPlace, tapHintSizes } from './tapHintBox';

// 428 / 393 is about 1.089, so 185 becomes 201 and 52 becomes 57. Above 480 the scale goes back to
// 1.
test.each([
  [393, { width: 185, height: 52, fontSize: 16 }],
  [428, { width: 201, height: 57, fontSize: 17 }],
  [1280, { width: 185, height: 52, fontSize: 16 }],
])('in a window of %i points it has the size of %o', (window, sizes) => {
  expect(tapHintSizes(window)).toMatchObject(sizes);
});

/**
 * At 393 the scale is 1, so the hint is 185 × 52 with a margin of 8. The first case gives left 320
 * − 185 = 135 and top 300 − 26 = 274.
 */
const sizes = tapHintSizes(393);
test.each([
  ['ends at its point', { xRatio: 0.8, yRatio: 0.5 }, 400, { left: 135, top: 274 }],
  [
    'stands above it',
    { xRatio: 0.5, yRatio: 0.5, placement: 'above' },
    400,
    { left: 107.5, top: 220 },
  ],
  ['is kept from the left edge', { xRatio: 0.1, yRatio: 0 }, 400, { left: 8, top: 8 }],
  [
    'is kept from the right edge',
    { xRatio: 1, yRatio: 1, placement: 'above' },
    400,
    { left: 207, top: 520 },
  ],
  ['begins at the edge of a narrow area', { xRatio: 1, yRatio: 0.5 }, 150, { left: 8, top: 274 }],
] as const)('the hint %s', (_, anchor, width, place) => {
  expect(tapHintPlace(anchor, { width, height: 600 }, sizes)).toEqual(place);
});
