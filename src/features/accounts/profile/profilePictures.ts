import { getStorageItem, uploadFile } from '#/core/backend/files';
import { updateProfile } from '#/core/profile/profileDocuments';
import { deleteFile } from '#/platform/media/files';
import { shrinkImage } from '#/platform/media/images';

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

/** Every list of people loads the photo, and no screen shows it larger than this. */
const PHOTO_SIDE = 720;
/** Such a file stays as it is: it may be a drawing that one can see through. */
const SMALL_BYTES = 200_000;

export async function uploadProfilePhoto(
  uid: string,
  photo: LocalFile & { fileSize?: number },
): Promise<UploadedPicture> {
  const { fileSize = Number.POSITIVE_INFINITY, uri } = photo;
  if (fileSize <= SMALL_BYTES) return uploadPicture(uid, 'profile_photo', photo);
  const [copy = photo] = await shrinkImage(uri, [PHOTO_SIDE]);
  try {
    return await uploadPicture(uid, 'profile_photo', copy);
  } finally {
    await deleteFile(copy.uri).catch(() => {});
  }
}

export const uploadProfileBanner = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_banner', file);
/** The whole picture, kept so that the person can choose another part of it. */
export const uploadProfileBannerOriginal = (uid: string, file: LocalFile) =>
  uploadPicture(uid, 'profile_banner_original', file);

export const clearProfileBanner = (uid: string): Promise<void> =>
  updateProfile(uid, { profile_banner: null, profile_banner_original: null });
