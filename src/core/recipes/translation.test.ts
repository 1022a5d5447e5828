/*
 * Runs the fetching of translations against a local back end whose store the tests fill directly,
 * while the request that starts a translation is replaced by a spy. A test first puts a document
 * in the store or leaves it out, then checks both the result and how often the back end was asked.
 */
import { httpApi } from '#/core/http/httpApi';
import { startWithPeople } from '#/testing/people';
import { fetchRecipeContentByLanguage } from './translation';

let { backend, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

beforeAll(async () => {
  ({ backend, signIn } = await startWithPeople('anna'));
  await signIn('anna');
});
afterAll(() => backend.close());

const post = jest.spyOn(httpApi, 'post');
// The spy lives as long as the file, so its calls and answers are cleared for each test; otherwise
// the counts would add up.
beforeEach(() => post.mockReset());

/**
 * Without a status in `fields` the document counts as finished.
 */
const translate = (recipe: string, language: string, fields: object = {}) => {
  backend.services.store.set(`recipes/${recipe}`, { visibility: 'public' });
  const path = `recipes/${recipe}/translations/${language}`;
  backend.services.store.set(path, { description: language, recipe_id: recipe, ...fields });
};

test('a stored translation needs no request', async () => {
  translate('soup', 'de', { status: 'done', started_at: 'now' });
  expect(await fetchRecipeContentByLanguage('soup', 'de')).toEqual({ description: 'de' });
  expect(post).not.toHaveBeenCalled();
});

test('all who ask while a translation is made share one request and its result', async () => {
  translate('soup', 'fr', { status: 'in_progress' });
  post.mockImplementation(async () => {
    // The finished text arrives 100 ms after the answer. A poll that still reads 'in_progress'
    // before that waits one pause of 2000 ms and finds it at the next read.
    setTimeout(() => translate('soup', 'fr'), 100);
    return { ok: true, success: true, status: 'in_progress' };
  });
  const asked = [1, 2, 3].map(() => fetchRecipeContentByLanguage('soup', 'fr', 'en'));
  expect(await Promise.all(asked)).toEqual(Array(3).fill({ description: 'fr' }));
  expect(post).toHaveBeenCalledTimes(1);
  expect(post.mock.calls[0]?.[1]).toEqual({
    recipe_id: 'soup',
    target_language: 'fr',
    source_language: 'en',
  });
});

test('a refusal gives nothing, and the next call asks again', async () => {
  backend.services.store.set('recipes/cake', { visibility: 'public' });
  post.mockResolvedValue({ ok: false, error: 'Request timed out' });
  expect(await fetchRecipeContentByLanguage('cake', 'it')).toBeNull();
  expect(await fetchRecipeContentByLanguage('cake', 'it')).toBeNull();
  // Two requests show that a failed run leaves no entry behind that would answer the second call.
  expect(post).toHaveBeenCalledTimes(2);
});
