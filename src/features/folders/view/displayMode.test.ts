/*
 * Runs displayModeOf over a table of persons, visibilities and recipe states. The names carry the
 * set-up: 'owner' owns the folder, 'member' is its one collaborator, 'friend' has the owner for a
 * friend, and 'stranger' has no tie to the owner.
 */
import type { ContentVisibility } from '#/core/recipes/records';

import { displayModeOf } from './displayMode';

// The recipes are "read", "coming", "unreadable", or the folder has "none".
test.each<[string, ContentVisibility | undefined, string, string]>([
  ['owner', 'private', 'read', 'display'],
  ['member', undefined, 'coming', 'display'],
  ['member', 'private', 'none', 'no_recipe_items'],
  ['member', 'private', 'unreadable', 'no_recipe_items'],
  ['stranger', 'public', 'read', 'display'],
  ['stranger', 'public-free', 'none', 'no_recipe_items'],
  ['friend', 'friends', 'read', 'display'],
  ['friend', 'private', 'none', 'friend_access_required'],
  ['stranger', 'friends', 'read', 'friend_access_required'],
  ['stranger', 'friends', 'unreadable', 'no_recipe_items'],
  ['stranger', 'friends', 'coming', 'loading'],
  ['stranger', undefined, 'read', 'friend_access_required'],
])('%s, %s folder, recipes %s: %s', (userId, visibility, recipes, expected) => {
  // 'none' empties the folder's own list, while 'unreadable' leaves one recipe in it and passes
  // `hasRecipes` as false. Whoever is not 'friend' has the member for a friend, which shows that
  // only friendship with the owner counts.
  const mode = displayModeOf({
    folder: {
      uid: 'soups',
      name: 'Soups',
      owner_uid: 'owner',
      visibility,
      collaborators: ['member'],
      recipes: recipes === 'none' ? [] : ['leek'],
    },
    userId,
    friends: [{ uid: userId === 'friend' ? 'owner' : 'member' }],
    isLoading: false,
    hasRecipes: recipes === 'coming' || recipes === 'none' ? undefined : recipes === 'read',
  });
  expect(mode).toBe(expected);
});
