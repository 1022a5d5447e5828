import { getStorageItem, uploadFile } from '#/core/backend/files';
import { withSmallCopy } from '#/core/media/smallCopy';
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

/** Lists of people load the whole photo, and each visit the whole banner. No screen shows them larger than this. */
const SIDES = { profile_photo: 720, profile_banner: 1080 };

const uploadShown = (uid: string, name: keyof typeof SIDES, file: LocalFile) =>
  withSmallCopy(file.uri, SIDES[name], (copy) => uploadPicture(uid, name, copy ?? file));

export const uploadProfilePhoto = (uid: string, file: LocalFile) =>
  uploadShown(uid, 'profile_photo', file);
export const uploadProfileBanner = (uid: string, file: LocalFile) =>
  uploadShown(uid, 'profile_banner', file);
/** The whole picture, kept so that the person can choose another part of it. */
export const uploadProfileBannerOriginal = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_banner_original', file);

export const clearProfileBanner = (uid: string): Promise<void> =>
  updateProfile(uid, { profile_banner: null, profile_banner_original: null });
