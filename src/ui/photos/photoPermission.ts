import { askForPhotos, type PhotoSource } from '#/platform/media/photos';

export async function ensureImagePickerPermission(
  source: PhotoSource,
  onDenied: () => void,
): Promise<boolean> {
  const isGranted = await askForPhotos(source);
  if (!isGranted) onDenied();
  return isGranted;
}

const PERMISSION_CODES = ['ERR_USER_REJECTED_PERMISSIONS', 'ERR_MISSING_CAMERA_PERMISSION'];
const PERMISSION_WORDS = /photo library|media library|camera permission|permission_required/i;

/**
 * Some phones only refuse when the picker opens. That the message names the picker says nothing: on
 * Android each of its failures does.
 */
export const isLikelyImagePickerPermissionError = (error: unknown): boolean =>
  PERMISSION_CODES.includes(Object(error).code) ||
  PERMISSION_WORDS.test(error instanceof Error ? error.message : String(error));
