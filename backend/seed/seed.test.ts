import { malformedFields } from '#/core/backend/malformed';
import type { Ingredient, MediaItem } from '#/core/recipes/records';
import { createRemoteConfig } from '../config/remoteConfig';
import { createAccount } from '../console/newAccount';
import { Access } from '../rules/access';
import { accessRules } from '../rules/rules';
import { startTestBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
});
afterAll(() => backend.close());

test('every recipe can be cooked from and has its pictures', () => {
  const { store, files } = backend.services;
  const recipes = store.query({ from: 'recipes' });
  expect(recipes.length).toBeGreaterThanOrEqual(60);
  const faults = recipes.flatMap(({ id, fields }) => {
    const ingredients = (fields.ingredients ?? []) as unknown as Ingredient[];
    const [media] = (fields.media ?? []) as unknown as MediaItem[];
    const pictures = [media?.storage_path, ...Object.values(media?.thumbnails ?? {})];
    return [
      ingredients.length < 3 && `${id} has few ingredients`,
      !ingredients.some(({ amount }) => amount?.length) && `${id} has no amounts`,
      !(fields.directions as unknown[])?.length && `${id} has no steps`,
      !fields.servings && `${id} has no servings`,
      !fields.nutrition && `${id} has no nutrition`,
      pictures.filter((path) => path && files.read(path)).length < 3 && `${id} lacks pictures`,
    ].filter(Boolean);
  });
  expect(faults).toEqual([]);
});

test('the recipes of the first run are there for everybody', () => {
  const { onboarding_demo_recipe: config = '{}' } = createRemoteConfig().all('');
  const { recipe_id, web_recipe_id } = JSON.parse(config) as Record<string, string>;
  for (const id of [recipe_id, web_recipe_id]) {
    expect(backend.services.store.get(`recipes/${id}`)?.fields.visibility).toBe('public');
  }
});

test('folders and reviews only speak of recipes that exist', () => {
  const { store } = backend.services;
  const named = [
    ...store.query({ from: 'folders' }).flatMap(({ fields }) => fields.recipes as string[]),
    ...store.query({ from: 'reviews' }).map(({ fields }) => String(fields.recipe_id)),
    ...store.query({ from: 'plates', group: true }).map(({ fields }) => String(fields.recipe_id)),
  ];
  expect(named.filter((id) => !store.get(`recipes/${id}`))).toEqual([]);
});

test('everybody can read the recipes in their kitchen and in their folders', () => {
  const { store } = backend.services;
  const access = new Access(accessRules, store);
  const hidden = store.query({ from: 'users' }).flatMap(({ id: uid }) => {
    const folders = store.query({
      from: 'folders',
      where: [['collaborators', 'array-contains', uid]],
    });
    const ids = [
      ...store.query({ from: `users/${uid}/recipes` }).map(({ id }) => id),
      ...folders.flatMap(({ fields }) => fields.recipes as string[]),
    ];
    const mayRead = (path: string) =>
      access.mayGet({ uid, claims: {} }, path, store.get(path)?.fields);
    return ids.filter((id) => !mayRead(`recipes/${id}`)).map((id) => `${id} from ${uid}`);
  });
  expect(hidden).toEqual([]);
});

test('a kitchen of any size on demand', () => {
  const { store } = backend.services;
  const uid = createAccount(backend.services, { username: 'collector', recipes: 150 });
  const entries = store.query({ from: `users/${uid}/recipes` });
  expect(new Set(entries.map(({ fields }) => fields.name)).size).toBe(150);
  expect(store.count({ from: 'recipes', where: [['owner_uid', '==', uid]] })).toBe(150);
});

test('the app leaves out nothing of the demo data as malformed', () => {
  const kinds =
    'users public recipes content plates notifications reviews folders creators groceryList items';
  const malformed = kinds
    .split(' ')
    .flatMap((from) => backend.services.store.query({ from, group: true }))
    .flatMap(({ path, fields }) => malformedFields(path, fields).map((name) => `${path} ${name}`));
  expect(malformed).toEqual([]);
});

test('no document knows by which name or port this machine is reached', async () => {
  const found: string[] = [];
  const stop = backend.services.store.onChange('{collection}/{rest=**}', ({ path, after }) => {
    if (/localhost|127\.0\.0\.1/.test(JSON.stringify(after?.fields) ?? '')) found.push(path);
  });
  await backend.reset();
  stop();
  expect(found).toEqual([]);
});
