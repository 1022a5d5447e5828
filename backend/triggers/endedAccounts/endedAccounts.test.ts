import { startTestBackend, type TestBackend } from '../../testing';
import { type Fields, Reference, type Snapshot } from '../../types';

/** Every document there is, however it came to be. */
const documents = new Map<string, Snapshot>();

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
  backend.services.store.onChange('{collection}/{rest=**}', ({ path, after }) => {
    if (after) documents.set(path, after);
    else documents.delete(path);
  });
});
afterAll(() => backend.close());
beforeEach(async () => {
  await backend.reset();
  await settled();
});

const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

async function leave(uid: string) {
  backend.services.accounts.delete(uid);
  await settled();
}

/** What a person is known by, with the page that they may have as a creator. */
function namesOf(uid: string): string[] {
  const { accounts, store } = backend.services;
  const { username, name, creator_id } = store.get(`users/${uid}`)?.fields ?? {};
  const page = store.get(`creators/${creator_id}`)?.fields;
  const names = [username, name, creator_id, page?.username, page?.name, accounts.get(uid)?.email];
  return [uid, ...names.filter((text) => typeof text === 'string' && text !== '')] as string[];
}

/** Documents and files in which one of the names stands, each with the words around it. */
function placesOf(names: string[]): string[] {
  const words = new RegExp(`.{0,40}(?<![a-z0-9])(?:${names.join('|')})(?![a-z0-9]).{0,40}`, 'i');
  const texts = [...documents.values()].map(({ path, fields }) => [
    path,
    `${path} ${JSON.stringify(fields, (_, value) => (value instanceof Reference ? value.path : value))}`,
  ]);
  const files = backend.services.files.list('').map((path) => [path, path]);
  return [...texts, ...files].flatMap(([path = '', text = '']) => {
    const found = words.exec(text);
    return found ? `${path}: ${found[0]}` : [];
  });
}

test('whoever leaves is named nowhere, in no document and no file', async () => {
  const { accounts, store } = backend.services;
  // The administrator's name is a word that stands everywhere.
  const people = accounts.list().flatMap(({ uid }) => (uid === 'admin' ? [] : uid));
  expect(people.length).toBeGreaterThan(5);
  for (const [place, uid] of people.entries()) {
    const other = people[place + 1] ?? 'nobody';
    // What the demo data has nothing of.
    const more: Record<string, Fields> = {
      'review_reports/x': { reporter_id: uid },
      'feedback/x': { user_id: uid },
      'creator_applications/x': { user_id: uid, status: 'pending' },
      'creator_applications/y': { user_id: other, rejected_by: uid },
      [`users/${other}/meta/roles`]: { role: 'user', updated_by: uid },
      'creators/y': { user_id: '', approved_by: uid },
      'creators_edit_applications/x': { user_id: uid },
      'creator_sync_jobs/x': { creator_data: { user_id: uid } },
      'processing_queue/x': { user_id: uid, status: 'completed' },
      'recipes_backup/x': { owner_uid: uid },
      'impersonation_sessions/x': { admin_uid: other, target_uid: uid },
      'impersonation_sessions/y': { admin_uid: uid, target_uid: other },
      'folders/summer-party/departures/x': { time: new Date() },
      [`folders/summer-party/departures/${uid}`]: { time: new Date() },
      'folders/summer-party/invite_links/x': { inviterUid: uid },
      [`users/${other}/referrals/stats`]: { referred_by_uid: uid, referred_by_username: uid },
      'recipes/fork': { owner_uid: other, fork: { parent_creator_id: uid } },
    };
    for (const [path, fields] of Object.entries(more)) store.set(path, fields);
    const names = namesOf(uid);
    expect(placesOf(names).length).toBeGreaterThan(Object.keys(more).length - 2);
    await leave(uid);
    expect(placesOf(names)).toEqual([]);
  }
});

test('an invitation to a folder that is gone names nobody who has left', async () => {
  const names = namesOf('jonas');
  backend.services.store.delete('folders/summer-party');
  await leave('jonas');
  expect(placesOf(names)).toEqual([]);
});

test('an older invitation card, which says nothing of who invited, changes and goes with them', async () => {
  const { store } = backend.services;
  const path = 'users/mia/notifications/folder_invitation_summer-party';
  const { token } = Object(store.get(path)?.fields.metadata);
  store.update(path, { metadata: { folderId: 'summer-party', token } });
  store.update('users/jonas', { username: 'jon' });
  await settled();
  expect(store.get(path)?.fields.message).toMatch(/^jon /);
  // Somebody else keeps the folder.
  store.update('folders/summer-party', { collaborators: ['jonas', 'tom'] });
  await leave('jonas');
  expect(store.get(path)).toBeUndefined();
});

test('counts go down with who was counted', async () => {
  const { store } = backend.services;
  const [like] = store.query({ from: 'likes', group: true, where: [['user_id', '==', 'mia']] });
  const liked = like?.path.split('/likes/')[0] ?? '';
  const field = (path: string, name: string) => Number(store.get(path)?.fields[name]);
  const before = [
    field(liked, 'like_count'),
    field('creators/pias-table', 'followers'),
    field('users/jonas', 'friends_count'),
  ];
  store.set('creator_follows/mia_pias-table', { user_id: 'mia', creator_id: 'pias-table' });
  await leave('mia');
  expect([
    field(liked, 'like_count'),
    field('creators/pias-table', 'followers'),
    field('users/jonas', 'friends_count'),
  ]).toEqual(before.map((count) => count - 1));
});

test('a shared folder and list pass on with all that others put there', async () => {
  const { store } = backend.services;
  const items = () => store.query({ from: 'groceryList/this-week/items' }).length;
  const before = items();
  store.set('recipes/secret', { owner_uid: 'mia', visibility: 'private' });
  store.set('recipes/theirs', { owner_uid: 'leo', visibility: 'private' });
  store.update('folders/noodle-club', { recipes: ['theirs', 'secret'] });
  await leave('mia');
  expect(store.get('folders/noodle-club')?.fields).toMatchObject({
    owner_uid: 'jonas',
    collaborators: ['jonas', 'leo', 'priya'],
    permissions: { jonas: 'admin', leo: 'editor', priya: 'viewer' },
    recipes: ['theirs'],
  });
  expect(store.get('groceryList/this-week')?.fields).toMatchObject({ owner_uid: 'jonas' });
  expect(items()).toBe(before);
  expect(store.get('folders/weeknights')).toBeUndefined();
});

test('a public recipe stays as long as somebody keeps it', async () => {
  const { store, files } = backend.services;
  const photo = 'recipes/stew/media/1.jpg';
  store.set('recipes/stew', { owner_uid: 'mia', creator_name: 'miacooks', visibility: 'public' });
  store.set('users/leo/recipes/stew', { recipeRef: new Reference('recipes/stew') });
  files.write(photo, new Uint8Array(1), 'image/jpeg');
  await leave('mia');
  expect(store.get('recipes/stew')?.fields).toMatchObject({ owner_uid: '' });
  expect(files.read(photo)).toBeDefined();

  store.delete('users/leo/recipes/stew');
  await settled();
  expect(store.get('recipes/stew')).toBeUndefined();
  expect(files.read(photo)).toBeUndefined();
});
