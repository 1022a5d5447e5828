/*
 * Runs loadRecipe and loadFailedImport against a test backend with one signed-in person: documents
 * are written at their paths, then the returned view is checked. The backend is started once for
 * the whole suite, so the tests keep apart by using different recipe ids. The language is shared
 * too, which is why tests that switch it end by setting it back to English.
 */
import * as translations from '#/core/recipes/translation';
import { setLanguage } from '#/i18n';
import { startWithPeople } from '#/testing/people';
import { type Fields, Reference } from '../../../../backend/types';
import { rememberTranslation } from '../translation/sessionTranslations';
import { loadFailedImport, loadRecipe } from './loadRecipe';

// loadRecipe takes only getKitchenItemName from the import feature, so the module with the outcome
// texts stands in for the whole of it.
jest.mock('#/features/import', () => jest.requireActual('#/features/import/outcomes/outcomeTexts'));

/**
 * The empty object only gives the destructuring its types. All three are undefined until beforeAll
 * has run.
 */
let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
let anna: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  anna = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());

/**
 * Owner and creator are both ben, so anna has no claim to a recipe unless a test overrides one of
 * them.
 */
const soup = {
  name: 'Soup',
  visibility: 'public',
  owner_uid: 'ben',
  creator_id: 'ben',
  ingredients: [{ name: 'water' }],
};
const set = (path: string, fields: Fields) => backend.services.store.set(path, fields);

// Each row gives an id, which also completes the test's title, the fields to override, whether
// anna's kitchen holds the recipe, and the expected mode.
test.each([
  ["somebody else's", {}, false, 'display'],
  ["somebody else's, saved", {}, true, 'posted'],
  ['my own, not in my kitchen', { owner_uid: 'anna' }, false, 'posted'],
  ['written by me for somebody', { creator_id: 'anna' }, false, 'posted'],
])('a recipe that is %s', async (id, fields, isSaved, mode) => {
  // The table is built before beforeAll knows anna's uid, so only the field names of a row count:
  // { owner_uid: 'anna' } becomes owner_uid with her real uid.
  const own = Object.fromEntries(Object.keys(fields).map((field) => [field, anna]));
  set(`recipes/${id}`, { ...soup, ...own });
  if (isSaved) {
    set(`users/${anna}/recipes/${id}`, { recipeRef: new Reference(`recipes/${id}`) });
  }
  expect((await loadRecipe(anna, id)).mode).toBe(mode);
});

test('the latest content stands in for the old, and nothing for what was taken down', async () => {
  const latest = { ingredients: [{ name: 'stock' }], directions: [] };
  set('recipes/new', { ...soup, directions: [{ text: 'Boil.' }] });
  set('recipes/new/content/latest', latest);
  set('recipes/down', { ...soup, dmca_taken_down: true });
  set('recipes/down/content/latest', latest);

  const { recipe } = await loadRecipe(anna, 'new');
  // The latest content has one ingredient and no directions. Its ingredient replaces the water,
  // while its empty list of directions leaves 'Boil.' in place.
  expect(recipe).toMatchObject({
    ingredients: [{ name: 'stock' }],
    directions: [{ text: 'Boil.' }],
  });
  expect((await loadRecipe(anna, 'down')).recipe?.ingredients).toEqual([]);
});

test('a recipe that was read in German opens in German until the language changes', async () => {
  await setLanguage('de');
  const german = { ingredients: [{ name: 'Wasser' }] };
  set('recipes/read', { ...soup, language: 'en' });
  set('recipes/read/translations/de', { ...german, status: 'completed' });

  rememberTranslation('read', 'de');
  const opened = await loadRecipe(anna, 'read');
  // The translation comes beside the recipe, not merged into it: the ingredients are still the
  // original ones.
  expect(opened).toMatchObject({ translation: german, recipe: { ingredients: soup.ingredients } });

  // Going to English and back ends on the same language with the translation still stored, yet the
  // remembered choice is gone.
  await setLanguage('en');
  await setLanguage('de');
  expect((await loadRecipe(anna, 'read')).translation).toBeNull();
  await setLanguage('en');
});

test('a recipe does not wait for a translation that has to be made anew', async () => {
  await setLanguage('de');
  set('recipes/edited', soup);
  rememberTranslation('edited', 'de');
  const making = jest.spyOn(translations, 'fetchRecipeContentByLanguage');
  // This promise never settles, so only the five-second limit in loadRecipe ends the wait, and
  // null takes the translation's place. That is longer than Jest's default limit for a test, hence
  // the 20 seconds below.
  making.mockReturnValueOnce(new Promise(() => {}));
  expect(await loadRecipe(anna, 'edited')).toMatchObject({ translation: null, isLoading: false });
  expect(making).toHaveBeenCalledTimes(1);
  await setLanguage('en');
}, 20_000);

test('a recipe that is gone', () =>
  expect(loadRecipe(anna, 'gone')).rejects.toThrow('Recipe not found'));

test('a failed import shows what its entry says, with a name for people', async () => {
  set(`users/${anna}/recipes/entry`, {
    name: 'Failed import',
    processing_status: 'failed',
    error_code: 'INSTAGRAM_PRIVATE',
  });
  const held = { uid: 'entry', kitchenEntryUid: 'entry', url: 'https://example.com/reel' };
  // The entry is laid over what the opener held, so its name 'Failed import' wins at first and is
  // then replaced by the readable one. The url is only in the held record and survives; the mode
  // is the default of EMPTY_VIEW.
  const { recipe, mode } = await loadFailedImport(anna, { ...held, viewer_plate_photo: null });
  expect({ ...recipe, mode }).toMatchObject({
    uid: 'entry',
    name: 'Instagram Import',
    url: held.url,
    mode: 'posted',
  });
});
