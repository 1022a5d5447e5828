import { showGeneralErrorModal } from '#/core/errorModal';
import { askForPhotos, pickPhotos } from '#/platform/media/photos';

import { choosePhotos } from './choosePhotos';

jest.mock('#/core/errorModal');
jest.mock('#/platform/media/photos', () => ({ askForPhotos: jest.fn(), pickPhotos: jest.fn() }));

const photo = { uri: 'file:///soup.jpg', width: 4, height: 3 };
const gives = (answer: unknown) => () =>
  answer instanceof Error ? Promise.reject(answer) : answer;

test.each([
  ['picked', true, [photo], 1, 'nothing'],
  ['left without a photo', true, [], 0, 'nothing'],
  ['refused when asked', false, [photo], 0, 'permission'],
  ['refused only by the picker', true, new Error('Media library access denied'), 0, 'permission'],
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
