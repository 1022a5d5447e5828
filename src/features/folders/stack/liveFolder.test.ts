/*
 * Plays short scripts against liveFolder on fake timers and compares what its state holds at the
 * end. Each word of a script is a named step or a number of milliseconds.
 */
import { subscribeToFolder } from '#/core/folders/folders';

import { liveFolder } from './liveFolder';

// The mock has to return a function, because `stop` calls whatever the subscription gave back.
jest.mock('#/core/folders/folders', () => ({ subscribeToFolder: jest.fn(() => () => {}) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Numbers are milliseconds that pass.
test.each([
  ['the wait lasts fifteen seconds', '14999', 'loading'],
  ['and no longer', '15000', 'FOLDER_LOAD_TIMEOUT'],
  ['a folder that has come is not late', 'snapshot 15000', 'Soups'],
  ['a refusal stays the reason', 'refusal 15000', 'permission-denied'],
  ['a late folder leaves the error', '15000 snapshot', 'Soups FOLDER_LOAD_TIMEOUT'],
  ['a retry has the whole time again', '10000 retry 14999', 'loading'],
  ['and forgets the error', '15000 retry snapshot', 'Soups'],
  ['a closed screen hears nothing', 'stop 15000', 'loading'],
])('%s', (_, script, outcome) => {
  const live = liveFolder('soups');
  // Looked up anew at each step: a retry subscribes again, and the snapshot must reach the newest
  // callbacks.
  const listener = () => jest.mocked(subscribeToFolder).mock.lastCall;
  const steps: Record<string, () => void> = {
    snapshot: () => listener()?.[1]({ uid: 'soups', name: 'Soups', owner_uid: 'anna' }),
    refusal: () => listener()?.[2](new Error('permission-denied')),
    retry: live.start,
    stop: live.stop,
  };
  live.start();
  for (const step of script.split(' ')) {
    // '10000 retry 14999' lets 24999 ms pass in all and still ends in loading, because the retry
    // clears the first timer and sets another.
    (steps[step] ?? (() => jest.advanceTimersByTime(Number(step))))();
  }
  const { isLoading, folder, error } = live.state.get();
  const seen = [isLoading && 'loading', folder?.name, error?.message];
  expect(seen.filter(Boolean).join(' ')).toBe(outcome);
});
