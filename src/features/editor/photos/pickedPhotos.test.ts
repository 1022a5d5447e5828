import { eventBus } from '#/app/events';

import { withIds } from '#/core/recipes/ids';
import { acceptedPhotos } from './pickedPhotos';

const MB = 1024 * 1024;
const photo = { uri: 'file:///a', width: 4000, height: 3000, fileSize: MB, fileName: 'IMG_1.JPG' };

test.each([
  [{}, true, undefined],
  [{ width: 100, height: 8192 }, true, undefined],
  [
    { fileSize: 12_345_678 },
    true,
    'Image size (11.8 MB) is quite large. Consider resizing or compressing.',
  ],
  [
    { fileSize: 50 * MB },
    true,
    'Image size (50 MB) is quite large. Consider resizing or compressing.',
  ],
  [{ fileSize: 60 * MB }, false, 'Image size (60 MB) exceeds maximum allowed (50 MB)'],
  [{ fileSize: undefined }, false, 'Unable to determine file size'],
  [{ width: 90 }, false, 'Image dimensions (90x3000) are too small. Minimum: 100x100'],
  [{ width: 9000 }, false, 'Image dimensions (9000x3000) exceed maximum (8192x8192)'],
])('a photo with %j', (change, isAccepted, message) => {
  const publish = jest.spyOn(eventBus, 'publish').mockClear();
  // The one beside it is added whatever becomes of this one.
  expect(acceptedPhotos([{ ...photo, ...change }, photo])).toHaveLength(isAccepted ? 2 : 1);
  expect(publish.mock.calls).toEqual(message ? [['SHOW_ALERT', { message }]] : []);
});

test('whatever is wrong with the photos of one pick can be read together', () => {
  const publish = jest.spyOn(eventBus, 'publish').mockClear();
  const small = { ...photo, width: 90 };
  expect(acceptedPhotos([small, { ...photo, width: 9000 }, small, photo])).toHaveLength(1);
  const message = [
    'Image dimensions (90x3000) are too small. Minimum: 100x100',
    'Image dimensions (9000x3000) exceed maximum (8192x8192)',
  ].join('\n');
  expect(publish.mock.calls).toEqual([['SHOW_ALERT', { message, duration: 6000 }]]);
});

test('the same photo picked twice is stored as two files, in the recipe’s own folder', () => {
  const pick = () => acceptedPhotos([{ ...photo, assetId: 'ED7A/L0/001' }]);
  const [first, second] = withIds([...pick(), ...pick()], 'media');
  expect(first).toMatchObject({ id: 'ED7A_L0_001', extension: 'jpg' });
  expect(second?.id).not.toBe(first?.id);
});
