import type { ImageManipulator, ImageRef } from 'expo-image-manipulator';

type Work = ReturnType<typeof ImageManipulator.manipulate>;

/**
 * Hands out the picture that the work makes, for as long as `use` takes: it lies in memory whole, as
 * 200 megabytes where a phone's camera is good, and nothing else releases it in time.
 */
export async function withPicture<Result>(
  work: Work,
  use: (picture: ImageRef) => Promise<Result>,
): Promise<Result> {
  let picture: ImageRef | undefined;
  try {
    picture = await work.renderAsync();
    return await use(picture);
  } finally {
    picture?.release();
    work.release();
  }
}
