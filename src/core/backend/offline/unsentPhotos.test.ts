import { randomUUID } from 'node:crypto';
import { type Directory, Paths } from 'expo-file-system';
import { getAllKeys, setItem } from '#/platform/device/largeValues';

import { sendUnsent } from './unsentWork';

type Answer = (errors: { message: string }[] | null, result?: unknown) => void;

const WINDOW_BYTES = 2 * 1024 * 1024;
const mockRows = new Map<string, string>();

// Android's half of the storage, below the package's own other half.
function mockAndroid() {
  return {
    // A row that doesn't fit into the window fails the whole question.
    multiGet(keys: string[], answer: Answer) {
      const rows = keys.map((key) => [key, mockRows.get(key) ?? null]);
      const isTooBig = rows.some((row) => Buffer.byteLength(row.join('')) > WINDOW_BYTES);
      if (isTooBig) answer([{ message: 'Row too big to fit into CursorWindow' }]);
      else answer(null, rows);
    },
    multiSet(rows: [string, string][], answer: Answer) {
      for (const [key, text] of rows) mockRows.set(key, Buffer.from(text).toString());
      answer(null);
    },
    multiRemove(keys: string[], answer: Answer) {
      for (const key of keys) mockRows.delete(key);
      answer(null);
    },
    getAllKeys: (answer: Answer) => answer(null, [...mockRows.keys()]),
  };
}
jest.mock('@react-native-async-storage/async-storage', () => {
  require('react-native').NativeModules.RNCAsyncStorage = mockAndroid();
  return jest.requireActual(
    '@react-native-async-storage/async-storage/lib/commonjs/AsyncStorage.native',
  );
});
jest.mock('./index', () => ({ deviceOwner: () => 'anna', UNSENT_WORK: 'unsent_work/' }));
jest.mock('../reachServer', () => ({ reachServer: async () => {} }));
jest.mock('../services', () => ({ FirebaseServices: { auth: { currentUser: { uid: 'anna' } } } }));

test('three large photos reach the server at the next start, also beside what can’t be read', async () => {
  const photo = `data:image/jpeg;base64,${'Soup'.repeat(300_000)}`;
  const photos = { encodedImages: [photo, photo, photo], creatorName: '🍲'.repeat(400_000) };
  await setItem('unsent_work/anna/imports/2', JSON.stringify(photos));
  await setItem('unsent_work/anna/imports/3', JSON.stringify({ text: 'Soup' }));
  // As an earlier version has kept them.
  const unreadable = 'unsent_work/anna/imports/1';
  mockRows.set(unreadable, JSON.stringify(photos));

  const sent: unknown[] = [];
  await sendUnsent('imports', async (work) => sent.push(work));
  expect(sent).toEqual([photos, { text: 'Soup' }]);
  expect(await getAllKeys()).toEqual([unreadable]);
  expect([...mockRows.keys()]).toEqual([unreadable]);
});

test('a photo that waited on an iPhone is found after an update of the app', async () => {
  const photo = (id: string) =>
    `file:///var/mobile/Containers/Data/Application/${id}/Library/Caches/ImagePicker/soup.heic`;
  const [before, now] = [photo(randomUUID().toUpperCase()), photo(randomUUID().toUpperCase())];
  await setItem('unsent_work/anna/recipe_forms/1', JSON.stringify({ media: [before] }));
  jest.spyOn(Paths, 'cache', 'get').mockReturnValue({ uri: now } as Directory);
  const sent: unknown[] = [];
  await sendUnsent('recipe_forms', async (work) => sent.push(work));
  expect(sent).toEqual([{ media: [now] }]);
});
