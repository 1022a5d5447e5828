/*
 * Follows recipes through saving: the text goes to a local back end, then the photos are added to
 * the recipe it names. Only the upload itself is mocked, so each test chooses whether a photo
 * arrives, and then looks at the stored recipe. Most of the cases concern a try that broke off
 * between the two steps and the one after it. The tests share one back end and one signed-in
 * person, so recipes pile up from test to test.
 */
import { httpApi } from '#/core/http/httpApi';
import { createRecipeMediaUploadError } from '#/core/media/recipeMedia';
import { processAndUploadMedia } from '#/core/media/upload';
import { startWithPeople } from '#/testing/people';
import type { MediaItem } from './records';
import { type ManualRecipeRequest, submitRecipe, updateRecipe } from './writing';

// The factory replaces the whole module, which leaves `finalizeInBackground` undefined. That holds
// as long as no mock adds to `pendingStreamFinalizations`.
jest.mock('#/core/media/upload', () => ({ processAndUploadMedia: jest.fn() }));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
});
afterAll(() => backend.close());
afterEach(() => jest.restoreAllMocks());

/**
 * A local_uri without a storage_path is what makes a photo count as waiting for its upload.
 */
const device: MediaItem = { id: 'new', type: 'photo', local_uri: 'file:///new.jpg' };
const old: MediaItem = { id: 'old', type: 'photo', storage_path: 'old.jpg' };
const soup = (more: Partial<ManualRecipeRequest> = {}): ManualRecipeRequest => ({
  title: 'Soup',
  name: 'Soup',
  instructions: ['Cook.'],
  directions: [{ id: 'd', text: 'Cook.' }],
  ingredients: [{ user_input: '2 carrots', name: '2 carrots' }],
  media: [old, device],
  ...more,
});
const recipes = () =>
  backend.services.store.query({ from: 'recipes', where: [['owner_uid', '==', uidOf('anna')]] });

test('a photo that fails leaves one recipe, which the next try completes', async () => {
  const posted = jest.spyOn(httpApi, 'post');
  jest.mocked(processAndUploadMedia).mockRejectedValueOnce(createRecipeMediaUploadError('No net'));
  const error = await submitRecipe(soup()).catch((thrown) => thrown);
  expect(error).toMatchObject({ name: 'RecipeMediaUploadError', message: 'No net' });
  // The device's photo is held back from the text's request, since the server could not show it
  // yet.
  expect(posted.mock.calls[0]?.[1]).toMatchObject({ media: [{ id: 'old' }] });
  // Taking the first recipe, and counting exactly one below, relies on this test running before
  // the others that save.
  const uid = recipes()[0]?.id;
  expect(recipes()).toMatchObject([{ fields: { name: 'Soup' } }]);

  const uploaded = { ...device, storage_path: 'new.jpg', local_uri: null };
  jest.mocked(processAndUploadMedia).mockResolvedValueOnce([old, uploaded]);
  // With the uid the second try changes the recipe left by the first instead of making another.
  await submitRecipe(soup({ uid }));
  expect(recipes()).toHaveLength(1);
  expect(recipes()[0]?.fields.media).toEqual([{ ...old, local_uri: null }, uploaded]);
});

test('the photo that a new one replaces stays until that has arrived', async () => {
  const { data } = await submitRecipe(soup({ media: [old] }));
  const { recipe_id: uid } = data as { recipe_id: string };
  // The request no longer names the old photo. It survives the failed try because the body is sent
  // with the media read from the server, not with those of the form.
  const replace = () => updateRecipe(soup({ uid, media: [device] }));
  const media = () => backend.services.store.get(`recipes/${uid}`)?.fields.media;

  jest.mocked(processAndUploadMedia).mockRejectedValueOnce(createRecipeMediaUploadError('No net'));
  await expect(replace()).rejects.toThrow('No net');
  expect(media()).toMatchObject([old]);

  jest
    .mocked(processAndUploadMedia)
    .mockResolvedValueOnce([{ id: 'new', storage_path: 'new.jpg' }]);
  await replace();
  expect(media()).toMatchObject([{ id: 'new' }]);
});

test('a fork keeps its own copy of an old photo beside a new one, also at the second try', async () => {
  const { store, files } = backend.services;
  const kept = { id: 'old', storage_path: 'recipes/theirs/media/old.jpg' };
  // The photo has to exist as a file, so that there is something to copy into the fork.
  files.write('recipes/theirs/media/old.jpg', Buffer.from('photo'), 'image/jpeg');
  store.set('recipes/theirs', { owner_uid: 'ben', visibility: 'public', media: [kept] });
  const upload = jest.mocked(processAndUploadMedia);
  // The item is spread last, so a storage_path of its own would win; the device's photo has none
  // and gets 'new.jpg'.
  upload.mockImplementation(async (_, items) =>
    items.map((item) => ({ storage_path: 'new.jpg', ...item })),
  );
  const edit = (uid: string) => updateRecipe(soup({ uid, media: [kept, device] }));
  const expectOwnCopy = (id: string) =>
    expect(store.get(`recipes/${id}`)?.fields.media).toMatchObject([
      { storage_path: `recipes/${id}/media/old.jpg` },
      { storage_path: 'new.jpg' },
    ]);

  // Anna edits Ben's recipe, so the answer names a new one. The photos must go to that id and not
  // to the one in the request.
  expectOwnCopy(((await edit('theirs')).data as { recipe_id: string }).recipe_id);

  upload.mockRejectedValueOnce(createRecipeMediaUploadError('No net'));
  const known = recipes().map(({ id }) => id);
  await expect(edit('theirs')).rejects.toThrow('No net');
  // The failed edit throws and gives no id, so the copy is found as the one recipe of Anna's that
  // wasn't there before.
  const copy = recipes().find(({ id }) => !known.includes(id))?.id ?? '';
  // The form still holds the photo's path in Ben's recipe. The path already stored in the copy has
  // to win over it.
  await edit(copy);
  expectOwnCopy(copy);
});

// Neither function is given `allowVideos`, which is false unless set.
test.each([
  ['new', submitRecipe],
  ['changed', updateRecipe],
])('a %s recipe with a new video is refused before anything is sent', async (_, save) => {
  const posted = jest.spyOn(httpApi, 'post');
  await expect(save(soup({ media: [{ ...device, type: 'video' }] }))).rejects.toThrow(
    'Videos cannot',
  );
  expect(posted).not.toHaveBeenCalled();
});

// The checks run in this order: `ok`, then `success` being exactly true, then the id. So the
// fourth answer is refused although it has a recipe_id, and only the last reaches the message
// about the missing one.
test.each([
  [{ ok: false, error: 'Request timed out' }, 'Request timed out'],
  [{ ok: false }, 'Recipe creation failed'],
  [{ ok: true, success: false, error: { message: 'No name' } }, 'No name'],
  [{ ok: true, data: { recipe_id: '1' } }, 'Recipe creation failed'],
  [{ ok: true, success: true, data: {} }, 'Recipe creation returned no recipe ID'],
])('the back end answers %j', async (answer, message) => {
  jest.spyOn(httpApi, 'post').mockResolvedValueOnce(answer as never);
  await expect(submitRecipe(soup())).rejects.toThrow(message);
});
