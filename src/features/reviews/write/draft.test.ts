/*
 * Checks the draft's rules in tables: which entries count as a change to a review, and when a step
 * lets the person go on. The ordinals are tested along with them.
 */
import type { Review, ReviewDraft } from '#/core/reviews/records';

import { changesOf, draftOf, mayGoOn } from './draft';
import { getEnglishOrdinal } from './englishOrdinal';

const stored: Review = {
  uid: 'r',
  recipe_id: 'soup',
  stars: 4,
  text: 'Good',
  photo_url: 'https://photos.example/1',
};
const file = 'file:///new.jpg';

// Each row names only the results it is about, as `toMatchObject` ignores the rest.
test.each<[string, Review | undefined, Partial<ReviewDraft>, object]>([
  ['nothing', stored, {}, { any: false, hasNewPhoto: false }],
  ['blanks around the text', stored, { text: ' Good ' }, { any: false }],
  ['half a star', stored, { stars: 4.5 }, { any: true, photo: false }],
  ['a photo taken away', stored, { photoUri: undefined }, { photo: true, hasNewPhoto: false }],
  ['another photo', stored, { photoUri: file }, { photo: true, hasNewPhoto: true }],
  ['the photo of a new review', undefined, { photoUri: file }, { hasNewPhoto: true }],
])('%s counts as it should', (_, review, entered, expected) => {
  // An undefined `photoUri` in a row overwrites the stored one in this spread, and so stands for a
  // photo taken away.
  expect(changesOf({ ...draftOf(review), ...entered }, review)).toMatchObject(expected);
});

// The limit counts the text as typed, blanks included: 280 pass and 281 don't.
test.each<[number, Partial<ReviewDraft>, boolean]>([
  [0, { stars: 0 }, false],
  [0, { stars: 1 }, true],
  [1, {}, true],
  [2, { text: '' }, true],
  [2, { text: ' '.repeat(280) }, true],
  [2, { text: ' '.repeat(281) }, false],
])('step %d with %j lets one on: %s', (step, entered, isAllowed) => {
  expect(mayGoOn({ stars: 0, text: '', ...entered }, step)).toBe(isAllowed);
});

test('ordinals', () => {
  // 111 ends in 11 and takes "th", while 21 and 102 follow their last digit.
  const counts = [1, 2, 3, 4, 11, 12, 13, 21, 102, 111];
  expect(counts.map(getEnglishOrdinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 102nd 111th',
  );
});
