import { showGeneralErrorModal } from '#/core/errorModal';
import { askForPhotos, pickPhotos } from '#/platform/media/photos';

import { choosePhotos } from './choosePhotos';

jest.mock('#/core/errorModal');
jest.mock('#/platform/media/photos', () => ({ askForPhotos: jest.fn(), pickPhotos: jest.fn() }));

const photo = { uri: 'file:///soup.jpg', width: 4, height: 3 };
// As the phones word them.
const failure = (code: string, message: string) => Object.assign(new Error(message), { code });
const android = (code: string, cause: string) =>
  failure(
    code,
    `Call to function 'ExponentImagePicker.launchImageLibraryAsync' has been rejected.\n→ Caused by: ${cause}`,
  );
const iphone = (code: string, cause: string) =>
  failure(code, `Calling the 'launchCameraAsync' function has failed\n→ Caused by: ${cause}`);
const gives = (answer: unknown) => () =>
  answer instanceof Error ? Promise.reject(answer) : answer;

test.each([
  ['picked', true, [photo], 1, 'nothing'],
  ['left without a photo', true, [], 0, 'nothing'],
  ['refused when asked', false, [photo], 0, 'permission'],
  ['refused only by the picker', true, new Error('Media library access denied'), 0, 'permission'],
  [
    'refused on Android',
    true,
    android('ERR_USER_REJECTED_PERMISSIONS', 'User rejected permissions'),
    0,
    'permission',
  ],
  [
    'refused on an iPhone',
    true,
    iphone('ERR_MISSING_CAMERA_PERMISSION', 'Missing camera or camera roll permission'),
    0,
    'permission',
  ],
  [
    'a file that Android can’t read',
    true,
    android('ERR_FAILED_TO_READ_FILE', "Failed to read a file 'file:///soup.jpg"),
    0,
    'failure',
  ],
  ['the question itself fails', new Error('No activity'), [photo], 0, 'failure'],
  ['a file that is no picture', true, new Error('Could not decode'), 0, 'failure'],
])('%s', async (_, permission, picked, count, told) => {
  let heard = 'nothing';
  const hear = (what: string) => () => {
    heard = what;
  };
  jest.mocked(askForPhotos).mockImplementation(gives(permission) as never);
  jest.mocked(pickPhotos).mockImplementation(gives(picked) as never);
  jest.mocked(showGeneralErrorModal).mockImplementation(hear('failure'));

  expect(await choosePhotos({ onDenied: hear('permission') })).toHaveLength(count);
  expect(heard).toBe(told);
});
