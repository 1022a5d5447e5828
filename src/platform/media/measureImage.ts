import { ImageManipulator } from 'expo-image-manipulator';

import { withPicture } from './pictures';

/**
 * In pixels, upright as the picture is shown. It asks the tool that crops: React Native gives a large
 * picture on Android half its size, and a crop would miss.
 */
export const measureImage = (uri: string): Promise<{ width: number; height: number }> =>
  withPicture(ImageManipulator.manipulate(uri), async ({ width, height }) => ({ width, height }));
