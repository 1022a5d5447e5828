import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export type ImageFile = { uri: string; width: number; height: number };

type Size = { width: number } | { height: number };

/** A JPEG copy of that size; the other side follows in proportion. */
export async function resizeImage(uri: string, size: Size, quality = 0.8): Promise<ImageFile> {
  const image = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
}

/** JPEG copies whose shorter sides have these lengths; a smaller picture is not enlarged. */
export async function shrinkImage(uri: string, shorterSides: number[]): Promise<ImageFile[]> {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const copies: ImageFile[] = [];
  for (const side of shorterSides) {
    const length = Math.min(side, original.width, original.height);
    const size = original.width < original.height ? { width: length } : { height: length };
    copies.push(await resizeImage(uri, size));
  }
  return copies;
}
