/*
 * Checks who may read and change shared grocery lists and the items below them. Membership is set
 * up in three layouts: the one of `sharedByOwner`, ids beside a map of roles, and a list of
 * records with a uid each. The rows expect the older two to grant the same kind of access and to
 * be convertible to the first.
 */
import { add, list, read, remove, update } from './actions';
import { members, sharedByOwner, whoMay } from './whoMay';

/**
 * Path of the collection itself; with '/milk' or '/leek' appended it names a single item.
 */
const items = 'groceryList/ours/items';
/**
 * The keys serve as the member ids too, so 'groceryList/ids' has no admin, and its rows name
 * owner, editor and viewer.
 */
const roles = { owner: 'admin', editor: 'editor', viewer: 'viewer' };
/**
 * Written over both older layouts. It keeps owner and viewer, so the editor drops out of 'ids',
 * and editor and admin out of 'records'.
 */
const migrated = { collaborators: ['owner', 'viewer'], permissions: { viewer: 'viewer' } };

// 'leek' names a recipe and, in userId, who lent it. Members may tick it off, but pointing it at
// another recipe is left to that user, the owner.
whoMay(
  {
    'groceryList/ours': sharedByOwner,
    [`${items}/milk`]: { name: 'milk', checked: false },
    [`${items}/leek`]: { name: 'leek', checked: false, recipeId: 'soup', userId: 'owner' },
    'groceryList/left': { ...sharedByOwner, collaborators: ['admin', 'viewer'] },
    'groceryList/ids': {
      owner_uid: 'owner',
      collaboratorIds: Object.keys(roles),
      collaboratorRoles: roles,
    },
    'groceryList/records': {
      owner_uid: 'owner',
      collaborators: Object.entries(sharedByOwner.permissions).map(([uid, permissions]) => ({
        uid,
        permissions,
      })),
    },
  },
  [
    ['list the items', list(items), `${members} support`],
    ['list the items of all lists', list('**/items'), ''],
    [
      'add an item',
      add(items, { name: 'eggs', amount: [{ quantity: 6 }], checked: false }),
      members,
    ],
    ['add one that can’t be drawn', add(items, { name: 'eggs', amount: [{ unit: {} }] }), ''],
    ['add one of a recipe', add(items, (me) => ({ recipeId: 'soup', userId: me })), members],
    ['add one in another’s name', add(items, { recipeId: 'soup', userId: 'zoe' }), ''],
    ['have another lend a recipe', update(`${items}/leek`, { recipeId: 'secret' }), 'owner'],
    ['tick off another’s', update(`${items}/leek`, { checked: true }), members],
    ['add one to a list that is missing', add('groceryList/missing/items', { name: 'eggs' }), ''],
    ['tick off', update(`${items}/milk`, { checked: true }), members],
    ['delete an item', remove(`${items}/milk`), members],

    ['read a list that its owner has left', read('groceryList/left'), 'admin viewer'],
    ['rename it', update('groceryList/left', { listName: 'Ours now' }), 'admin'],
    ['come back by hand', update('groceryList/left', { collaborators: ['admin', 'owner'] }), ''],

    [
      'list items under ids and roles',
      list('groceryList/ids/items'),
      'owner editor viewer support',
    ],
    ['remove a member there', update('groceryList/ids', migrated), 'owner'],
    ['list items under members’ records', list('groceryList/records/items'), `${members} support`],
    ['remove members there', update('groceryList/records', migrated), 'owner admin'],
  ],
);
