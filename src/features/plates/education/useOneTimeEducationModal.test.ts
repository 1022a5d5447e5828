/*
 * Drives the hook on fake timers through changes of its options, and checks when the modal becomes
 * visible and in which order the callbacks run.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useOneTimeEducationModal } from './useOneTimeEducationModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The options with which the modal is due; each case spoils one of them.
 */
const due = { isEnabled: true, isHidden: false, arePreferencesLoading: false, isFocused: true };
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * Both callbacks write to one list, so a test can check their order as well as their number.
 */
function open(changes: Partial<typeof due> = {}) {
  const calls: string[] = [];
  const hook = renderHook(
    (now: typeof due) =>
      useOneTimeEducationModal({
        ...now,
        onShow: () => calls.push('shown'),
        onPersist: () => calls.push('stored'),
      }),
    { initialProps: { ...due, ...changes } },
  );
  return { calls, ...hook };
}

// The 5000 ms spent behind the obstacle must not count: after it goes, 499 ms is still too early
// and 500 is enough.
test.each([
  ['not wanted', { isEnabled: false }],
  ['seen before', { isHidden: true }],
  ['not known yet whether it was seen', { arePreferencesLoading: true }],
  ['another screen is in front', { isFocused: false }],
])('stays away while %s, and shows half a second after', (_, obstacle) => {
  const { result, rerender } = open(obstacle);
  wait(5000);
  expect(result.current.isVisible).toBe(false);
  rerender(due);
  wait(499);
  expect(result.current.isVisible).toBe(false);
  wait(1);
  expect(result.current.isVisible).toBe(true);
});

// 300 ms before leaving and 300 after make 600, yet nothing shows, since losing focus clears the
// timer. Another 200 completes the new 500.
test('leaving the screen starts the wait anew', () => {
  const { result, rerender } = open();
  wait(300);
  rerender({ ...due, isFocused: false });
  rerender(due);
  wait(300);
  expect(result.current.isVisible).toBe(false);
  wait(200);
  expect(result.current.isVisible).toBe(true);
});

test('shows once, and is stored as seen after its button has done its work', () => {
  const { result, rerender, calls } = open();
  wait(500);
  act(() => result.current.handleCta(() => calls.push('acted')));
  rerender({ ...due, isFocused: false });
  rerender(due);
  wait(5000);
  expect(result.current.isVisible).toBe(false);
  expect(calls).toEqual(['shown', 'acted', 'stored']);
});
