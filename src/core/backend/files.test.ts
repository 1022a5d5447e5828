import { readFileSync } from 'node:fs';
import { File, Paths } from 'expo-file-system';
import { isRetryableError } from '#/core/retry';
import { startWithPeople } from '#/testing/people';
import { uploadFile } from './files';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

const soup = Uint8Array.from(readFileSync('src/testing/photos/soup.heic'));
const photo = new File(Paths.cache, 'soup.heic');
const filesOnPhone = () => Paths.cache.list().map(({ name }) => name);

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
  photo.write(soup);
  // What the phone's own half does.
  jest.spyOn(File.prototype, 'type', 'get').mockImplementation(function (this: File) {
    return this.extension === '.heic' ? 'image/heic' : '';
  });
  jest.spyOn(File.prototype, 'upload').mockImplementation(async function (this: File, url, given) {
    const body = await this.bytes();
    const answer = await fetch(url, { method: 'POST', headers: given?.headers, body });
    return { status: answer.status, body: await answer.text(), headers: {} };
  });
});
afterAll(() => backend.close());

test('a photo is stored without its place, and stays on the phone as it was', async () => {
  const path = `users/${uidOf('anna')}/plates/p/media/soup`;
  expect(await uploadFile(path, { uri: photo.uri })).toBe(path);
  const { bytes, contentType } = backend.services.files.read(path) ?? {};
  expect([bytes?.length, contentType]).toEqual([soup.length, 'image/heic']);
  expect(Buffer.from(bytes ?? []).includes('Berlin')).toBe(false);
  expect(Buffer.from(await photo.bytes()).includes('Berlin')).toBe(true);
  expect(filesOnPhone()).toEqual(['soup.heic']);
});

test('an upload that fails leaves nothing behind, and a full phone is no reason to give up', async () => {
  await expect(uploadFile('users/ben/soup', { uri: photo.uri })).rejects.toThrow('403');
  const path = `users/${uidOf('anna')}/soup`;
  const { write } = File.prototype;
  for (const fill of [
    () => {
      throw new Error('No space left on device');
    },
    // Android writes what there is room for.
    function (this: File, content: string | Uint8Array) {
      write.call(this, content.slice(0, 100));
    },
  ]) {
    jest.spyOn(File.prototype, 'write').mockImplementationOnce(fill);
    const error = await uploadFile(path, { uri: photo.uri }).catch((reason) => reason);
    expect(isRetryableError(error)).toBe(true);
  }
  const copy = new File(Paths.cache, 'copy.jpg');
  copy.write('');
  await expect(uploadFile(path, { uri: copy.uri })).rejects.toThrow('no room');
  copy.delete();
  expect(backend.services.files.read(path)).toBeUndefined();
  expect(filesOnPhone()).toEqual(['soup.heic']);
});
