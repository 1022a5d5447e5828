import { dropSecondTap, dropsTap } from './doubleTap';

let now = 0;
const tap = (pauseMs: number, x = 200, y = 400) => {
  now += pauseMs;
  return dropsTap({ time: now, x, y });
};

test.each([
  ['the second tap of a double tap goes nowhere', 150, 203, true],
  ['a tap on something else counts', 150, 260, false],
  ['a tap after a look at the page counts', 450, 200, false],
])('%s, after one has closed what lay over the page', (_, pauseMs, x, isDropped) => {
  expect(tap(1000)).toBe(false);
  dropSecondTap();
  expect(tap(pauseMs, x)).toBe(isDropped);
});

test('quick taps on one control all count, also after something has closed long ago', () => {
  dropSecondTap();
  expect([tap(1000), tap(100), tap(100)]).toEqual([false, false, false]);
});

test('whoever goes on tapping gets through', () => {
  expect(tap(1000)).toBe(false);
  dropSecondTap();
  expect([tap(150), tap(150), tap(150), tap(150)]).toEqual([true, true, false, false]);
});
