import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LeaveQuestion } from './LeaveQuestion';
import { ModalLayer } from './ModalLayer';
import { useStandingWindow, useWindowTurn } from './windowTurn';

jest.useFakeTimers();

const guard = { leave: jest.fn(), stay: jest.fn() };
const open = (isOverlayShown: boolean, isAsking: boolean) => (
  <>
    <ModalLayer isVisible={isOverlayShown}>
      <Text>Importing</Text>
    </ModalLayer>
    <LeaveQuestion guard={{ ...guard, isAsking }} title="Leave?" leave="Yes" stay="No" />
  </>
);
const isAsked = () => screen.queryByText('Leave?') !== null;

test('a form asks once nothing else covers it, and keeps asking then', () => {
  render(open(true, false));
  fireEvent(screen.getByText('Importing'), 'show');
  screen.rerender(open(true, true));
  expect(isAsked()).toBe(false);

  // The other window is still on its way out.
  screen.rerender(open(false, true));
  expect(isAsked()).toBe(false);
  act(() => jest.advanceTimersByTime(500));
  expect(isAsked()).toBe(true);
  fireEvent(screen.getByText('Leave?'), 'show');
  expect(isAsked()).toBe(true);

  // The next way out may follow at once.
  screen.rerender(open(false, false));
  expect(isAsked()).toBe(false);
  screen.rerender(open(false, true));
  act(() => jest.runAllTimers());
  expect(isAsked()).toBe(true);
});

test('a window that the phone never shows, as on a covered screen, keeps no question back', () => {
  render(open(true, true));
  expect(isAsked()).toBe(true);
});

test('a window that closes before the phone says that it has shown is gone', () => {
  const { result, rerender } = renderHook(useStandingWindow, { initialProps: true });
  rerender(false);
  result.current();
  expect(renderHook(() => useWindowTurn(true)).result.current).toBe(true);
});
