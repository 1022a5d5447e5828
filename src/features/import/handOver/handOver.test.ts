/*
 * Runs `useRecipeImport` from the call to the last callback, with the back end, the files and the
 * sign-in replaced, while the event bus and the error dialogue are real. Events and callbacks
 * write to one list, `happened`, whose order the tests compare. Since an import can stop at a
 * question, a test often takes several runs: one up to the dialogue, then `tryAgain`, `cancel` or
 * a dispatch to answer it.
 */
import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import { showGeneralErrorModal } from '#/core/errorModal';
import { RequestFailure } from '#/core/http/requestFailure';
import {
  importRecipeFromLinkAsync,
  processRecipeNote,
  scanRecipeImage,
} from '#/core/recipes/processing';
import { setErrorModalVisible } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { fileInfo } from '#/platform/media/files';

import { useRecipeImport } from './useRecipeImport';

jest.mock('#/core/recipes/processing', () => ({
  ...jest.requireActual('#/core/recipes/processing'),
  importRecipeFromLinkAsync: jest.fn(),
  processRecipeNote: jest.fn(),
  scanRecipeImage: jest.fn(),
}));
jest.mock('#/core/backend/offline', () => ({
  deviceOwner: () => 'anna',
  UNSENT_WORK: 'unsent_work/',
}));
jest.mock('#/core/backend/reachServer', () => ({ reachServer: async () => {} }));
jest.mock('#/core/backend/services', () => ({
  ...jest.requireActual('#/core/backend/services'),
  FirebaseServices: { auth: { currentUser: { uid: 'anna' } } },
}));
jest.mock('#/core/store/profileSlice', () => ({
  ...jest.requireActual('#/core/store/profileSlice'),
  selectCurrentUserProfile: () => ({ username: 'anna' }),
}));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' } }),
  useMetrics: () => ({ refreshMetrics: jest.fn() }),
}));
// By default a photo has 10 × 1,048,576 = 10,485,760 bytes, exactly the largest size that
// `checkPhotoFile` lets through.
jest.mock('#/platform/media/files', () => ({
  fileInfo: jest.fn(async () => ({ exists: true, size: 10_485_760 })),
  readBase64: async () => 'AAAA',
  deleteFile: async () => {},
}));
jest.mock('#/platform/media/images', () => ({ resizeImage: async (uri: string) => ({ uri }) }));

/**
 * Changes the same `auth` object, because `rememberPerson` holds on to it and reads `currentUser`
 * from it later.
 */
const signIn = (uid: string) => Object.assign(FirebaseServices.auth, { currentUser: { uid } });

const recipeAddFeatureName = 'recipe_add_import';
const happened: string[] = [];
const ends = {
  recipeAddFeatureName,
  onComplete: (entry?: string) => void happened.push(`complete ${entry}`),
  onError: () => void happened.push('error'),
} as const;

eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => void happened.push('shown'));
eventBus.subscribeToEventRecipeImportLoadingScreenDismissed(
  (payload) => void happened.push(payload?.forceDismiss ? 'closed' : 'released'),
);
eventBus.subscribeToEventRecipeImported(
  ({ userKitchenRecipeDocUid }) => void happened.push(`imported ${userKitchenRecipeDocUid}`),
);

const question = () => store.getState().error;
const run = async (work: (imports: ReturnType<typeof useRecipeImport>) => Promise<unknown>) => {
  const { result } = renderHook(() => useRecipeImport());
  await act(async () => {
    // Not awaited, because the work may hang on a question that a later run answers; the timers
    // carry it over the pause before a second attempt.
    void work(result.current);
    await jest.runAllTimersAsync();
  });
  // Empties the list as well, so the next run starts with its own events.
  return happened.splice(0);
};

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The store still holds the question of the run before, with the actions of its two buttons.
 */
const tryAgain = () => run(async () => question().onPrimaryAction?.());
const cancel = () => run(async () => question().onSecondaryAction?.());

// Both messages match `TRANSIENT`, so the second attempt comes after the pause and the import
// doesn't stop at a dialogue.
test.each(['Request timed out', 'fetch failed: Unable to resolve host'])(
  'a link is sent again by itself after "%s"',
  async (message) => {
    const send = jest.mocked(importRecipeFromLinkAsync);
    send.mockRejectedValueOnce(new Error(message));
    send.mockResolvedValueOnce({ userKitchenRecipeDocUid: 'entry' });
    const events = await run(({ importRecipe }) => importRecipe({ ...ends, url: 'https://a.b' }));
    expect(events).toEqual(['shown', 'released', 'complete entry']);
  },
);

test.each(['Request timed out', 'HTTP error! Status: 500'])(
  'a link that ends in "%s" after its person has left is not sent for the next one',
  async (message) => {
    const send = jest.mocked(importRecipeFromLinkAsync).mockReset();
    // The person changes while the request is under way. The first message would be worth another
    // attempt by itself, the second matches no transient pattern; neither may lead to one.
    send.mockImplementationOnce(async () => {
      signIn('ben');
      throw new Error(message);
    });
    const events = await run(({ importRecipe }) => importRecipe({ ...ends, url: 'https://a.b' }));
    // The mock is shared by the whole file, and later tests count on anna.
    signIn('anna');
    expect(events).toEqual(['shown', 'closed', 'error']);
    expect(send).toHaveBeenCalledTimes(1);
  },
);

describe.each<[string, jest.Mock, Parameters<typeof run>[0]]>([
  ['link', importRecipeFromLinkAsync as jest.Mock, (it) => it.importRecipe({ ...ends, url: 'u' })],
  [
    'text',
    processRecipeNote as jest.Mock,
    (it) => it.importRecipeFromText({ ...ends, text: 'Soup' }),
  ],
  [
    'photo',
    scanRecipeImage as jest.Mock,
    (it) => it.importRecipeFromImages({ ...ends, imagePaths: ['/a.jpg'] }),
  ],
])('a %s that the back end did not get', (_, send, start) => {
  beforeEach(async () => {
    // Without a code it is no 4xx, so `isRefusal` is false and another try is offered.
    send.mockReset().mockRejectedValueOnce(new RequestFailure({ ok: false, error: 'No' }));
    // Neither `complete` nor `error` yet: the import waits for the answer to the dialogue.
    expect(await run(start)).toEqual(['shown', 'closed']);
  });

  test('promises no recipe, and is kept for another try', async () => {
    expect(question().texts).toMatchObject({
      body: expect.stringContaining('Network or connection error'),
      primaryButtonText: 'Try Again',
    });
    send.mockResolvedValueOnce({ ok: true, success: true, userKitchenRecipeDocUid: 'entry' });
    // The last event alone is compared, as the kinds differ before it: a text also gives `imported
    // entry`, a link doesn't.
    expect((await tryAgain()).at(-1)).toBe('complete entry');
    expect(send.mock.calls[1]).toEqual(send.mock.calls[0]);
  });

  test('ends when the person gives up', async () => {
    expect(await cancel()).toEqual(['error']);
    expect(send).toHaveBeenCalledTimes(1);
  });
});

// 500 / 100 gives 5, so the general words and another try; 400 / 100 gives 4, a refusal with its
// own words and a plain OK.
test.each([
  [500, 'HTTP error! Status: 500', 'Failed to process recipe', 'Try Again'],
  [400, 'This is not a web link.', 'This is not a web link.', 'OK'],
])('a link answered with %i and "%s"', async (code, error, body, primaryButtonText) => {
  const failure = new RequestFailure({ ok: false, code, error });
  jest.mocked(importRecipeFromLinkAsync).mockRejectedValueOnce(failure);
  await run(({ importRecipe }) => importRecipe({ ...ends, url: 'u' }));
  expect(question().texts).toMatchObject({ body, primaryButtonText });
  // Hiding the dialogue without a button counts as giving up.
  expect(await run(async () => store.dispatch(setErrorModalVisible(false)))).toEqual(['error']);
});

test('a text that the back end does not take is reported in its words', async () => {
  // The call succeeds but `success` is false, which `accepted` turns into a failure; 200 is no
  // 4xx, so it may be tried again.
  jest
    .mocked(processRecipeNote)
    .mockResolvedValueOnce({ ok: true, code: 200, success: false, message: 'No' });
  await run(({ importRecipeFromText }) => importRecipeFromText({ ...ends, text: 'Soup' }));
  expect(question().texts.body).toBe('No');
  jest
    .mocked(processRecipeNote)
    .mockResolvedValueOnce({ ok: true, success: true, userKitchenRecipeDocUid: 'entry' });
  expect(await tryAgain()).toEqual(['shown', 'released', 'imported entry', 'complete entry']);
});

describe('photos', () => {
  const importPhotos = (...imagePaths: string[]) =>
    run(({ importRecipeFromImages }) => importRecipeFromImages({ ...ends, imagePaths }));

  test("several are asked about first, and a dialogue in the question's place ends the import", async () => {
    jest.mocked(scanRecipeImage).mockResolvedValueOnce({
      ok: true,
      success: true,
      multiple: true,
      entries: [{}, { userKitchenRecipeDocUid: 'second' }],
    });
    expect(await importPhotos('file:/a.JPG', '/b.png')).toEqual([]);
    // `imported` comes before `released`, unlike for a text: `handOverPhotos` gives
    // `tellOfEntries` to `untilTaken`, while `handOverText` calls it afterwards. The first entry
    // has no uid and isn't announced.
    expect(await run(async () => question().onPrimaryAction?.())).toEqual([
      'shown',
      'imported second',
      'released',
      'complete undefined',
    ]);
    const [photos, creator, separately] = jest.mocked(scanRecipeImage).mock.lastCall ?? [];
    expect(photos).toEqual(Array(2).fill('data:image/jpeg;base64,AAAA'));
    expect([creator, separately]).toEqual(['anna', true]);

    await importPhotos('/a.jpg', '/b.jpg');
    // Another dialogue takes the question's place, which counts as no answer rather than as one
    // recipe.
    expect(await run(async () => showGeneralErrorModal())).toEqual(['error']);
  });

  // No photos is a plain `Error` and gets the general words; the others are `UnusablePhotos` and
  // name the limits. In the last path `.jpg` belongs to the folder.
  test.each([
    ['none', [], 'Failed to process recipe'],
    ['four', ['/a.jpg', '/b.jpg', '/c.jpg', '/d.jpg'], /^Up to 3 photos.* JPG.* 10 MB/],
    ['of a kind that nobody can read', ['/a.tiff'], /^Up to 3 photos/],
    ['without a kind', ['/folder.jpg/photo'], /^Up to 3 photos/],
  ])('%s: refused before anything is sent', async (_, paths, reason) => {
    jest.mocked(scanRecipeImage).mockClear();
    expect(await importPhotos(...paths)).toEqual(['error']);
    expect(scanRecipeImage).not.toHaveBeenCalled();
    expect(question().texts.body).toMatch(reason);
  });

  test('one byte above ten megabytes is too much', async () => {
    jest.mocked(fileInfo).mockResolvedValueOnce({ exists: true, size: 10_485_761 });
    expect(await importPhotos('/a.jpg')).toEqual(['error']);
  });
});
