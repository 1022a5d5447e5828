import { File } from 'expo-file-system';
import { isConnectionFailure } from '#/core/backend/errors';
import { isRetryableError } from '#/core/retry';
import { postFile } from '#/platform/media/files';

jest.mock('expo-file-system', () => ({
  File: class {
    type = 'image/jpeg';
    exists: boolean;
    constructor(uri: string) {
      this.exists = !uri.includes('gone');
    }
    upload() {}
  },
}));

const post = (uri: string) =>
  postFile(uri, 'https://example.com', { headers: {} }).catch((error) => error);

test.each([
  'Unable to upload a file: Unable to resolve host "example.com": No address associated with hostname',
  'Unable to upload a file: Failed to connect to example.com/192.0.2.1:443',
  'Unable to upload a file: La requête a expiré.',
])('a photo is worth another try after "%s"', async (words) => {
  jest.spyOn(File.prototype, 'upload').mockRejectedValueOnce(new Error(words));
  const error = await post('file:///cake.jpg');
  expect(isRetryableError(error)).toBe(true);
  expect(isConnectionFailure(error)).toBe(true);
});

test('a file that has gone meanwhile is no matter of the connection', async () => {
  const words = 'Unable to upload a file: File does not exist';
  jest.spyOn(File.prototype, 'upload').mockRejectedValueOnce(new Error(words));
  expect(isRetryableError(await post('file:///gone.jpg'))).toBe(false);
});
