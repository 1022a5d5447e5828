import { getStorageItem, uploadFile } from '#/core/backend/files';
import { updateProfile } from '#/core/profile/profileDocuments';

type LocalFile = { uri: string };
type UploadedPicture = { url: string; path: string };

/** Each person has one file of each kind: an upload replaces the last one. */
async function uploadPicture(
  uid: string,
  name: string,
  { uri }: LocalFile,
): Promise<UploadedPicture> {
  const path = `users/${uid}/${name}`;
  await uploadFile(path, { uri });
  return { url: (await getStorageItem(path)) ?? '', path };
}

export const uploadProfilePhoto = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_photo', file);
export const uploadProfileBanner = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_banner', file);
/** The whole picture, kept so that the person can choose another part of it. */
export const uploadProfileBannerOriginal = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_banner_original', file);

export const clearProfileBanner = (uid: string): Promise<void> =>
  updateProfile(uid, { profile_banner: null, profile_banner_original: null });
