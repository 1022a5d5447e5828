import { signedIn } from '../api/testCalls';
import { backUpRecipe } from '../recipes/backups';
import { readAs } from '../rules/reading';
import { MIB } from '../server/bodies';
import { startTestBackend, type TestBackend } from '../testing';
import { type Fields, Reference } from '../types';
import { deletedRecipes } from './deletedRecipes';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

const [photo, step] = ['recipes/soup/media/1.jpg', 'recipes/soup/media/2.jpg'];
const content = 'recipes/soup/content/latest';
const neighbour = 'recipes/soup2/media/1.jpg';

beforeEach(async () => {
  await backend.reset();
  const { store, files } = backend.services;
  store.set('recipes/soup', { id: 'soup', name: 'Soup', media: [{ storage_path: photo }] });
  store.set(content, { notes: [] });
  for (const file of [photo, step, neighbour]) files.write(file, new Uint8Array(1), 'image/jpeg');
});

async function leftAfterDeleting(path: string) {
  const { store, files } = backend.services;
  store.delete(path);
  await Promise.resolve();
  expect(files.read(neighbour)).toBeDefined();
  return [...(store.get(content) ? [content] : []), ...files.list('recipes/soup/')];
}

const address = `http://files/v0/b/x/o/${encodeURIComponent(photo)}?alt=media`;

test.each<[string, string, Fields, string[]]>([
  [
    'a kitchen',
    'users/ben/recipes/e',
    { recipeRef: new Reference('recipes/soup') },
    [content, photo, step],
  ],
  ['a folder', 'folders/f', { recipes: ['soup'] }, [content, photo, step]],
  ['a folder’s cover', 'folders/f', { display_media: [{ storage_path: photo }] }, [photo]],
  ['a fork', 'recipes/fork', { media: [{ download_url: address }] }, [photo]],
])('what %s holds of a deleted recipe stays until it lets go', async (_, holder, fields, held) => {
  backend.services.store.set(holder, fields);
  expect(await leftAfterDeleting('recipes/soup')).toEqual(held);
  expect(await leftAfterDeleting(holder)).toEqual([]);
});

const own = { owner_uid: 'ben', creator_id: 'ben' };

test.each<[string, Fields, string[]]>([
  ['a recipe that somebody wrote', { ...own, medium: 'scratch' }, [content, photo, step]],
  ['one from a text or a photo', { ...own, medium: 'scan' }, []],
])('what %s keeps when it leaves its last kitchen', async (_, recipe, kept) => {
  const { store } = backend.services;
  store.update('recipes/soup', recipe);
  store.set('users/ben/recipes/e', { recipeRef: new Reference('recipes/soup') });
  expect(await leftAfterDeleting('users/ben/recipes/e')).toEqual(kept);
  expect(store.get('recipes/soup') === undefined).toBe(kept.length === 0);
});

test('the link to a text or a photo closes when its owner lets go, not when somebody else does', async () => {
  const { store } = backend.services;
  const soup = { recipeRef: new Reference('recipes/soup') };
  const visibility = () => store.get('recipes/soup')?.fields.visibility;
  store.update('recipes/soup', { ...own, medium: 'scan', visibility: 'public' });
  for (const person of ['anna', 'ben', 'carl']) store.set(`users/${person}/recipes/e`, soup);
  await leftAfterDeleting('users/carl/recipes/e');
  store.set('users/ben/recipes/moved', soup);
  await leftAfterDeleting('users/ben/recipes/e');
  expect(visibility()).toBe('public');
  await leftAfterDeleting('users/ben/recipes/moved');
  expect(visibility()).toBe('private');

  // As it was left by earlier versions.
  store.update('recipes/soup', { visibility: 'public' });
  deletedRecipes(backend.services);
  expect(visibility()).toBe('private');
});

test('what others say of such a recipe stays for all, unless its owner has it again and hides it', async () => {
  const { store } = backend.services;
  const isShown = () => readAs(store, { uid: 'stranger', claims: {} }, 'reviews/r') !== undefined;
  const share = (visibility: string) => store.update('recipes/soup', { visibility });
  store.update('recipes/soup', { ...own, medium: 'notes', visibility: 'public' });
  for (const person of ['anna', 'ben']) {
    store.set(`users/${person}/recipes/e`, { recipeRef: new Reference('recipes/soup') });
  }
  store.set('reviews/r', { user_id: 'anna', recipe_id: 'soup', deleted_at: null });
  await leftAfterDeleting('users/ben/recipes/e');
  expect(store.get('recipes/soup')?.fields.visibility).toBe('private');
  expect(isShown()).toBe(true);
  for (const visibility of ['public', 'private']) share(visibility);
  expect(isShown()).toBe(false);
});

test('what its owner writes into such a recipe later stays with them', async () => {
  const { store } = backend.services;
  const { uid: ben } = backend.createAccount();
  store.update('recipes/soup', { owner_uid: ben, creator_id: ben, medium: 'notes' });
  store.update('recipes/soup', { visibility: 'public' });
  const soup = { recipeRef: new Reference('recipes/soup') };
  for (const person of ['anna', ben]) store.set(`users/${person}/recipes/soup`, soup);
  await leftAfterDeleting(`users/${ben}/recipes/soup`);
  const before = store.get('recipes/soup');

  store.set(`users/${ben}/recipes/soup`, soup);
  const request = await signedIn(backend, ben);
  await request('POST process_manual_recipe', { uid: 'soup', title: 'Soup', notes: ['Secret'] });

  expect(store.get('recipes/soup')).toEqual(before);
  const [entry, ...others] = store.query({ from: `users/${ben}/recipes` });
  expect(others).toEqual([]);
  expect(store.get(`recipes/${entry?.id}`)?.fields).toMatchObject({ visibility: 'private' });
  expect(store.get(`recipes/${entry?.id}/content/latest`)?.fields).toMatchObject({
    notes: [{ text: 'Secret' }],
  });
});

test('a recipe filled to the last byte keeps neither the back end from starting nor its owner from leaving', () => {
  const { store, accounts } = backend.services;
  const { uid: ben } = backend.createAccount();
  const recipe = {
    owner_uid: ben,
    creator_id: ben,
    medium: 'scan',
    visibility: 'public',
    updated_at: new Date().toISOString(),
  };
  store.set('users/anna/recipes/e', { recipeRef: new Reference('recipes/soup') });
  let [fits, tooLong] = [0, MIB];
  while (tooLong - fits > 1) {
    const length = (fits + tooLong) >> 1;
    try {
      store.set('recipes/soup', { ...recipe, name: 'x'.repeat(length) });
      fits = length;
    } catch {
      tooLong = length;
    }
  }
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  deletedRecipes(backend.services);
  expect(logged).toHaveBeenCalledTimes(1);
  logged.mockRestore();
  accounts.delete(ben);
  expect(store.get('recipes/soup')?.fields).toMatchObject({ owner_uid: '', visibility: 'private' });
});

test('the backup of an earlier edit keeps no pictures', async () => {
  backUpRecipe(backend.services, 'soup');
  backend.services.store.update('recipes/soup', { name: 'Better soup' });
  expect(await leftAfterDeleting('recipes/soup')).toEqual([]);
});

test('what an administrator took away comes back with its pictures', async () => {
  const { store } = backend.services;
  const { uid } = backend.createAccount({ claims: { adminRole: 'team' } });
  const office = await signedIn(backend, uid);
  await office('POST delete_recipe_admin', { recipe_id: 'soup' });
  const [backup] = store.query({ from: 'recipes_backup' });
  await office('POST restore_recipe_from_backup', { backup_uid: backup?.id });
  expect(await leftAfterDeleting('recipes/other')).toEqual([content, photo, step]);
});
