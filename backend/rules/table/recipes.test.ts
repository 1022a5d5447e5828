/*
 * Checks who may read, find and change recipes, what is stored below them, and the entries of a
 * kitchen. A private recipe can open to others through a shared folder or a shared grocery list,
 * so the documents include such places along with near misses that must not open it. Most rows run
 * one prepared action; a few are functions of the database and the acting uid, for steps that need
 * several calls or a real document reference.
 */
import { doc, runTransaction } from 'firebase/firestore';
import { add, find, list, merge, read, remove, update } from './actions';
import { members, readers, sharedByOwner, startedBy, whoMay } from './whoMay';

/**
 * Owner and creator are the same person here. The names matter to the rows that guess: from 'S' up
 * to 'T' there is just 'Secret', because 'To try out' and 'Together' sort after 'T'. The
 * open-ended query from 'S' matches those two as well.
 */
const recipe = (name: string, visibility: string) => ({
  name,
  visibility,
  owner_uid: 'owner',
  creator_id: 'owner',
});
/**
 * Owner, plus the office and support, who also read private recipes.
 */
const ownerAlone = 'owner office support';

// 'together' opens to members through 'folders/ours', and 'forSupper' through the item 'leek',
// which its owner put there. 'secret' stays closed although four places name it: a stranger's
// folder, an item added by the viewer, a list that the owner shares with nobody, and a list that
// the owner has left. 'lent' stays closed because its placing is marked as not by the owner. In
// the last row, 'not-found' counts as success, since it tells that the entry is missing; other
// errors are passed on.
whoMay(
  {
    'recipes/open': recipe('Open', 'public'),
    'recipes/demo-recipe': recipe('To try out', 'public'),
    'recipes/demo-recipe/content/latest': { notes: [] },
    'recipes/open/drafts/latest': { text: 'Not yet' },
    'recipes/open/stats/reviews': { average_score: 1 },
    'recipes/forFriends': recipe('Friendly', 'friends'),
    'recipes/secret': recipe('Secret', 'private'),
    'recipes/secret/content/latest': { notes: [] },
    'recipes/secret/cost_estimate/latest': { total_amount_base_usd: 3 },
    'recipes/together': recipe('Together', 'private'),
    'recipes/deleted/content/latest': { notes: [] },
    'folders/ours': { ...sharedByOwner, recipes: ['together'] },
    'folders/keptFromBefore': { ...startedBy('stranger'), recipes: ['secret'] },
    'recipes/lent': recipe('Lent', 'private'),
    'folders/joinedLater': { ...sharedByOwner, recipes: ['lent'] },
    'folders/joinedLater/placed_recipes/lent': { by_owner: false },
    'recipes/forSupper': recipe('Meal', 'private'),
    'recipes/forSupper/content/latest': { notes: [] },
    'groceryList/ours': sharedByOwner,
    'groceryList/ours/items/leek': { recipeId: 'forSupper', userId: 'owner' },
    'groceryList/ours/items/salt': { recipeId: 'secret', userId: 'viewer' },
    'groceryList/ownersOwn': startedBy('owner'),
    'groceryList/ownersOwn/items/milk': { recipeId: 'secret', userId: 'owner' },
    'groceryList/left': { ...sharedByOwner, collaborators: ['admin', 'viewer'] },
    'groceryList/left/items/rice': { recipeId: 'secret', userId: 'owner' },
    'users/owner/recipes/entry': { name: 'soup' },
  },
  [
    ['read a public one', read('recipes/open'), readers],
    ['read the one to try out', read('recipes/demo-recipe'), `${readers} nobody`],
    ['read how it is cooked', read('recipes/demo-recipe/content/latest'), `${readers} nobody`],
    ['read its ratings', read('recipes/open/stats/reviews'), readers],
    ['read what no rule names', read('recipes/open/drafts/latest'), ''],
    ['read one for friends', read('recipes/forFriends'), `${ownerAlone} friend`],
    ['read a private one', read('recipes/secret'), ownerAlone],
    ['read its content', read('recipes/secret/content/latest'), ownerAlone],
    ['read what it costs', read('recipes/secret/cost_estimate/latest'), ownerAlone],
    ['read one in a shared folder', read('recipes/together'), `${members} office support`],
    ['read one in a folder that its owner joined later', read('recipes/lent'), ownerAlone],
    ['see whose that is', read('folders/joinedLater/placed_recipes/lent'), ''],
    ['open one that was lent', remove('folders/joinedLater/placed_recipes/lent'), ''],
    ['read one on a shared list', read('recipes/forSupper'), `${members} office support`],
    [
      'read its content for the shop',
      read('recipes/forSupper/content/latest'),
      `${members} office support`,
    ],
    [
      'read it once it is off the list',
      async (db, uid) => {
        // The acting person takes the item off. Somebody who may not is refused, and that refusal
        // is swallowed so that the reading below decides the row.
        await remove('groceryList/ours/items/leek')(db, uid).catch(() => {});
        // Has to wait for the removal. A viewer could read the recipe while 'leek' was on the
        // list; with the item gone, that way in is closed and `ownerAlone` remains.
        return read('recipes/forSupper')(db, uid);
      },
      ownerAlone,
    ],
    ['read one that is missing', read('recipes/missing'), readers],
    ['read what a deleted one left', read('recipes/deleted/content/latest'), 'office'],
    ['find public ones', find('recipes', ['visibility', 'in', ['public', 'friends']]), readers],
    [
      'find those for friends',
      find('recipes', ['visibility', '==', 'friends']),
      `${ownerAlone} friend`,
    ],
    ['find a private one by its id', find('recipes', ['__name__', 'in', ['secret']]), ownerAlone],
    ['guess its name', find('recipes', ['name', '>=', 'S'], ['name', '<', 'T']), ownerAlone],
    ['… and be answered all the same', list('recipes', ['name', '>=', 'S']), readers],
    ['list all recipes and kitchens at once', list('**/recipes'), ''],
    ['list backups', list('recipes_backup'), 'office'],

    ['write one past the back end', add('recipes', (me) => ({ owner_uid: me })), ''],
    ['publish', update('recipes/secret', { visibility: 'public' }), 'owner office'],
    ['spoil its pictures', update('recipes/open', { media: 'none' }), ''],
    ['set its taste', merge('recipes/open/taste_profiles/latest', { umami: 3 }), 'owner office'],
    ['spoil its taste', merge('recipes/open/taste_profiles/latest', { umami: { a: 1 } }), ''],
    ['undo a take-down', update('recipes/open', { dmca_taken_down: false }), 'office'],
    ['give it away', update('recipes/open', { owner_uid: 'zoe' }), 'office'],
    ['delete it', remove('recipes/open'), 'owner office'],
    ['delete its content', remove('recipes/secret/content/latest'), 'owner office'],
    ['make up a price', merge('recipes/open/cost_estimate/latest', { currency: 'USD' }), ''],
    ['delete its ratings', remove('recipes/open/stats/reviews'), 'office'],

    ['list a kitchen', list('users/owner/recipes'), 'owner friend support'],
    [
      'save into a kitchen',
      (db, uid) => add('users/owner/recipes', { recipeRef: doc(db, 'recipes/open') })(db, uid),
      'owner',
    ],
    [
      'save what is no recipe',
      (db, uid) => add('users/owner/recipes', { recipeRef: doc(db, 'users/owner') })(db, uid),
      '',
    ],
    [
      'save what is no reference',
      add('users/owner/recipes', { recipeRef: { path: 'recipes/open' } }),
      '',
    ],
    [
      'learn from a failed update that an entry is missing',
      (db) =>
        runTransaction(
          db,
          async (writes) => writes.update(doc(db, 'users/owner/recipes/x'), { a: 1 }),
          { maxAttempts: 1 },
        ).catch((error) => error.code === 'not-found' || Promise.reject(error)),
      'owner friend support',
    ],
  ],
);
