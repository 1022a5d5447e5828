/*
 * Pins when a released knob counts as done. Distance and speed each suffice: 50 of 100 flung back
 * fails because 0.5 is below 0.78, while 900 completes even where there is no travel.
 */
import { isPastHalfOf, isSlideComplete } from './slide';

test.each([
  ['let go slowly at 77 %', 77, 100, 0, false],
  ['let go slowly at 78 %', 78, 100, 0, true],
  ['flung from the start', 0, 100, 900, true],
  ['flung back from there', 50, 100, -2000, false],
  ['on a window too narrow to slide', 0, 0, 100, false],
  ['flung on such a window', 0, -4, 900, true],
])('%s', (_, offset, travel, velocity, isComplete) => {
  expect(isSlideComplete(offset, travel, velocity)).toBe(isComplete);
});

test('exactly half is not past half', () => {
  expect([50, 51].map((offset) => isPastHalfOf(offset, 100))).toEqual([false, true]);
});
