/*
 * Checks who may read reviews, their likes and reports, and who may change them. Access to a
 * review depends on its author's profile and on the recipe it is about, also after that recipe was
 * deleted. Some documents are set up and then named again in a list of deleted ones, so the rows
 * meet what a deletion leaves behind: reviews, a kitchen entry and a plate.
 */
import { Reference } from '../../types';
import { add, find, list, ME, read, remove, update } from './actions';
import { members, readers, sharedByOwner, whoMay, writers } from './whoMay';

/**
 * The path contains 'w', the id of a review that is among the deleted ones. This photo is what
 * links the plate 'ofReview' to it.
 */
const photo = { storage_path: 'reviews/w/photo_1.jpg' };
const plate = { user_id: 'owner', status: 'approved', visibility: 'public' };

/**
 * Review 'p' was written by the stranger about the owner's private recipe, which sits in a shared
 * folder; hence its readers are the members and the stranger. 'unknown' has no recipe document at
 * all, and its review is treated like that of a private recipe.
 */
const reviews = {
  'reviews/r': { user_id: 'owner', stars: 2, deleted_at: null },
  'reviews/s': { user_id: 'editor', stars: 4, deleted_at: null },
  'public/editor': { profile_visibility: 'private' },
  'reviews/p': {
    user_id: 'stranger',
    recipe_id: 'p',
    recipe_name: 'Secret soup',
    deleted_at: null,
  },
  'recipes/p': { owner_uid: 'owner', visibility: 'private' },
  'folders/f': { ...sharedByOwner, recipes: ['p'] },
  'recipes/open': { owner_uid: 'owner', visibility: 'public' },
  'recipes/secret': { owner_uid: 'owner', visibility: 'private' },
  'reviews/ofOpen': { user_id: 'owner', recipe_id: 'open', deleted_at: null },
  'reviews/ofSecret': { user_id: 'owner', recipe_id: 'secret', deleted_at: null },
  'reviews/ofUnknown': { user_id: 'owner', recipe_id: 'unknown', deleted_at: null },
  'users/owner/recipes/secret': { name: 'soup', recipeRef: new Reference('recipes/secret') },
  'reviews/w': { user_id: 'owner', deleted_at: null },
  'users/owner/plates/ofReview': { ...plate, recipe_id: 'leek', media: photo },
  'users/owner/plates/own': { ...plate, recipe_id: 'soup' },
};
/**
 * Leaves out reviews that were taken down; without this filter, the list is for the office. The
 * annotation keeps the value a filter tuple, where a bare array would be widened.
 */
const standing: Parameters<typeof list>[1] = ['deleted_at', '==', null];

const ownerAlone = 'owner office support';
/**
 * Two deleted recipes, one public and one private, show that the former visibility still counts:
 * 'ofOpen' stays open to readers, while 'ofSecret' is for `ownerAlone`.
 */
const deleted = ['recipes/open', 'recipes/secret', 'reviews/w'];

whoMay(
  reviews,
  [
    ['list reviews', find('reviews', standing), readers],
    [
      'list a private profile’s',
      find('reviews', standing, ['user_id', '==', 'editor']),
      'editor office',
    ],
    ['read a private profile’s', read('reviews/s'), 'editor office'],
    [
      'list a private recipe’s',
      find('reviews', standing, ['recipe_id', '==', 'p']),
      `${members} stranger office support`,
    ],
    ['read a private recipe’s', read('reviews/p'), `${members} stranger office support`],
    ['ask who likes it', list('reviews/p/likes'), `${members} stranger support`],
    ['read a deleted public recipe’s', read('reviews/ofOpen'), readers],
    ['read a deleted private recipe’s', read('reviews/ofSecret'), ownerAlone],
    ['read one of a recipe that was deleted long ago', read('reviews/ofUnknown'), ownerAlone],
    ['read a kitchen’s entry of it', read('users/owner/recipes/secret'), 'owner support'],
    ['find somebody’s plates', find('users/owner/plates', ['recipe_id', '==', 'soup']), readers],
    ['find that of a deleted review', find('users/owner/plates', ['recipe_id', '==', 'leek']), ''],
    ['list those that were taken down too', list('reviews'), 'office'],
    ['change one past the back end', update('reviews/r', { stars: 5 }), ''],
    ['write one past the back end', add('reviews', (me) => ({ user_id: me, stars: 5 })), ''],
    ['delete one', remove('reviews/r'), 'owner'],
    ['like one past the back end', add('reviews/r/likes', (me) => ({ user_id: me })), ''],
    ['report one', add('review_reports', (me) => ({ reporter_id: me, reason: 'spam' })), writers],
    ['list one’s own reports', list('review_reports', ['reporter_id', '==', ME]), readers],
    ['ask who reported', list('review_reports', ['review_id', '==', 'r']), 'office'],
  ],
  deleted,
);
