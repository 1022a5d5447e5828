/*
 * Pins down when a curated plate may be shown and what its snapshot copies. One approved, public
 * plate with a photo and one plain recipe serve as the base, and each case changes a detail of
 * them. The recipe has no photo, so a snapshot's picture must come from the plate.
 */
import type { Recipe } from '#/core/recipes/records';

import { resolveAdminLikeBaseFromTargetTotal } from './likeCounts';
import { normalizeUserPlate } from './plates';
import {
  buildTrendingPlateSnapshotFields,
  getTrendingPlateStaleReason,
  isTrendingDocumentFeedEligible,
  type TrendingPlateEntry,
} from './trending';

const media = { storage_path: 'soup.jpg' };
/**
 * No status is given; the photo makes it approved.
 */
const plate = normalizeUserPlate({ uid: 'soup', user_id: 'anna', media, like_count: 3 });
const recipe: Recipe = { uid: 'soup', name: 'Soup', creator_name: 'Pia' };

// The first two rows omit status and visibility, which then count as approved and public. An id
// alone isn't a photo.
test.each<[string, Partial<TrendingPlateEntry>, boolean]>([
  ['with a photo and nothing else', { plate_media: media }, true],
  ['with one thumbnail', { plate_media: { thumbnails: { '720x720': 'small.jpg' } } }, true],
  ['without a file', { plate_media: { id: 'lost' } }, false],
  ['that is private', { plate_media: media, plate_visibility: 'private' }, false],
  ['that was deleted', { plate_media: media, plate_status: 'deleted' }, false],
])('an entry %s', (_, entry, isShown) => {
  expect(isTrendingDocumentFeedEligible(entry)).toBe(isShown);
});

// Several rows are wrong in two ways to fix which reason wins: a fork outranks a missing plate,
// and deleted outranks private.
test.each<[string | null, Parameters<typeof getTrendingPlateStaleReason>]>([
  [null, [plate, true, recipe]],
  ['Recipe deleted', [null, false]],
  ['Recipe is forked or user-edited', [null, true, { ...recipe, recipe_variant: 'budget' }]],
  [
    'Recipe is forked or user-edited',
    [plate, true, recipe, { recipe_is_curation_ineligible: true }],
  ],
  ['Plate not found', [null, true]],
  ['Plate deleted', [{ ...plate, status: 'deleted', visibility: 'private' }, true]],
  ['Plate not public', [{ ...plate, visibility: 'private' }, true]],
])('stale: %s', (reason, given) => {
  expect(getTrendingPlateStaleReason(...given)).toBe(reason);
});

test('an entry keeps what its plate, owner and recipe no longer tell', () => {
  const existing = { owner_username: 'anna', owner_profile_photo: 'anna.jpg' };
  // A null profile forces the owner's fields back to the existing copy.
  const build = (changes: object) =>
    buildTrendingPlateSnapshotFields({ plate, profile: null, recipe, existing, ...changes });
  expect(build({})).toEqual({
    ...existing,
    plate_media: media,
    plate_like_count: 3,
    plate_status: 'approved',
    plate_visibility: 'public',
    recipe_title: 'Soup',
  });
  // With no copy left, the recipe's creator lends the name.
  expect(build({ existing: {} })).toMatchObject({
    owner_username: 'Pia',
    owner_profile_photo: null,
  });
  expect(build({ recipe: { ...recipe, user_edited: true } })).toEqual({});
  expect(build({ plate: { ...plate, media: null } })).toEqual({});
});

// 42 added to 8 real likes shows 50; 12 real ones already exceed 10, so there is no base.
test.each([
  [50, 8, 42],
  [10, 12, null],
])('to show %d likes over %d real ones', (target, real, base) => {
  expect(resolveAdminLikeBaseFromTargetTotal(target, real)).toBe(base);
});
