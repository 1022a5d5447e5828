import { startTestBackend, type TestBackend } from '../testing';
import { Reference } from '../types';
import { apiRoutes } from '.';
import { signedIn, signedInWith } from './testCalls';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

test('a deleted account takes its own things along, and leaves what others rely on', async () => {
  const { store, files } = backend.services;
  const { uid } = backend.createAccount();
  const gone = {
    'recipes/secret': { owner_uid: uid, visibility: 'private' },
    'recipes/secret/content/latest': { notes: [] },
    'recipes/unsaved': { owner_uid: uid, visibility: 'public' },
    'folders/own': { owner_uid: uid, collaborators: [uid] },
    'reviews/said': { user_id: uid },
  };
  const kept = {
    'recipes/saved': { owner_uid: uid, visibility: 'public' },
    'users/zoe/recipes/saved': { recipeRef: new Reference('recipes/saved') },
    'recipes/another': { owner_uid: 'zoe', visibility: 'private' },
    'groceryList/joined': { owner_uid: 'zoe', collaborators: ['zoe', uid] },
  };
  const all = { ...gone, ...kept };
  for (const [path, fields] of Object.entries(all)) store.set(path, fields);
  files.write('recipes/secret/photo', new Uint8Array(1), 'image/png');

  const leaver = await signedIn(backend, uid);
  expect(await leaver('POST delete_account', { reason: 'Moved' })).toMatchObject({ status: 200 });

  expect(Object.keys(all).filter((path) => store.get(path))).toEqual(Object.keys(kept));
  expect(store.get('groceryList/joined')?.fields.collaborators).toEqual(['zoe']);
  expect(files.list('recipes/')).toEqual([]);
  expect(store.query({ from: 'deletions' })).toMatchObject([{ fields: { reason: 'Moved' } }]);
  expect(await leaver('GET profile_visibility')).toMatchObject({ status: 401 });
});

test('an impersonated session looks and leaves, and no other path is open to it', async () => {
  const claims = { adminRole: 'super_admin' };
  const { uid } = backend.createAccount({ claims });
  const admin = await signedIn(backend, uid);
  expect(await admin('POST impersonation/start', { target: uid })).toMatchObject({ status: 400 });

  // Not even the rights of the other person help.
  const { email: target } = backend.createAccount({ claims });
  const { body } = await admin('POST impersonation/start', { target });
  const session = await signedInWith(backend, String(body.token));
  const stop = 'POST /impersonation/stop';
  const changes = Object.keys(apiRoutes).filter((route) => !/^GET /.test(route) && route !== stop);
  const open: string[] = [];
  for (const route of changes) {
    const { status } = await session(route.replace(' /', ' '), { target: uid });
    if (status !== 403) open.push(route);
  }
  expect(open).toEqual([]);
  expect(await session('GET profile_visibility')).toMatchObject({ status: 200 });
  expect(await session('POST impersonation/stop')).toMatchObject({ status: 200 });
  expect(await session('GET profile_visibility')).toMatchObject({ status: 401 });
});
