/*
 * Measures on a fake clock when the splash screen reports that the app is ready, with analytics
 * and sign-in that are quick, slow, failing or silent.
 */
import { act, render } from '@testing-library/react-native';

import { initializeAnalytics } from '#/analytics/track';
import { useAuth } from '#/features/accounts';

import { AppSplash } from './AppSplash';

jest.mock('#/analytics/track', () => ({ initializeAnalytics: jest.fn() }));
jest.mock('#/features/accounts', () => ({ useAuth: jest.fn() }));
jest.mock('#/i18n', () => ({ languageReady: async () => {} }));
jest.mock('#/ui/fonts', () => ({ fontsReady: async () => {} }));

const STEP = 50;

const after = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

// The sums: 300 + 2000 + 1500 = 3800; a failure skips the 2000, leaving the fade's 1500; silence
// costs 5000 + 2000 + 1500 = 8500; a late sign-in gives 5000 + 1500 = 6500, as the preparation is
// over by then.
test.each([
  ['analytics that start in 300 ms', () => after(300), 0, 3800],
  ['analytics that fail', () => Promise.reject(new Error('Off')), 0, 1500],
  ['analytics that never answer', () => new Promise<void>(() => {}), 0, 8500],
  ['a sign-in that takes 5 s', () => after(0), 5000, 6500],
])('%s', async (_, start, authMs, readyMs) => {
  jest.useFakeTimers();
  jest.mocked(initializeAnalytics).mockImplementation(start);
  const onAppReady = jest.fn();
  const draw = (isAuthLoading: boolean) => {
    jest.mocked(useAuth).mockReturnValue({ isAuthLoading } as never);
    return <AppSplash onAppReady={onAppReady} />;
  };
  const { rerender } = render(draw(true));
  let shown = 0;
  // In small steps, as React draws between them.
  for (; !onAppReady.mock.calls.length && shown < 10_000; shown += STEP) {
    if (shown === authMs) rerender(draw(false));
    await act(() => jest.advanceTimersByTimeAsync(STEP));
  }
  // Each step of drawing and timers may add a little, so three steps, 150 ms, are allowed either
  // way.
  expect(Math.abs(shown - readyMs)).toBeLessThanOrEqual(3 * STEP);
});
