import { waitFor } from '@testing-library/react-native';
import { disableNetwork } from 'firebase/firestore';

import * as store from '#/core/backend/documents';
import { unreachable } from '#/core/backend/errors';
import { FirebaseServices, handStoreTo } from '#/core/backend/services';
import * as plates from '#/core/plates/plates';
import { connectStore } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { Documents } from '../../../backend/firestore/documents';
import * as wire from '../../../backend/firestore/wire';
import { fillKitchen } from '../../../backend/seed/largeKitchen';
import { Reference } from '../../../backend/types';
import * as documents from './documents';
import {
  AddToKitchen,
  addRecipeToKitchen,
  fetchUserKitchenRecipeByEntryId,
  fetchUserKitchenRecipesPaginated,
  type KitchenPage,
  subscribeToUserKitchenRecipes,
  uploadRecipeUserPlatePhoto,
} from './kitchen';

jest.mock('#/core/media/upload', () => ({
  processAndUploadMedia: jest.fn(async (_, items) => items),
}));

let { backend, uidOf, signIn } = {} as Awaited<
  ReturnType<typeof startWithPeople<'anna' | 'few' | 'all'>>
>;
let anna: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'few', 'all'));
  anna = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());
beforeEach(() => {
  // The document store forgets what the tests before have read.
  handStoreTo('nobody');
  handStoreTo(anna);
  const { store } = backend.services;
  for (const part of ['recipes', 'plates']) {
    for (const { path } of store.query({ from: `users/${anna}/${part}` })) store.delete(path);
  }
});

type Late = { resolve: (photos: Record<string, null>) => void; reject: (error: Error) => void };

const day = (date: number) => new Date(2026, 0, date).toISOString();

/** A recipe of everybody's, and on that day its entry in Anna's kitchen. */
function cook(
  id: string,
  date: number,
  { exists = true, ...fields }: Record<string, unknown> = {},
) {
  const { store } = backend.services;
  const recipe = { name: id, visibility: 'public', created_at: day(30) };
  if (exists) store.set(`recipes/${id}`, recipe);
  const entry = { recipeRef: new Reference(`recipes/${id}`), created_at: day(date), ...fields };
  store.set(`users/${anna}/recipes/entry-${id}`, entry);
}
const names = ({ recipes }: KitchenPage) => recipes.map(({ name }) => name);

test('pages go on behind the last entry, though some of its recipes are gone', async () => {
  cook('soup', 5);
  cook('gone', 4, { exists: false });
  cook('bread', 3, { exists: false, name: 'Importing', processing_status: 'processing' });
  cook('cake', 2);
  const media = { storage_path: 'cake.jpg' };
  await plates.createUserPlate({ userId: anna, recipeId: 'cake', media });
  const readAlone = jest.spyOn(documents, 'fetchRecipeByRef');

  const first = await fetchUserKitchenRecipesPaginated(null, 3, 'created_at', { userId: anna });
  expect(first.isMoreRecipes).toBe(true);
  expect(first.recipes).toMatchObject([
    { uid: 'soup', kitchenEntryUid: 'entry-soup', created_at: day(5) },
    {
      uid: 'entry-bread',
      kitchenEntryUid: 'entry-bread',
      name: 'Importing',
      created_at: day(3),
    },
  ]);
  const { cursor } = first;
  const second = await fetchUserKitchenRecipesPaginated(cursor, 3, 'created_at', { userId: anna });
  expect(second).toMatchObject({
    isMoreRecipes: false,
    recipes: [{ uid: 'cake', viewer_plate_photo: media }],
  });
  // Pages are read while somebody scrolls: a request for each recipe would be felt.
  expect(readAlone.mock.calls.map(([{ id }]) => id)).toEqual(['gone']);
  readAlone.mockRestore();
});

test('a saved recipe stands above older imports, and is saved once', async () => {
  cook('import', 20);
  backend.services.store.set('recipes/Pie', { name: 'Pie', visibility: 'public' });
  backend.services.store.set('recipes/Jam', { name: 'Jam', visibility: 'public' });
  expect(await AddToKitchen(anna, 'Pie', 'Pie')).toBe(true);
  expect(await AddToKitchen(anna, 'Pie', 'Pie')).toBe(false);
  for (const _ of ['first', 'again']) {
    expect(await addRecipeToKitchen(anna, { uid: 'Jam', name: 'Jam' })).toBe('Jam');
  }
  await expect(AddToKitchen(anna, 'deleted', 'Deleted')).rejects.toThrow('Recipe not found');
  const page = await fetchUserKitchenRecipesPaginated(null, 10, undefined, { userId: anna });
  expect(names(page)).toEqual(['Jam', 'Pie', 'import']);
  expect(await fetchUserKitchenRecipeByEntryId(anna, 'Jam')).toMatchObject({ uid: 'Jam' });
});

test.each([
  ['result', (late: Late) => late.resolve({})],
  ['failure', (late: Late) => late.reject(new Error('Too late'))],
])('live: the late %s of a delivery that a newer one has overtaken is dropped', async (_, end) => {
  const pages: KitchenPage[] = [];
  const onError = jest.fn();
  const late: Late[] = [];
  cook('soup', 1);
  const photos = jest
    .spyOn(plates, 'fetchUserPlateMediaMapForRecipes')
    .mockImplementationOnce(() => new Promise((resolve, reject) => late.push({ resolve, reject })));

  const stop = subscribeToUserKitchenRecipes(anna, (page) => pages.push(page), onError);
  await waitFor(() => expect(late).toHaveLength(1));
  cook('cake', 2);
  await waitFor(() => expect(pages.map(names).at(-1)).toEqual(['cake', 'soup']));
  const delivered = pages.length;
  for (const first of late) end(first);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(pages).toHaveLength(delivered);
  expect(onError).not.toHaveBeenCalled();

  stop();
  photos.mockRestore();
});

test('photos that are refused leave the recipes where they are', async () => {
  cook('soup', 1);
  const refusal = Object.assign(new Error('The query requires an index.'), {
    code: 'failed-precondition',
  });
  const readPlates = jest.spyOn(store, 'getCollectionWithParams').mockRejectedValue(refusal);
  const page = await fetchUserKitchenRecipesPaginated(null, 3, 'created_at', { userId: anna });
  expect(readPlates).toHaveBeenCalled();
  expect(names(page)).toEqual(['soup']);
  readPlates.mockRestore();
});

test('live: a kitchen whose recipes a lost connection kept away is no empty one, and fills when it is back', async () => {
  cook('soup', 2);
  cook('secret', 1);
  backend.services.store.update('recipes/secret', { visibility: 'private' });
  const heard: unknown[] = [];
  const reading = jest.spyOn(documents, 'fetchRecipeByRef').mockRejectedValue(unreachable());
  const stop = subscribeToUserKitchenRecipes(
    anna,
    (page) => heard.push(names(page)),
    (error) => heard.push(error),
  );
  await waitFor(() => expect(heard).toEqual([unreachable()]));

  await disableNetwork(FirebaseServices.firestore);
  reading.mockRestore();
  await connectStore();
  await waitFor(() => expect(heard.at(-1)).toEqual(['soup']));
  stop();
});

test('live: only the recipe of a new or changed entry is read', async () => {
  for (const [index, name] of ['soup', 'cake', 'bread'].entries()) cook(name, index + 1);
  const pages: KitchenPage[] = [];
  const stop = subscribeToUserKitchenRecipes(anna, (page) => pages.push(page), jest.fn());
  const seen = () => pages.at(-1)?.recipes ?? [];
  await waitFor(() => expect(seen()).toHaveLength(3));
  const before = seen();

  const sent = jest.spyOn(wire, 'encodeDoc');
  const read = () => sent.mock.calls.map(([{ path }]) => path).filter((path) => /^rec/.test(path));
  cook('pie', 4);
  await waitFor(() => expect(seen()).toHaveLength(4));
  expect(read()).toEqual(['recipes/pie']);
  expect(seen().slice(1)).toEqual(before);
  expect(seen()[1]).toBe(before[0]);

  backend.services.store.set('recipes/soup', { name: 'better soup', visibility: 'public' });
  backend.services.store.update(`users/${anna}/recipes/entry-soup`, { updated_at: day(9) });
  await waitFor(() => expect(seen().at(-1)?.name).toBe('better soup'));
  expect(read()).toEqual(['recipes/pie', 'recipes/soup']);
  sent.mockRestore();
  stop();
});

test.each([
  ['private', { visibility: 'private', favorited: false }],
  ['a favourite', { visibility: 'public', favorited: true }],
] as const)(
  'a new photo of the dish replaces one that is %s once it is stored',
  async (_, marks) => {
    cook('soup', 1);
    const old = { storage_path: 'old.jpg' };
    await plates.createUserPlate({ userId: anna, recipeId: 'soup', media: old, ...marks });
    const replace = (storage_path?: string) =>
      uploadRecipeUserPlatePhoto({ userId: anna, recipeId: 'soup', media: { storage_path } });
    const shown = async () =>
      (await plates.fetchUserPlatesForRecipe(anna, 'soup')).map(
        ({ media, visibility, favorited }) => ({ media, visibility, favorited }),
      );

    await expect(replace()).rejects.toThrow('User plate upload failed');
    expect(await shown()).toEqual([{ media: old, ...marks }]);

    const media = await replace('new.jpg');
    expect(await shown()).toEqual([{ media, ...marks }]);
    const entry = backend.services.store.get(`users/${anna}/recipes/entry-soup`);
    expect(entry?.fields.latest_user_plate_photo).toEqual({ storage_path: 'new.jpg' });
  },
);

test('of two photos that two phones add at once, one stays', async () => {
  cook('soup', 1);
  const add = (storage_path: string) =>
    uploadRecipeUserPlatePhoto({ userId: anna, recipeId: 'soup', media: { storage_path } });
  await Promise.all([add('one.jpg'), add('other.jpg')]);
  const left = await plates.fetchUserPlatesForRecipe(anna, 'soup');
  const entry = backend.services.store.get(`users/${anna}/recipes/entry-soup`);
  expect(left.map(({ media }) => media)).toEqual([entry?.fields.latest_user_plate_photo]);
});

// Counts work instead of time, which on a busy machine says nothing.
test('the first page of 1,000 recipes takes no more than that of 20', async () => {
  async function firstPage(name: 'few' | 'all', size: number) {
    fillKitchen(backend.services, uidOf(name), size);
    await signIn(name);
    const sent = jest.spyOn(wire, 'encodeDoc');
    const searches = jest.spyOn(Documents.prototype, 'collection');
    const page = await new Promise<KitchenPage>((resolve, reject) => {
      const stop = subscribeToUserKitchenRecipes(
        uidOf(name),
        (first) => {
          stop();
          resolve(first);
        },
        reject,
      );
    });
    const work = {
      recipes: names(page),
      documents: sent.mock.calls.length,
      searches: searches.mock.calls.length,
    };
    const bytes = JSON.stringify(sent.mock.results).length;
    sent.mockRestore();
    searches.mockRestore();
    return { work, bytes };
  }
  const few = await firstPage('few', 20);
  const all = await firstPage('all', 1000);
  // Twenty entries and their twenty recipes.
  expect(few.work.documents).toBe(40);
  expect(all.work).toEqual(few.work);
  expect(all.bytes).toBeLessThan(few.bytes * 1.1);
  await signIn('anna');
});
