/*
 * Runs the trending feed against a test backend and checks which entries are kept, their order and
 * their like counts.
 */
import { backend, signInAs, withBackend } from '#/testing/backend';

import { fetchTrendingPlatesFeed } from './trendingPlatesFeed';

withBackend();

test('curated plates come in their order, as far as they may still be shown', async () => {
  await signInAs(backend.createAccount().uid);
  const plate_media = { id: 'photo', type: 'photo', storage_path: 'a/b' };
  // Each key becomes the plate's id, and its fields depart from a valid entry in the way the key
  // says. The meta entry changes nothing, so its id alone must keep it out.
  const entries: Record<string, object> = {
    second: { position: 2, like_count_override: 40, plate_like_count: 2 },
    first: { position: 1, plate_status: 'approved', plate_visibility: 'public' },
    'without recipe': { recipe_id: null },
    'of an edited recipe': { recipe_is_curation_ineligible: true },
    deleted: { plate_status: 'deleted' },
    hidden: { plate_visibility: 'private' },
    'without photo': { plate_media: null },
    _feed_meta: {},
  };
  for (const [id, fields] of Object.entries(entries)) {
    const entry = { recipe_id: 'soup', user_id: 'ben', plate_id: id, position: 0, plate_media };
    // The entry's own fields are spread last and win over the defaults.
    backend.services.store.set(`trending_plates/${id}`, { ...entry, ...fields });
  }
  const feed = await fetchTrendingPlatesFeed();
  // 40 from the override plus 2 real likes make 42; without either the count is 0.
  expect(feed.map(({ plate_id, display_like_count }) => [plate_id, display_like_count])).toEqual([
    ['first', 0],
    ['second', 42],
  ]);
});
