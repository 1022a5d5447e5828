/*
 * Calls the handlers of the recipe routes directly, without HTTP, and then reads the store and the
 * files to see what was kept. Tests save the form `written` through `save`, with some fields
 * changed, and go on with the id they get back. The back end is shared by the whole file and not
 * emptied in between, so tests keep apart through new accounts and new recipe ids.
 */
import type { Ingredient, MediaItem, Recipe } from '#/core/recipes/records';
import { startTestBackend, type TestBackend } from '../testing';
import { ApiError, type Fields, Reference } from '../types';
import { recipeRoutes } from './recipes';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

const person = (claims = {}) => ({ uid: backend.services.accounts.create({}).uid, claims });
type Person = ReturnType<typeof person>;

/**
 * Refusals reach a test as rejections, not as answers with a status: being async, this also turns
 * what a handler throws at once into a rejected promise. The body doubles as the query for GET
 * routes.
 */
async function call(caller: Person, route: string, body: Record<string, unknown>) {
  const answer = recipeRoutes[route];
  const [query, params] = [body as Record<string, string>, {}];
  return (await answer?.({ caller, body, query, params, services: backend.services })) as {
    data: { recipe_id: string };
    [field: string]: unknown;
  };
}
const recipeAt = (id: string) =>
  backend.services.store.get(`recipes/${id}`)?.fields as (Fields & Recipe) | undefined;

/**
 * The empty `uid` makes this a new recipe; passing the id of a saved one asks for a change
 * instead. `instructions` is read only when `directions` has no lines.
 */
const written = {
  title: 'Pea soup',
  uid: '',
  servings: 2,
  times: { prep_time: 5, cook_time: 20 },
  ingredients: [
    { user_input: '500 g frozen peas', name: '500 g frozen peas', section: 'Soup' },
    { user_input: '1/2 cup cream', name: '1/2 cup cream', section: 'Soup' },
  ],
  directions: [{ text: 'Simmer and blend.', section: '' }],
  instructions: ['Simmer and blend.'],
  notes: [{ text: 'Freezes well.' }],
  media: [],
};
/**
 * Fields are replaced whole, not merged: passing `times` with a prep time alone drops the 20
 * minutes of cooking.
 */
const save = async (caller: Person, recipe: object = {}) =>
  (await call(caller, 'POST /process_manual_recipe', { ...written, ...recipe })).data.recipe_id;

test('a new recipe: parsed, in the kitchen, and its author’s own', async () => {
  const cook = person();
  const id = await save(cook);
  const { store } = backend.services;
  // The form gives no total time, so it is the sum 5 + 20 = 25. Names are sent as whole lines; the
  // amounts, 1/2 as 0.5, are parsed from them.
  expect(recipeAt(id)).toMatchObject({
    name: 'Pea soup',
    owner_uid: cook.uid,
    creator_id: cook.uid,
    medium: 'scratch',
    times: { total_time: 25 },
    ingredients: [
      { user_input: '500 g frozen peas', name: 'frozen peas', amount: [{ quantity: 500 }] },
      { section: 'Soup', amount: [{ quantity: 0.5, unit: 'cup' }] },
    ],
  });
  expect(store.get(`users/${cook.uid}/recipes/${id}`)?.fields.recipeRef).toEqual(
    new Reference(`recipes/${id}`),
  );
});

test('a recipe with a text for a name is saved under its beginning, in the kitchen too', async () => {
  const cook = person();
  const id = await save(cook, { title: 'Pea soup '.repeat(150_000) });
  const entry = backend.services.store.get(`users/${cook.uid}/recipes/${id}`);
  const names = [recipeAt(id)?.name, entry?.fields.name].map(String);
  expect(names.map((name) => name.length)).toEqual([1024, 1024]);
});

test.each([
  ['process_manual_recipe', { media: [{ storage_path: 7 }] }],
  ['process_manual_recipe', { media: [{ download_url: { a: 1 } }] }],
  ['process_manual_recipe', { ingredients: Array(1001).fill('salt') }],
  ['update_nutrition_manual', { nutrition: { nutrients: [null] } }],
])('%s refuses what would spoil a recipe (%#)', async (path, fields) => {
  const cook = person();
  const id = await save(cook);
  // The recipe exists and belongs to the cook, so the 400 comes from the spoilt fields: 1001
  // ingredients, for one, are a single line over the limit.
  const body = { ...written, uid: id, recipe_id: id, ...fields };
  await expect(call(cook, `POST /${path}`, body)).rejects.toMatchObject({ status: 400 });
});

test('a try that arrives behind a later one, or once more, changes nothing', async () => {
  const cook = person();
  const tried = (import_try: number, title: string) =>
    save(cook, { import_key: 'form', import_try, title });
  const id = await tried(1, 'Second');
  // Try 1 has arrived already, so 0 and 1 are both late (0 <= 1, 1 <= 1): they get the id, and
  // their titles are dropped.
  expect([await tried(0, 'First'), await tried(1, 'Again')]).toEqual([id, id]);
  expect(recipeAt(id)?.name).toBe('Second');
  expect(await tried(2, 'Third')).toBe(id);
  expect(recipeAt(id)?.name).toBe('Third');
  backend.services.store.deleteTree(`recipes/${id}`);
  // The last try on record is 2, so this one is late and is answered with the old id; the deleted
  // recipe isn't written anew.
  await tried(1, 'Second');
  expect(recipeAt(id)).toBeUndefined();
});

test('endless servings and times count as none', async () => {
  // `Number('1e999')` is Infinity, which counts as 0. No servings are then stored, and the total
  // is 0 + 0.
  const recipe = recipeAt(
    await save(person(), { servings: '1e999', times: { prep_time: '1e999' } }),
  );
  expect([recipe?.servings, recipe?.times?.total_time]).toEqual([undefined, 0]);
});

test('a change keeps what the form does not know, and the old version', async () => {
  const cook = person();
  const id = await save(cook);
  const { store } = backend.services;
  // Neither field is in the form. The nutrition stays because the ingredients and servings sent
  // below are the same as before; otherwise it would be worked out anew.
  store.update(`recipes/${id}`, { share_token: 'abc', nutrition: { nutrients: [] } });
  expect(await save(cook, { uid: id, title: 'Minty pea soup' })).toBe(id);
  expect(recipeAt(id)).toMatchObject({
    name: 'Minty pea soup',
    user_edited: true,
    share_token: 'abc',
    nutrition: { nutrients: [] },
  });
  // `edit` doesn't call `addToKitchen` itself, so this checks that a new name still gets through
  // to the kitchen, where it is kept in lower case.
  expect(store.get(`users/${cook.uid}/recipes/${id}`)?.fields.name).toBe('minty pea soup');
  // The field `id` of a backup names the recipe; the backup's own id, which restoring asks for,
  // merely begins with it.
  const [backup] = store.query({ from: 'recipes_backup', where: [['id', '==', id]] });
  expect(backup?.fields.name).toBe('Pea soup');
  expect(backup?.id.startsWith(id)).toBe(true);

  const admin = person({ adminRole: 'super_admin' });
  await call(admin, 'POST /restore_recipe_from_backup', { backup_uid: backup?.id });
  expect(recipeAt(id)?.name).toBe('Pea soup');
});

test('a picture that is named again and again is copied once', async () => {
  const { files } = backend.services;
  const photo = 'recipes/somebodys/media/a.jpg';
  files.write(photo, Buffer.from('picture'), 'image/jpeg');
  // Set up after the original was written, so that just the copies count: one, though the two
  // items name the file four times.
  const write = jest.spyOn(files, 'write');
  const item = { storage_path: photo, thumbnails: { small: photo } };
  const id = await save(person(), { media: [item, item] });
  expect(write.mock.calls.map(([path]) => path)).toEqual([`recipes/${id}/media/a.jpg`]);
  const [first, second] = recipeAt(id)?.media ?? [];
  expect([first?.storage_path, second?.thumbnails]).toEqual([
    `recipes/${id}/media/a.jpg`,
    { small: `recipes/${id}/media/a.jpg` },
  ]);
  write.mockRestore();
});

test('a change to somebody else’s recipe becomes a copy with pictures of its own', async () => {
  const [author, reader] = [person(), person()];
  const { store, files } = backend.services;
  const id = await save(author, { title: 'Original' });
  // A new recipe is private, so the reader can't get at it until it is made public below.
  await expect(save(reader, { uid: id })).rejects.toMatchObject({ status: 404 });

  const picture = { id: 'a', storage_path: `recipes/${id}/media/a.jpg` } as MediaItem;
  files.write(`recipes/${id}/media/a.jpg`, Buffer.from('picture'), 'image/jpeg');
  store.update(`recipes/${id}`, { visibility: 'public', url: 'https://example.com/soup' });
  const recipeRef = new Reference(`recipes/${id}`);
  // The early date marks this entry: found again on the copy's entry, it shows that the old one's
  // fields moved along.
  store.set(`users/${reader.uid}/recipes/${id}`, {
    name: 'original',
    recipeRef,
    created_at: new Date(5),
  });

  const copy = await save(reader, { uid: id, title: 'Mine', media: [picture] });
  expect(copy).not.toBe(id);
  expect(recipeAt(id)?.name).toBe('Original');
  expect(recipeAt(copy)).toMatchObject({
    type: 'fork',
    user_edited: true,
    owner_uid: reader.uid,
    fork: {
      parent_recipe_id: id,
      parent_creator_id: author.uid,
      parent_url: 'https://example.com/soup',
    },
  });
  const [media] = recipeAt(copy)?.media ?? [];
  expect(media?.storage_path).toBe(`recipes/${copy}/media/a.jpg`);
  expect(files.read(String(media?.storage_path))).toBeDefined();
  // It keeps its place in the kitchen, and leaves the original's id free for the original.
  expect(store.query({ from: `users/${reader.uid}/recipes` })).toMatchObject([
    {
      id: copy,
      fields: { name: 'mine', recipeRef: { path: `recipes/${copy}` }, created_at: new Date(5) },
    },
  ]);

  // The copy belongs to the reader, so this time it is changed in place and stays a fork of the
  // same parent.
  expect(await save(reader, { uid: copy, title: 'Still mine' })).toBe(copy);
  expect(recipeAt(copy)).toMatchObject({ type: 'fork', fork: { parent_recipe_id: id } });
});

test('a translation is plain to see and leaves the amounts', async () => {
  const cook = person();
  const id = await save(cook);
  const answer = await call(cook, 'POST /translate_recipe_content', {
    recipe_id: id,
    target_language: 'de',
  });
  expect(answer).toMatchObject({ success: true });
  const translation = backend.services.store.get(`recipes/${id}/translations/de`)?.fields;
  const [peas] = (translation?.ingredients ?? []) as unknown as Ingredient[];
  expect(peas).toMatchObject({
    name: '[de] frozen peas',
    section: 'Soup',
    amount: [{ quantity: 500, unit: 'g' }],
  });
  expect(recipeAt(id)?.available_translations).toEqual(['de']);
});

test('an administrator deletes a recipe from everywhere', async () => {
  const [cook, admin] = [person(), person({ adminRole: 'team' })];
  const id = await save(cook);
  const { store } = backend.services;
  const cover = [{ storage_path: `recipes/${id}/media/a.jpg` }];
  // The folder holds nothing but this recipe, so the deletion leaves it empty: it then has to lose
  // its public visibility and its cover, whose path belongs to the recipe.
  store.set('folders/soups', { recipes: [id], visibility: 'public', display_media: cover });
  const body = { recipe_id: id };
  await expect(call(cook, 'POST /delete_recipe_admin', body)).rejects.toBeInstanceOf(ApiError);
  const impact = await call(admin, 'GET /get_recipe_deletion_impact', body);
  expect(impact.data).toMatchObject({ kitchens: 1, folders: 1 });

  await call(admin, 'POST /delete_recipe_admin', body);
  expect(recipeAt(id)).toBeUndefined();
  expect(store.get(`recipes/${id}/content/latest`)).toBeUndefined();
  expect(store.get(`users/${cook.uid}/recipes/${id}`)).toBeUndefined();
  expect(store.get('folders/soups')?.fields).toMatchObject({
    recipes: [],
    visibility: 'private',
    display_media: null,
  });
});
