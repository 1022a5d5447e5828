/*
 * Plays short scripts against useFolderShareInvite and compares what is left at the end with one
 * line of text. Each script is a row of words: some answer the oldest unanswered request, some
 * change the folder or press a button, and a bare number moves the fake clock. The folder lives in
 * a plain variable, so the hook is rendered again after a step to see it. The expected text joins
 * the UI state, the open sheet, the truthy results of dismissals and the number of calls to
 * retrySubscription.
 */
import { act, renderHook } from '@testing-library/react-native';

import { httpApi } from '#/core/http/httpApi';
import { closeAllSheets } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { heldAnswers } from '#/testing/answers';

import { INVITE_SHEET } from './folderInvitation';
import { useFolderShareInvite } from './useFolderShareInvite';

beforeEach(() => jest.useFakeTimers());
// The store is the app's own and outlives a case, so a sheet left open would show up as "sheet" in
// the next outcome.
afterEach(() => {
  jest.useRealTimers();
  store.dispatch(closeAllSheets());
});

/**
 * Keyed by the step that delivers the answer. The same word can answer a read or an accept:
 * "expired" ends the first request in one case and the accept in another.
 */
const ANSWERS: Record<string, object> = {
  invited: { ok: true, invite: { folderName: 'Soups' } },
  member: { ok: true, invite: { alreadyCollaborator: true } },
  // Without the words that an English text would have.
  used: { ok: false, code: 409, error_code: 'already_processed', message: 'Nein' },
  expired: { ok: false, code: 410, error_code: 'expired' },
  joined: { ok: true, success: true },
};

// The outcome: the state, whether the sheet is open, what dismissals answered, retries of the folder.
test.each([
  ['the usual way', 'invited accept joined loaded', 'Completed 1'],
  ['a member gets no sheet', 'member loaded', 'Completed 0'],
  ['and hears of a folder that fails', 'member broken', 'Completed 0'],
  ['a public folder waits for the answer', 'loaded invited accept', 'Processing sheet 0'],
  ['a refused accept offers it again', 'invited accept expired', 'ShowingSheet sheet 0'],
  ['declining leaves, once', 'invited dismiss dismiss', 'ShowingSheet navigate_away 0'],
  ['a bad link leaves', 'denied expired dismiss', 'Error navigate_away 0'],
  ['a used link stays, once', 'used dismiss dismiss', 'Fetching retry_subscription 1'],
  ['unless the folder is refused', 'denied used dismiss', 'Error navigate_away 0'],
  [
    "the flow's own closing is no dismissal",
    'invited accept joined dismiss denied 1500',
    'Processing 2',
  ],
  ['each retry waits longer', 'invited accept joined denied 1500 denied 2999', 'Processing 2'],
  ['other failures are not retried', 'invited accept joined broken 9000', 'Processing 1'],
  [
    'three retries, then the time limit',
    'invited accept joined denied 1500 denied 3000 denied 4500 denied 11000',
    'Error sheet 4',
  ],
  [
    'after which the screen takes over',
    'invited accept joined 20000 dismiss denied',
    'Completed retry_subscription 2',
  ],
  ['a late success still counts', 'invited accept 20000 joined loaded 20000', 'Completed 1'],
  [
    'but starts no listener for a closed screen',
    'invited accept dismiss leave joined',
    'Processing navigate_away 0',
  ],
  ['a link opened again is read again', 'member loaded again invited', 'ShowingSheet sheet 0'],
  ['and the earlier answer is dropped', 'again expired', 'Fetching 0'],
])('%s', async (_, script, outcome) => {
  const server = heldAnswers<object>();
  jest.spyOn(httpApi, 'post').mockImplementation(server.ask as never);
  // Spread into the hook's arguments at each render. The wait cases add up through it: 1500 + 3000
  // + 4500 + 11000 is 20000 ms, the same span after which the time limit strikes in the case that
  // follows.
  let folder = { folderLoaded: false, folderError: null as Error | null, deeplinkTimestamp: 1 };
  // Acts like a fresh subscription, neither loaded nor failed, so a later "denied" counts as a new
  // refusal. The first call comes from joining, which is why three retries end in a count of 4.
  const retrySubscription = jest.fn(() => {
    folder = { ...folder, folderLoaded: false, folderError: null };
  });
  const { result, rerender, unmount } = renderHook(() =>
    useFolderShareInvite({
      folderId: 'soups',
      shareInviteToken: 'token',
      retrySubscription,
      ...folder,
    }),
  );
  const dismissals: unknown[] = [];
  let answered = 0;
  let isMounted = true;
  const steps: Record<string, () => unknown> = {
    // The result is dropped, because the answer to the accept comes only with a later step and act
    // must not wait for it.
    accept: () => void result.current.handleAccept(),
    // The sheet closes before the hook hears of it. A dismissal that has nothing to answer leaves
    // a falsy entry, which the outcome drops, so "dismiss dismiss" can show a single
    // navigate_away.
    dismiss() {
      store.dispatch(closeAllSheets());
      dismissals.push(result.current.handleDismiss());
    },
    loaded: () => Object.assign(folder, { folderLoaded: true }),
    denied: () => Object.assign(folder, { folderError: new Error('permission-denied') }),
    broken: () => Object.assign(folder, { folderError: new Error('FOLDER_LOAD_TIMEOUT') }),
    // A new timestamp makes a new source for usePerSource, and with it a second request. In "again
    // expired" the answer still goes to request 0, the abandoned one, so the state stays Fetching.
    again: () => folder.deeplinkTimestamp++,
    // From here on rerender is skipped, and result.current keeps the value of the last render.
    leave() {
      isMounted = false;
      unmount();
    },
  };
  for (const step of script.split(' ')) {
    const answer = ANSWERS[step];
    // Requests are answered in the order they were sent, so a script must cause a request before
    // it names its answer.
    if (answer) await server.answer(answered++, answer);
    else await act(async () => (steps[step] ?? (() => jest.advanceTimersByTime(Number(step))))());
    if (isMounted) rerender(undefined);
  }
  const sheet = store.getState().bottomSheetVisibility.visibility[INVITE_SHEET] && 'sheet';
  const seen = [result.current.uiState, sheet, ...dismissals].filter(Boolean);
  expect([...seen, retrySubscription.mock.calls.length].join(' ')).toBe(outcome);
});
