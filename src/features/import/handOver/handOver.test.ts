import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import {
  importRecipeFromLinkAsync,
  processRecipeNote,
  scanRecipeImage,
} from '#/core/recipes/processing';
import { store } from '#/core/store/store';
import { fileInfo } from '#/platform/media/files';

import { useRecipeImport } from './useRecipeImport';

jest.mock('#/core/recipes/processing', () => ({
  ...jest.requireActual('#/core/recipes/processing'),
  importRecipeFromLinkAsync: jest.fn(),
  processRecipeNote: jest.fn(),
  scanRecipeImage: jest.fn(),
}));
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
jest.mock('#/platform/media/files', () => ({
  fileInfo: jest.fn(async () => ({ exists: true, size: 10_485_760 })),
  readBase64: async () => 'AAAA',
}));
jest.mock('#/platform/media/images', () => ({ resizeImage: async (uri: string) => ({ uri }) }));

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
    const end = work(result.current);
    await jest.runAllTimersAsync();
    await end;
  });
  return happened.splice(0);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('a link is sent again after a passing failure, and only then', async () => {
  const importLink = () => run(({ importRecipe }) => importRecipe({ ...ends, url: 'https://a.b' }));
  const send = jest.mocked(importRecipeFromLinkAsync);
  send.mockRejectedValueOnce(new Error('Request timed out'));
  send.mockResolvedValueOnce({ userKitchenRecipeDocUid: 'entry' });
  expect(await importLink()).toEqual(['shown', 'released', 'complete entry']);
  expect(send).toHaveBeenCalledTimes(2);

  send.mockRejectedValueOnce(new Error('HTTP error! Status: 500'));
  expect(await importLink()).toEqual(['shown', 'closed', 'closed', 'error']);
  expect(send).toHaveBeenCalledTimes(3);
  expect(question().texts.title).toBe('Error Processing Recipe Through Browser');
});

test('a text that the back end refuses is reported', async () => {
  const importText = () =>
    run(({ importRecipeFromText }) => importRecipeFromText({ ...ends, text: 'Soup' }));
  jest.mocked(processRecipeNote).mockResolvedValueOnce({ ok: true, success: false, message: 'No' });
  expect(await importText()).toEqual(['shown', 'released', 'closed', 'error']);
  jest
    .mocked(processRecipeNote)
    .mockResolvedValueOnce({ ok: true, success: true, userKitchenRecipeDocUid: 'entry' });
  expect(await importText()).toEqual(['shown', 'released', 'imported entry', 'complete entry']);
});

describe('photos', () => {
  const importPhotos = (...imagePaths: string[]) =>
    run(({ importRecipeFromImages }) => importRecipeFromImages({ ...ends, imagePaths }));

  test('several are asked about first, and closing the question ends the import', async () => {
    jest.mocked(scanRecipeImage).mockResolvedValueOnce({
      ok: true,
      success: true,
      multiple: true,
      entries: [{}, { userKitchenRecipeDocUid: 'second' }],
    });
    expect(await importPhotos('file:/a.JPG', '/b.png')).toEqual([]);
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
    expect(await run(async () => question().onClose?.())).toEqual(['error']);
  });

  test.each([
    ['none', []],
    ['four', ['/a.jpg', '/b.jpg', '/c.jpg', '/d.jpg']],
    ['of a kind that nobody can read', ['/a.tiff']],
    ['without a kind', ['/folder.jpg/photo']],
  ])('%s: refused before anything is sent', async (_, paths) => {
    jest.mocked(scanRecipeImage).mockClear();
    expect(await importPhotos(...paths)).toEqual(['closed', 'error']);
    expect(scanRecipeImage).not.toHaveBeenCalled();
  });

  test('one byte above ten megabytes is too much', async () => {
    jest.mocked(fileInfo).mockResolvedValueOnce({ exists: true, size: 10_485_761 });
    expect(await importPhotos('/a.jpg')).toEqual(['closed', 'error']);
  });
});
