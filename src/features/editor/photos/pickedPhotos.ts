import { eventBus } from '#/app/events';
import { getExtensionFromUri } from '#/core/media/extensions';
import { newId } from '#/core/recipes/ids';
import type { MediaItem } from '#/core/recipes/records';
import type { PickedPhoto } from '#/platform/media/photos';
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
  /** Takes what there is to say, in place of an alert of its own. */
  tell?: (message: string) => void;
};

const alert = (message: string) => eventBus.publish('SHOW_ALERT', { message });

/** Holds a file against the limits, and tells the person what is wrong with it. */
export function validateAndShowFileErrors({
  file,
  type,
  dimensions,
  showWarnings = true,
  throwOnError = false,
  tell = alert,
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

const READING_MS = 3000;

/** A new alert takes the place of the last one, so all that a pick gives rise to stands in one. */
function tellTogether(messages: string[]) {
  const [first, ...others] = new Set(messages);
  if (first === undefined) return;
  if (others.length === 0) return alert(first);
  const message = [first, ...others].join('\n');
  eventBus.publish('SHOW_ALERT', { message, duration: READING_MS * (others.length + 1) });
}

/** The photos of a pick that are within the limits, as items of a recipe. */
export function acceptedPhotos(photos: PickedPhoto[]): MediaItem[] {
  const messages: string[] = [];
  const tell = (message: string) => void messages.push(message);
  const accepted = photos.filter(
    (photo) =>
      validateAndShowFileErrors({ file: photo.fileSize, type: 'photo', dimensions: photo, tell })
        .isValid,
  );
  tellTogether(messages);
  return accepted.map(({ uri, width, height, fileName }) => ({
    // A photo that was changed in the phone's library keeps its name there, but is a new one here.
    id: newId('media'),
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
}
