/*
 * Checks how `withLivePage` joins a new live page to older pages that are already loaded, through
 * an arrival, a deletion and a page that moves back up.
 */
import type { UserNotification } from '#/features/accounts';

import { emptyInbox, withLivePage } from './inbox';

// Whatever imports the sign-in service gets an empty object, so its native code is not needed
// here.
jest.mock('#/platform/services/googleSignIn', () => ({}));

/**
 * Days past 31 roll over into the next month, so day 40 becomes 9 February and the order still
 * holds.
 */
const note = (day: number): UserNotification => ({
  uid: `day ${day}`,
  type: 'text',
  message: '',
  created_at: new Date(2026, 0, day).toISOString(),
});
/** From the newest day to the oldest. */
const days = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, index) => note(from - index));

test('while older pages are there, nothing is repeated and nothing falls between them', () => {
  const first = withLivePage(emptyInbox('anna'), days(40, 21), null);
  expect(first).toMatchObject({ hasMore: true, loading: false });

  const older = { ...first, older: days(20, 11), hasMore: false };
  // Day 40 is taken out, which leaves day 41 and days 39 to 21: exactly 20 again, a full page.
  const [, deleted, ...rest] = days(41, 21);
  const next = withLivePage(older, [note(41), ...rest].slice(0, 20), null);
  expect(deleted?.uid).toBe('day 40');
  expect(next.newest).toHaveLength(20);
  expect([...next.newest, ...next.older]).toEqual([note(41), ...days(39, 11)]);

  const pushed = withLivePage(next, days(43, 24), null);
  expect([...pushed.newest, ...pushed.older]).toEqual(days(43, 11));
  expect(pushed.hasMore).toBe(false);

  // Day 43 is gone and day 23 has moved up into the live page, so it must leave the older ones.
  const movedUp = withLivePage(pushed, days(42, 23), null);
  expect([...movedUp.newest, ...movedUp.older]).toEqual(days(42, 11));
});
