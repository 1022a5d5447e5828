import { startWithPeople } from '#/testing/people';
import { Reference } from '../../../backend/types';

import {
  fetchRecipeReviewStats,
  fetchReviewsForRecipe,
  fetchUserLikedReviewIds,
  fetchUserReviewCount,
  fetchUserReviewForRecipe,
  fetchUserReviewHeaderStats,
  hasAlreadyReportedReview,
} from './reading';
import {
  createReview,
  createReviewPhotoStoragePath,
  deleteReview,
  likeReview,
  reportReview,
  unlikeReview,
  updateReview,
} from './writing';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));
// The browser's way to read and post files works here; one file never arrives.
jest.mock('#/platform/media/files', () => {
  const files = jest.requireActual('#/platform/media/files.web');
  const refused = { status: 403, body: 'Refused' };
  return {
    ...files,
    postFile: (source: string, ...rest: unknown[]) =>
      source === 'data:,broken' ? refused : files.postFile(source, ...rest),
  };
});

// As the phone's own half answers, with more than the size.
jest.mock('#/platform/media/images', () => ({
  shrinkImage: async () => [
    { uri: 'data:image/jpeg;base64,c21hbGw=', width: 1080, height: 1440, base64: null },
  ],
}));

const PIXEL =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

let world: Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let recipeId: string;

beforeAll(async () => {
  world = await startWithPeople('anna', 'ben');
});
afterAll(() => world.backend.close());
beforeEach(async () => {
  recipeId = world.backend.services.store.add('recipes', { name: 'Soup', visibility: 'public' });
  await world.signIn('anna');
});

const stored = (path: string) => world.backend.services.store.get(path)?.fields;
const rate = (stars: number, more = {}) =>
  createReview({ userId: world.uidOf('anna'), recipeId, stars, ...more });
const signals = () =>
  world.backend.services.store
    .query({ from: `users/${world.uidOf('anna')}/taste_profile_signals` })
    .filter(({ fields }) => fields.recipe_id === recipeId)
    .map(({ fields }) => fields.signal_key);

test('sums and counts follow a review from its first stars to its end', async () => {
  const anna = world.uidOf('anna');
  const id = await rate(3.5, { text: 'Good', username: 'somebody else' });
  expect(signals()).toEqual([`rating_${id}`]);
  // Pressed again, as after an answer that never came.
  expect(await rate(3.5, { text: 'Good' })).toBe(id);

  const { docs } = await fetchReviewsForRecipe(recipeId);
  expect(docs).toMatchObject([{ uid: id, user_id: anna, username: 'anna', stars: 3.5 }]);
  expect(await fetchRecipeReviewStats(recipeId)).toMatchObject({
    total_reviews: 1,
    total_ratings: 1,
    average_score: 3.5,
  });

  await updateReview(id, { stars: 5, text: null }, { userId: anna, recipeId });
  expect(await fetchRecipeReviewStats(recipeId)).toMatchObject({
    total_reviews: 0,
    total_ratings: 1,
    average_score: 5,
  });
  expect(signals()).toHaveLength(2);
  expect(await fetchUserReviewHeaderStats(anna)).toMatchObject({
    total_reviews: 0,
    total_ratings: 1,
    average_score: 5,
  });
  expect(stored(`public/${anna}`)?.review_count).toBe(1);

  expect(await deleteReview(id)).toBe(true);
  expect(await fetchRecipeReviewStats(recipeId)).toBeNull();
  expect(await fetchUserReviewForRecipe(anna, recipeId)).toBeNull();
  expect(await fetchUserReviewCount(anna)).toBe(0);
  expect(await fetchUserReviewHeaderStats(anna)).toMatchObject({ average_score: 0 });
});

test('another person likes once, reports, and changes nothing', async () => {
  const id = await rate(4, { text: 'Mine' });
  await world.signIn('ben');
  const ben = world.uidOf('ben');

  await Promise.all([likeReview(id), likeReview(id)]);
  expect(stored(`reviews/${id}`)?.like_count).toBe(1);
  world.backend.services.store.set(`users/${ben}/plates/p/likes/${ben}`, { user_id: ben });
  expect(await fetchUserLikedReviewIds(ben, [id, 'other'])).toEqual(new Set([id]));
  await Promise.all([unlikeReview(id), unlikeReview(id)]);
  expect(stored(`reviews/${id}`)?.like_count).toBe(0);

  expect(await hasAlreadyReportedReview(id, ben)).toBe(false);
  await reportReview(id, ben, 'spam', '');
  expect(await hasAlreadyReportedReview(id, ben)).toBe(true);

  await expect(updateReview(id, { stars: 1 })).rejects.toThrow('somebody else');
  // Anna has signed out before her own is sent.
  await expect(rate(4)).rejects.toThrow('Somebody else is signed in');
  await expect(deleteReview(id)).rejects.toMatchObject({ code: 'permission-denied' });
  expect(stored(`reviews/${id}`)).toMatchObject({ stars: 4, text: 'Mine' });
});

test('what is closed to a person takes neither their review nor their like', async () => {
  const { store } = world.backend.services;
  const id = await rate(4);
  store.update(`recipes/${recipeId}`, { reviews_disabled: true });
  store.update(`public/${world.uidOf('anna')}`, { profile_visibility: 'private' });
  await world.signIn('ben');
  await expect(createReview({ userId: world.uidOf('ben'), recipeId, stars: 1 })).rejects.toThrow();
  await expect(likeReview(id)).rejects.toThrow();
  store.update(`public/${world.uidOf('anna')}`, { profile_visibility: 'public' });
  await likeReview(id);
});

test('the photo becomes the plate as long as there is the review, and only what is still shown is kept', async () => {
  const { files, store } = world.backend.services;
  const id = await rate(4, { photoUri: PIXEL, photoSize: { width: 1, height: 1 } });
  const first = String(stored(`reviews/${id}`)?.photo_storage_path);
  const plate = `users/${world.uidOf('anna')}/plates/review_${id}`;
  expect(stored(plate)).toMatchObject({
    source: 'review',
    status: 'approved',
    recipe_id: recipeId,
    media: { storage_path: first },
  });

  await updateReview(id, { photoUri: PIXEL, replacedPhoto: first, attachToPlate: false });
  const second = String(stored(`reviews/${id}`)?.photo_storage_path);
  expect(files.list(`reviews/${id}/`)).toEqual([first, second]);
  await updateReview(id, { removePhoto: true, photoUri: PIXEL });
  expect(stored(`reviews/${id}`)?.photo_url).toBeNull();
  expect(files.list(`reviews/${id}/`)).toEqual([first]);

  store.set(`users/${world.uidOf('anna')}/recipes/soup`, {
    recipeRef: new Reference(`recipes/${recipeId}`),
    latest_user_plate_photo: stored(plate)?.media,
  });
  await deleteReview(id);
  expect(stored(plate)).toBeUndefined();
  expect(stored(`users/${world.uidOf('anna')}/recipes/soup`)?.latest_user_plate_photo).toBeNull();
  expect(files.list(`reviews/${id}/`)).toEqual([]);
});

test('of a large photo a copy goes up, which the cards of a kitchen load', async () => {
  const photoUri = `data:image/jpeg;base64,${'A'.repeat(400_000)}`;
  const id = await rate(4, { photoUri, photoSize: { width: 3024, height: 4032 } });
  const { photo_storage_path: path, photo_size: size } = stored(`reviews/${id}`) ?? {};
  expect(String(world.backend.services.files.read(String(path))?.bytes)).toBe('small');
  expect(size).toEqual({ width: 1080, height: 1440 });
});

describe('a photo of a review that is sent again', () => {
  const other = 'data:image/png;base64,aGk=';
  const photoOf = (id: string) => stored(`reviews/${id}`)?.photo_storage_path;
  let tries = 0;

  test.each<[string, (id: string, add: () => Promise<unknown>) => Promise<unknown>, boolean]>([
    ['nothing', async () => {}, true],
    ['a newer text', (id) => updateReview(id, { text: 'Newer' }), true],
    ['a newer photo', (id) => updateReview(id, { photoUri: other }), false],
    ['its end', deleteReview, false],
    [
      'a lost answer, and its removal',
      async (id, add) => {
        await add();
        await updateReview(id, { removePhoto: true });
      },
      false,
    ],
  ])('follows after %s, or not', async (_, happen, follows) => {
    const anna = world.uidOf('anna');
    const id = await rate(4, { text: 'Good' });
    const key = `photo-${++tries}`;
    const add = () => updateReview(id, { photoUri: PIXEL, attachToPlate: true }, { key });
    await happen(id, add);
    const before = photoOf(id);
    const adding = add();
    if (follows) {
      await adding;
      expect(photoOf(id)).toEqual(expect.any(String));
      expect(stored(`users/${anna}/plates/review_${id}`)).toMatchObject({ recipe_id: recipeId });
    } else {
      await expect(adding).rejects.toThrow();
      expect(photoOf(id)).toBe(before);
    }
  });
});

test('a photo that cannot be stored is lost aloud, and the review stands', async () => {
  const onPhotoLost = jest.fn();
  const id = await rate(4, { photoUri: 'data:,broken', onPhotoLost });
  await updateReview(id, { stars: 2, photoUri: 'data:,broken' }, { onPhotoLost });
  expect(onPhotoLost).toHaveBeenCalledTimes(2);
  expect(stored(`reviews/${id}`)).toMatchObject({ stars: 2, photo_url: null });
});

test.each([
  ['stars beyond five', { stars: 5.5 }],
  ['stars between the steps', { stars: 4.2 }],
  ['a text that is too long', { stars: 4, text: 'x'.repeat(281) }],
])('%s are refused', async (_, given) => {
  await expect(rate(given.stars, given)).rejects.toThrow();
});

test.each([
  ['file:///photos/soup.PNG', /^reviews\/r\/photo_\d+\.png$/],
  ['file:///photos/soup', /^reviews\/r\/photo_\d+\.jpg$/],
])('the photo %s gets a path of its own', (uri, path) => {
  expect(createReviewPhotoStoragePath('r', uri)).toMatch(path);
});
