import { askForPhotos, type PhotoSource } from '#/platform/media/photos';

export async function ensureImagePickerPermission(
  source: PhotoSource,
  onDenied: () => void,
): Promise<boolean> {
  const isGranted = await askForPhotos(source);
  if (!isGranted) onDenied();
  return isGranted;
}

const PERMISSION_WORDS =
  /image ?picker|photo library|media library|camera permission|permission_required/i;

/** Some phones only refuse when the picker opens. */
export const isLikelyImagePickerPermissionError = (error: unknown): boolean =>
  PERMISSION_WORDS.test(error instanceof Error ? error.message : String(error));
