/*
 * Checks in two tables how inKitchenOrder sorts and pins recipes, and which running import
 * importQueue names as active.
 */
import { importQueue, inKitchenOrder, type KitchenListItem } from './kitchenOrder';

/**
 * Without a day the item has no created_at. The day must be a single digit, as the text puts a 0
 * before it.
 */
const at = (uid: string, day?: number, more: Partial<KitchenListItem> = {}): KitchenListItem => ({
  uid,
  created_at: day ? `2026-05-0${day}T10:00:00.000Z` : undefined,
  ...more,
});

test.each([
  ['newest first, undated ones last', [at('a'), at('b', 1), at('c', 2)], undefined, 'cba'],
  [
    'by entry where the times are the same',
    [at('a', 1, { kitchenEntryUid: 'z' }), at('b', 1, { kitchenEntryUid: 'y' })],
    undefined,
    'ba',
  ],
  ['the pinned one before newer ones', [at('a', 1), at('b', 2), at('c', 3)], 'a', 'acb'],
  ['a pin that matches nothing', [at('a', 1), at('b', 2)], 'gone', 'ba'],
])('the kitchen shows %s', (_, recipes, pinned, expected) => {
  // Each uid is one letter, so a word like 'acb' spreads into the expected order.
  expect(inKitchenOrder(recipes, pinned).map(({ uid }) => uid)).toEqual([...expected]);
});

const running = (uid: string, day: number, queue_position?: number) =>
  at(uid, day, { processing_status: 'processing', queue_position });

// toEqual takes an undefined activeUid for a missing one, so { length: 1 } also says that a lone
// import isn't named. In the second case 'c' has no place, counts as Infinity and comes after 'b'
// with 1 and 'a' with 2.
test.each([
  ['one alone waits for nobody', [running('a', 1, 5), at('b', 2)], { length: 1 }],
  [
    'the lowest place goes first',
    [running('a', 1, 2), running('b', 2, 1), running('c', 1)],
    { length: 3, activeUid: 'b' },
  ],
  [
    'without places the oldest goes first',
    [running('a', 2), running('b', 1)],
    { length: 2, activeUid: 'b' },
  ],
])('imports: %s', (_, recipes, expected) => {
  expect(importQueue(recipes)).toEqual(expected);
});
