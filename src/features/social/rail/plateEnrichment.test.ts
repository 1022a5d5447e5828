/*
 * Checks the two pure steps of completing plates: which plates around the open one get read, and
 * how a read is merged with what is already shown.
 */
import type { UserPlate } from '#/core/plates/plates';

import { type EnrichedPlates, platesToEnrich, withEnriched } from './plateEnrichment';

const plate = (uid: string, like_count?: number) =>
  ({ uid, user_id: 'ben', recipe_id: 'soup', like_count }) as UserPlate;
const items = ['a', 'b', 'c', 'd'].map((uid) => ({
  plate: plate(uid),
  plateOwnerId: 'ben',
  plateOwnerDisplayName: 'ben',
  plateOwnerProfilePhoto: null,
  isLikedInitial: false,
}));

// Index 0 has no left neighbour, and index 3 of four has no right one.
test.each([
  [0, 'a b'],
  [2, 'b c d'],
  [3, 'c d'],
])('around plate %i', (index, around) => {
  const found = platesToEnrich(items, index, () => false);
  expect(found.map(({ item }) => item.plate.uid).join(' ')).toBe(around);
  // Marking the last plate of the window as known, ben_b for index 0, must take exactly that one
  // out.
  expect(platesToEnrich(items, index, (key) => key === `ben_${around.at(-1)}`)).toHaveLength(
    found.length - 1,
  );
});

// Columns: name, count shown, count read, curated or not, count expected.
test.each([
  ['a first read', undefined, 4, false, 4],
  ['a late read leaves the person’s own like', 5, 4, false, 5],
  ['others have liked it meanwhile', 5, 7, false, 7],
  ['a curated plate takes what it brings', 5, 4, true, 4],
])('%s', (_, shown, read, isCurated, likes) => {
  const before: EnrichedPlates = shown === undefined ? {} : { ben_a: plate('a', shown) };
  expect(withEnriched(before, 'ben_a', plate('a', read), isCurated).ben_a?.like_count).toBe(likes);
});
