import { deleteFile, fileInfo } from '#/platform/media/files';
import { type ImageFile, shrinkImage } from '#/platform/media/images';

/** Such a file has nothing to gain. */
const SMALL_BYTES = 200_000;
/** A drawing, or a dish that was cut out. */
const SEEN_THROUGH = /^data:image\/(png|webp|gif)|\.(png|webp|gif)$/i;
/** A WebP ends there, and a browser cuts off the rest without a word. */
const LONGEST_SIDE = 16_383;

/**
 * For a picture that has no reduced copies, so that each list loads what is stored: hands out a copy whose
 * shorter side has that length at most, for as long as `use` takes. There is none of a small file, or of
 * one that the device can't draw.
 */
export async function withSmallCopy<Result>(
  uri: string,
  side: number,
  use: (copy?: ImageFile & { type: string }) => Promise<Result>,
): Promise<Result> {
  const { size } = await fileInfo(uri);
  const format = SEEN_THROUGH.test(uri) ? 'webp' : 'jpeg';
  const [copy] = size > SMALL_BYTES ? await shrinkImage(uri, [side], format).catch(() => []) : [];
  if (!copy) return use();
  try {
    // Android leaves an empty file where there is no room, or the picture is too long for its format.
    const isEmpty = (await fileInfo(copy.uri)).size === 0;
    const isWhole = !isEmpty && Math.max(copy.width, copy.height) <= LONGEST_SIDE;
    return await use(isWhole ? { ...copy, type: `image/${format}` } : undefined);
  } finally {
    await deleteFile(copy.uri).catch(() => {});
  }
}
