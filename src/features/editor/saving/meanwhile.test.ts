/*
 * Saves recipe forms to a test backend after something has come in between: a change elsewhere, a
 * deletion, a lost photo or answer, another person signing in. The roads table runs tests over two
 * ways of saving, a direct one and one that leaves the form on the device for saveKeptRecipes,
 * which treats it as late. The backend lives through the whole run while the device is erased
 * after each test, so recipes pile up and are compared with those known before. Handing over the
 * same form object again stands for a retry, since its key goes along.
 */
import * as documents from '#/core/backend/documents';
import { eraseDevice, openDevice } from '#/core/backend/offline';
import { askInErrorModal } from '#/core/errorModal';
import { httpApi } from '#/core/http/httpApi';
import { processAndUploadMedia } from '#/core/media/upload';
import { fetchFullRecipe } from '#/core/recipes/documents';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { store as appStore } from '#/core/store/store';
import { setItem } from '#/platform/device/largeValues';
import { startWithPeople } from '#/testing/people';

import { Reference } from '../../../../backend/types';
import { startValuesOf, withFlatLists } from '../form/recipeFormValues';
import { finishWhileKept, saveKeptRecipes } from './keptForms';
import type { SentForm } from './saveForm';

jest.mock('#/analytics/track', () => ({ trackRecipeManagementFeatureComplete: () => {} }));
jest.mock('#/core/errorModal');
jest.mock('#/core/media/upload', () => ({ processAndUploadMedia: jest.fn() }));
// Jest hoists this call above the imports, so the factory has to require node's module itself.
jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

/**
 * The empty object is there for the types: all three are undefined until beforeAll has run, so a
 * test table, which is built earlier, can't read them directly.
 */
let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
});
afterAll(() => backend.close());
beforeEach(async () => {
  await signIn('anna');
  await openDevice(uidOf('anna'));
  // Unless a test says otherwise, the question about a vanished recipe is answered with no, on
  // which askToWriteAnew throws. The reset also starts the count of questions from zero.
  jest.mocked(askInErrorModal).mockReset().mockResolvedValue('secondary');
  // An upload succeeds without any file: each item loses its local_uri and gets a storage path, so
  // it no longer looks like one that is waiting on the device.
  jest
    .mocked(processAndUploadMedia)
    .mockReset()
    .mockImplementation(async (folder, items) =>
      items.map((item) => ({ ...item, local_uri: null, storage_path: `${folder}/${item.id}` })),
    );
});
afterEach(eraseDevice);

let keys = 0;
/**
 * Builds a form with a single try and a key of its own, so two calls for one recipe act as two
 * independent saves. Without an edited recipe the uid stays '', as for a new one.
 */
const formOf = (edited: Recipe | undefined, changes: Partial<Recipe>): SentForm => {
  const start = startValuesOf(edited);
  const { recipe } = startValuesOf({ uid: '', ...edited, ...changes });
  return { key: `form-${++keys}`, edited, tries: [withFlatLists({ ...start, recipe }, start)] };
};
const lines = (...texts: string[]) => texts.map((user_input) => ({ user_input, section: 'Pot' }));
const photos = (...ids: string[]) =>
  ids.map((id) => ({ id, type: 'photo' as const, storage_path: `${id}.jpg` }));
const picked: MediaItem = { id: 'picked', type: 'photo', local_uri: 'file:///picked.jpg' };

const read = (id: string) => fetchFullRecipe(id, false, false, { fromServer: true });
/** Another phone opens the recipe, changes it and saves it. */
const change = async (id: string, changes: Partial<Recipe>) =>
  finishWhileKept(formOf(await read(id), changes));
/**
 * Asks the store itself, so the answer doesn't depend on who is signed in.
 */
const recipesOf = (name: 'anna' | 'ben') =>
  backend.services.store
    .query({ from: 'recipes', where: [['owner_uid', '==', uidOf(name)]] })
    .map(({ id }) => id);

/**
 * Writes work to the device as if the app had been closed over it. It is filed under Anna, so she
 * has to be the one signed in when it is sent.
 */
const keep = (kind: string, work: unknown) =>
  setItem(`unsent_work/${uidOf('anna')}/${kind}/${++keys}`, JSON.stringify(work));
/**
 * The form goes through JSON here, so what finishForm changes in it never reaches the test's own
 * object, unlike on the direct road.
 */
const sendLate = async (form: SentForm) => {
  await keep('recipe_forms', form);
  await saveKeptRecipes();
};
const roads: [string, (form: SentForm) => Promise<unknown>][] = [
  ['the button', finishWhileKept],
  ['the next start', sendLate],
];

/**
 * The words of the form arrive and its photo doesn't. Only one upload fails, so the next save of
 * the same form can bring the photo after all.
 */
const loseThePhoto = async (form: SentForm) => {
  jest.mocked(processAndUploadMedia).mockRejectedValueOnce(new Error('No net'));
  await expect(finishWhileKept(form)).rejects.toThrow('No net');
};
const aunt = { name: 'Leek soup of my aunt', ingredients: lines('1 leek', '3 potatoes') };

describe.each(roads)('a changed recipe, saved by %s', (_, save) => {
  test.each<[string, (id: string, form: SentForm) => Promise<unknown>, string, string, string]>([
    ['nothing else', async () => {}, 'Soup', '1 leek, 3 eggs', 'old, picked'],
    [
      'a change elsewhere',
      (id) => change(id, { ...aunt, media: photos('theirs') }),
      aunt.name,
      '1 leek, 3 potatoes, 3 eggs',
      'theirs, picked',
    ],
    [
      'a lost photo, and a change here',
      async (id, form) => {
        // The words of this form are stored before the aunt's change, so the retry has only the
        // photo to add: 3 eggs doesn't come back, picked does.
        await loseThePhoto(form);
        await change(id, aunt);
      },
      aunt.name,
      '1 leek, 3 potatoes',
      'old, picked',
    ],
    [
      'a lost answer, and a change here',
      async (id, form) => {
        // Everything has arrived here, so the retry has nothing of its own left to add, and
        // picked, which was taken out since, stays out.
        await finishWhileKept(form);
        await change(id, { ...aunt, media: photos('old') });
      },
      aunt.name,
      '1 leek, 3 potatoes',
      'old',
    ],
  ])('after %s', async (...[, happen, name, ingredients, media]) => {
    // The common start is 1 leek, 2 eggs. Where the form makes that 3 eggs and the other phone 3
    // potatoes, both new lines stay and 2 eggs goes.
    const soup = { name: 'Soup', ingredients: lines('1 leek', '2 eggs') };
    const id = await finishWhileKept(formOf(undefined, soup));
    backend.services.store.update(`recipes/${id}`, { media: photos('old') });
    const form = formOf(await read(id), {
      ingredients: lines('1 leek', '3 eggs'),
      media: [...photos('old'), picked],
    });
    // Counted after the soup was made: however often the form is sent, it must end in that same
    // recipe and not in a second one.
    const count = recipesOf('anna').length;
    await happen(id, form);
    await save(form);
    const saved = await read(id);
    expect(saved.name).toBe(name);
    expect(saved.ingredients?.map((line) => line.user_input).join(', ')).toBe(ingredients);
    expect(saved.media?.map((item) => item.id).join(', ')).toBe(media);
    expect(recipesOf('anna')).toHaveLength(count);
  });
});

describe.each(roads)('a new recipe, saved by %s', (_, save) => {
  const midnight = { name: 'Midnight soup', ingredients: lines('1 leek'), media: [picked] };

  // The server already has this try, so saveForm compares the form with itself, finds no change
  // and sends nothing. The photo that was removed elsewhere doesn't return either.
  test('after a lost answer and a change elsewhere stays as it has become', async () => {
    const form = formOf(undefined, midnight);
    const id = await finishWhileKept(form);
    await change(id, { ...aunt, media: [] });
    const before = await read(id);
    await save(form);
    expect(await read(id)).toEqual(before);
  });

  test.each([
    ['the photo was lost', loseThePhoto],
    ['the answer was lost', finishWhileKept],
  ])('and deleted since isn’t back: %s', async (_what, send) => {
    // The id is found by comparing lists, because a send that fails on its photo gives none back.
    // Pressed again, the form leads to the question, which is answered with no; sent late, it ends
    // without one, since all its words had been stored.
    const form = formOf(undefined, midnight);
    const known = recipesOf('anna');
    await send(form);
    const id = recipesOf('anna').find((one) => !known.includes(one));
    backend.services.store.deleteTree(`recipes/${id}`);
    await save(form).catch(() => {});
    expect(recipesOf('anna')).toEqual(known);
  });

  // Ben signs in while the save waits for its first document, and the save must stop at its next
  // check of the person. The spy's call proves that the switch took place. Ben's list can be
  // compared with an empty one because the tests that give him recipes come further down.
  test('goes into nobody else’s kitchen when somebody else signs in', async () => {
    const known = recipesOf('anna');
    const ask = jest.spyOn(documents, 'getDocument').mockImplementationOnce(async () => {
      await signIn('ben');
      return null;
    });
    await save(formOf(undefined, midnight)).catch(() => {});
    expect(ask).toHaveBeenCalled();
    expect(recipesOf('ben')).toEqual([]);
    expect(recipesOf('anna')).toEqual(known);
  });
});

test.each(roads)(
  'photos of a recipe without a line stay as they have become: %s',
  async (_, save) => {
    // The form was opened with picked and adds late. Since picked was replaced by theirs
    // meanwhile, only late is still a change of this form, which gives theirs, late.
    const id = await finishWhileKept(formOf(undefined, { name: 'Cake', media: [picked] }));
    const late = { ...picked, id: 'late' };
    const form = formOf(await read(id), { media: [picked, late] });
    await loseThePhoto(form);
    await change(id, { media: photos('theirs') });
    await save(form);
    expect((await read(id)).media?.map((item) => item.id)).toEqual(['theirs', 'late']);
  },
);

// Name and description were changed on both sides, servings only here. A late form gives way on
// the first two and still brings its 3 servings.
test('what both have changed isn’t replaced by a form that is sent late', async () => {
  const id = await finishWhileKept(formOf(undefined, { name: 'Soup', description: 'Warm' }));
  const mine = { name: 'Midnight soup', description: 'Hot', servings: 3 };
  const form = formOf(await read(id), mine);
  await change(id, { ...aunt, description: 'Hers' });
  await sendLate(form);
  expect(await read(id)).toMatchObject({ name: aunt.name, description: 'Hers', servings: 3 });
  // Whoever presses now has the last word.
  await finishWhileKept({ ...form, key: 'pressed-again' });
  // Under a new key nothing counts as arrived, so the form is measured against what it was opened
  // with, and a direct save wins where both sides changed something.
  expect(await read(id)).toMatchObject(mine);
});

describe('a change to somebody else’s recipe', () => {
  const entryOf = (id: string) => `users/${uidOf('anna')}/recipes/${id}`;

  // Ben's recipe has to be public for Anna to read it, and needs an entry in her kitchen, because
  // a late save takes a recipe without one for gone.
  async function openBens() {
    await signIn('ben');
    const id = await finishWhileKept(formOf(undefined, { name: 'Soup' }));
    const { store } = backend.services;
    store.update(`recipes/${id}`, { visibility: 'public' });
    store.set(entryOf(id), { recipeRef: new Reference(`recipes/${id}`) });
    await signIn('anna');
    return { id, store, form: formOf(await read(id), aunt) };
  }

  // The last case has one road only: saveForm looks for the kitchen entry just when it is late.
  test.each([
    ['deleted', 'the button'],
    ['deleted', 'the next start'],
    ['closed', 'the button'],
    ['closed', 'the next start'],
    ['taken out of the kitchen', 'the next start'],
  ])('that was %s is kept only if that is wanted: %s', async (end, road) => {
    const save = new Map(roads).get(road) ?? sendLate;
    const { id, store, form } = await openBens();
    if (end === 'deleted') store.deleteTree(`recipes/${id}`);
    if (end === 'closed') store.update(`recipes/${id}`, { visibility: 'private' });
    if (end === 'taken out of the kitchen') store.delete(entryOf(id));
    const known = recipesOf('anna');
    const made = () => recipesOf('anna').filter((one) => !known.includes(one));
    // The first save gets a no and works on a clone, so the second one starts from an untouched
    // form.
    await save(structuredClone(form)).catch(() => {});
    expect(made()).toEqual([]);
    jest.mocked(askInErrorModal).mockResolvedValue('primary');
    await save(form);
    expect(await Promise.all(made().map(read))).toMatchObject([{ name: aunt.name }]);
    // One question for each save. A late form that was still kept after the no would be asked
    // about again and make it three.
    expect(askInErrorModal).toHaveBeenCalledTimes(2);
  });

  test.each(roads)('gives the next person no plate: %s', async (_, save) => {
    const { form, store } = await openBens();
    const viewer_plate_photo = { ...picked, local_uri: null, storage_path: 'plates/annas.jpg' };
    const ben = uidOf('ben');
    const post = httpApi.post.bind(httpApi);
    // The request really reaches the backend, and Ben takes over before its answer is handled. The
    // profile in the app's store has to change too, since followFork takes the user id from there
    // and would otherwise not show whose plate gets the photo.
    const sending = jest.spyOn(httpApi, 'post').mockImplementationOnce(async (...request) => {
      const answer = await post(...request);
      await signIn('ben');
      const payload = { userId: ben, profile: { uid: ben } };
      appStore.dispatch({ type: fetchCurrentUserById.fulfilled.type, payload });
      return answer;
    });
    await save({ ...form, edited: { uid: '', ...form.edited, viewer_plate_photo } }).catch(
      () => {},
    );
    expect(sending).toHaveBeenCalled();
    expect(store.query({ from: `users/${ben}/plates` })).toEqual([]);
  });
});
