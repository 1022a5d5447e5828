import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { RequestFailure } from '#/core/http/requestFailure';
import { scanRecipeImage } from '#/core/recipes/processing';
import { setErrorModalVisible } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { getAllKeys } from '#/platform/device/largeValues';
import { ShareReceiver } from '#/platform/device/shareReceiver';

import { ShareIntentHandler } from './ShareIntentHandler';

const mockFiles = new Set<string>();
/** What a next start would find at the moment of each deletion. */
const mockKept: Promise<string[]>[] = [];
let mockHandOver: (event: { value: object | string }) => void;

jest.mock('expo-share-intent/build/ExpoShareIntentModule', () => ({
  __esModule: true,
  default: {
    addListener(name: string, listener: typeof mockHandOver) {
      if (name === 'onChange') mockHandOver = listener;
      return { remove() {} };
    },
    getShareIntent() {},
    clearShareIntent() {},
  },
}));
jest.mock('#/platform/media/files', () => ({
  fileInfo: async (uri: string) => ({ exists: mockFiles.has(uri), size: 1 }),
  readBase64: async (uri: string) => uri,
  isInCache: (uri: string) => uri.startsWith('file:///cache/'),
  async deleteFile(uri: string) {
    if (mockFiles.delete(uri)) mockKept.push(mockShares());
  },
}));
jest.mock('#/platform/media/images', () => ({
  async resizeImage(uri: string) {
    if (!mockFiles.has(uri)) throw new Error('It has gone');
    return { uri: `${uri}-small` };
  },
}));
jest.mock('#/app/navigationRef');
jest.mock('#/core/recipes/processing', () => ({ scanRecipeImage: jest.fn() }));
jest.mock('#/core/backend/reachServer', () => ({ reachServer: async () => {} }));
jest.mock('#/core/backend/offline', () => ({
  deviceOwner: () => 'anna',
  UNSENT_WORK: 'unsent_work/',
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

const mockShares = () =>
  getAllKeys().then((keys) => keys.filter((key) => key.startsWith('unsent_work/anna/shares/')));

async function settle(step: () => unknown) {
  await act(async () => void step());
  await act(() => jest.runAllTimersAsync());
}
const press = () =>
  settle(() => {
    const { onPrimaryAction } = store.getState().error;
    store.dispatch(setErrorModalVisible(false));
    onPrimaryAction?.();
  });

const onIphone = (...files: string[]) =>
  JSON.stringify({
    type: 'media',
    files: files.map((path) => ({ path, mimeType: 'image/jpeg' })),
  });
const onAndroid = (...files: string[]) => ({
  type: 'file',
  files: files.map((uri) => ({
    contentUri: uri,
    filePath: uri.startsWith('file://') ? uri.slice('file://'.length) : null,
    mimeType: 'image/jpeg',
  })),
});

async function share(system: 'ios' | 'android', ...files: string[]) {
  jest.replaceProperty(Platform, 'OS', system);
  for (const file of files) mockFiles.add(file);
  const value = system === 'ios' ? onIphone(...files) : onAndroid(...files);
  await settle(() => mockHandOver({ value }));
}

beforeEach(async () => {
  jest.useFakeTimers();
  store.dispatch(setErrorModalVisible(false));
  mockFiles.clear();
  mockKept.length = 0;
  render(
    <Provider store={store}>
      <ShareReceiver>
        <ShareIntentHandler />
      </ShareReceiver>
    </Provider>,
  );
  await settle(() => {});
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', 'file:///AppGroup/'],
  ['android', 'file:///cache/'],
] as const)(
  '%s: the copies of shared photos go once no next start wants them, and no next try',
  async (system, folder) => {
    const send = jest.mocked(scanRecipeImage).mockReset();
    send.mockRejectedValueOnce(new RequestFailure({ ok: false, error: 'No' }));
    await share(system, `${folder}1.jpg`, `${folder}2.jpg`);
    // They are asked about: should the app end now, the next start asks once more.
    expect(store.getState().error.visible).toBe(true);
    expect(await mockShares()).toHaveLength(1);
    expect(mockFiles.size).toBe(2);

    await press();
    expect(send).toHaveBeenCalledTimes(1);
    expect(mockFiles.size).toBe(0);
    expect(await Promise.all(mockKept)).toEqual([[], []]);

    send.mockResolvedValueOnce({ ok: true, success: true, userKitchenRecipeDocUid: 'entry' });
    await press();
    expect(send).toHaveBeenCalledTimes(2);
    expect(send.mock.calls[1]).toEqual(send.mock.calls[0]);
  },
);

test('Android: a photo that could not be copied stays where it is', async () => {
  await share('android', 'file:///cache/1.jpg', 'content://gallery/2.tiff');
  expect([...mockFiles]).toEqual(['content://gallery/2.tiff']);
});
