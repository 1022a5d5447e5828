import * as ImagePicker from 'expo-image-picker';

import { afterInteractions } from './interactions';

export type PhotoSource = 'camera' | 'mediaLibrary';

export type PickedPhoto = {
  uri: string;
  width: number;
  height: number;
  fileName?: string | null;
  mimeType?: string;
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
  return (await read()).granted || (await request()).granted;
}

/** Opens the photo library once the screen is at rest; gives nothing when it is left. */
export async function pickPhotos(most = 1): Promise<PickedPhoto[]> {
  await new Promise<void>((resolve) => void afterInteractions(resolve));
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
    quality: 1,
  });
  return assets ?? [];
}
