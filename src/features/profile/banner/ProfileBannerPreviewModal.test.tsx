/*
 * Checks the cropping of a banner's original photo through the real preview window, with
 * measuring, download and cropping replaced. The download is a promise that each test ends when it
 * likes, so that things can happen before the photo arrives.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { store } from '#/core/store/store';

import * as images from './bannerImages';
import { ProfileBannerPreviewModal } from './ProfileBannerPreviewModal';

// Measuring fails each time, which makes the first banner unreadable.
jest.mock('#/platform/media/measureImage', () => ({
  measureImage: jest.fn(async () => {
    throw new Error('Unreadable');
  }),
}));
jest.mock('./bannerImages', () => ({
  downloadProfileBannerOriginal: jest.fn(),
  deleteProfileBannerOriginalCache: jest.fn(async () => {}),
  cropProfileBannerImage: jest.fn(async () => ({ uri: 'file:///part.jpg', width: 9, height: 6 })),
}));

const original = { uri: 'file:///cache/original.jpg', width: 900, height: 1200 };
const onSaveBanner = jest.fn(async () => true);

/**
 * Takes the last match, because a button of the window and an entry of its menu can share a name.
 */
const press = (name: string) =>
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root);

/** Opens the banner and asks for another part of its photo; gives the end of the download. */
function cropAnew() {
  let finish = (_: images.ProfileBannerImageAsset | null) => {};
  // A promise runs its executor at once, so `finish` is the real resolver before anything is
  // rendered.
  jest.mocked(images.downloadProfileBannerOriginal).mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  render(
    <ProfileBannerPreviewModal
      bannerUrl="https://tavo.test/banner"
      originalBannerUrl="https://tavo.test/original"
      isDeleting={false}
      isSaving={false}
      saveError={null}
      pickBannerImage={async () => null}
      onClose={() => {}}
      onClearSaveError={() => {}}
      onDelete={async () => true}
      onSaveBanner={onSaveBanner}
    />,
  );
  // The first press opens the menu, the second chooses its entry.
  press('Edit');
  press('Edit');
  return (photo: images.ProfileBannerImageAsset | null) => act(async () => finish(photo));
}

test('the whole photo can be cropped even when the banner before it could not be read', async () => {
  const arrive = cropAnew();
  expect(await screen.findAllByText(/Could not load this photo/)).not.toHaveLength(0);
  // Must save nothing yet: the list of calls at the end allows for one save alone.
  press('Save banner');
  await arrive(original);
  expect(screen.queryByText(/Could not load this photo/)).toBeNull();
  await act(async () => press('Save banner'));
  const part = expect.objectContaining({ uri: 'file:///part.jpg' });
  expect(onSaveBanner.mock.calls).toEqual([[part, 'recrop', undefined]]);
});

test.each([
  ['a photo', original],
  ['a failure', null],
])('%s that comes after the crop screen was left changes nothing', async (_, late) => {
  // Leaving comes before the download ends. A late photo must not bring the crop screen back, nor
  // a late null raise the error.
  const arrive = cropAnew();
  press('Back');
  await arrive(late);
  expect(screen.queryByRole('button', { name: 'Save banner' })).toBeNull();
  expect(store.getState().error.visible).toBe(false);
});
