import { randomUUID } from 'node:crypto';
import { ownRecipe } from '../api/recipeAccess';
import {
  ApiError,
  type CallableFunctions,
  type Caller,
  type Fields,
  type Services,
} from '../types';

export const LARGEST_VIDEO = 200 * 1024 * 1024;

const uploadPath = (uid: string) => `video_uploads/${uid}`;
const videoPath = ({ recipe_id }: Fields, uid: string) => `recipe_videos/${recipe_id}/${uid}.mp4`;

function signedIn(caller: Caller | undefined): Caller {
  if (!caller) throw new ApiError(401, 'Sign in to add a video.');
  return caller;
}

/** The address is the right to upload, once and only what was announced. */
export async function receiveVideo(
  { store, files }: Services,
  uid: string,
  read: () => Promise<ArrayBuffer>,
): Promise<void> {
  const upload = store.get(uploadPath(uid))?.fields;
  if (!upload || upload.received) throw new ApiError(404, 'There is no such upload.');
  const bytes = new Uint8Array(await read());
  if (bytes.length !== upload.size) throw new ApiError(400, 'The video did not arrive whole.');
  // Its files were deleted with it, and nobody would delete this one.
  if (!store.get(`recipes/${upload.recipe_id}`)) throw new ApiError(404, 'The recipe is gone.');
  files.write(videoPath(upload, uid), bytes, 'video/mp4');
  store.update(uploadPath(uid), { received: true });
}

/** Stands in for the video service: it keeps videos as they are and plays them from one address. */
export const videoStreamFunctions: CallableFunctions = {
  createStreamUploadUrl(data, { caller, origin, services }) {
    const { id } = ownRecipe({ caller: signedIn(caller), services }, data);
    const size = Number(data.size);
    if (!(size > 0 && size <= LARGEST_VIDEO)) throw new ApiError(400, 'The video is too large.');
    const uid = randomUUID();
    services.store.set(uploadPath(uid), { recipe_id: id, media_id: String(data.media_id), size });
    return { uid, upload_url: `${origin}/streams/${uid}` };
  },

  finalizeStreamUpload(data, { caller, services }) {
    const { id, recipe } = ownRecipe({ caller: signedIn(caller), services }, data);
    const uid = String(data.stream_uid);
    const upload = services.store.get(uploadPath(uid))?.fields;
    if (upload?.recipe_id !== id || !upload.received) {
      throw new ApiError(404, 'There is no such upload.');
    }
    const media = (Array.isArray(recipe.media) ? recipe.media : []) as Fields[];
    const hls_url = videoPath(upload, uid);
    services.store.update(`recipes/${id}`, {
      media: media.map((item) => (item.stream_uid === uid ? { ...item, hls_url } : item)),
    });
    services.store.delete(uploadPath(uid));
    return { success: true };
  },
};
