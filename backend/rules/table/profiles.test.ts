/*
 * Compares what others find of a person whose profile is public with what they find when it is
 * private. Both rounds set up the same documents and try the same actions; the profile's
 * visibility is the one thing that changes. Each row therefore carries two expectations, and the
 * round picks one. Where the two are equal, as for folders, the profile setting is expected to
 * have no influence.
 */
import { Reference } from '../../types';
import { find, list, read } from './actions';
import { type Action, readers, whoMay } from './whoMay';

/**
 * The entries of the kitchen point at recipes by reference, and their access follows the target:
 * 'treat' leads to a recipe for friends, 'secret' to a private one. 'import' has no reference yet,
 * just a processing status, and is expected to stay with owner and support.
 */
const profileOf = (profile_visibility: string) => ({
  'public/owner': { profile_visibility },
  // Following somebody who doesn't follow back opens nothing.
  'users/stranger/user_following/owner': { followee_uid: 'owner' },
  'users/owner/user_followers/stranger': { follower_uid: 'stranger' },
  'users/owner/plates/shown': { status: 'approved', visibility: 'public', favorited: true },
  'users/owner/plates/hidden': { status: 'approved', visibility: 'private' },
  'users/owner/taste_profile/latest': { display: { umami: 5 } },
  'users/owner/recipes/treat': { name: 'treat', recipeRef: new Reference('recipes/treat') },
  'users/owner/recipes/secret': { name: 'secret', recipeRef: new Reference('recipes/secret') },
  'users/owner/recipes/import': { url: 'https://a.example', processing_status: 'processing' },
  'reviews/r': { user_id: 'owner', stars: 4, deleted_at: null },
  'folders/diary': { owner_uid: 'owner', visibility: 'private' },
  'folders/party': { owner_uid: 'owner', visibility: 'friends' },
  'folders/open': { owner_uid: 'owner', visibility: 'public' },
  'recipes/secret': { owner_uid: 'owner', visibility: 'private' },
  'recipes/treat': { owner_uid: 'owner', visibility: 'friends' },
});

const FRIENDS = 'owner friend support';
const OWN = 'owner support';
/**
 * Filters on owner and visibility together, so that one query covers folders of a single kind and
 * a row can name exactly who finds them.
 */
const foldersThatAre = (visibility: string) =>
  find('folders', ['owner_uid', '==', 'owner'], ['visibility', '==', visibility]);
/**
 * The same for recipes; here the rows also admit the office.
 */
const recipesThatAre = (visibility: string) =>
  find('recipes', ['owner_uid', '==', 'owner'], ['visibility', '==', visibility]);

/** Who finds what of a public profile, and of a private one. */
const rows: [what: string, action: Action, inPublic: string, inPrivate: string][] = [
  ['who it is', read('public/owner'), readers, readers],
  ['plates', find('users/owner/plates', ['visibility', '==', 'public']), readers, FRIENDS],
  ['favourites', find('users/owner/plates', ['favorited', '==', true]), readers, FRIENDS],
  ['private plates', read('users/owner/plates/hidden'), 'owner support', 'owner support'],
  [
    'reviews',
    find('reviews', ['user_id', '==', 'owner'], ['deleted_at', '==', null]),
    readers,
    `${FRIENDS} office`,
  ],
  ['who likes a review', list('reviews/r/likes'), readers, FRIENDS],
  ['taste', read('users/owner/taste_profile/latest'), readers, `${FRIENDS} office`],
  ['the kitchen', find('users/owner/recipes'), FRIENDS, FRIENDS],
  ['… a private recipe in it', find('users/owner/recipes', ['name', '==', 'secret']), OWN, OWN],
  ['… what is being imported', read('users/owner/recipes/import'), OWN, OWN],
  ['recipes for friends', recipesThatAre('friends'), `${FRIENDS} office`, `${FRIENDS} office`],
  ['private recipes', recipesThatAre('private'), 'owner office support', 'owner office support'],
  ['folders for friends', foldersThatAre('friends'), FRIENDS, FRIENDS],
  ['private folders', foldersThatAre('private'), 'owner support', 'owner support'],
  // A public folder is open to whoever gets its link; a private account hides plates and reviews.
  ['public folders', foldersThatAre('public'), readers, readers],
];

// The value fills the title and is also the profile_visibility that is stored.
describe.each(['public', 'private'])('a %s profile', (visibility) => {
  // Turns rows of four into the rows of three that `whoMay` takes. For 'plates', the public round
  // expects `readers` and the private one 'owner friend support'.
  whoMay(
    profileOf(visibility),
    rows.map(([what, action, inPublic, inPrivate]) => [
      what,
      action,
      visibility === 'private' ? inPrivate : inPublic,
    ]),
  );
});
