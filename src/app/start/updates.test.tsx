/*
 * Tests `followUpdates` with the app state module, event bus and sheets left unmocked, while
 * updates, links, unsent writes and the current route are mocked. Two tests cover a start before
 * navigation is ready. The table then goes through things that keep a person busy: each has to
 * hold back the restart at a first departure and let it happen at a second, once it is over.
 */
import { act, cleanup, render, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { untilWritesAreSent } from '#/core/backend/documents';
import { storePendingDeepLink } from '#/features/accounts';
import { asErrand } from '#/platform/device/appState';
import { isUpdateAvailable, restartWithUpdate } from '#/platform/services/updates';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { usePresentation } from '#/ui/sheets/usePresentation';

import { eventBus } from '../events';
import { getCurrentRouteName, navigationRef } from '../navigationRef';
import { followUpdates } from './updates';

jest.mock('#/core/backend/documents', () => ({ untilWritesAreSent: jest.fn() }));
jest.mock('#/features/accounts', () => ({ storePendingDeepLink: jest.fn() }));
jest.mock('#/platform/device/links', () => ({ launchUrl: async () => 'tavorecipes://settings' }));
jest.mock('#/platform/services/updates', () => ({
  isUpdateAvailable: jest.fn(),
  fetchUpdate: async () => {},
  restartWithUpdate: jest.fn(),
}));
jest.mock('../navigationRef', () => ({
  getCurrentRouteName: jest.fn(),
  navigationRef: { isReady: jest.fn() },
}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.clearAllTimers());

test('an update found behind the splash restarts the app at once and keeps its link', async () => {
  jest.mocked(isUpdateAvailable).mockResolvedValue(true);
  jest.mocked(navigationRef.isReady).mockReturnValue(false);
  const stop = followUpdates();
  await jest.advanceTimersByTimeAsync(0);
  expect(storePendingDeepLink).toHaveBeenCalledWith('tavorecipes://settings');
  expect(restartWithUpdate).toHaveBeenCalledTimes(1);
  stop();
});

test('what was shared into the app is not lost to an update found behind the splash', async () => {
  jest.mocked(isUpdateAvailable).mockResolvedValue(true);
  jest.mocked(navigationRef.isReady).mockReturnValue(false);
  // The check runs at 0 ms, while this errand lasts until 1000 ms. No restart may follow when it
  // ends either, since a fetched update is not looked for again.
  void asErrand(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  const stop = followUpdates();
  await jest.advanceTimersByTimeAsync(1000);
  expect(restartWithUpdate).not.toHaveBeenCalled();
  stop();
});

const showing = (route: string) => jest.mocked(getCurrentRouteName).mockReturnValue(route);

// Each row begins one hindrance. The unsent write is a promise that never settles, given out once,
// so the second departure no longer waits for it.
test.each<[string, () => unknown]>([
  ['the screen for a mailed code', () => showing('PasswordlessVerifyCode')],
  [
    'an open sheet',
    () =>
      renderHook(() => usePresentation({ current: null }, { isVisible: true, closesAtOnce: true })),
  ],
  ['an import on its way', () => eventBus.publishEventRecipeImportLoadingScreenShown()],
  ['the photo picker', () => asErrand(() => new Promise((resolve) => setTimeout(resolve, 1000)))],
  ['a photo that is being shared', () => render(<ModalLayer>{null}</ModalLayer>)],
  [
    'an unsent write',
    () => jest.mocked(untilWritesAreSent).mockReturnValueOnce(new Promise(() => {})),
  ],
])(
  'an update found later waits for %s, until the person leaves a resting tab',
  async (_, begin) => {
    // The failed first check puts the find off to 900,000 ms, when navigation is ready and a
    // restart has to wait for a departure.
    jest
      .mocked(isUpdateAvailable)
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue(true);
    jest.mocked(navigationRef.isReady).mockReturnValue(true);
    showing('Home');
    const stop = followUpdates();
    // The handler is the second argument; it is taken before `begin` can render anything that
    // might listen too.
    const hear = jest.mocked(AppState.addEventListener).mock.lastCall?.[1];
    await jest.advanceTimersByTimeAsync(900_000);
    async function leave() {
      // Set along with the event, because the state is asked for again once the writes are sent.
      AppState.currentState = 'background';
      hear?.('background');
      // These 1000 ms also end the photo picker's errand, so it blocks the first departure and not
      // the second.
      await jest.advanceTimersByTimeAsync(1000);
    }

    begin();
    await leave();
    expect(restartWithUpdate).not.toHaveBeenCalled();

    // Ends whichever hindrance the row began: unmounting closes the sheet and the modal layer, the
    // other two lines reset route and import.
    await act(async () => cleanup());
    showing('Home');
    eventBus.publishEventRecipeImportLoadingScreenHidden();
    await leave();
    expect(restartWithUpdate).toHaveBeenCalledTimes(1);
    expect(storePendingDeepLink).not.toHaveBeenCalled();
    stop();
  },
);
