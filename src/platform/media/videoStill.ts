import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';

import { withPicture } from './pictures';

/** Late enough to be past a black opening. */
const STILL_SECOND = 1;

/** Gives the address of a picture out of the video. */
export async function videoStill(uri: string): Promise<string> {
  // Few people ever upload a video, so the player loads with the first one.
  const { createVideoPlayer } = await import('expo-video');
  const player = createVideoPlayer(uri);
  try {
    const [still] = await player.generateThumbnailsAsync(STILL_SECOND);
    if (!still) throw new Error('The video has no picture.');
    const save = (picture: ImageRef) => picture.saveAsync({ format: SaveFormat.JPEG });
    return (await withPicture(ImageManipulator.manipulate(still), save)).uri;
  } finally {
    player.release();
  }
}
