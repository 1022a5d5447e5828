import { fileURLToPath } from 'node:url';
import { act, renderHook } from '@testing-library/react-native';
import { ShareReceiver, useReceivedShare } from './shareReceiver';

const mockListeners = new Map<string, (event: object) => void>();
/** An iPhone has room for one share, and hands it over each time the person comes back to the app. */
let mockHeld: string | null = null;

jest.mock('expo-share-intent/build/ExpoShareIntentModule', () => ({
  __esModule: true,
  default: {
    addListener(name: string, listener: () => void) {
      mockListeners.set(name, listener);
      return { remove() {} };
    },
    getShareIntent() {},
    clearShareIntent() {
      mockHeld = null;
    },
  },
}));

function renderReceiver(value: object | string) {
  const { result } = renderHook(useReceivedShare, { wrapper: ShareReceiver });
  act(() => mockListeners.get('onChange')?.({ value }));
  return result;
}

const receive = (value: object | string) => renderReceiver(value).current.share;

const link = "https://cook.example/mom's-soup,1.html";
test.each([
  ['an Android phone', { text: `Soup: ${link}`, type: 'text' }, `Soup: ${link}`],
  ['an iPhone', JSON.stringify({ weburls: [{ url: link, meta: '{}' }], type: 'weburl' }), link],
])('a link that is shared on %s arrives as it was written', (_, value, text) => {
  // The package would add a reading of its own, which ends at the apostrophe.
  expect(receive(value)).toEqual({ type: expect.any(String), text });
});

test('the name of a shared photo may have signs that mean something in an address', () => {
  const files = ['Cake #1.jpg', '100% rye?.jpg'].map((name) => ({
    filePath: `/data/cache/${name}`,
    contentUri: 'content://gallery/1',
    mimeType: 'image/jpeg',
  }));
  const share = receive({ files, type: 'file' });
  const paths = share?.files?.map(({ path }) => fileURLToPath(path));
  expect(paths).toEqual(files.map(({ filePath }) => filePath));
});

test('an iPhone hands a share over once, and the end of it leaves the next one there', () => {
  mockHeld = JSON.stringify({ text: 'Soup', type: 'text' });
  const receiver = renderReceiver(mockHeld);
  expect(mockHeld).toBeNull();
  mockHeld = 'the next';
  act(() => receiver.current.clearShare());
  expect(receiver.current.share).toBeNull();
  expect(mockHeld).toBe('the next');
});
