/*
 * Brings a video to the stream service in three steps: a back-end function gives an address and a
 * uid, the file is posted to that address, and another function call finalizes the upload under
 * the same uid. A failed step rejects, and nothing is retried here.
 */
import { callFunction } from '#/core/backend/services';
import { postFile } from '#/platform/media/files';

/** A video that is uploaded but that the stream service may not publish yet. */
export type PendingStreamFinalization = { recipeId: string; mediaId: string; streamUid: string };

export async function createStreamUploadUrl(
  recipeId: string,
  mediaId: string,
  sizeInBytes: number,
): Promise<{ upload_url: string; uid: string }> {
  const answer = await callFunction<{ upload_url: string; uid: string }>('createStreamUploadUrl', {
    recipe_id: recipeId,
    media_id: mediaId,
    size: sizeInBytes,
  });
  if (!answer) throw new Error('The stream service gave no upload address');
  return answer;
}

export async function uploadVideoToStream(
  uploadUrl: string,
  video: string | Blob,
  onPercent: (percent: number) => void,
): Promise<void> {
  const { status } = await postFile(video, uploadUrl, {
    headers: {},
    contentType: 'video/mp4',
    onPercent,
  });
  // postFile can hand back a refusal as a plain status; without this check a 403 would pass for a
  // finished upload.
  if (status < 200 || status >= 300) throw new Error(`Video upload failed (${status})`);
}

/** To be called once the recipe names the video. */
export async function finalizeStreamUpload(upload: PendingStreamFinalization): Promise<void> {
  await callFunction('finalizeStreamUpload', {
    recipe_id: upload.recipeId,
    media_id: upload.mediaId,
    stream_uid: upload.streamUid,
  });
}
