/*
 * Drives recipeSaver against a test backend with demo data and reads back what was stored. A save
 * may change what was edited and nothing else, retries through one saver end in one recipe, and
 * changes from two devices are merged. Each test signs in the person it needs first, because the
 * app's profile and the Firebase session are shared by the whole run. Lost answers are played by
 * replacing a single httpApi.post, after which the real one is back.
 */
import { signInWithCustomToken } from 'firebase/auth';

import { environmentSelectFirebase, FirebaseServices } from '#/core/backend/services';
import { askInErrorModal } from '#/core/errorModal';
import { httpApi } from '#/core/http/httpApi';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { importRecipeFromLink } from '#/core/recipes/processing';
import type { Recipe } from '#/core/recipes/records';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';

import { recipeNames } from '../../../../backend/seed/recipes';
import { startTestBackend, type TestBackend } from '../../../../backend/testing';
import { startValuesOf, withFlatLists } from '../form/recipeFormValues';
import { recipeSaver } from './recipeSaver';

jest.mock('#/analytics/track', () => ({ trackRecipeManagementFeatureComplete: () => {} }));
jest.mock('#/core/errorModal');
jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));
// Each file sent from the device is refused, so a form with a local photo fails on its upload.
jest.mock('#/platform/media/files', () => ({ postFile: async () => ({ status: 403, body: '' }) }));
// Just the selector is replaced, as no profile is loaded into the store here. followFork gets its
// user id from it, and without one it would leave folders alone.
jest.mock('#/core/store/profileSlice', () => ({
  ...jest.requireActual('#/core/store/profileSlice'),
  selectCurrentUserProfile: jest.fn(),
}));

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
  environmentSelectFirebase();
});
afterAll(() => backend.close());

/**
 * The app's profile and the backend's session must name the same person, so both are set together.
 */
async function signIn(uid: string) {
  jest.mocked(selectCurrentUserProfile).mockReturnValue({ uid } as never);
  await signInWithCustomToken(FirebaseServices.auth, backend.services.accounts.customToken(uid));
}

const read = (id: string) => fetchFullRecipe(id, true, false, { fromServer: true });
/**
 * The raw fields in the backend, past all that the app does when it reads a recipe.
 */
const stored = (path: string) => backend.services.store.get(path)?.fields;

function renamed(recipe: Recipe, name: string) {
  const start = startValuesOf(recipe);
  return withFlatLists({ ...start, recipe: { ...start.recipe, name } }, start);
}

/**
 * Expects the same id back, so it needs the owner to be signed in: anybody else would get a copy.
 * Apart from the name, the save may set local_uri to null, mark the recipe as edited and renew its
 * time.
 */
async function expectOnlyTheNameToChange(id: string) {
  const before = await read(id);
  expect(await recipeSaver(before)(renamed(before, 'Renamed'))).toBe(id);
  expect(await read(id)).toEqual({
    ...before,
    name: 'Renamed',
    media: before.media?.map((item) => ({ ...item, local_uri: null })),
    user_edited: true,
    updated_at: expect.any(String),
  });
}

describe('a new name changes nothing else', () => {
  test('in any recipe of the demo data', async () => {
    // One after the other, since each recipe needs its own owner signed in and there is a single
    // session.
    for (const id of recipeNames) {
      await signIn(String(stored(`recipes/${id}`)?.owner_uid));
      await expectOnlyTheNameToChange(id);
    }
  });

  test.each([
    'lemon-orzo',
    'plum-cake',
    'bean-soup',
    'oven-pancake',
    'leek-gratin',
    'green-sauce',
    'instagram/garlic-prawns',
    'tiktok/feta-pasta',
  ])('in the import of %s', async (page) => {
    await signIn(backend.createAccount().uid);
    const data = await importRecipeFromLink(`${backend.urls.console}/samples/${page}`);
    await expectOnlyTheNameToChange((data as { recipe_id: string }).recipe_id);
  });

  // In the first case 2880 minutes are the 48 hours, and the total of 3000 isn't the sum of 30 and
  // 2880, so a save that worked it out anew would be noticed. In the second the sections run A, B,
  // A, B, so grouping the steps by section would change their order.
  test.each<[string, (recipe: Recipe) => Partial<Recipe>]>([
    [
      'that takes 48 hours',
      () => ({ times: { prep_time: 30, cook_time: 2880, total_time: 3000 } }),
    ],
    [
      'whose sections alternate, and whose steps have a length',
      ({ directions = [] }) => ({
        directions: directions.map((step, i) => ({ ...step, section: 'AB'[i % 2], length: 5 })),
      }),
    ],
  ])('in a recipe %s', async (_, change) => {
    const { store } = backend.services;
    await signIn(String(stored('recipes/focaccia')?.owner_uid));
    store.delete('recipes/focaccia/content/latest');
    store.update('recipes/focaccia', change(await read('focaccia')) as never);
    await expectOnlyTheNameToChange('focaccia');
  });
});

test('somebody else’s recipe becomes one copy in the same folders, also after a lost answer', async () => {
  const { store, files } = backend.services;
  const { uid } = backend.createAccount();
  const members = { owner_uid: uid, collaborators: [uid], permissions: { [uid]: 'admin' } };
  // The original stands first of two, which shows later that the copy takes over its very place
  // and leaves the neighbour alone.
  store.set('folders/mine', {
    ...members,
    name: 'Mine',
    recipes: ['beef-chilli', 'falafel-pittas'],
  });
  await signIn(uid);
  const theirs = await read('beef-chilli');
  // Both tries have to go through this one saver: it holds the key by which the server knows the
  // second as belonging to the first.
  const save = recipeSaver(theirs);

  const post = httpApi.post.bind(httpApi);
  // The request is carried out and only its answer is swapped for a timeout, so the copy exists
  // although the save fails.
  jest.spyOn(httpApi, 'post').mockImplementationOnce(async (...request) => {
    await post(...request);
    return { ok: false, error: 'Request timed out' } as never;
  });
  await expect(save(renamed(theirs, 'First try'))).rejects.toThrow('Request timed out');
  // The second try finds the copy by its key and changes the name there, from First try to My
  // chilli, in place of making another copy.
  const id = await save(renamed(theirs, 'My chilli'));

  expect(store.query({ from: 'recipes', where: [['owner_uid', '==', uid]] })).toHaveLength(1);
  expect(stored('folders/mine')?.recipes).toEqual([id, 'falafel-pittas']);
  expect(await read('beef-chilli')).toEqual(theirs);
  const { ingredients, directions, nutrition } = theirs;
  const mine = await read(id);
  expect(mine).toMatchObject({ name: 'My chilli', type: 'fork', visibility: 'private' });
  expect(mine).toMatchObject({ ingredients, directions, nutrition });
  // The copy needs a picture file of its own under its own id; a path into the original's files
  // would not do.
  const picture = mine.media?.[0]?.storage_path ?? '';
  expect(picture).toContain(`recipes/${id}/`);
  expect(files.read(picture)).toBeDefined();
});

test('a copy of a public recipe stays private when its photo needs a second try', async () => {
  const { uid } = backend.createAccount();
  await signIn(uid);
  const theirs = await read('schnitzel');
  const save = recipeSaver(theirs);
  const form = renamed(theirs, 'My schnitzel');
  // The file is never read: the mocked postFile answers 403 whatever it is given.
  const lost = { id: 'lost', type: 'photo', local_uri: 'file:///gone.jpg' } as const;

  const withPhoto = { ...form, recipe: { ...form.recipe, media: [lost] } };
  await expect(save(withPhoto)).rejects.toThrow('photos failed to upload');
  // By now the form is laid over the copy that the first try left behind, no longer over the
  // public original, and that must not open the copy to others.
  const id = await save(form);

  // Makes sure that the original is public, or a private copy would prove nothing.
  expect(theirs.visibility).toBe('public');
  expect(stored(`recipes/${id}`)).toMatchObject({ type: 'fork', visibility: 'private' });
});

describe('meanwhile, on another device,', () => {
  // Like renamed, but for any fields: the changes are laid over the opened recipe, and the rest of
  // the form stays as it was.
  const form = (recipe: Recipe, changes: Partial<Recipe>) => {
    const start = startValuesOf(recipe);
    const changed = startValuesOf({ ...recipe, ...changes }).recipe;
    return withFlatLists({ ...start, recipe: changed }, start);
  };
  const lines = ({ ingredients }: Recipe) => ingredients?.map(({ user_input }) => user_input);
  const written = (...texts: string[]) =>
    texts.map((user_input) => ({ user_input, section: 'Pan' }));

  // Gives a recipe of a fresh account as the server returns it, with three lines and a note, so
  // both devices can start from the same state.
  async function write() {
    const { uid } = backend.createAccount();
    await signIn(uid);
    const ingredients = written('1 leek', '2 eggs', 'salt');
    const first = form({ uid: '', name: 'Pan' }, { ingredients, notes: [{ text: 'Hot.' }] });
    return read(await recipeSaver(undefined)(first));
  }

  test('other things of the recipe were changed, and all changes stay', async () => {
    const opened = await write();
    // Two savers opened with the same recipe have different keys, so they act as two devices that
    // know nothing of each other.
    const phone = recipeSaver(opened);
    const theirs = { name: 'Leek pan', ingredients: written('1 leek', 'butter', '2 eggs') };
    await recipeSaver(opened)(form(opened, theirs));

    // Against the opened 1 leek, 2 eggs, salt this side changes the eggs and adds pepper, while
    // the other side has added butter and dropped the salt.
    const ingredients = written('1 leek', '3 eggs', 'salt', 'pepper');
    const mine = form(opened, { ingredients, description: 'Quick' });
    // The answer of the first try gets lost; what it stored is no change of another.
    const post = httpApi.post.bind(httpApi);
    const timedOut = { ok: false, error: 'Request timed out' } as never;
    jest.spyOn(httpApi, 'post').mockImplementationOnce(async (...request) => {
      await post(...request);
      return timedOut;
    });
    await expect(phone(mine)).rejects.toThrow('Request timed out');
    // The second one doesn't even get there.
    jest.mocked(httpApi.post).mockResolvedValueOnce(timedOut);
    // Cress and the missing description exist in this try alone. As it never arrives, the third
    // try must not be compared with it.
    const second = written('1 leek', '5 eggs', 'salt', 'pepper', 'cress');
    await expect(phone(form(opened, { ingredients: second }))).rejects.toThrow('timed out');
    const again = written('1 leek', '4 eggs', 'salt', 'pepper');
    await phone(form(opened, { ingredients: again, description: 'Quick' }));
    const stored = await read(opened.uid);
    expect(stored).toMatchObject({
      name: 'Leek pan',
      description: 'Quick',
      notes: [{ text: 'Hot.' }],
    });
    // The third try is compared with the first, the last to arrive: 3 eggs becomes 4 eggs. Salt is
    // in both and so no change, which leaves it dropped, and butter stays.
    expect(lines(stored)).toEqual(['1 leek', 'butter', '4 eggs', 'pepper']);
  });

  test('the recipe was deleted, and can be kept as a new one', async () => {
    const opened = await write();
    const save = recipeSaver(opened);
    backend.services.store.delete(`recipes/${opened.uid}`);
    // After a no the same saver must still work, and ask again at the next try.
    jest.mocked(askInErrorModal).mockResolvedValueOnce('secondary');
    await expect(save(renamed(opened, 'Egg pan'))).rejects.toThrow('is gone');
    jest.mocked(askInErrorModal).mockResolvedValueOnce('primary');
    const id = await save(renamed(opened, 'Egg pan'));
    expect(id).not.toBe(opened.uid);
    // Only the name was changed, yet all lines are there: with no recipe left to lay changes over,
    // the whole form is written.
    expect(lines(await read(id))).toEqual(['1 leek', '2 eggs', 'salt']);
  });
});
