/*
 * Runs `followUpdates` under fake timers, with the update service, link, app state and navigation
 * mocked. One test has an update turn up before navigation is ready and expects an immediate
 * restart; the other has it turn up at a later check and plays the app's state changes by hand.
 */
import { storePendingDeepLink } from '#/features/accounts';
import { onAppState } from '#/platform/device/appState';
import { isUpdateAvailable, restartWithUpdate } from '#/platform/services/updates';

import { navigationRef } from '../navigationRef';
import { followUpdates } from './updates';

jest.mock('#/features/accounts', () => ({ storePendingDeepLink: jest.fn() }));
jest.mock('#/platform/device/appState', () => ({ onAppState: jest.fn(() => () => {}) }));
jest.mock('#/platform/device/links', () => ({ launchUrl: async () => 'tavorecipes://settings' }));
jest.mock('#/platform/services/updates', () => ({
  isUpdateAvailable: jest.fn(),
  fetchUpdate: async () => {},
  restartWithUpdate: jest.fn(),
}));
jest.mock('../navigationRef', () => ({ navigationRef: { isReady: jest.fn() } }));

beforeEach(() => {
  // Clears the recorded calls but not the mocked results, so each test sets its own.
  jest.clearAllMocks();
  jest.useFakeTimers();
});
// Neither test calls the stop function, so the repeating check is ended here.
afterEach(() => jest.clearAllTimers());

test('an update found behind the splash restarts the app at once and keeps its link', async () => {
  jest.mocked(isUpdateAvailable).mockResolvedValue(true);
  jest.mocked(navigationRef.isReady).mockReturnValue(false);
  followUpdates();
  // Moves the clock by nothing, but lets the awaited steps run.
  await jest.advanceTimersByTimeAsync(0);
  expect(storePendingDeepLink).toHaveBeenCalledWith('tavorecipes://settings');
  expect(restartWithUpdate).toHaveBeenCalledTimes(1);
});

test('an update found later waits until the person leaves the app', async () => {
  // The first check fails; the one after 900,000 ms finds the update.
  jest.mocked(isUpdateAvailable).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(isUpdateAvailable).mockResolvedValue(true);
  jest.mocked(navigationRef.isReady).mockReturnValue(true);
  followUpdates();
  await jest.advanceTimersByTimeAsync(900_000);
  const changeState = jest.mocked(onAppState).mock.lastCall?.[0];

  changeState?.('inactive');
  await jest.advanceTimersByTimeAsync(0);
  expect(restartWithUpdate).not.toHaveBeenCalled();
  changeState?.('background');
  await jest.advanceTimersByTimeAsync(0);
  expect(restartWithUpdate).toHaveBeenCalledTimes(1);
});
