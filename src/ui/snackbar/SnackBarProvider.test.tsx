import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { eventBus } from '#/app/events';

import { SnackBarProvider } from './SnackBarProvider';

jest.useFakeTimers();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const alert = (message: string, more = {}) =>
  act(() => eventBus.publish('SHOW_ALERT', { message, ...more }));

beforeEach(() => {
  render(<SnackBarProvider />);
});

test('a newer alert replaces the older one and gets its whole time', () => {
  alert('Copied');
  pass(2500);
  alert('Saved');
  expect(screen.queryByText(/Copied/)).toBeNull();
  pass(2900);
  expect(screen.getByText(/Saved/)).toBeVisible();
  // Slides out, and then catches no more touches.
  pass(600);
  expect(screen.queryByText(/Saved/)).toBeNull();
});

test('an alert stays for its duration, also after its action', () => {
  const onActionPress = jest.fn();
  alert('Deleted', { duration: 8000, actionText: 'Undo', onActionPress });
  pass(7900);
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(onActionPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Deleted/)).toBeVisible();

  act(() => eventBus.publish('HIDE_ALERT'));
  expect(screen.queryByText(/Deleted/)).toBeNull();
});
