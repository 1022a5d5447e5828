/*
 * Tries the administrators' tools for reviews on a local back end with a hundred stored reviews,
 * one report and two people, of whom only boss has an administrator's role. The tests share this
 * store and change it: the lists and counts are checked first, because a later test removes a
 * photo and takes a review down.
 */
import { startWithPeople } from '#/testing/people';

import {
  adminDeleteReview,
  adminSeedDraft,
  adminSeedFetchJobCsv,
  adminUpdateReview,
  buildAdminReviewQueryParts,
  fetchAdminReports,
  fetchAdminReviewStats,
  fetchAdminReviews,
} from './administration';

let world: Awaited<ReturnType<typeof startWithPeople<'anna' | 'boss'>>>;

beforeAll(async () => {
  world = await startWithPeople('anna', 'boss');
  const { accounts, store } = world.backend.services;
  accounts.setClaims(world.uidOf('boss'), { adminRole: 'team' });
  // Every third is an example, and one was taken down.
  store.transaction(() => {
    // The multiples of three, 0 to 99, are 34 reviews with an empty or blank author, which leaves
    // 66 real ones. Every tenth has a photo, so ten do. The times lie a minute apart, so the order
    // by time has no ties.
    for (let i = 0; i < 100; i++) {
      store.set(`reviews/${i}`, {
        user_id: i % 3 ? 'anna' : ['', '  ', null][i % 9 ? 1 : 0],
        recipe_id: i % 2 ? 'soup' : 'cake',
        stars: 4,
        text: 'Good',
        photo_url: i % 10 ? null : `https://photos.example/${i}`,
        created_at: new Date(2026, 0, 1, 0, i),
        deleted_at: i === 50 ? new Date() : null,
      });
    }
    store.set('review_reports/r', { review_id: '1', reporter_id: 'anna', reason: 'spam' });
  });
});
afterAll(() => world.backend.close());

const stored = (id: string) => world.backend.services.store.get(`reviews/${id}`)?.fields;
const newest = ['created_at', 'desc'];

// A blank person counts as no filter. A date brings the order by time back even beside a rating,
// and a photo filter outweighs both.
test.each<[string, Parameters<typeof buildAdminReviewQueryParts>[0], unknown]>([
  ['nothing', {}, newest],
  ['a rating', { rating: 4 }, undefined],
  ['a person', { userId: ' anna ' }, undefined],
  ['a blank person', { userId: ' ' }, newest],
  ['a start', { rating: 4, startDate: '2026' }, newest],
  ['a photo', { hasPhoto: true, startDate: '2026' }, ['photo_url', 'desc']],
])('the order of a list filtered by %s', (_, filters, order) => {
  expect(buildAdminReviewQueryParts(filters).orderBy).toEqual(order);
});

test('an administrator lists real reviews and examples, page by page, none left out or twice', async () => {
  await world.signIn('boss');
  for (const [reviewOrigin, total] of [
    ['real', 66],
    ['synthetic', 34],
  ] as const) {
    const seen: string[] = [];
    let after = null;
    let hasMore: boolean | undefined = true;
    while (hasMore) {
      const page = await fetchAdminReviews(20, after, { reviewOrigin });
      seen.push(...page.docs.map(({ uid }) => uid));
      // The cursor goes back in as it came. A page that ended in the wrong place would show up as
      // a missing or repeated id in the count below.
      ({ lastDoc: after, hasMore } = page);
    }
    expect([seen.length, new Set(seen).size]).toEqual([total, total]);
  }
  const withPhoto = await fetchAdminReviews(20, null, { hasPhoto: true });
  expect(withPhoto.docs).toHaveLength(10);
  // Nobody's example can have an author, so this pair gives an empty page whatever is stored.
  expect(await fetchAdminReviews(20, null, { reviewOrigin: 'synthetic', userId: 'x' })).toEqual({
    docs: [],
    lastDoc: null,
    hasMore: false,
  });
  // The total includes the review that was taken down.
  expect(await fetchAdminReviewStats()).toMatchObject({
    totalReviews: 100,
    totalPhotoReviews: 10,
  });
  expect((await fetchAdminReports(20, null, { reviewId: '1' })).docs).toMatchObject([
    { uid: 'r', reason: 'spam' },
  ]);
});

test('what an administrator leaves out stays, and an empty text clears', async () => {
  await world.signIn('boss');
  // The text left out here is sent as null, which the back end takes as no change; the empty text
  // below is a change.
  await adminUpdateReview('1', { stars: 2 });
  expect(stored('1')).toMatchObject({ stars: 2, text: 'Good' });
  await adminUpdateReview('10', { text: '', removePhoto: true, likeCount: 7 });
  expect(stored('10')).toMatchObject({ text: '', photo_url: null, like_count: 7, stars: 4 });
  expect(await adminDeleteReview('1', 'Rude', 'harassment')).toMatchObject({ ok: true });
  // The document is still there after the deletion, marked with a time.
  expect(stored('1')?.deleted_at).toBeTruthy();
});

test('the local back end makes up no reviews, and obeys administrators only', async () => {
  await world.signIn('boss');
  expect(await adminSeedDraft({ recipe_id: 'soup', count: 3 })).toMatchObject({ ok: false });
  expect(await adminSeedFetchJobCsv('job')).toEqual({
    ok: false,
    error: expect.stringContaining('without an author'),
  });

  await world.signIn('anna');
  // A refusal shows in three ways: the update throws, the deletion hands back the answer with its
  // 403, and the list is stopped by the store's own rules.
  await expect(adminUpdateReview('2', { stars: 1 })).rejects.toThrow('administrators');
  expect(await adminDeleteReview('2', '', '')).toMatchObject({ ok: false, code: 403 });
  await expect(fetchAdminReviews(20)).rejects.toMatchObject({ code: 'permission-denied' });
});
