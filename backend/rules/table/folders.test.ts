/*
 * Checks who may read, find, start and change recipe folders. The first argument of `whoMay` holds
 * documents by path, and each row pairs an action with the names expected to succeed. What
 * somebody may do depends on the folder's visibility, on its members and on whose recipes go into
 * it. That is why recipes, a queued import and a creator page are set up beside the folders; the
 * rows reach them by id.
 */
import { arrayUnion } from 'firebase/firestore';
import { add, find, read, update } from './actions';
import { members, readers, sharedByOwner, startedBy, whoMay } from './whoMay';

/**
 * Spread order matters here and in the documents below: a later field replaces an earlier one, so
 * 'folders/open' stays shared and differs in name and visibility alone.
 */
const folder = { ...sharedByOwner, name: 'Soups', visibility: 'private', recipes: [] };
/**
 * The fields of `startedBy('owner')` are laid over those of `sharedByOwner`. Without that,
 * 'folders/forFriends' would keep the shared membership, and its row could not tell friends from
 * members.
 */
const alone = { ...folder, ...startedBy('owner') };

// Ownership of the recipe decides as much as the role in the folder. 'open' is public, so owner,
// admin and editor may put it in; 'diary' is private to the editor, so the editor alone may.
// 'coming' has no recipe document, just a pending job whose user_id is the editor, with the same
// result. 'folders/paged' belongs to 'page', and 'creators/page' leads from there to the friend.
whoMay(
  {
    'folders/ours': folder,
    'folders/open': { ...folder, name: 'Open', visibility: 'public' },
    'folders/forFriends': { ...alone, visibility: 'friends' },
    'folders/old': { ...alone, collaborators: { owner: true, viewer: true } },
    'folders/paged': { ...folder, ...startedBy('page'), isCreatorOwned: true },
    'folders/lending': { ...folder, recipes: ['lent'] },
    'recipes/lent': { owner_uid: 'viewer', visibility: 'private' },
    'processing_queue/job': { recipe_id: 'coming', user_id: 'editor', status: 'pending' },
    'creators/page': { user_id: 'friend' },
    'recipes/open': { owner_uid: 'owner', visibility: 'public' },
    'recipes/diary': { owner_uid: 'editor', visibility: 'private' },
  },
  [
    ['read a public one', read('folders/open'), readers],
    ['read one for friends', read('folders/forFriends'), 'owner friend support'],
    ['read one whose members are a map', read('folders/old'), 'owner viewer support'],
    ['read one that is missing', read('folders/missing'), readers],
    ['find somebody’s', find('folders', ['owner_uid', '==', 'owner']), readers],
    [
      'find somebody’s for friends',
      find('folders', ['owner_uid', '==', 'owner'], ['visibility', '==', 'friends']),
      'owner friend support',
    ],
    [
      'find a private one by its id',
      find('folders', ['__name__', 'in', ['ours']]),
      `${members} support`,
    ],
    ['find a creator page’s hidden one', find('folders', ['owner_uid', '==', 'page']), 'friend'],

    [
      'put a recipe in',
      update('folders/ours', {
        recipes: arrayUnion('open'),
        display_media: [{ storage_path: 'a' }],
      }),
      'owner admin editor',
    ],
    ['put a private recipe in', update('folders/ours', { recipes: ['diary'] }), 'editor'],
    [
      'start one with a private recipe',
      add('folders', (me) => ({ ...folder, ...startedBy(me), recipes: ['diary'] })),
      'editor',
    ],
    [
      'keep a lent recipe in a folder of one’s own',
      add('folders', (me) => ({ ...folder, ...startedBy(me), recipes: ['lent'] })),
      members,
    ],
    ['open a lent recipe to another folder', update('folders/ours', { recipes: ['lent'] }), ''],
    [
      'put in one that is being imported',
      update('folders/ours', { recipes: ['coming'] }),
      'editor',
    ],
    ['put in an id that no query takes', update('folders/ours', { recipes: [''] }), ''],
    ['put in what is no id', update('folders/ours', { recipes: [{ a: 1 }] }), ''],
    ['spoil the cover', update('folders/ours', { display_media: [{ storage_path: 7 }] }), ''],
    ['show it to all', update('folders/ours', { visibility: 'public' }), 'owner admin'],
    ['hide it', update('folders/open', { visibility: 'private' }), 'owner admin editor'],
    ['pass it off as a creator’s', update('folders/ours', { isCreatorOwned: true }), ''],
    ['rename a creator page’s', update('folders/paged', { name: 'Best' }), 'friend'],
    ['add a member to that', update('folders/paged', { collaborators: arrayUnion('owner') }), ''],
  ],
);
