/*
 * Exercises the recipe reads, listings and removals against one test backend that is started once,
 * with anna signed in and ben as the other person. Each test writes its documents straight into
 * the store, calls the functions as the app would, then checks the answer or looks into the store
 * again. Nothing is cleared between tests, so the documents and recorded requests of one are still
 * there for the next, and some expectations count on that.
 */
import { waitFor } from '@testing-library/react-native';
import { waitForPendingWrites } from 'firebase/firestore';

import { subscribeToDocument } from '#/core/backend/live';
import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
import { getCreatorById } from '#/core/creators/creators';
import { createUserPlate, fetchUserPlateForRecipe } from '#/core/plates/plates';
import { startWithPeople } from '#/testing/people';
import { Reference } from '../../../backend/types';
import {
  fetchFullRecipe,
  fetchRecipesByIds,
  fetchRecipeTasteProfile,
  fetchRecipeWithCreator,
} from './documents';
import { attachRecipeUserPlatePhotoToRecipe } from './kitchen';
import {
  fetchCreatorRecipes,
  fetchCreatorRecipesForOwner,
  fetchCreatorRecipesForUsers,
  getMultipleRecipes,
} from './queries';
import type { Recipe } from './records';
import { removeRecipe, removeRecipeFromKitchen, updateRecipeVisibility } from './removal';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock". The list is never emptied, so it holds the requests of the whole
 * run.
 */
const mockRequests: string[] = [];
// push answers the new length, which is at least 1, so a post is recorded and then resolves to {
// ok: true }.
jest.mock('#/core/http/httpApi', () => ({
  ...jest.requireActual('#/core/http/httpApi'),
  httpApi: { post: jest.fn(async (path: string) => mockRequests.push(path) && { ok: true }) },
}));

/**
 * The empty object only lends its type: all three are undefined until beforeAll has run, so they
 * can't be used while tests are being declared.
 */
let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let anna: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  anna = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());

/**
 * The copy keeps later changes to the top level of a test's object out of the store; nested lists
 * are still shared.
 */
const set = (path: string, fields: object) => backend.services.store.set(path, { ...fields });
/**
 * Undefined when there is no such document, which is how the tests below recognise a deletion.
 */
const stored = (path: string) => backend.services.store.get(path)?.fields;

test('the latest content lies over the recipe, unless that was taken down', async () => {
  const own = {
    name: 'Soup',
    visibility: 'public',
    ingredients: [{ id: 'old' }],
    notes: [{ id: 'n' }],
  };
  // The filled list must replace "old" with "new", while the empty one must leave the recipe's own
  // note "n" alone.
  const latest = { ingredients: [{ id: 'new' }], notes: [] };
  set('recipes/soup', own);
  set('recipes/soup/content/latest', latest);
  set('recipes/soup/nutrition/latest', {});
  const soup = await fetchFullRecipe('soup', true);
  expect(soup).toMatchObject({ uid: 'soup', ingredients: [{ id: 'new' }], notes: [{ id: 'n' }] });
  expect(soup).not.toHaveProperty('nutrition');

  // content/latest is still stored with its ingredient "new", so the empty lists show that it
  // isn't laid over a recipe that was taken down.
  set('recipes/soup', { ...own, dmca_taken_down: true });
  expect(await fetchFullRecipe('soup')).toMatchObject({ name: 'Soup', ingredients: [], notes: [] });
  await expect(fetchFullRecipe('none')).rejects.toThrow('Recipe not found');
});

test('a taste profile is whole, whatever is stored of it', async () => {
  set('recipes/soup/taste_profiles/latest', { sweetness: 4 });
  expect(await fetchRecipeTasteProfile('soup')).toEqual({
    umami: 0,
    acidity: 0,
    richness: 0,
    aromatic_allium: 0,
    aromatic_spice: 0,
    sweetness: 4,
    fieriness: 0,
    warmth: 0,
    sweetness_type: 'savory',
    low_data_quality: false,
    source: 'default',
  });
});

test('a fork belongs to the creator of the recipe that it was made from', async () => {
  set('creators/c1', { name: 'Cook', status: 'active' });
  const fork = { parent_creator_id: 'c1' };
  // The creator_id is anna's on purpose: the name "Cook" can only come from the fork's parent.
  // This recipe also turns up in anna's own list in the paging test.
  set('recipes/fork', { name: 'Fork', visibility: 'public', type: 'fork', creator_id: anna, fork });
  expect((await fetchRecipeWithCreator('fork'))?.creator?.name).toBe('Cook');
});

test('recipes by their ids keep the order and leave out what cannot be read', async () => {
  for (const id of ['r1', 'r2', 'r3']) set(`recipes/${id}`, { name: id, visibility: 'public' });
  // Two kinds of unreadable id are asked for: a private recipe of ben's, and "none", which was
  // never stored.
  set('recipes/secret', { name: 'Secret', visibility: 'private', owner_uid: uidOf('ben') });
  const found = await getMultipleRecipes(['r3', 'secret', 'r1', 'none', 'r2']);
  expect(found.map(({ uid }) => uid)).toEqual(['r3', 'r1', 'r2']);
});

test('a creator pages through the recipes that may be managed, none twice and none missing', async () => {
  for (let number = 1; number <= 130; number++) {
    // Each recipe is a second older than the one before, so newest first means m1, m2, m3 and so
    // on. Only the odd ones have a false public flag and count as manageable. With 130 documents
    // the search has to go through several batches of 60.
    set(`recipes/m${number}`, {
      name: number % 10 ? `pie ${number}` : `Pie ${number}`,
      visibility: 'public',
      public: number % 2 === 0,
      creator_id: anna,
      updated_at: new Date(Date.UTC(2026, 0, 1) - number * 1000).toISOString(),
    });
  }
  const pages: string[][] = [];
  let cursor: Awaited<ReturnType<typeof fetchCreatorRecipesForOwner>>['cursor'] = null;
  do {
    // A page of 20 fills up in the middle of a batch. The cursor must therefore stand at the last
    // document looked at; at the batch's end it would skip the rest.
    const page = await fetchCreatorRecipesForOwner(cursor, 20, undefined, { creatorId: anna });
    pages.push(page.items.map(({ uid }) => uid));
    // A page without items still hands back the cursor it was given, so the loop would never end
    // on the cursor alone.
    cursor = page.items.length ? page.cursor : null;
  } while (cursor);
  const odd = Array.from({ length: 65 }, (_, index) => `m${2 * index + 1}`);
  expect(pages.flat().filter((id) => id !== 'fork')).toEqual(odd);
  // 65 odd recipes and the fork make 66: three pages of 20, one of 6, then the empty page that
  // ends the loop.
  expect(pages.map(({ length }) => length)).toEqual([20, 20, 20, 6, 0]);

  const search = { creatorId: anna, search: 'pie 1' };
  // Visitors get only recipes with a false flag, so "pie 12" is missing between 11 and 13 although
  // its name fits.
  const { recipes } = await fetchCreatorRecipesForUsers(null, 5, undefined, search);
  expect(recipes.map(({ name }) => name)).toEqual([
    'pie 1',
    'pie 11',
    'pie 13',
    'pie 15',
    'pie 17',
  ]);
});

describe('removing', () => {
  const folder = (fields: object = {}) => ({
    owner_uid: anna,
    collaborators: [anna],
    visibility: 'public',
    recipes: ['own', 'r1'],
    ...fields,
  });
  // Writes only the kitchen entry, under the same id as the recipe it points to; the recipe itself
  // has to be set separately.
  const entry = (id: string, fields: object = {}) => {
    set(`users/${anna}/recipes/${id}`, { recipeRef: new Reference(`recipes/${id}`), ...fields });
  };

  test.each([
    ['an own recipe is gone everywhere', 'self', 'scratch', true],
    ['a text that was read in only leaves the kitchen and the folders', 'self', 'notes', false],
    ["so does a creator's recipe", 'c1', 'scratch', false],
  ])('%s', async (_, creator, medium, isDeleted) => {
    // The owner is anna in every row, so owning a recipe isn't enough to have it deleted; the
    // creator and the medium decide.
    const recipe = { owner_uid: anna, creator_id: creator === 'self' ? anna : creator };
    set(`users/${uidOf('ben')}/recipes/own`, { recipeRef: new Reference('recipes/own') });
    set('recipes/own', { name: 'Own', medium, ...recipe });
    entry('own');
    set('folders/both', folder());
    set('folders/only', folder({ recipes: ['own'] }));
    // The recipe is handed over without its medium, as a search hit would be, so "scratch" and
    // "notes" can only be told apart by reading the stored one.
    await removeRecipe(anna, { uid: 'own', ...recipe } as Recipe);
    expect(stored(`users/${anna}/recipes/own`)).toBeUndefined();
    expect(stored('recipes/own') === undefined).toBe(isDeleted);
    // The first folder still holds r1, a public recipe left by an earlier test, and stays public;
    // the second runs empty and turns private.
    expect(stored('folders/both')).toMatchObject({ recipes: ['r1'], visibility: 'public' });
    expect(stored('folders/only')).toMatchObject({ recipes: [], visibility: 'private' });
  });

  test('a running import is stopped, a finished one is not', async () => {
    entry('running', { processing_id: 'job', processing_status: 'processing' });
    entry('done');
    await removeRecipeFromKitchen(anna, 'running', 'running');
    await removeRecipeFromKitchen(anna, 'done', 'done');
    expect(await removeRecipeFromKitchen(anna, 'never there')).toBe(false);
    // Only the entry with a processing_id may cause a request. An earlier test that posted
    // something would show up here as well.
    expect(mockRequests).toEqual(['/cancel_processing_import']);
  });

  test('without a connection a cancelled import stays in sight, and goes on', async () => {
    entry('running', { processing_id: 'job', processing_status: 'processing' });
    const seen: unknown[] = [];
    const path = `users/${anna}/recipes/running`;
    const stop = subscribeToDocument(path, (document) => seen.push(Boolean(document)), jest.fn());
    // The entry must have been seen once before the line is cut, or a later disappearance could
    // not be noticed.
    await waitFor(() => expect(seen).toEqual([true]));
    await backend.line.cut();
    await expect(removeRecipeFromKitchen(anna, 'running', 'running')).rejects.toThrow();
    backend.line.mend();
    await reachServer();
    // A deletion queued while offline would be sent now; waiting for it keeps the check below from
    // passing too early.
    await waitForPendingWrites(FirebaseServices.firestore);
    stop();
    // The entry is still in the store, and the listener never saw it vanish on the device, not
    // even for a moment.
    expect([stored(path) !== undefined, seen.includes(false)]).toEqual([true, false]);
  });

  test("a creator's folder is hidden with its last visible recipe", async () => {
    const own = { creator_id: anna, owner_uid: anna };
    for (const id of ['a', 'b', 'c'])
      set(`recipes/${id}`, { ...own, name: id, visibility: 'public' });
    set('recipes/c', { ...own, name: 'c', visibility: 'private' });
    set('folders/ab', folder({ isCreatorOwned: true, recipes: ['a', 'b'] }));
    // Once "a" is private this folder has only the private "c" left, while the other one still has
    // the public "b".
    set('folders/ac', folder({ isCreatorOwned: true, recipes: ['a', 'c'] }));
    expect(await updateRecipeVisibility('a', 'private')).toEqual({ success: true });
    expect(stored('folders/ab')?.visibility).toBe('public');
    expect(stored('folders/ac')?.visibility).toBe('private');
    expect(await updateRecipeVisibility('none', 'private')).toMatchObject({ success: false });
  });
});

test('no list gives the content of a recipe that was taken down', async () => {
  // A creator id that no other test uses, so each list must hold exactly this one recipe.
  const page = { creatorId: 'taken-from' };
  set('recipes/taken', {
    owner_uid: anna,
    creator_id: page.creatorId,
    public: false,
    visibility: 'public',
    dmca_taken_down: true,
    directions: [{ text: 'Stir.' }],
  });
  const lists = [
    await fetchRecipesByIds(['taken']),
    (await fetchCreatorRecipes(page.creatorId)).recipes,
    (await fetchCreatorRecipesForUsers(null, 20, 'updated_at', page)).recipes,
    (await fetchCreatorRecipesForOwner(null, 20, undefined, page)).items,
  ];
  for (const list of lists) expect(list).toMatchObject([{ directions: [] }]);
});

// Neither can name a single document: one is empty, and the slash of the other would split the
// path.
test.each(['', 'a/b'])('there is no creator with the id "%s"', async (id) => {
  expect(await getCreatorById(id)).toBeNull();
});

test('a private plate stays private when it follows its recipe to a new id', async () => {
  const media = { id: 'dish', storage_path: 'dish.jpg' };
  await createUserPlate({ userId: anna, recipeId: 'before', media, visibility: 'private' });
  // The move says nothing of visibility, so "private" can only come from the plate stored for
  // "before".
  const move = { userId: anna, sourceRecipeId: 'before', targetRecipeId: 'after', media };
  await attachRecipeUserPlatePhotoToRecipe(move);
  expect(await fetchUserPlateForRecipe(anna, 'after')).toMatchObject({ visibility: 'private' });
});
