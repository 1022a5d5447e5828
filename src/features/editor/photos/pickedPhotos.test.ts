/*
 * Checks which picked photos are accepted, what the user is told about them, and how a photo
 * picked again merges into a form. The alerts are read from a spy on the event bus. The last test
 * sends media through the form's start values and `withNewest`, so it also depends on those.
 */
import { eventBus } from '#/app/events';

import { pickedMediaItem } from '#/core/media/mediaItems';
import { withIds } from '#/core/recipes/ids';
import type { MediaItem } from '#/core/recipes/records';
import { startValuesOf } from '../form/recipeFormValues';
import { withNewest } from '../saving/withNewest';
import { acceptedPhotos } from './pickedPhotos';

const MB = 1024 * 1024;
/**
 * Passes every check without a warning; each case changes just what it is about.
 */
const photo = { uri: 'file:///a', width: 4000, height: 3000, fileSize: MB, fileName: 'IMG_1.JPG' };

// The second value tells whether the changed photo is kept, the third which message appears. They
// are independent: 12,345,678 bytes is accepted and still gets a message.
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
  // The spy outlives a test, so calls from earlier cases have to be cleared before the exact list
  // is compared.
  const publish = jest.spyOn(eventBus, 'publish').mockClear();
  // The one beside it is added whatever becomes of this one.
  expect(acceptedPhotos([{ ...photo, ...change }, photo])).toHaveLength(isAccepted ? 2 : 1);
  // The comparison is exact: one alert with this message and no duration, or none at all.
  expect(publish.mock.calls).toEqual(message ? [['SHOW_ALERT', { message }]] : []);
});

// Three of the four photos are refused, but the two small ones share a message. It appears once,
// so the single alert has two lines in the order they were first met, and here it carries a
// duration.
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

test('a photo that was changed in the phone’s library takes its own place', () => {
  // What an iPhone tells of a photo: the name in the library stays when it is brightened there.
  const asset = { ...photo, assetId: 'ED7AC36B-A150-4C38-BB8C-B6D696F4F2ED/L0/001' };
  // Each call picks the same library asset under another uri, as a second visit to the picker
  // would.
  const pick = (uri: string) => withIds(acceptedPhotos([{ ...asset, uri }]), 'media');
  const formOf = (media: MediaItem[]) => startValuesOf({ uid: 'soup', media }).recipe;

  // The storage path makes this the copy that has been stored already; the bright one has none.
  const dark = pick('file:///dark.jpg').map((item) => ({ ...item, storage_path: 'dark.jpg' }));
  const bright = pick('file:///bright.jpg');
  // The result is the bright photo alone: the dark one isn't kept beside it, and its storage path
  // isn't carried over to the new picture.
  expect(withNewest(formOf(bright), formOf(dark), formOf(dark)).media).toEqual(bright);
  // A folder's cover is stored under its id, and devices keep pictures by their address.
  expect(pickedMediaItem(asset).id).not.toBe(pickedMediaItem(asset).id);
});
