import type { MediaItem } from '#/core/recipes/records';

// No screen calls canAddRecipeMediaVideos yet.

export const RecipeMediaUploadErrorName = 'RecipeMediaUploadError';
export const ENABLE_RECIPE_MEDIA_VIDEO_UPLOAD_ON_MOBILE = false;
export const RECIPE_VIDEO_UPLOAD_MESSAGE =
  'Videos cannot be added to recipes. Please choose photos instead.';
export const RECIPE_PHOTO_UPLOAD_FAILED_MESSAGE =
  'One or more photos failed to upload. Please check your connection and try again.';

/** A failure whose message is meant for the person who added the media. */
export const createRecipeMediaUploadError = (message: string, cause?: unknown): Error =>
  Object.assign(new Error(message, { cause }), { name: RecipeMediaUploadErrorName });

export const isRecipeMediaUploadError = (error: unknown): error is Error =>
  error instanceof Error && error.name === RecipeMediaUploadErrorName;

export const isLocalMediaPendingUpload = ({ local_uri, storage_path }: MediaItem) =>
  Boolean(local_uri) && !storage_path;

export const isNewLocalRecipeVideo = (item: MediaItem) =>
  item.type === 'video' && isLocalMediaPendingUpload(item);

export function rejectNewRecipeVideos(items: readonly MediaItem[]): void {
  if (items.some(isNewLocalRecipeVideo)) {
    throw createRecipeMediaUploadError(RECIPE_VIDEO_UPLOAD_MESSAGE);
  }
}

/** Every photo that was new before must be stored after. */
export function assertLocalRecipePhotosUploaded(
  before: readonly MediaItem[],
  after: readonly MediaItem[],
): void {
  const isStored = ({ id }: MediaItem) =>
    after.some((item) => item.id === id && Boolean(item.storage_path));
  const isNewPhoto = (item: MediaItem) => item.type !== 'video' && isLocalMediaPendingUpload(item);
  if (!before.filter(isNewPhoto).every(isStored)) {
    throw createRecipeMediaUploadError(RECIPE_PHOTO_UPLOAD_FAILED_MESSAGE);
  }
}

export const canAddRecipeMediaVideos = (platform: string, allowed: boolean) =>
  allowed && (platform !== 'mobile' || ENABLE_RECIPE_MEDIA_VIDEO_UPLOAD_ON_MOBILE);
