import { eventBus } from '#/app/events';
import { getExtensionFromUri } from '#/core/media/extensions';
import type { MediaItem } from '#/core/recipes/records';
import type { PickedPhoto } from '#/platform/media/photos';

import { newId } from '../form/ids';
import {
  type FileValidationResult,
  type SizedFile,
  validateImageDimensions,
  validateImageSize,
  validateVideoSize,
} from './fileLimits';

type Check = {
  file: SizedFile;
  type: 'photo' | 'video';
  dimensions?: { width: number; height: number };
  showWarnings?: boolean;
  throwOnError?: boolean;
};

const tell = (message: string) => eventBus.publish('SHOW_ALERT', { message });

/** Holds a file against the limits, and tells the person what is wrong with it. */
export function validateAndShowFileErrors({
  file,
  type,
  dimensions,
  showWarnings = true,
  throwOnError = false,
}: Check): FileValidationResult {
  const result = type === 'photo' ? validateImageSize(file) : validateVideoSize(file);
  if (showWarnings && result.warning) tell(result.warning);
  const measured = type === 'photo' ? dimensions : undefined;
  const error =
    result.error ?? (measured && validateImageDimensions(measured.width, measured.height).error);
  if (!error) return result;
  tell(error);
  if (throwOnError) throw new Error(error);
  return { ...result, isValid: false, error };
}

/** The photos of a pick that are within the limits, as items of a recipe. */
export const acceptedPhotos = (photos: PickedPhoto[]): MediaItem[] =>
  photos
    .filter(
      (photo) =>
        validateAndShowFileErrors({ file: photo.fileSize, type: 'photo', dimensions: photo })
          .isValid,
    )
    .map(({ uri, width, height, fileName, assetId }, index) => ({
      // The id names the stored file, and an iPhone's asset ids hold slashes.
      id: (assetId || `${newId(fileName || 'media')}_${index}`).replace(/[^\w.-]/g, '_'),
      type: 'photo',
      source: 'device',
      local_uri: uri,
      download_url: null,
      storage_path: null,
      extension: getExtensionFromUri(fileName),
      duration: null,
      saved: false,
      size: { width, height },
    }));
