import { readAs } from '../rules/reading';
import { startTestBackend, type TestBackend } from '../testing';
import { Reference } from '../types';

let backend: TestBackend;
let uid: string;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());
beforeEach(() => {
  ({ uid } = backend.createAccount());
});

const fieldsOf = (path: string) => backend.services.store.get(path)?.fields;

function cook(recipe: string, taste: Record<string, number>) {
  backend.services.store.set(`recipes/${recipe}`, { name: recipe, visibility: 'public' });
  backend.services.store.set(`recipes/${recipe}/taste_profiles/latest`, taste);
}

test('the taste profile forms from what is saved, and imports that failed do not count', async () => {
  const { store } = backend.services;
  cook('curry', { fieriness: 8, warmth: 4, umami: 4 });
  cook('cake', { sweetness: 9 });
  const entry = `users/${uid}/recipes/curry`;
  const recipeRef = new Reference('recipes/curry');
  store.set(entry, { processing_status: 'processing' });
  store.set(`users/${uid}/recipes/broken`, { processing_status: 'failed' });
  await Promise.resolve();
  expect(fieldsOf(`users/${uid}`)?.total_recipes_count).toBe(0);

  store.update(entry, { processing_status: 'ready', recipeRef });
  store.set(`users/${uid}/taste_profile_signals/view`, {
    type: 'recipe_viewed',
    recipe_id: 'cake',
  });
  await Promise.resolve();
  expect(fieldsOf(`users/${uid}/taste_profile/latest`)).toMatchObject({
    display: { spice: 6, umami: 3, sweetness: 2.25, acidity: 0 },
    meta: { total_saves: 1, confidence: 'forming' },
  });

  // Saving the same recipe again is no further save; removing it doesn't lock the profile.
  store.delete(entry);
  store.set(entry, { recipeRef });
  for (const name of ['a', 'b', 'c', 'd']) {
    store.set(`users/${uid}/recipes/${name}`, { recipeRef: new Reference(`recipes/${name}`) });
  }
  store.delete(`users/${uid}/recipes/a`);
  await Promise.resolve();
  expect(fieldsOf(`users/${uid}`)).toMatchObject({
    total_recipes_count: 4,
    ftu_recipe_saves_count: 5,
    tasteProfileSummary: { total_saves: 5, confidence: 'settled' },
  });
});

test('a kitchen learns neither the new name nor the taste of a recipe that is hidden from it', async () => {
  const { store } = backend.services;
  const entry = `users/${uid}/recipes/pie`;
  cook('pie', { sweetness: 9 });
  store.update('recipes/pie', { visibility: 'private' });
  store.set(entry, { name: 'pie', recipeRef: new Reference('recipes/pie') });
  store.update('recipes/pie', { name: 'Humble Pie' });
  await Promise.resolve();
  expect(fieldsOf(entry)?.name).toBe('pie');
  expect(fieldsOf(`users/${uid}/taste_profile/latest`)?.display).toEqual({});

  store.update('recipes/pie', { visibility: 'public' });
  await Promise.resolve();
  expect(fieldsOf(entry)?.name).toBe('humble pie');
  expect(fieldsOf(`users/${uid}/taste_profile/latest`)?.display).toMatchObject({ sweetness: 9 });
});

test('a folder opens the recipes that their owner has put there, and none that was lent', () => {
  const { store } = backend.services;
  const folder = 'folders/borrowed';
  store.set('recipes/diary', { owner_uid: uid, visibility: 'private' });
  const hasCleo = () => readAs(store, { uid: 'cleo', claims: {} }, 'recipes/diary') !== undefined;
  store.set(folder, { owner_uid: 'ben', collaborators: ['ben', 'cleo'], recipes: ['diary'] });
  store.update(folder, { collaborators: ['ben', 'cleo', uid] });
  expect(hasCleo()).toBe(false);
  store.update(folder, { recipes: [] });
  store.update(folder, { recipes: ['diary'] });
  expect(hasCleo()).toBe(true);
  store.update(folder, { collaborators: ['ben', 'cleo'] });
  expect(hasCleo()).toBe(false);
  store.update(folder, { collaborators: ['ben', 'cleo', uid] });
  expect(hasCleo()).toBe(true);
});

test('roles reach the ID token and leave other claims alone', () => {
  const { accounts, store } = backend.services;
  const roles = `users/${uid}/meta/roles`;
  accounts.setClaims(uid, { adminRole: 'team', beta: true });
  store.set(roles, { roles: ['dev'], demo_mode: true });
  expect(accounts.get(uid)?.claims).toEqual({ adminRole: 'team', beta: true, demoMode: true });
  store.update(roles, { adminRole: 'super_admin' });
  store.update(roles, { adminRole: null, demo_mode: false });
  expect(accounts.get(uid)?.claims).toEqual({ beta: true, demoMode: false });
});

test('a recipe carries the sum of its reviews that still stand', () => {
  const { store } = backend.services;
  const stats = 'recipes/stew/stats/reviews';
  const written = { recipe_id: 'stew', user_id: uid, deleted_at: null };
  store.set('reviews/1', { ...written, stars: 4.5, text: 'Good' });
  store.set('reviews/2', { ...written, stars: 3, text: '' });
  store.set('reviews/3', { ...written, recipe_id: 'soup', stars: 1 });
  store.set('reviews/example', { ...written, user_id: ' ', stars: 1 });
  expect(fieldsOf(stats)).toMatchObject({
    total_reviews: 1,
    total_ratings: 2,
    average_score: 3.75,
  });
  store.update('reviews/2', { deleted_at: new Date() });
  expect(fieldsOf(stats)).toMatchObject({ total_ratings: 1, average_score: 4.5 });
  store.delete('reviews/1');
  expect(fieldsOf(stats)).toBeUndefined();
});

test('savings add up', () => {
  const { store } = backend.services;
  store.add(`users/${uid}/recipe_cost_savings`, { recipe_id: 'stew', savings_delta: 2.5 });
  store.add(`users/${uid}/recipe_cost_savings`, { recipe_id: 'stew', savings_delta: 10 });
  expect(fieldsOf(`users/${uid}/metrics/usage`)?.user_lifetime_savings_usd).toBe(12.5);
});

test('nothing that a trigger meets ends the back end or stops the others', async () => {
  const { store, accounts } = backend.services;
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const other = backend.createAccount().uid;
  const odd = { toString: 1, valueOf: 1 };
  store.set('recipes/odd', { visibility: 'public' });
  store.set('recipes/odd/taste_profiles/latest', { umami: odd });
  store.set(`users/${uid}/taste_profile_signals/a`, { type: odd, recipe_id: 'odd' });
  store.set(`users/${uid}/taste_profile_signals/b`, { type: 'constructor', recipe_id: 'odd' });
  store.set(`users/${other}/taste_profile/latest`, { version: odd });
  for (const cook of [other, uid]) {
    store.set(`users/${cook}/recipes/odd`, { recipeRef: new Reference('recipes/odd') });
  }
  await Promise.resolve();
  expect(fieldsOf(`users/${uid}`)?.total_recipes_count).toBe(1);
  expect(fieldsOf(`users/${uid}/taste_profile/latest`)?.display).toMatchObject({ umami: 0 });

  const told = jest.fn();
  accounts.onDelete(jest.fn().mockImplementationOnce(() => JSON.parse('{')));
  accounts.onDelete(told);
  accounts.delete(other);
  expect([told.mock.calls.length, logged.mock.calls.length]).toEqual([1, 2]);
  logged.mockRestore();
});

test('a deleted folder leaves neither its documents nor its cover', async () => {
  const { store, files } = backend.services;
  store.set('folders/gone', { owner_uid: uid });
  store.set('folders/gone/notes/n', { text: 'Secret' });
  files.write('folders/gone/media/cover.jpg', new Uint8Array([1]), 'image/jpeg');
  store.delete('folders/gone');
  await Promise.resolve();
  expect(store.query({ from: 'folders/gone/notes' })).toEqual([]);
  expect(files.list('folders/gone/')).toEqual([]);
});
