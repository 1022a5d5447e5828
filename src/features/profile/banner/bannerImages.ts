import { deleteFile, downloadToCache, isInCache } from '#/platform/media/files';
import { cropImage, type ImageFile } from '#/platform/media/images';
import { measureImage } from '#/platform/media/measureImage';

import type { ProfileBannerCropRect } from './bannerCrop';

export type ProfileBannerImageAsset = {
  /** A file of the device, or an address. */
  uri: string;
  /** In pixels; 0 while it isn't known. */
  width: number;
  height: number;
};

const JPEG_QUALITY = 0.9;

export const cropProfileBannerImage = (
  uri: string,
  rect: ProfileBannerCropRect,
): Promise<ImageFile> => cropImage(uri, rect, JPEG_QUALITY);

/** A copy of the whole photo on the device, to be cropped anew; null when that fails. */
export async function downloadProfileBannerOriginal(
  url: string,
): Promise<ProfileBannerImageAsset | null> {
  try {
    const uri = await downloadToCache(url, `profile_banner_original_${Date.now()}.jpg`);
    try {
      return { uri, ...(await measureImage(uri)) };
    } catch {
      await deleteFile(uri);
    }
  } catch {
    // The screen says so; nothing is lost.
  }
  return null;
}

/** Leaves alone what the app didn't put into its cache. */
export async function deleteProfileBannerOriginalCache(uri?: string | null): Promise<void> {
  if (uri && isInCache(uri)) await deleteFile(uri).catch(() => {});
}
