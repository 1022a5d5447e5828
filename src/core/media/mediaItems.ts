import { newId } from '#/core/recipes/ids';
import type { MediaItem } from '#/core/recipes/records';
import type { PickedPhoto } from '#/platform/media/photos';
import { getExtensionFromUri } from './extensions';

/** A photo from the device, to be shown at once and uploaded with its record. */
export const pickedMediaItem = (photo: PickedPhoto): MediaItem => ({
  // Not its name in the phone's library, which stays when it is changed there.
  id: newId('media'),
  type: 'photo',
  local_uri: photo.uri,
  extension: getExtensionFromUri(photo.fileName),
  download_url: null,
  storage_path: null,
  size: { width: photo.width, height: photo.height },
  duration: null,
  source: 'device',
  saved: false,
  userImport: true,
});

/** A picture of which a record only keeps the storage path. */
export function getWrapperMediaItem(path: string | null | undefined): MediaItem | null {
  if (!path) return null;
  return {
    id: 'header',
    type: 'photo',
    local_uri: null,
    extension: null,
    storage_path: path,
    size: { width: 0, height: 0 },
    duration: null,
    source: 'import',
    saved: true,
  };
}
