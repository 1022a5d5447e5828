import { readFileSync } from 'node:fs';
import { isRetryableError } from '#/core/retry';
import { startWithPeople } from '#/testing/people';
import { File, onPhone } from '#/testing/phoneFiles';
import { uploadFile } from './files';

jest.mock('expo-file-system', () => jest.requireActual('#/testing/phoneFiles'));
jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
});
afterAll(() => backend.close());

const soup = Uint8Array.from(readFileSync('src/testing/photos/soup.heic'));
const names = (place: string, file?: Uint8Array) => Buffer.from(file ?? []).includes(place);

// A picked photo is a copy in the cache; another app's file has an address of its own.
test.each([
  ['file:///phone/Library/Caches/ImagePicker/soup.heic', 'image/heic'],
  ['content://gallery/soup', 'application/octet-stream'],
])('%s is stored without the place, and stays on the phone as it was', async (uri, contentType) => {
  onPhone.clear();
  onPhone.set(uri, soup);
  const path = `users/${uidOf('anna')}/plates/p/media/soup`;
  expect(await uploadFile(path, { uri })).toBe(path);
  const stored = backend.services.files.read(path);
  expect([names('Berlin', soup), names('Berlin', stored?.bytes)]).toEqual([true, false]);
  expect([stored?.bytes.length, stored?.contentType]).toEqual([soup.length, contentType]);
  expect([...onPhone]).toEqual([[uri, soup]]);
});

test('nothing is left behind by an upload that fails, and a full phone is no reason to give up', async () => {
  const uri = 'file:///phone/Library/Caches/ImagePicker/soup.heic';
  onPhone.clear();
  onPhone.set(uri, soup);
  await expect(uploadFile('users/ben/soup', { uri })).rejects.toThrow('403');
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(() => {
    throw new Error('No space left on device');
  });
  const error = await uploadFile(`users/${uidOf('anna')}/soup`, { uri }).catch((e) => e);
  expect(isRetryableError(error)).toBe(true);
  expect([...onPhone.keys()]).toEqual([uri]);
});
