import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { readBase64 } from './files';
import { centredArea, cropImage } from './images';
import type * as phone from './photos';

export type { PhotoSource, PickedPhoto, PickOptions } from './photos';

/** A browser asks by itself. */
export const askForPhotos: typeof phone.askForPhotos = async () => true;

/** Has to run within the press that asked for it, or the browser opens nothing. */
export const pickPhotos: typeof phone.pickPhotos = async (options = {}) => {
  const { source, most = 1, aspect, quality, isOnlyRead = false } = options;
  const open = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await open({
    mediaTypes: ['images'],
    allowsMultipleSelection: most > 1,
    base64: true,
  });
  if (!isOnlyRead && assets?.every(({ width }) => !width)) throw new Error('No readable picture');
  const photos = (assets ?? []).slice(0, most).map(({ base64, ...photo }) => ({
    ...photo,
    uri: dataAddress(photo.mimeType, base64),
  }));
  return aspect ? Promise.all(photos.map((photo) => cropped(photo, aspect, quality))) : photos;
};

/** Nothing ends a page while its file dialogue is open. */
export const photoTakenSince: typeof phone.photoTakenSince = async () => undefined;

/** The address of a blob says nothing of its kind and ends with the page. */
const dataAddress = (mimeType?: string, base64?: string | null) =>
  `data:${mimeType};base64,${base64}`;

/** A browser's file dialogue has no editor, so the middle is taken. */
async function cropped(
  photo: phone.PickedPhoto,
  aspect: [number, number],
  quality?: number,
): Promise<phone.PickedPhoto> {
  const format = photo.mimeType === 'image/png' ? 'png' : 'jpeg';
  const area = centredArea(photo, aspect);
  const { uri, width, height } = await cropImage(photo.uri, area, quality, format);
  const base64 = await readBase64(uri);
  const mimeType = `image/${format}`;
  return {
    uri: dataAddress(mimeType, base64),
    width,
    height,
    mimeType,
    fileName: photo.fileName?.replace(/(\.\w+)?$/, `.${format}`),
    fileSize: atob(base64).length,
  };
}
