import { act, renderHook, waitFor } from '@testing-library/react-native';
import { disableNetwork } from 'firebase/firestore';
import { Platform } from 'react-native';

import { FirebaseServices } from '#/core/backend/services';
import * as documents from '#/core/recipes/documents';
import { inSystemWindow } from '#/platform/screen/systemWindow';
import { pause } from '#/platform/screen/windowTurn';
import { connectStore } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { FolderDataProvider } from './FolderDataProvider';
import { useFolderContext } from './folderContext';

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let { backend, uidOf, signIn } = {} as People;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  await signIn('ben');
  for (const id of ids(0, 300)) {
    backend.services.store.set(`recipes/${id}`, {
      name: id,
      owner_uid: uidOf('anna'),
      visibility: 'public',
    });
  }
});
afterAll(() => backend.close());
afterEach(() => jest.restoreAllMocks());

const ids = (from: number, to: number, kind = 'r') =>
  Array.from({ length: to - from }, (_, i) => `${kind}${from + i}`);

/** A private folder of Anna's, in which Ben is a member. */
function store(id: string, recipes: (string | number)[], fields = {}) {
  const collaborators = [uidOf('anna'), uidOf('ben')];
  const folder = { name: id, owner_uid: uidOf('anna'), visibility: 'private', collaborators };
  backend.services.store.set(`folders/${id}`, { ...folder, recipes, ...fields });
}

function open(id: string) {
  let folderId = id;
  const { result, rerender } = renderHook(useFolderContext, {
    wrapper: ({ children }) => (
      <FolderDataProvider folderId={folderId} currentUserId={uidOf('ben')}>
        {children}
      </FolderDataProvider>
    ),
  });
  const shown = () => result.current.recipes.map(({ uid }) => uid);
  return {
    result,
    shown,
    shows: (expected: string[]) => waitFor(() => expect(shown()).toEqual(expected)),
    fails: (reason: RegExp) => waitFor(() => expect(result.current.error?.message).toMatch(reason)),
    more: () => act(() => result.current.refetchRecipes()),
    turnTo(other: string) {
      folderId = other;
      rerender(undefined);
    },
  };
}

test.each([10, 300])('opening a folder of %i recipes reads ten of them', async (count) => {
  const reads = jest.spyOn(documents, 'fetchRecipe');
  store(`of${count}`, ids(0, count));
  const { result, shows } = open(`of${count}`);
  await shows(ids(0, 10));
  await waitFor(() => expect(result.current.owner?.username).toBe('anna'));
  expect(reads).toHaveBeenCalledTimes(10);
});

test('pages step over recipes that are gone, whole pages of them too', async () => {
  store('gaps', [...ids(0, 12, 'gone'), 7, ...ids(0, 8), ...ids(12, 22, 'gone'), ...ids(8, 12)]);
  const { shows, shown, more } = open('gaps');
  await shows(ids(0, 8));
  await more();
  await more();
  expect(shown()).toEqual(ids(0, 12));
});

test('a folder whose recipes are all gone ends its loading', async () => {
  store('hollow', ids(0, 25, 'gone'));
  const { result } = open('hollow');
  await waitFor(() =>
    expect(result.current).toMatchObject({
      isLoading: false,
      isRecipesLoading: false,
      recipes: [],
    }),
  );
});

test('a change shows without loading anew, and another folder shows nothing of this one', async () => {
  store('first', ids(0, 2));
  store('second', ids(5, 6));
  const { result, shows, shown, turnTo } = open('first');
  await shows(ids(0, 2));
  await waitFor(() => expect(result.current.isFriendsLoading).toBe(false));
  store('first', ids(1, 4), { name: 'Renamed' });
  await waitFor(() => expect(result.current.folder?.name).toBe('Renamed'));
  expect(result.current).toMatchObject({ isFriendsLoading: false, isRecipesLoading: false });
  await shows(ids(1, 4));

  turnTo('second');
  expect([result.current.folder, shown()]).toEqual([null, []]);
  await shows(ids(5, 6));
});

test('a page that fails is not taken for an empty one, and can be asked for again', async () => {
  store('flaky', ids(0, 15));
  const { result, shows, shown, more } = open('flaky');
  await shows(ids(0, 10));
  jest.spyOn(documents, 'fetchRecipe').mockRejectedValueOnce(new Error('Offline'));
  await more();
  expect([result.current.hasRecipesError, shown()]).toEqual([true, ids(0, 10)]);
  await more();
  expect([result.current.hasRecipesError, shown()]).toEqual([false, ids(0, 15)]);
});

test.each([
  ['deleted', 'by somebody else', /FOLDER_DELETED/],
  ['deleted', 'by this person', undefined],
  ['deleted', 'after an own attempt had failed', /FOLDER_DELETED/],
  ['left', 'by somebody else', /permission/],
  ['left', 'by this person', undefined],
])('an open folder is %s %s', async (end, by, reason) => {
  const id = `${end} ${by}`;
  store(id, ids(0, 1));
  const { result, shows } = open(id);
  await shows(ids(0, 1));
  if (by === 'by this person') result.current.markAsDeleting();
  if (by.includes('failed')) result.current.markAsDeleting()();
  if (end === 'deleted') backend.services.store.delete(`folders/${id}`);
  else store(id, ids(0, 1), { collaborators: [uidOf('anna')] });
  await shows([]);
  expect(result.current.folder).toBeNull();
  expect(result.current.error?.message).toEqual(reason && expect.stringMatching(reason));
});

test('on an iPhone a folder that is deleted under a share sheet goes once that has closed', async () => {
  store('shared', ids(0, 1));
  const { result, shows, fails } = open('shared');
  await shows(ids(0, 1));
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  let share: () => void = () => {};
  const sheet = inSystemWindow(() => new Promise<void>((resolve) => (share = resolve)));
  await pause(200);
  backend.services.store.delete('folders/shared');
  await act(() => pause(500));
  expect(result.current.error).toBeNull();
  share();
  await act(() => sheet);
  await fails(/FOLDER_DELETED/);
  phone.restore();
});

test('a folder that was refused opens at a retry', async () => {
  store('closed', ids(0, 1), { collaborators: [uidOf('anna')] });
  const { result, fails, shows } = open('closed');
  await fails(/permission/);
  store('closed', ids(0, 1));
  act(() => result.current.retrySubscription());
  await shows(ids(0, 1));
  expect(result.current.error).toBeNull();
});

test('only the back end can say that a folder does not exist', async () => {
  await open('nowhere').fails(/FOLDER_NOT_FOUND/);
  store('far', []);
  await disableNetwork(FirebaseServices.firestore);
  await open('far').fails(/FOLDER_LOAD_TIMEOUT/);
  await connectStore();
});
