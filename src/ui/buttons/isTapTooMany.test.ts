import type { GestureResponderEvent } from 'react-native';

import { isTapTooMany } from './isTapTooMany';

const tap = (pageX: number, pageY: number) =>
  isTapTooMany({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);

test('a second tap is left out where the first one has taken a row away, and nowhere else', () => {
  jest.useFakeTimers();
  expect(tap(40, 300)).toBe(false);
  jest.advanceTimersByTime(600);
  expect(tap(42, 305)).toBe(true);
  expect(tap(40, 360)).toBe(false);
  jest.advanceTimersByTime(800);
  expect(tap(40, 360)).toBe(false);
  // By keys, with which the focus has moved on.
  expect([tap(0, 0), tap(0, 0)]).toEqual([false, false]);
});
