/*
 * Checks how the recipe to highlight is chosen, how it is moved to the top of a list, and how the
 * highlight's curves run. The recipes are built by one helper and differ just in the fields that a
 * case is about.
 */
import type { KitchenRecipe } from '#/core/recipes/records';

import { postImportAnimatedBorderRadius, postImportZoomProgress } from './landingCurves';
import {
  findRecipeForPostImportHighlight,
  type ImportIdentity,
  pickFirstImportedRecipeFromSnapshot,
  pinRecipeToTop,
} from './landingRecipe';

/**
 * Without `more` a recipe has neither a status nor a job, which counts as ready.
 */
const item = (uid: string, more: Partial<KitchenRecipe> = {}): KitchenRecipe => ({
  uid,
  kitchenEntryUid: `entry-${uid}`,
  viewer_plate_photo: null,
  ...more,
});

const old = item('old');
const running = item('running', { processing_status: 'processing', processing_id: 'job' });
/**
 * A job id without a status: the job may still be running, so this one isn't ready.
 */
const unknown = item('unknown', { processing_id: 'job' });
const failed = item('failed', { processing_status: 'failed' });
const fresh = item('fresh', { processing_status: 'ready', processing_id: 'job' });

const before = new Set(['old']);

// An id or entry finds a recipe even if it is in `before`; without them, just recipes that are new
// and ready count. So with old, running and fresh, the first is known, the second unfinished, and
// fresh is taken.
test.each<[string, KitchenRecipe[], ImportIdentity, string | undefined]>([
  ['by its id', [old, fresh], { recipeId: 'fresh' }, 'fresh'],
  ['by its id, although it was there before', [old], { recipeId: 'old' }, 'old'],
  ['by its entry', [old, fresh], { kitchenDocUid: 'entry-fresh' }, 'fresh'],
  ['as the first new one', [old, running, fresh], { uidsBeforeImport: before }, 'fresh'],
  ['not while it is processing', [running], { kitchenDocUid: 'entry-running' }, undefined],
  ['not while its job has no outcome', [unknown], { recipeId: 'unknown' }, undefined],
  ['not when it has failed', [old, failed], { uidsBeforeImport: before }, undefined],
  [
    'not by guessing in a kitchen that was empty',
    [old],
    { uidsBeforeImport: new Set() },
    undefined,
  ],
])('the new recipe is found %s', (_, recipes, identity, expected) => {
  expect(findRecipeForPostImportHighlight(recipes, identity)?.uid).toBe(expected);
});

// Each row is decided by a later rule than the one above. A missing queue place counts as
// Infinity, so 4 goes first. 'soon' and a missing date both parse to NaN, which compares as equal,
// and the id decides.
test.each<[string, KitchenRecipe[], string | undefined]>([
  ['the lower place in the queue', [item('b'), item('a', { queue_position: 4 })], 'a'],
  [
    'the older one',
    [item('a', { created_at: '2026-05-02T10:00' }), item('b', { created_at: '2026-05-01T10:00' })],
    'b',
  ],
  ['the id, when nothing else tells', [item('b'), item('a', { created_at: 'soon' })], 'a'],
  ['nothing new', [old], undefined],
])('the first of several imports: %s', (_, recipes, expected) => {
  expect(pickFirstImportedRecipeFromSnapshot(recipes, before)?.uid).toBe(expected);
});

test('a pinned recipe goes first and the others keep their order', () => {
  const items = ['a', 'b', 'c'].map((uid) => item(uid));
  expect(pinRecipeToTop(items, 'c').map(({ uid }) => uid)).toEqual(['c', 'a', 'b']);
  // `toBe` asks for the same array, not a copy: nothing changes when the recipe is already first,
  // isn't there, or no id is given.
  for (const uid of ['a', 'gone', null]) expect(pinRecipeToTop(items, uid)).toBe(items);
});

// At 0.125 the corners are halfway through their first quarter: 12 + 20 * 0.5 = 22. The zoom
// starts at 0.25 and is back at 0 by 0.75, while the corners stay at 32.
test.each([
  [0, 12, 0],
  [0.125, 22, 0],
  [0.25, 32, 0],
  [0.375, 32, 0.5],
  [0.5, 32, 1],
  [0.625, 32, 0.5],
  [0.75, 32, 0],
  [0.875, 22, 0],
  [1, 12, 0],
])('at %d of the highlight the corners are %d and the zoom is %d', (progress, radius, zoom) => {
  expect(postImportAnimatedBorderRadius(progress)).toBeCloseTo(radius);
  expect(postImportZoomProgress(progress)).toBeCloseTo(zoom);
});
