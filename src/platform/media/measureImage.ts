import { ImageManipulator } from 'expo-image-manipulator';

/**
 * In pixels, upright as the picture is shown. It asks the tool that crops: React Native gives a large
 * picture on Android half its size, and a crop would miss.
 */
export async function measureImage(uri: string): Promise<{ width: number; height: number }> {
  const context = ImageManipulator.manipulate(uri);
  const image = await context.renderAsync();
  const { width, height } = image;
  // Each holds the whole picture.
  image.release();
  context.release();
  return { width, height };
}
