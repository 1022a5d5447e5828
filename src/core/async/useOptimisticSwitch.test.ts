/*
 * Plays scripts of taps, answers and waiting on `useOptimisticSwitch`, then compares what is
 * shown, which values were sent in what order, and how often a failure was told. Each script
 * starts with "soup" switched off.
 */
import { act, renderHook } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { useOptimisticSwitch } from './useOptimisticSwitch';

// Lets "wait" pass ten seconds at once.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Four taps want on, off, on, off. The first sends true; when that is confirmed, the switch is
// wanted off, so false follows and the two taps between are never sent.
test.each([
  ['a tap shows at once', 'tap', true, [true], 0],
  ['and stays, though the listener is behind', 'tap ok', true, [true], 0],
  ['one request at a time', 'tap tap', false, [true], 0],
  ['the last tap wins', 'tap tap tap tap ok ok', false, [true, false], 0],
  ['taps that cancel out send nothing more', 'tap tap tap ok', true, [true], 0],
  ['a refusal falls back', 'tap refuse', false, [true], 1],
  ['to what was confirmed last', 'tap tap ok refuse', true, [true, false], 1],
  ['a refusal of what is no longer wanted', 'tap tap refuse', false, [true], 0],
  ['no answer falls back', 'tap wait', false, [true], 1],
  ['the server speaks by itself', 'heardOn', true, [], 0],
  ['but not over a tap on its way', 'tap tap heardOn', false, [true], 0],
  ['another thing has its own state', 'tap other ok', false, [true], 0],
])('%s', async (_, script, isOn, sent, failures) => {
  const server = heldAnswers<void>();
  const onFailure = jest.fn();
  const { result, rerender } = renderHook(
    ([id, confirmed]: [string, boolean]) =>
      useOptimisticSwitch(id, confirmed, { send: server.ask, onFailure }),
    { initialProps: ['soup', false] },
  );
  // Shared by "ok" and "refuse", so that answers go to the requests in the order of sending.
  let answered = 0;
  const steps: Record<string, () => unknown> = {
    tap: () => act(() => void result.current.toggle()),
    ok: () => server.answer(answered++),
    refuse: () => server.refuse(answered++),
    wait: () => act(() => jest.advanceTimersByTimeAsync(10_000)),
    heardOn: () => rerender(['soup', true]),
    other: () => rerender(['cake', false]),
  };
  for (const step of script.split(' ')) await steps[step]?.();

  expect(result.current.isOn).toBe(isOn);
  // Each request has the wanted value as its one argument, so flattening the calls gives the
  // values sent.
  expect(server.ask.mock.calls.flat()).toEqual(sent);
  expect(onFailure).toHaveBeenCalledTimes(failures);
});
