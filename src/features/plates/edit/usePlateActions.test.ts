/*
 * Runs the real `usePlateActions` against a test backend with one signed-in person, Anna. Only the
 * photo picker, the error modal and the posting of one particular file are replaced. Tests act
 * through the hook and then look at what is left: stored plates, stored files, events heard by
 * other screens and errors shown. `cook` prepares a plate through the same hook, and `beforeEach`
 * clears plates, events and shown errors, so the tests do not depend on each other's records.
 */
import { act, renderHook } from '@testing-library/react-native';
import { waitForPendingWrites } from 'firebase/firestore';

import { eventBus } from '#/app/events';
import { unreachable } from '#/core/backend/errors';
import { hasUnsentThings } from '#/core/backend/offline';
import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
import { showSimpleErrorModal } from '#/core/errorModal';
import * as plateRecords from '#/core/plates/plates';
import { createUserPlate, type UserPlate } from '#/core/plates/plates';
import { pickPhotos } from '#/platform/media/photos';
import { startWithPeople } from '#/testing/people';

import { usePlateActions } from './usePlateActions';

jest.mock('#/platform/media/photos', () => ({
  askForPhotos: async () => true,
  pickPhotos: jest.fn(),
}));
jest.mock('#/core/errorModal', () => ({ showSimpleErrorModal: jest.fn() }));
// The browser's way to read and post files works here; one file never arrives.
jest.mock('#/platform/media/files', () => {
  const files = jest.requireActual('#/platform/media/files.web');
  return {
    ...files,
    // Only the source of `broken` is answered with a refusal; other files are really posted, so
    // their uploads can be found in the backend afterwards.
    postFile: (source: string, ...rest: unknown[]) =>
      source === 'data:,broken'
        ? { status: 403, body: 'Refused' }
        : files.postFile(source, ...rest),
  };
});

/**
 * The file name ends in HEIC although the data says JPEG, which shows that the extension is taken
 * from the name first.
 */
const photo = (uri: string) => ({ uri, width: 3, height: 4, fileName: 'IMG_1.HEIC' });
const fine = photo('data:image/jpeg;base64,AAAA');
const broken = photo('data:,broken');

/**
 * The cast gives the names their types before there are values. They are undefined until
 * `beforeAll` has run, so the helpers below read them only when called.
 */
let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
let anna: string;
/**
 * Recipe events in the order they were published. The array is emptied by its length, not
 * replaced, because the subscriber keeps pushing to this one.
 */
const heard: object[] = [];

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  anna = uidOf('anna');
  await signIn('anna');
  eventBus.subscribeToEventRecipeUpdated((event) => heard.push(event));
});
afterAll(() => backend.close());
beforeEach(() => {
  heard.length = 0;
  jest.mocked(showSimpleErrorModal).mockClear();
  const { store } = backend.services;
  for (const { path } of store.query({ from: `users/${anna}/plates` })) store.deleteTree(path);
});

/**
 * Reads the backend's store directly instead of the app's own view. The id is not among the
 * fields, so it is taken from the end of the path.
 */
const plates = () =>
  backend.services.store
    .query({ from: `users/${anna}/plates` })
    .map(({ path, fields }) => ({ ...fields, uid: path.split('/').at(-1) }) as UserPlate);
const files = () => backend.services.files.list(`users/${anna}/plates/`);

/**
 * Each call mounts a new hook with its own busy state and its own remembered id. `actions.current`
 * must be read anew after an `act`, since a render replaces the functions.
 */
function open() {
  const onSuccess = jest.fn();
  const { result } = renderHook(() => usePlateActions({ userId: anna, onSuccess }));
  return { actions: result, onSuccess };
}

/** A plate with files of its own, tied to "soup". */
async function cook(): Promise<UserPlate> {
  const { actions } = open();
  const choices = { visibility: 'public', recipeId: 'soup' } as const;
  await act(() => actions.current.addPlate({ asset: fine, ...choices }));
  // The event of adding is dropped, so a test hears only what it causes itself.
  heard.length = 0;
  const [plate] = plates();
  if (!plate) throw new Error('The plate was not added');
  return plate;
}

test('a photo becomes a plate, and nothing of it stays once it is deleted', async () => {
  const plate = await cook();
  expect(plate).toMatchObject({ recipe_id: 'soup', visibility: 'public', media: { saved: true } });
  // "IMG_1.HEIC" ends up as ".heic": the extension is stored in lower case.
  expect(plate.media?.storage_path).toMatch(/\.heic$/);
  expect(files()).toContain(plate.media?.storage_path);

  const { actions, onSuccess } = open();
  expect(await act(() => actions.current.deletePlate(plate))).toBe(true);
  expect([plates(), files()]).toEqual([[], []]);
  expect(heard).toEqual([{ recipeId: 'soup', platePhotoState: 'absent' }]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

// The first call writes the plate and then throws, as if only the answer had been lost. The hook
// keeps the id, so the second call writes to the same place and one plate remains. That success
// clears the id, and the third call makes a second plate. All three need the same mounted hook,
// because the id lives in its ref.
test('a plate that was added without an answer is the same at the second try', async () => {
  const add = plateRecords.uploadAndCreateUserPlate;
  jest.spyOn(plateRecords, 'uploadAndCreateUserPlate').mockImplementationOnce(async (plate) => {
    await add(plate);
    throw unreachable();
  });
  const { actions } = open();
  const choices = { asset: fine, visibility: 'public' } as const;
  await act(() => expect(actions.current.addPlate(choices)).rejects.toThrow());
  await act(() => actions.current.addPlate(choices));
  expect(plates()).toHaveLength(1);
  await act(() => actions.current.addPlate(choices));
  expect(plates()).toHaveLength(2);
});

test('while a photo is on its way, signing out would lose it', async () => {
  const { actions } = open();
  await act(async () => {
    // Not awaited at once, so that the next line looks while the upload is still running.
    const adding = actions.current.addPlate({ asset: fine, visibility: 'public' });
    expect(await hasUnsentThings()).toBe(true);
    await adding;
  });
  expect(await hasUnsentThings()).toBe(false);
});

// Keeping "soup" publishes one event. Moving to "stew" publishes two: the new recipe first, then
// the former one, whose photo state is left undefined, which `toEqual` treats as absent.
test.each([
  ['the same recipe', 'soup', [{ recipeId: 'soup', platePhotoState: 'present' }]],
  [
    'another recipe',
    'stew',
    [{ recipeId: 'stew', platePhotoState: 'present' }, { recipeId: 'soup' }],
  ],
])('an edit that ties it to %s tells the screens that show it', async (_, recipeId, events) => {
  const plate = await cook();
  const { actions } = open();
  const id = await act(() => actions.current.editPlate({ plate, visibility: 'private', recipeId }));
  expect(id).toBe(plate.uid);
  expect(plates()).toMatchObject([{ uid: id, visibility: 'private', recipe_id: recipeId }]);
  expect(heard).toEqual(events);
});

test('a favourite that is hidden is no favourite any more', async () => {
  const plate = { ...(await cook()), favorited: true };
  // The store has to hold the mark as well, because the edits write single fields and the check
  // reads the store. The public edit leaves `favorited` untouched; the private one sets it to
  // false.
  backend.services.store.update(`users/${anna}/plates/${plate.uid}`, { favorited: true });
  const { actions } = open();
  const edit = (visibility: 'public' | 'private') =>
    act(() => actions.current.editPlate({ plate, visibility, recipeId: 'soup' }));
  await edit('public');
  expect(plates()).toMatchObject([{ visibility: 'public', favorited: true }]);
  await edit('private');
  expect(plates()).toMatchObject([{ visibility: 'private', favorited: false }]);
});

test("the photo of a review is left alone: the plate gets a new one's id", async () => {
  // The path lies under a review, not under the plate, so the plate does not own this file.
  const media = { type: 'photo', storage_path: `users/${anna}/reviews/r/media/a.jpg` } as const;
  await createUserPlate({ userId: anna, plateId: 'review_r', media, recipeId: 'soup' });
  const [plate] = plates();
  const { actions } = open();
  const id = await act(() =>
    actions.current.editPlate({ plate: plate as UserPlate, visibility: 'public', asset: fine }),
  );
  expect(id).not.toBe('review_r');
  // Still only one plate: the old record is gone. The edit named no recipe, which counts as null
  // and removes the link to "soup".
  expect(plates()).toMatchObject([{ uid: id, recipe_id: null }]);
});

test('a failed upload keeps the old photo, and says so', async () => {
  const plate = await cook();
  // Noted after `cook`, so that files left by other tests do not matter to the comparison at the
  // end.
  const stored = files();
  jest.mocked(pickPhotos).mockResolvedValue([broken]);
  const { actions, onSuccess } = open();

  // `replacePlate` picks its photo itself, through the mocked picker, and swallows the failure it
  // has shown. The other two reject after showing theirs, hence the different expectations.
  await act(() => actions.current.replacePlate(plate));
  const edit = { plate, visibility: 'private', asset: broken } as const;
  await act(() => expect(actions.current.editPlate(edit)).rejects.toThrow());
  await act(() => expect(actions.current.addPlate({ ...edit, asset: broken })).rejects.toThrow());

  expect(jest.mocked(showSimpleErrorModal).mock.calls.map(([{ title }]) => title)).toEqual([
    'Photo replace failed',
    'Plate update failed',
    'Photo upload failed',
  ]);
  expect([plates(), files()]).toEqual([[plate], stored]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(actions.current).toMatchObject({ isWorking: false, uploadProgress: null });
});

test('what fails without a connection does not arrive later', async () => {
  const plate = await cook();
  const { actions } = open();
  await backend.line.cut();
  // Without a connection a deletion answers false, while an edit rejects.
  expect(await act(() => actions.current.deletePlate(plate))).toBe(false);
  const edit = { plate, visibility: 'private' } as const;
  await act(() => expect(actions.current.editPlate(edit)).rejects.toThrow());
  backend.line.mend();
  await reachServer();
  // Once the line is mended, a write still waiting in the queue would be sent by now. Only then
  // does an unchanged plate prove that the failed calls left nothing behind.
  await waitForPendingWrites(FirebaseServices.firestore);
  expect(plates()).toEqual([plate]);
});
