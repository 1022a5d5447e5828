import { ImageManipulator, type ImageRef, type SaveFormat } from 'expo-image-manipulator';

import { withPicture } from './pictures';

export type ImageFile = { uri: string; width: number; height: number };

type Size = { width: number } | { height: number };

/** In JPEG, what one can see through is black. */
type Format = 'jpeg' | 'png' | 'webp';

const save =
  (quality: number, format: Format = 'jpeg') =>
  (picture: ImageRef) =>
    picture.saveAsync({ format: format as SaveFormat, compress: quality });

/** A copy of that size; the other side follows in proportion. */
export const resizeImage = (
  source: string | ImageRef,
  size: Size,
  quality = 0.8,
  format?: Format,
): Promise<ImageFile> =>
  withPicture(ImageManipulator.manipulate(source).resize(size), save(quality, format));

/** In pixels of the picture as it is shown, which is upright whatever its rotation tag says. */
export type CropArea = { originX: number; originY: number; width: number; height: number };

/** The largest area of this shape in the middle of a picture. */
export function centredArea(
  picture: { width: number; height: number },
  [across, down]: [number, number],
): CropArea {
  const scale = Math.min(picture.width / across, picture.height / down);
  const [width, height] = [Math.round(across * scale), Math.round(down * scale)];
  const originX = Math.floor((picture.width - width) / 2);
  return { originX, originY: Math.floor((picture.height - height) / 2), width, height };
}

/** That part of the picture. */
export const cropImage = (
  uri: string,
  area: CropArea,
  quality = 0.8,
  format?: Format,
): Promise<ImageFile> =>
  withPicture(ImageManipulator.manipulate(uri).crop(area), save(quality, format));

/** Copies whose shorter sides have these lengths; a smaller picture is not enlarged. */
export const shrinkImage = (
  uri: string,
  shorterSides: number[],
  format?: Format,
): Promise<ImageFile[]> =>
  withPicture(ImageManipulator.manipulate(uri), async (original) => {
    const copies: ImageFile[] = [];
    for (const side of shorterSides) {
      const length = Math.min(side, original.width, original.height);
      const size = original.width < original.height ? { width: length } : { height: length };
      copies.push(await resizeImage(original, size, 0.8, format));
    }
    return copies;
  });
