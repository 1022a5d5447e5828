/*
 * Pins the limits of a sideways swipe and the page it leads to.
 */
import { isHorizontalDominantSwipe, pageAfterSwipe } from './swipe';

// The limits themselves don't count: 16 is too short, and 30 doesn't exceed 1.25 × 24.
test.each([
  [17, 0, true],
  [16, 0, false],
  [-30, 20, true],
  [30, 24, false],
])('a move by %d and %d', (dx, dy, isSideways) => {
  expect(isHorizontalDominantSwipe(dx, dy)).toBe(isSideways);
});

// In the last row the speed points against the pull, so the page stays.
test.each([
  ['far to the left', { dx: -49, vx: 0 }, 2],
  ['far to the right', { dx: 49, vx: 0 }, 0],
  ['not far enough', { dx: -48, vx: -0.35 }, 1],
  ['a flick', { dx: -20, vx: -0.36 }, 2],
  ['pulled aside and pushed back', { dx: -200, vx: 0.5 }, 1],
])('from the middle page: %s', (_, swipe, page) => {
  expect(pageAfterSwipe(swipe, { index: 1, count: 3 })).toBe(page);
});

// 60 points are beyond the 48 needed.
test.each([
  ['right on the first page', 1, 0, 3, 'out'],
  ['left on the first page', -1, 0, 3, 1],
  ['left on the last page', -1, 2, 3, 'out'],
  ['right on the last page', 1, 2, 3, 1],
  ['left on the only page', -1, 0, 1, 'out'],
  ['right on the only page', 1, 0, 1, 'out'],
])('%s', (_, direction, index, count, page) => {
  expect(pageAfterSwipe({ dx: direction * 60, vx: 0 }, { index, count })).toBe(page);
});
