import { add, find, list, ME, read, remove, update } from './actions';
import { members, readers, sharedByOwner, whoMay, writers } from './whoMay';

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
  'reviews/g': { user_id: 'owner', recipe_id: 'gone', deleted_at: null },
};
const standing: Parameters<typeof list>[1] = ['deleted_at', '==', null];

whoMay(reviews, [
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
  ['read a deleted recipe’s', read('reviews/g'), readers],
  ['list those that were taken down too', list('reviews'), 'office'],
  ['change one past the back end', update('reviews/r', { stars: 5 }), ''],
  ['write one past the back end', add('reviews', (me) => ({ user_id: me, stars: 5 })), ''],
  ['delete one', remove('reviews/r'), 'owner'],
  ['like one past the back end', add('reviews/r/likes', (me) => ({ user_id: me })), ''],
  ['report one', add('review_reports', (me) => ({ reporter_id: me, reason: 'spam' })), writers],
  ['list one’s own reports', list('review_reports', ['reporter_id', '==', ME]), readers],
  ['ask who reported', list('review_reports', ['review_id', '==', 'r']), 'office'],
]);
