import { launchCameraAsync } from 'expo-image-picker';

import { photosFrom } from './photos.web';
import type * as phone from './scanner';

/** A browser's camera takes photos as they are; without one it offers files. */
export const scanPages: typeof phone.scanPages = async (most) =>
  (await photosFrom(launchCameraAsync, most)).map(({ uri }) => uri);
