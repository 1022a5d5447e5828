import {
  addDoc,
  collection,
  collectionGroup,
  type DocumentData,
  doc,
  type Firestore,
  getCountFromServer,
  getDocFromServer,
  getDocsFromServer,
  increment,
  query,
  setDoc,
  type UpdateData,
  updateDoc,
  where,
} from 'firebase/firestore';
import { connect, serve } from '../firestore/testClients';
import { accessRules } from './rules';

let server: Awaited<ReturnType<typeof serve>>;
let callers: [name: string, uid: string, db: Firestore][];

beforeAll(async () => {
  server = await serve({ rules: accessRules });
  const connected = (name: string, uid = name, claims = {}): (typeof callers)[number] => [
    name,
    uid,
    connect(server.port, uid, claims),
  ];
  callers = [
    connected('ann'),
    connected('bob'),
    connected('eve'),
    connected('admin', 'admin', { adminRole: 'team' }),
    connected('support', 'ann', { is_impersonation: true }),
    ['nobody', 'nobody', connect(server.port)],
  ];
  const { store } = server;
  const shared = {
    owner_uid: 'ann',
    collaborators: ['ann', 'bob'],
    permissions: { ann: 'admin', bob: 'viewer' },
    visibility: 'private',
  };
  store.set('users/ann', { username: 'ann' });
  store.set('public/ann', { username: 'ann', profile_visibility: 'private' });
  store.set('users/ann/friends/bob', { status: 'accepted' });
  store.set('users/ann/profile/preferences', { diet: 'vegan' });
  store.set('users/ann/notifications/n', { read: false });
  store.set('users/ann/recipes/entry', { name: 'soup' });
  store.set('users/ann/plates/shown', { status: 'approved', visibility: 'public' });
  store.set('users/ann/plates/hidden', { status: 'approved', visibility: 'private' });
  store.set('users/ann/plates/shown/likes/l', { user_id: 'eve', plate_owner_id: 'ann' });
  store.set('recipes/secret', { owner_uid: 'ann', creator_id: 'ann', visibility: 'private' });
  store.set('recipes/secret/content/latest', { notes: [] });
  store.set('recipes/open', { owner_uid: 'ann', creator_id: 'ann', visibility: 'public' });
  store.set('folders/shared', { ...shared, recipes: ['secret'] });
  store.set('folders/alone', { ...shared, collaborators: ['ann'], permissions: { ann: 'admin' } });
  const team = { owner_uid: 'ann', collaborators: ['ann', 'bob', 'eve'], visibility: 'private' };
  store.set('folders/roles', { ...team, permissions: { bob: 'viewer', eve: 'editor' } });
  store.set('folders/team', { ...team, permissions: { bob: 'viewer', eve: 'editor' } });
  store.set('folders/admins', { ...team, permissions: { bob: 'admin' } });
  store.set('folders/paged', { owner_uid: 'page', isCreatorOwned: true, visibility: 'private' });
  store.set('recipes/diary', { owner_uid: 'ann', visibility: 'private' });
  store.set('recipes/memoir', { owner_uid: 'zoe', visibility: 'private' });
  store.set('creators/page', { user_id: 'bob', followers: 3 });
  store.set(`users/${'a'.repeat(20)}`, { username: 'a' });
  store.set('groceryList/list', shared);
  store.set('groceryList/list/items/milk', { checked: false });
});
afterAll(() => server.close());

type Action = (db: Firestore, uid: string) => Promise<unknown>;
const read =
  (path: string): Action =>
  (db) =>
    getDocFromServer(doc(db, path));
const list =
  (path: string, ...conditions: Parameters<typeof where>[]): Action =>
  (db) =>
    getDocsFromServer(query(collection(db, path), ...conditions.map((one) => where(...one))));
const update =
  (path: string, fields: Record<string, unknown>): Action =>
  (db) =>
    updateDoc(doc(db, path), fields as UpdateData<DocumentData>);
const write =
  (path: string, fields: DocumentData): Action =>
  (db) =>
    setDoc(doc(db, path), fields, { merge: true });

const makePage =
  (id: string): Action =>
  (db, uid) =>
    setDoc(doc(db, 'creators', id), { user_id: uid });

const everybody = 'ann bob eve admin support';

test.each<[string, Action, string]>([
  ['a profile by its name', list('users', ['username', '==', 'ann']), everybody],
  ['all users', list('users'), 'admin'],
  ['users by anything but their name', list('users', ['username', '>=', 'a']), 'admin'],
  ['the count of shared recipes', read('users/ann/profile/stats'), everybody],
  ['settings', read('users/ann/settings/user_configured'), 'ann support'],
  ['referrals', read('users/ann/referrals/stats'), 'ann support'],
  ['what somebody agreed to', list('users/ann/consent'), 'ann admin support'],
  ['followed creators', list('users/ann/following'), 'ann support'],
  ['mailed codes', list('email_codes'), ''],
  ['preferences', read('users/ann/profile/preferences'), 'ann support'],
  ['notifications', list('users/ann/notifications'), 'ann support'],
  ['a kitchen', list('users/ann/recipes'), 'ann bob support'],
  [
    'a private profile’s plates',
    list('users/ann/plates', ['visibility', '==', 'public']),
    'ann bob support',
  ],
  ['private plates', (db) => getCountFromServer(collection(db, 'users/ann/plates')), 'ann support'],
  [
    'likes of all plates',
    (db) => getDocsFromServer(query(collectionGroup(db, 'likes'), where('user_id', '==', 'eve'))),
    everybody,
  ],
  ['a private recipe in a shared folder', read('recipes/secret'), 'ann bob admin support'],
  ['its content', read('recipes/secret/content/latest'), 'ann bob admin support'],
  ['public recipes', list('recipes', ['visibility', 'in', ['public', 'friends']]), everybody],
  ['all recipes of somebody', list('recipes', ['creator_id', '==', 'ann']), 'ann admin support'],
  ['a recipe that is missing', read('recipes/missing'), everybody],
  ['a shared folder', read('folders/shared'), 'ann bob support'],
  ['all folders of somebody', list('folders', ['owner_uid', '==', 'ann']), 'ann support'],
  [
    'the folders one belongs to, be there some or none',
    (db, uid) => list('folders', ['collaborators', 'array-contains', uid])(db, uid),
    everybody,
  ],
  ['items of a grocery list', list('groceryList/list/items'), 'ann bob support'],
  ['a collection that nobody opened', list('unheard_of'), ''],

  ['own name', update('users/ann', { name: 'Ann' }), 'ann admin'],
  ['becoming a creator', update('users/ann', { is_creator: true }), 'admin'],
  ['roles', write('users/ann/meta/roles', { demo_mode: true }), 'admin'],
  ['an administrator’s role', write('users/admin/meta/roles', { adminRole: 'super_admin' }), ''],
  ['the age of an account', update('users/ann', { created_at: new Date(0) }), 'admin'],
  ['changing preferences', write('users/ann/profile/preferences', { diets: [] }), 'ann'],
  ['changing settings', write('users/ann/settings/user_configured', { language: 'da' }), 'ann'],
  ['reading a notification', update('users/ann/notifications/n', { read: true }), 'ann'],
  ['a public profile', update('public/ann', { username: 'queen' }), ''],
  ['a friendship by hand', write('users/ann/friends/eve', { status: 'accepted' }), ''],
  ['a follow by hand', write('users/ann/user_following/eve', { followee_uid: 'eve' }), ''],
  ['own referrals', write('users/ann/referrals/stats', { referrals_completed: 99 }), ''],
  ['likes of an own plate', update('users/ann/plates/shown', { like_count: increment(1) }), ''],
  ['publishing a recipe', update('recipes/open', { visibility: 'friends' }), 'ann admin'],
  ['undoing a take-down', update('recipes/open', { dmca_taken_down: false }), 'admin'],
  ['giving a recipe away', update('recipes/open', { owner_uid: 'zoe' }), 'admin'],
  ['a folder, as owner or mere viewer', update('folders/shared', { name: 'Soups' }), 'ann'],
  ['raising a viewer', update('folders/roles', { 'permissions.bob': 'admin' }), 'ann'],
  ['showing a folder to all', update('folders/team', { visibility: 'public' }), 'ann'],
  ['taking a folder over', update('folders/admins', { owner_uid: 'bob' }), ''],
  ['throwing its owner out', update('folders/admins', { collaborators: ['bob'] }), ''],
  [
    'a folder that would open a private recipe',
    (db, uid) =>
      addDoc(collection(db, 'folders'), {
        owner_uid: uid,
        collaborators: [uid, 'ann'],
        recipes: ['diary'],
      }),
    'ann',
  ],
  ['slipping one into a folder', update('folders/admins', { recipes: ['memoir'] }), ''],
  [
    'an invitation in the owner’s name',
    (db) => addDoc(collection(db, 'folders/roles/invites'), { inviterUid: 'ann' }),
    'ann',
  ],
  ['a hidden folder of a creator page', update('folders/paged', { name: 'Best' }), 'bob'],
  ['a creator page under a person’s id', makePage('a'.repeat(20)), 'admin'],
  ['a creator page under an imported author’s id', makePage('author_0123456789abc'), 'admin'],
  [
    'a creator page at the top of the list',
    (db, uid) => addDoc(collection(db, 'creators'), { user_id: uid, display_priority: 9 }),
    'admin',
  ],
  ['a follower who doesn’t follow', update('creators/page', { followers: increment(1) }), 'admin'],
  [
    'an application that is approved already',
    (db, uid) =>
      addDoc(collection(db, 'creator_applications'), { user_id: uid, status: 'approved' }),
    '',
  ],
  ['ticking off', update('groceryList/list/items/milk', { checked: true }), 'ann bob'],
  [
    'a signal of one’s own',
    (db) => setDoc(doc(db, 'users/ann/taste_profile_signals/s'), { type: 'recipe_viewed' }),
    'ann',
  ],
  [
    'feedback in one’s own name',
    (db, uid) => addDoc(collection(db, 'feedback'), { user_id: uid }),
    'ann bob eve admin',
  ],
  [
    'feedback in another’s name',
    (db) => addDoc(collection(db, 'feedback'), { user_id: 'ann' }),
    'ann',
  ],
])('%s', async (_, action, allowed) => {
  // Those who are to be refused go first: what is written already is no change to refuse.
  const isAllowed = ([name]: (typeof callers)[number]) => allowed.split(' ').includes(name);
  const ordered = [...callers.filter((caller) => !isAllowed(caller)), ...callers.filter(isAllowed)];
  const outcomes: string[] = [];
  for (const [name, uid, db] of ordered) {
    outcomes.push(
      await action(db, uid).then(
        () => name,
        ({ code }) => code,
      ),
    );
  }
  const expected = ordered.map((caller) => (isAllowed(caller) ? caller[0] : 'permission-denied'));
  expect(outcomes).toEqual(expected);
});
