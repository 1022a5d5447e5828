/*
 * Runs the plate functions against a back end started once for the whole file, with Anna as the
 * owner of the plates and Ben as the visitor. Calls act as whoever signed in last, so a signIn in
 * the middle of a test changes whose rights apply to the lines after it. Results are checked both
 * through the functions and directly in the back end's store and files.
 */
import type { MediaItem } from '#/core/recipes/records';
import { startWithPeople } from '#/testing/people';
import {
  createUserPlate,
  deleteUserPlate,
  fetchUserPlateCount,
  fetchUserPlateMediaMapForRecipes,
  fetchUserPlates,
  fetchViewerLikedPlateIds,
  likeUserPlate,
  replaceUserPlateMedia,
  setFavoritePlate,
  subscribeToFavoritedPlates,
  type UserPlate,
  unlikeUserPlate,
  updateUserPlate,
  uploadAndCreateUserPlate,
} from './plates';

// The browser's way to read and post files works here; one file never arrives.
jest.mock('#/platform/media/files', () => {
  const files = jest.requireActual('#/platform/media/files.web');
  const refused = { status: 403, body: 'Refused' };
  return {
    ...files,
    // One source is answered with 403 without being sent; other sources take the real way.
    postFile: (source: string, ...rest: unknown[]) =>
      source === 'data:,broken' ? refused : files.postFile(source, ...rest),
  };
});

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let { backend, uidOf, signIn } = {} as People;
let anna: string;
let ben: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  [anna, ben] = [uidOf('anna'), uidOf('ben')];
});
afterAll(() => backend.close());
// The store outlives a test, so Anna's plates are removed before the next one. Signing her in
// again matters because some tests end with Ben.
beforeEach(async () => {
  const { store } = backend.services;
  for (const { path } of store.query({ from: `users/${anna}/plates` })) store.deleteTree(path);
  await signIn('anna');
});

/**
 * Reads the document straight from the store, whoever is signed in.
 */
const stored = (plateId: string) => backend.services.store.get(`users/${anna}/plates/${plateId}`);
/**
 * The name serves as id and as storage path. No file is written for it, so a test that looks at
 * files has to write its own.
 */
const photo = (name: string): MediaItem => ({ id: name, type: 'photo', storage_path: name });
const create = (plate: Partial<Parameters<typeof createUserPlate>[0]> = {}) =>
  createUserPlate({ userId: anna, media: photo('soup.jpg'), ...plate });

test('likes that are pressed quickly count once a person', async () => {
  const plateId = await create();
  await signIn('ben');
  // Five likes at the same time from one person must raise the count by one, not five.
  await Promise.all(Array.from({ length: 5 }, () => likeUserPlate(anna, plateId)));
  expect(stored(plateId)?.fields.like_count).toBe(1);
  expect(await fetchViewerLikedPlateIds(ben, anna, [plateId, 'other'])).toEqual(new Set([plateId]));

  await signIn('anna');
  await likeUserPlate(anna, plateId);
  expect(stored(plateId)?.fields.like_count).toBe(2);
  // The count was 2, from Ben and Anna. Her double unlike takes off one, and Ben's like remains.
  await Promise.all([unlikeUserPlate(anna, plateId), unlikeUserPlate(anna, plateId)]);
  expect(stored(plateId)?.fields.like_count).toBe(1);
  expect(await fetchViewerLikedPlateIds(anna, anna, [plateId])).toEqual(new Set());
});

test('private plates are hidden from others, who cannot like them either', async () => {
  const shown = await create({ recipeId: 'soup' });
  const hidden = await create({ recipeId: 'soup', visibility: 'private' });
  // Gives the plate count and the ids found when private plates are requested. The viewer's id is
  // only an argument; the rights come from the sign-in.
  const seenBy = async (viewerUserId: string) => {
    const viewing = { viewerUserId, profileUserId: anna };
    const { docs } = await fetchUserPlates({ ...viewing, visibility: 'private' });
    return [await fetchUserPlateCount(viewing), docs.map(({ uid }) => uid)];
  };
  expect(await seenBy(anna)).toEqual([2, [hidden]]);
  await signIn('ben');
  // Ben also asks for private plates, yet gets the public one: for a visitor the requested
  // visibility doesn't count.
  expect(await seenBy(ben)).toEqual([1, [shown]]);
  await expect(likeUserPlate(anna, hidden)).rejects.toThrow('This plate is no longer here.');
  // Ben is still signed in. Naming Anna as the viewer doesn't open her private plate: one is
  // counted, and the private list is empty.
  expect(await seenBy(anna)).toEqual([1, []]);
});

test('each recipe gets the picture of its newest plate', async () => {
  const ids = Array.from({ length: 23 }, (_, index) => `recipe-${index}`);
  await create({ recipeId: 'recipe-0', media: photo('old') });
  const newer = await create({ recipeId: 'recipe-0', media: photo('new') });
  // A date far ahead makes this plate the newest beyond doubt, even if both were created in the
  // same moment.
  await updateUserPlate({ userId: anna, plateId: newer, updates: { uploaded_at: '2999-01-01' } });
  await create({ recipeId: 'recipe-22', media: photo('last'), visibility: 'private' });

  // 25 ids go in: an empty one, the 23, and recipe-0 again. The empty one and the repetition must
  // leave no key of their own.
  const map = await fetchUserPlateMediaMapForRecipes(anna, ['', ...ids, 'recipe-0']);
  expect(Object.keys(map)).toEqual(ids);
  // A recipe without a plate is present with null, not absent.
  expect([map['recipe-0']?.id, map['recipe-1'], map['recipe-22']?.id]).toEqual([
    'new',
    null,
    'last',
  ]);
  // The plate of recipe-22 is private, so its recipe falls back to null here.
  const open = await fetchUserPlateMediaMapForRecipes(anna, ids, { onlyPublicVisibility: true });
  expect(open['recipe-22']).toBeNull();
});

test('four plates can be favourites, and a private one becomes public with it', async () => {
  // One plate more than the limit of four, so that the fifth can be refused.
  const plates = await Promise.all(
    Array.from({ length: 5 }, () => create({ visibility: 'private', recipeId: 'soup' })),
  );
  const [hidden = ''] = plates;
  await expect(setFavoritePlate({ plateId: hidden, makePublic: false })).rejects.toThrow('public');
  // Created without a recipe, which is what the next line is refused for.
  const bare = await create();
  await expect(setFavoritePlate({ plateId: bare, makePublic: true })).rejects.toThrow('recipe');
  // One after another, so that four favourites are certain to exist before the fifth is tried.
  for (const plateId of plates.slice(0, 4)) await setFavoritePlate({ plateId, makePublic: true });
  await expect(setFavoritePlate({ plateId: plates[4] ?? '', makePublic: true })).rejects.toThrow(
    'There are already 4 favourites.',
  );
  const favourites = await new Promise<string[]>((resolve, reject) => {
    const stop = subscribeToFavoritedPlates({
      userId: anna,
      onUpdate: (found) => {
        // The first update settles the promise. stop gets its value when the subscribe call
        // returns, so this relies on the update arriving after that.
        stop();
        resolve(found.map(({ uid, visibility }) => `${uid} ${visibility}`));
      },
      onError: reject,
    });
  });
  // Both sides are sorted, because the order of the favourites isn't what is tested.
  expect(favourites.sort()).toEqual(
    plates
      .slice(0, 4)
      .map((id) => `${id} public`)
      .sort(),
  );
});

test('a photo stays while another plate shows it', async () => {
  // The file lies in the folder of the plate 'first', although 'second' will show it as well.
  const path = `users/${anna}/plates/first/media/1.jpg`;
  const media = photo(path);
  const { files } = backend.services;
  files.write(path, new Uint8Array(1), 'image/jpeg');
  await create({ plateId: 'first', media });
  await create({ plateId: 'second', media });
  await deleteUserPlate({ userId: anna, plateId: 'first', media });
  expect(files.read(path)).toBeDefined();

  // Both plates show the file again, and this time the other one goes first. The file may
  // disappear only with the last plate that names it.
  await create({ plateId: 'first', media });
  await deleteUserPlate({ userId: anna, plateId: 'second', media });
  await deleteUserPlate({ userId: anna, plateId: 'first', media });
  expect(files.read(path)).toBeUndefined();
});

test('a photo is replaced once the new one is there, and its old file goes', async () => {
  const picked = (id: string, local_uri = 'data:image/png,ok') => ({
    id,
    type: 'photo' as const,
    local_uri,
  });
  const { plateId } = await uploadAndCreateUserPlate({ userId: anna, media: picked('old') });
  // Reads the plate anew for each replacement, so the second one doesn't work with an outdated
  // copy. The first entry is the right one, as Anna has no other plate here.
  const replace = async (media: MediaItem) => {
    const [plate] = (await fetchUserPlates({ viewerUserId: anna, profileUserId: anna })).docs;
    return replaceUserPlateMedia({ userId: anna, plate: plate as UserPlate, media });
  };
  const files = () => backend.services.files.list(`users/${anna}/plates/${plateId}/`);
  const before = stored(plateId)?.fields;
  await expect(replace(picked('new', 'data:,broken'))).rejects.toThrow(
    'User plate replacement upload failed',
  );
  // After the failed upload the document is unchanged and the old photo is still the single file.
  expect([stored(plateId)?.fields, files().length]).toEqual([before, 1]);

  await replace(picked('new'));
  expect(stored(plateId)?.fields).toMatchObject({
    media: { id: 'new' },
    previous_media: { id: 'old' },
    replacement_count: 1,
  });
  // The old file is gone, although previous_media still names the old photo.
  expect(files()).toEqual([expect.stringMatching(/new\.jpg$/)]);
});

test("the photo of a review's plate is not replaced in place", async () => {
  const media = photo('reviews/1/photo.jpg');
  // This photo lies under reviews/, outside the plate's own folder.
  await create({ plateId: 'review_1', media, recipeId: 'soup', favorited: true });
  const [plate] = (await fetchUserPlates({ viewerUserId: anna, profileUserId: anna })).docs;
  const { plateId } = await replaceUserPlateMedia({
    userId: anna,
    plate: plate as UserPlate,
    media: photo('mine'),
  });
  // The replacement creates a plate with another id, removes the old one, and carries its recipe
  // and favourite mark over.
  expect(plateId).not.toBe('review_1');
  expect(stored('review_1')).toBeUndefined();
  expect(stored(plateId)?.fields).toMatchObject({ recipe_id: 'soup', favorited: true });
});

test('a plate that is refused leaves no files', async () => {
  const media = { id: 'soup', type: 'photo', local_uri: 'data:image/jpeg;base64,AAAA' } as const;
  const files = () => backend.services.files.list(`users/${anna}/plates/`);
  // Compared with the earlier list instead of an empty one, since beforeEach clears documents and
  // files of other tests may remain.
  const before = files();
  // The cast gets a number past the type check, so that the plate is refused at run time.
  const refused = uploadAndCreateUserPlate({ userId: anna, media, visibility: 5 as never });
  await expect(refused).rejects.toThrow();
  expect(files()).toEqual(before);
});
