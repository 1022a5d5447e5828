/*
 * Runs one table of membership rules against folders, grocery lists and meal plans, which share
 * the same fields for owner, members and roles. Each round sets up one shared thing with one open
 * invitation, then tries listing, making, renaming, changing roles and inviting. Where the
 * collections differ, the expected names are chosen by the collection inside the row.
 */
import { arrayRemove, arrayUnion, deleteField } from 'firebase/firestore';
import { add, list, ME, read, remove, update } from './actions';
import { members, readers, sharedByOwner, startedBy, whoMay, writers } from './whoMay';

/**
 * Can be handed to `add` uncalled, which fills in whoever is acting, or called with a fixed uid to
 * try an invitation in another's name. The expiration is the moment of the call.
 */
const invite = (inviterUid: string) => ({ inviterUid, status: 'pending', expiration: new Date() });

// Each entry gives the collection, the field that holds the name and the extra fields a new one
// needs. Grocery lists keep their name in 'listName', so the rows use the variable and not a
// literal key.
describe.each([
  ['folders', 'name', { recipes: [], visibility: 'private' }],
  ['groceryList', 'listName', {}],
  ['mealplan', 'name', {}],
])('%s', (things, name, fields) => {
  const thing = `${things}/ours`;
  const invites = `${thing}/invites`;
  // 'Sunday' sorts after 'S' and before 'T', so of the two rows that guess a name, the first
  // filter matches this document and the second doesn't.
  const made = (uid: string) => ({ ...startedBy(uid), ...fields, [name]: 'Sunday' });

  // `sharedByOwner` is spread last, so its members replace those of `made('owner')`. Two rows
  // depend on the collection: deleting a folder is for the owner while an admin may delete the
  // others, and every member may invite to a grocery list, but not a viewer to the rest.
  whoMay({ [thing]: { ...made('owner'), ...sharedByOwner }, [`${invites}/t`]: invite('owner') }, [
    ['read one', read(thing), `${members} support`],
    ['list one’s own', list(things, ['collaborators', 'array-contains', ME]), readers],
    ['list another’s', list(things, ['collaborators', 'array-contains', 'viewer']), 'viewer'],
    ['guess a name, rightly', list(things, [name, '>=', 'S']), ''],
    ['guess a name, wrongly', list(things, [name, '>=', 'T']), ''],

    ['make one', add(things, made), writers],
    ['make one in the owner’s name', add(things, made('owner')), 'owner'],
    [
      'make one with somebody in it',
      add(things, (me) => ({ ...made(me), collaborators: [me, 'x'] })),
      '',
    ],
    [
      'make one with a record as its name',
      add(things, (me) => ({ ...made(me), [name]: { a: 1 } })),
      '',
    ],
    ['rename', update(thing, { [name]: 'Monday' }), 'owner admin'],
    ['take the name away', update(thing, { [name]: null }), ''],
    ['spoil its time', update(thing, { updated_at: { a: 1 } }), ''],
    ['delete', remove(thing), things === 'folders' ? 'owner' : 'owner admin'],

    ['raise a viewer', update(thing, { 'permissions.viewer': 'admin' }), 'owner admin'],
    [
      'drop a role, for the default',
      update(thing, { 'permissions.viewer': deleteField() }),
      'owner admin',
    ],
    ['make up a role', update(thing, { 'permissions.viewer': 'king' }), ''],
    ['remove a member', update(thing, { collaborators: arrayRemove('editor') }), 'owner admin'],
    ['remove the owner', update(thing, { collaborators: arrayRemove('owner') }), ''],
    ['list a member twice', update(thing, { collaborators: ['owner', 'admin', 'admin'] }), ''],
    ['take it over', update(thing, { owner_uid: 'admin' }), ''],
    ['add a member by hand', update(thing, { collaborators: arrayUnion('stranger') }), ''],
    [
      '… in an older layout',
      update(thing, { collaborators: deleteField(), collaboratorIds: ['owner', 'x'] }),
      '',
    ],

    ['invite', add(invites, invite), things === 'groceryList' ? members : 'owner admin editor'],
    ['invite in the owner’s name', add(invites, invite('owner')), 'owner'],
    ['invite to a role', add(invites, (me) => ({ ...invite(me), role: 'admin' })), ''],
    ['read an invitation by its token', read(`${invites}/t`), readers],
    ['list the tokens', list(invites), ''],
    ['list all tokens anywhere', list('**/invites'), ''],
    ['write a link by hand', add(`${thing}/invite_links`, invite), ''],
    ['list the links', list(`${thing}/invite_links`), ''],
    ['forget that somebody was removed', remove(`${thing}/departures/stranger`), ''],
    ['prolong an invitation', update(`${invites}/t`, { expiration: new Date(4e12) }), ''],
  ]);
});
