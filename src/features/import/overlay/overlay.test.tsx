/*
 * Plays imports through the event bus against the rendered loading screen and checks when it goes
 * away. Time is faked, so each wait moves the animation, the fade and the watchdog together.
 */
import { act, render, screen } from '@testing-library/react-native';

import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';

import { RecipeIngredientScanLoadingScreen } from './RecipeIngredientScanLoadingScreen';

jest.mock('#/analytics/track', () => ({ trackEvent: jest.fn() }));

const show = () => act(() => eventBus.publishEventRecipeImportLoadingScreenShown());
const release = () => act(() => eventBus.publishEventRecipeImportLoadingScreenDismissed());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = () => screen.queryByText('Don’t want to wait?') !== null;
const hidden = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<RecipeIngredientScanLoadingScreen />);
});
afterEach(() => jest.useRealTimers());
// Subscribed once for the whole file; clearing the mocks before each test sets its count back to
// zero.
eventBus.subscribeToEventRecipeImportLoadingScreenHidden(hidden);

test('it stays until every import is handed over and its animation has ended', () => {
  show();
  show();
  // One of two imports is still pending, so even the finished animation must not close the screen.
  release();
  wait(3000);
  expect(isShown()).toBe(true);
  release();
  wait(300);
  expect(isShown()).toBe(true);
  wait(200);
  expect(isShown()).toBe(false);
  expect(hidden).toHaveBeenCalledTimes(1);

  show();
  release();
  // Here the import is done at once and only the animation holds the screen.
  wait(1900);
  expect(isShown()).toBe(true);
  wait(700);
  expect(isShown()).toBe(false);
});

test('an import that starts while it fades away keeps it', () => {
  show();
  release();
  wait(2200);
  show();
  wait(2500);
  expect(isShown()).toBe(true);
  expect(hidden).not.toHaveBeenCalled();
});

test('it gives up on an import without end, whose late answer then changes nothing', () => {
  show();
  wait(9900);
  expect(isShown()).toBe(true);
  // This crosses the limit of 10000 ms and leaves room for one more poll of 250 ms.
  wait(350);
  expect(isShown()).toBe(false);
  expect(trackEvent).toHaveBeenCalledWith('import_loading_overlay_recovered', {
    reason: 'timeout',
  });
  // The count is already zero and stays there, so the next import starts a run of its own.
  release();
  show();
  wait(1000);
  expect(isShown()).toBe(true);
});

test('a failure closes it at once', () => {
  show();
  act(() => eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true }));
  expect(isShown()).toBe(false);
  expect(hidden).toHaveBeenCalledTimes(1);
  expect(trackEvent).not.toHaveBeenCalled();
});
