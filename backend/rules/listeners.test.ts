import { collection, doc, limit, query } from 'firebase/firestore';
import { connect, eventually, follow, serve } from '../firestore/testClients';
import { Reference } from '../types';
import { accessRules } from './rules';

let server: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  server = await serve({ rules: accessRules });
});
afterAll(() => server.close());

const shared = { owner_uid: 'ann', collaborators: ['ann', 'bob'] };
const alone = { collaborators: ['ann'] };

test.each([
  ['a list', 'groceryList/a', {}, 'groceryList/a', shared, alone],
  ['its items', 'groceryList/b/items/milk', {}, 'groceryList/b', shared, alone],
  [
    'a kitchen',
    'users/ann/recipes/soup',
    { recipeRef: new Reference('recipes/soup') },
    'users/ann/friends/bob',
    { status: 'accepted' },
    { status: 'ended' },
  ],
  [
    'a recipe of a folder',
    'recipes/r',
    { owner_uid: 'ann' },
    'folders/f',
    { ...shared, recipes: ['r'] },
    alone,
  ],
  [
    'a recipe on a list',
    'recipes/s',
    { owner_uid: 'ann' },
    'groceryList/c/items/leek',
    { recipeId: 's', userId: 'ann' },
    { recipeId: '' },
  ],
])('a listener to %s ends with its right', async (_, path, fields, ground, right, loss) => {
  const { store, port } = server;
  store.set('groceryList/c', shared);
  store.set('recipes/soup', { visibility: 'public' });
  store.set(path, fields);
  store.set(ground, right);
  const db = connect(port, 'bob');
  const segments = path.split('/');
  const id = segments.pop();
  const states = follow(segments.length > 1 ? collection(db, segments.join('/')) : doc(db, path));
  await eventually(() => expect(states).toEqual([id]));
  store.update(ground, loss);
  await eventually(() => expect(states).toEqual([id, 'permission-denied']));
});

test('hidden documents take no place in a limited result, and come and go with the right', async () => {
  const { store, port } = server;
  store.deleteTree('');
  store.set('recipes/a', { owner_uid: 'ann', visibility: 'private' });
  store.set('recipes/b', { owner_uid: 'ann', visibility: 'friends' });
  store.set('recipes/c', { owner_uid: 'ann', visibility: 'public' });
  const states = follow(query(collection(connect(port, 'eve'), 'recipes'), limit(1)));
  await eventually(() => expect(states).toEqual(['c']));
  store.set('users/ann/friends/eve', { status: 'accepted' });
  await eventually(() => expect(states).toEqual(['c', 'b']));
  store.update('recipes/b', { visibility: 'private' });
  await eventually(() => expect(states).toEqual(['c', 'b', 'c']));
});
