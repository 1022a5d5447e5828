/*
 * Presses a button through `useSending` and checks the status, the number of requests, what each
 * press was told and whether the error modal is open. The modal and the signed-in person live in
 * the app's real store, which all rows share.
 */
import { act, renderHook } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { signedInUserChanged } from '../store/actions';
import { setErrorModalVisible } from '../store/errorModalSlice';
import { fetchCurrentUserById } from '../store/profileSlice';
import { store } from '../store/store';
import { useSending } from './useSending';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// "done" has what each press was told, in the order of telling: only `true` clears a form.
test.each([
  ['a second press is ignored', 'press press ok', 'succeeded', 1, [false, true], false],
  ['a failure is seen', 'press refuse', 'failed', 1, [false], true],
  ['so is no answer', 'press wait', 'failed', 1, [false], true],
  ['an answer after the limit changes nothing', 'press wait ok', 'failed', 1, [false], true],
  ['nor does it end the next try', 'press wait press ok', 'loading', 2, [false], true],
  ['who has signed out is told nothing', 'anna press leave refuse', 'failed', 1, [false], false],
  ['a second try', 'press refuse close press ok', 'succeeded', 2, [false, true], false],
])('%s', async (_, script, status, requests, done, isErrorShown) => {
  const server = heldAnswers<void>();
  const { result } = renderHook(() => useSending());
  const told: boolean[] = [];
  // Answers go to requests in the order of sending. In "press wait press ok" the "ok" thus settles
  // the first request, which has run out of time, and the second stays loading.
  let answered = 0;
  const steps: Record<string, () => unknown> = {
    // An ignored press is told false at once, before the running one ends: hence false, then true
    // for two presses.
    press: () => act(async () => void result.current.send(server.ask).then((is) => told.push(is))),
    ok: () => server.answer(answered++),
    refuse: () => server.refuse(answered++),
    wait: () => act(() => jest.advanceTimersByTimeAsync(10_000)),
    close: () => store.dispatch(setErrorModalVisible(false)),
    // Sets the person by the action alone, without a request. The press then remembers "anna",
    // finds somebody else after "leave", and keeps the failure from the modal.
    anna: () =>
      store.dispatch({
        type: fetchCurrentUserById.fulfilled.type,
        payload: { userId: 'anna', profile: {} },
      }),
    leave: () => store.dispatch(signedInUserChanged(null)),
  };
  // Begins with "close", since the row before may have left the modal open.
  for (const step of `close ${script}`.split(' ')) await steps[step]?.();

  expect(result.current.status).toBe(status);
  expect(server.ask).toHaveBeenCalledTimes(requests);
  expect(told).toEqual(done);
  expect(store.getState().error.visible).toBe(isErrorShown);
});
