import { getExtensionFromUri } from '#/core/media/extensions';
import { pickedMediaItem } from '#/core/media/mediaItems';
import type { MediaItem } from '#/core/recipes/records';
import type { PickedPhoto } from '#/platform/media/photos';

/** The record of a photo of a dish before it is uploaded. Each pick gets files of its own. */
export const buildPlateMediaItem = (photo: PickedPhoto, userId: string): MediaItem => ({
  ...pickedMediaItem(photo),
  id: `plate_${userId}_${Date.now()}`,
  extension: getExtensionFromUri(photo.fileName || photo.uri),
});
