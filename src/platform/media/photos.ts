import { Directory, File, Paths } from 'expo-file-system';
import * as ImagePicker from 'expo-image-picker';

import { asErrand } from '../device/appState';
import { afterInteractions } from '../screen/interactions';
import { inSystemWindow } from '../screen/systemWindow';
import type { ImageFile } from './images';
import { measureImage } from './measureImage';

export type PhotoSource = 'camera' | 'mediaLibrary';

export type PickedPhoto = {
  uri: string;
  width: number;
  height: number;
  fileName?: string | null;
  mimeType?: string;
  /** In bytes. */
  fileSize?: number;
};

export type PickOptions = {
  source?: PhotoSource;
  most?: number;
  /** Width to height. One photo is picked and comes back cut to this shape. */
  aspect?: [number, number];
  /** From 0 to 1. */
  quality?: number;
  /** Nobody will look at it, so it may be of a kind that this browser can't draw. */
  isOnlyRead?: boolean;
};

const permissions = {
  camera: [ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync],
  mediaLibrary: [
    () => ImagePicker.getMediaLibraryPermissionsAsync(),
    () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  ],
} as const;

/** Asks only where the answer isn't known yet. */
export async function askForPhotos(source: PhotoSource): Promise<boolean> {
  const [read, request] = permissions[source];
  return (await read()).granted || (await asErrand(request)).granted;
}

/** Opens the photo library or the camera once the screen is at rest; gives nothing when it is left. */
export async function pickPhotos({
  source = 'mediaLibrary',
  most = 1,
  aspect,
  quality = 1,
}: PickOptions = {}): Promise<PickedPhoto[]> {
  await new Promise<void>((resolve) => void afterInteractions(resolve));
  const open =
    source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const { assets } = await inSystemWindow(() =>
    open({
      mediaTypes: ['images'],
      allowsMultipleSelection: most > 1,
      selectionLimit: most,
      allowsEditing: aspect !== undefined,
      aspect,
      quality,
    }),
  );
  return assets ?? [];
}

/**
 * What the camera has taken since then, for an app that was ended meanwhile. Android hands over the
 * result before anything of the app can hear it, but the file stays.
 */
export async function photoTakenSince(time: number): Promise<ImageFile | undefined> {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  const photo = files.find(({ size, lastModified }) => size > 0 && Number(lastModified) >= time);
  return photo && { uri: photo.uri, ...(await measureImage(photo.uri)) };
}
