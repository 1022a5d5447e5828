import { fileURLToPath } from 'node:url';
import { act, renderHook } from '@testing-library/react-native';
import { ShareReceiver, useReceivedShare } from './shareReceiver';

const mockListeners = new Map<string, (event: object) => void>();

jest.mock('expo-share-intent/build/ExpoShareIntentModule', () => ({
  __esModule: true,
  default: {
    addListener(name: string, listener: () => void) {
      mockListeners.set(name, listener);
      return { remove() {} };
    },
    getShareIntent() {},
  },
}));

test('the name of a shared photo may have signs that mean something in an address', () => {
  const { result } = renderHook(useReceivedShare, { wrapper: ShareReceiver });
  const files = ['Cake #1.jpg', '100% rye?.jpg'].map((name) => ({
    filePath: `/data/cache/${name}`,
    contentUri: 'content://gallery/1',
    mimeType: 'image/jpeg',
  }));
  act(() => mockListeners.get('onChange')?.({ value: { files, type: 'file' } }));
  const paths = result.current.share?.files?.map(({ path }) => fileURLToPath(path));
  expect(paths).toEqual(files.map(({ filePath }) => filePath));
});
