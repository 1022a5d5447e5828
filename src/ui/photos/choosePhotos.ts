import { showGeneralErrorModal } from '#/core/errorModal';
import { createLogger } from '#/platform/logger';
import { type PickedPhoto, type PickOptions, pickPhotos } from '#/platform/media/photos';

import { ensureImagePickerPermission, isLikelyImagePickerPermissionError } from './photoPermission';

type Choice = PickOptions & {
  /** Explains the missing permission; `usePermissionAlert` has the usual dialogue. */
  onDenied: () => void;
  /** Says that the library failed, in place of the general error modal. */
  onFailure?: () => void;
};

const logger = createLogger({ module: 'choosePhotos' });

/** Asks for the permission, then for photos. Gives none when that ends any other way, and says why. */
export async function choosePhotos({
  onDenied,
  onFailure = showGeneralErrorModal,
  ...options
}: Choice): Promise<PickedPhoto[]> {
  try {
    const mayLook = await ensureImagePickerPermission(options.source ?? 'mediaLibrary', onDenied);
    return mayLook ? await pickPhotos(options) : [];
  } catch (error) {
    logger.error('The photo library failed', { error });
    if (isLikelyImagePickerPermissionError(error)) onDenied();
    else onFailure();
    return [];
  }
}
