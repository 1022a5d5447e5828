/*
 * Saves reviews against a test backend and reads back what it holds. A review is first written
 * without being sent, then something happens to the stored one, and then it goes out in one of two
 * ways: `press` saves it as Done does, `startAgain` as the next start of the app does. The two
 * settle conflicts differently, which the tables set side by side.
 */
import { eraseDevice, openDevice } from '#/core/backend/offline';
import { fetchUserReviewForRecipe } from '#/core/reviews/reading';
import type { ReviewDraft } from '#/core/reviews/records';
import { deleteReview, updateReview } from '#/core/reviews/writing';
import { setItem } from '#/platform/device/largeValues';
import { startWithPeople } from '#/testing/people';

import { draftOf } from './draft';
import { type SentReview, saveWhileKept, sendKeptReviews } from './saveReview';

// The real function runs inside a mock, so one test can delay a single call while the others read
// as usual.
jest.mock('#/core/reviews/reading', () => {
  const actual = jest.requireActual('#/core/reviews/reading');
  return { ...actual, fetchUserReviewForRecipe: jest.fn(actual.fetchUserReviewForRecipe) };
});
jest.mock('#/analytics/track', () => ({ trackEvent: () => {} }));
jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));
// The browser's way to read and post files works here.
jest.mock('#/platform/media/files', () => jest.requireActual('#/platform/media/files.web'));

const photoUri = 'data:image/png;base64,aGk=';
let world: Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let recipeId = '';
/**
 * Counts on through all tests, so no review gets a key under which an earlier one has arrived.
 */
let keys = 0;

beforeAll(async () => {
  world = await startWithPeople('anna', 'ben');
});
afterAll(() => world.backend.close());
// A new recipe for each test keeps the reviews of earlier tests out of its way.
beforeEach(async () => {
  recipeId = world.backend.services.store.add('recipes', { name: 'Soup', visibility: 'public' });
  await world.signIn('anna');
  await openDevice(world.uidOf('anna'));
});
afterEach(eraseDevice);

const read = async () =>
  (await fetchUserReviewForRecipe(world.uidOf('anna'), recipeId)) ?? undefined;
const press = (review: SentReview) => saveWhileKept(review, () => {});
async function startAgain(review: SentReview) {
  // Puts the review where unsent work waits on the device, as if the app had been closed while
  // saving it.
  const key = `unsent_work/${world.uidOf('anna')}/reviews/${++keys}`;
  await setItem(key, JSON.stringify(review));
  await sendKeptReviews();
}

/**
 * Starts from the review as stored at this moment and sends nothing. Whatever a test does
 * afterwards is news to this draft.
 */
async function write(changes: Partial<ReviewDraft>): Promise<SentReview> {
  const existingReview = await read();
  const draft = { ...draftOf(existingReview), ...changes };
  const review = { recipeId, existingReview, draft, attachToPlate: false, copies: {} };
  return { key: `review-${++keys}`, userId: world.uidOf('anna'), ...review };
}
const rate = async (changes: Partial<ReviewDraft>) => press(await write(changes));
const change = async (...[changes]: [Parameters<typeof updateReview>[1]]) =>
  updateReview((await read())?.uid ?? '', changes);
const remove = async () => deleteReview((await read())?.uid ?? '');

const mine = { stars: 2, text: 'Too salty', photoUri };

// After the name come what happens between writing and the new start, the review expected in the
// end, and whether it has a photo.
test.each<[string, (review: SentReview) => Promise<unknown>, object | undefined, boolean]>([
  ['nothing', async () => {}, { stars: 2, text: 'Too salty' }, true],
  ['a lost answer', press, { stars: 2, text: 'Too salty' }, true],
  [
    'a lost answer, and other words',
    async (review) => {
      // The first try arrives without its photo. At the next start its key is known, so the newer
      // words stay and only the photo is still added.
      await press({ ...review, draft: { ...review.draft, photoUri: undefined } });
      await change({ text: 'Better cold' });
    },
    { stars: 2, text: 'Better cold' },
    true,
  ],
  [
    'a lost answer, and the end of its photo',
    async (review) => {
      await press(review);
      await change({ removePhoto: true });
    },
    { text: 'Too salty' },
    false,
  ],
  [
    'a lost answer, and its end',
    async (review) => {
      // The key has arrived but the review is gone, so it was deleted since, and the next start
      // doesn't write it again.
      await press(review);
      await remove();
    },
    undefined,
    false,
  ],
  ['one from another phone', () => rate({ stars: 5 }), { stars: 5, text: '' }, false],
])('a new review arrives at the next start after %s, or not', async (...row) => {
  const [, happen, expected, hasPhoto] = row;
  const review = await write(mine);
  await happen(review);
  await startAgain(review).catch(() => {});
  const saved = await read();
  if (expected) expect(saved).toMatchObject(expected);
  else expect(saved).toBeUndefined();
  expect(Boolean(saved?.photo_url)).toBe(hasPhoto);
});

// The draft changes only the text, from "Good" to "Too salty". With Done, the person's text wins
// over a newer "New", and a deleted review is written again. At a new start, "New" stays and a
// deleted review stays deleted. Stars changed to 5 survive both ways, as the draft left them
// alone.
test.each([
  ['other stars, by Done', press, () => change({ stars: 5 }), { stars: 5, text: 'Too salty' }],
  ['other stars', startAgain, () => change({ stars: 5 }), { stars: 5, text: 'Too salty' }],
  ['another text, by Done', press, () => change({ text: 'New' }), { text: 'Too salty' }],
  ['another text', startAgain, () => change({ text: 'New' }), { text: 'New' }],
  ['its end, by Done', press, remove, { stars: 4, text: 'Too salty' }],
  ['its end', startAgain, remove, undefined],
])('a changed review is laid over %s', async (_, save, happen, expected) => {
  await rate({ stars: 4, text: 'Good' });
  const review = await write({ text: 'Too salty' });
  await happen();
  await save(review);
  const saved = await read();
  if (expected) expect(saved).toMatchObject(expected);
  else expect(saved).toBeUndefined();
});

// The review was written as Anna, but Ben is signed in when it goes out. The query asks for the
// recipe alone, so a review under either name would show.
test.each([press, startAgain])('a review goes out under nobody else’s name', async (save) => {
  const review = await write(mine);
  await world.signIn('ben');
  await save(review).catch(() => {});
  expect(
    world.backend.services.store.query({ from: 'reviews', where: [['recipe_id', '==', recipeId]] }),
  ).toEqual([]);
});

test('a review is saved, too, where looking for an earlier one takes long', async () => {
  const review = await write({ stars: 3 });
  // The real function, under the name of the helper above: the check at the end must not go
  // through the mock.
  const read = jest.requireActual('#/core/reviews/reading').fetchUserReviewForRecipe;
  // Set only after `write` has done its own reading, so the delay hits the lookup made while
  // saving.
  jest.mocked(fetchUserReviewForRecipe).mockImplementationOnce(async (...whose) => {
    await new Promise((resolve) => setTimeout(resolve, 10_500));
    return read(...whose);
  });
  await press(review);
  expect(await read(world.uidOf('anna'), recipeId)).toMatchObject({ stars: 3 });
});
