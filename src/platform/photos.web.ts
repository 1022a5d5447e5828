import { type ImagePickerOptions, launchImageLibraryAsync } from 'expo-image-picker';

import type * as phone from './photos';

export type { PhotoSource, PickedPhoto } from './photos';

/** A browser asks by itself. */
export const askForPhotos: typeof phone.askForPhotos = async () => true;

/** Has to run within the press that asked for it, or the browser opens nothing. */
export const pickPhotos: typeof phone.pickPhotos = (most = 1) =>
  photosFrom(launchImageLibraryAsync, most);

export async function photosFrom(
  open: typeof launchImageLibraryAsync,
  most: number,
): Promise<phone.PickedPhoto[]> {
  const options: ImagePickerOptions = {
    mediaTypes: ['images'],
    allowsMultipleSelection: most > 1,
    base64: true,
  };
  const { assets } = await open(options);
  // The address of a blob says nothing of its kind and ends with the page.
  return (assets ?? []).slice(0, most).map(({ base64, ...photo }) => ({
    ...photo,
    uri: `data:${photo.mimeType};base64,${base64}`,
  }));
}
