/*
 * Takes a record's media list, sends the items that still have a device file, and gives back the
 * list as it belongs into the record. A photo goes to storage with two reduced copies. A video of
 * a record goes to the stream service, its still's copies go to storage, and a finalize call
 * follows later. The items run through settleAll, so a failure doesn't stop the others, and the
 * outcomes are judged together at the end.
 */
import { type UploadSource, uploadFile } from '#/core/backend/files';
import type { MediaItem } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { deleteFile, fileInfo, uploadsSideBySide } from '#/platform/media/files';
import { shrinkImage } from '#/platform/media/images';
import { videoStill } from '#/platform/media/videoStill';
import { inferFileExtension } from './extensions';
import {
  createRecipeMediaUploadError,
  isLocalMediaPendingUpload,
  RECIPE_PHOTO_UPLOAD_FAILED_MESSAGE,
  rejectNewRecipeVideos,
} from './recipeMedia';
import {
  createStreamUploadUrl,
  finalizeStreamUpload,
  type PendingStreamFinalization,
  uploadVideoToStream,
} from './videoStream';

export type MediaUploadProgress = {
  /** How many uploads had ended when this one began. */
  index: number;
  /**
   * Counts the items that isLocalMediaPendingUpload accepts when the call begins, not the length
   * of the list.
   */
  total: number;
  /** Photos only report 0 and 100. */
  itemPercent: number;
};

export type MediaUploadOptions = {
  /** Refuses new videos before anything is uploaded. */
  photosOnly?: boolean;
  /** Fails when a photo does; otherwise that photo is missing in the result. */
  throwOnPhotoUploadFailure?: boolean;
  /** Collects the videos to publish after the record that names them is written. */
  pendingStreamFinalizations?: PendingStreamFinalization[];
};

const logger = createLogger({ feature: 'recipe_media_upload' });

/**
 * Stores the new files of a record under its storage folder. Gives the list as it belongs into the
 * record, with storage paths in the place of device files.
 */
export async function processAndUploadMedia(
  basePath: string,
  items: readonly MediaItem[],
  onProgress?: (progress: MediaUploadProgress) => void,
  options: MediaUploadOptions = {},
): Promise<MediaItem[]> {
  if (options.photosOnly) rejectNewRecipeVideos(items);
  const total = items.filter(isLocalMediaPendingUpload).length;
  // Shared by the uploads of this call. Three new photos sent side by side all begin with index 0;
  // sent one after another they get 0, 1 and 2.
  let finished = 0;

  // The blob is split off here, so it reaches the uploaders but never the returned item.
  async function upload({ blob, ...item }: MediaItem): Promise<MediaItem> {
    if (item.storage_path) return { ...item, local_uri: null };
    // Nothing to send: a video that the stream service already holds passes through here
    // unchanged.
    if (!item.local_uri) return item;
    const index = finished;
    const report = (itemPercent: number) => onProgress?.({ index, total, itemPercent });
    report(0);
    try {
      // A photo counts as saved once its file is stored; uploadVideo gives saved: false, because
      // finalizing is still to come.
      const stored =
        item.type === 'video'
          ? await uploadVideo(basePath, { ...item, blob }, report, options)
          : { ...(await uploadMediaWithThumbnails(basePath, { ...item, blob })), saved: true };
      report(100);
      // The order matters: stored values replace the item's own. A photo whose copies failed has
      // no thumbnails in stored and so keeps those it had.
      return { ...item, ...stored, local_uri: null };
    } finally {
      // Failed uploads count as ended too; otherwise the index of later items would lag behind.
      finished++;
    }
  }

  // Wrapped in functions, so that settleAll decides when an upload starts. Calling upload here
  // would start them all at once.
  const outcomes = await settleAll(items.map((item) => () => upload(item)));
  // Keeps the order but closes the gaps: if b of a, b, c fails, the result is a, c.
  const stored = outcomes.flatMap((outcome) =>
    outcome.status === 'fulfilled' ? [outcome.value] : [],
  );
  if (stored.length < items.length) reportFailures(basePath, items, outcomes, options);
  return stored;
}

/**
 * Gives one outcome per task, in the order of the tasks, and reportFailures relies on that to find
 * the item by index. Tasks have to be async: one that threw directly would end the run instead of
 * becoming an outcome.
 */
async function settleAll<Result>(
  tasks: (() => Promise<Result>)[],
): Promise<PromiseSettledResult<Result>[]> {
  if (uploadsSideBySide) return Promise.allSettled(tasks.map((task) => task()));
  const outcomes: PromiseSettledResult<Result>[] = [];
  // Waits for one task before it starts the next; allSettled around a single promise turns its
  // rejection into an outcome.
  for (const task of tasks) outcomes.push(...(await Promise.allSettled([task()])));
  return outcomes;
}

/** A missing video always fails the whole upload, a missing photo only where that is asked for. */
function reportFailures(
  basePath: string,
  items: readonly MediaItem[],
  outcomes: PromiseSettledResult<MediaItem>[],
  { throwOnPhotoUploadFailure }: MediaUploadOptions,
): void {
  const failures = outcomes.flatMap((outcome, index) =>
    outcome.status === 'rejected' ? [{ item: items[index], error: outcome.reason }] : [],
  );
  const details = {
    basePath,
    recipeId: lastSegment(basePath),
    totalItems: items.length,
    failedItems: failures.length,
    successfulItems: items.length - failures.length,
    mediaIds: failures.map(({ item }) => item?.id),
    error: failures[0]?.error,
  };
  const video = failures.find(({ item }) => item?.type === 'video');
  // Comes before the photo option is looked at, so a failed video throws even where missing photos
  // are tolerated.
  if (video) throw new Error(video.error?.message || 'Video upload failed. Please try again.');
  if (!throwOnPhotoUploadFailure) {
    logger.warn('Some media items failed to upload', details);
    return;
  }
  logger.error('Photos failed to upload', details);
  throw createRecipeMediaUploadError(RECIPE_PHOTO_UPLOAD_FAILED_MESSAGE, details.error);
}

// Files of one item

type OnPercent = (percent: number) => void;
type ThumbnailPaths = { '300x300': string; '720x720': string };

/**
 * 'recipes/r1' gives 'r1'. Without a slash lastIndexOf is -1, and the whole text comes back.
 */
const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/**
 * Replaces slashes and dots too, so an id can't add a folder or an ending: 'a/b.1' becomes
 * 'a_b_1'. The same id leads to the same path again.
 */
const fileNameOf = ({ id }: MediaItem) => (id ? id.replace(/[^\w-]/g, '_') : `media_${Date.now()}`);

const getOriginalPath = (basePath: string, name: string, extension: string) =>
  `${basePath}/media/${name}.${extension}`;

const getThumbnailPaths = (basePath: string, name: string): ThumbnailPaths => ({
  '300x300': `${basePath}/media/thumbs/${name}_300x300.jpg`,
  '720x720': `${basePath}/media/thumbs/${name}_720x720.jpg`,
});

const store = (path: string, source: UploadSource) => uploadFile(path, source, { maxRetries: 3 });

/**
 * A video's reduced copies show a still. An item whose copies can't be made or stored is stored
 * without them.
 */
export async function uploadMediaWithThumbnails(
  basePath: string,
  item: MediaItem,
  onPercent?: OnPercent,
): Promise<Pick<MediaItem, 'storage_path' | 'thumbnails'>> {
  if (!item.local_uri) throw new Error('Cannot upload media without local_uri');
  // Stands outside the try: without the original the item fails, while trouble with the copies is
  // only logged.
  const original = await uploadOriginalMediaOnly(basePath, item, onPercent);
  try {
    return { ...original, thumbnails: await storeThumbnails(basePath, item, item.local_uri) };
  } catch (error) {
    // A picture of a kind that the device can't draw, for example.
    logger.warn('A file is stored without reduced copies', { ...original, error });
    return original;
  }
}

/** Only a video reports its progress. */
export async function uploadOriginalMediaOnly(
  basePath: string,
  item: MediaItem,
  onPercent?: OnPercent,
): Promise<{ storage_path: string }> {
  const { local_uri: uri, blob, extension, mime_type: mimeType } = item;
  if (!uri && !blob) throw new Error('Cannot upload media without local_uri or blob');
  const isVideo = item.type === 'video';
  const ending = inferFileExtension({ extension, uri, blob, mimeType }, isVideo ? 'mp4' : 'jpg');
  const path = getOriginalPath(basePath, fileNameOf(item), ending);
  // Spreading false adds nothing, so a photo's source has no onPercent at all.
  const source = { uri, blob, ...(isVideo && { onPercent }) };
  return { storage_path: await store(path, source) };
}

async function storeThumbnails(basePath: string, item: MediaItem, uri: string) {
  const paths = getThumbnailPaths(basePath, fileNameOf(item));
  // The copies are read by position below, so the sizes must stay in this order.
  const copies = await shrinkImage(item.type === 'video' ? await videoStill(uri) : uri, [300, 720]);
  try {
    // Waits for both uploads even if one fails. Otherwise the finally block could delete a copy
    // that is still being read.
    const outcomes = await settleAll([
      () => store(paths['300x300'], { uri: copies[0]?.uri }),
      () => store(paths['720x720'], { uri: copies[1]?.uri }),
    ]);
    for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
  } finally {
    // Removes the temporary copies after success and failure alike. A copy that can't be deleted
    // doesn't change the result.
    await Promise.allSettled(copies.map((copy) => deleteFile(copy.uri)));
  }
  return paths;
}

async function uploadVideo(
  basePath: string,
  item: MediaItem,
  onPercent: OnPercent,
  { pendingStreamFinalizations }: MediaUploadOptions,
): Promise<Partial<MediaItem>> {
  const recipeId = lastSegment(basePath);
  const mediaId = item.id ?? fileNameOf(item);
  const uri = item.local_uri ?? '';
  const size = item.blob?.size ?? (await fileInfo(uri)).size;
  // Checked before an upload address is requested, since the size is part of that request.
  if (size === 0) throw new Error('Video file is empty or could not be read');

  const { upload_url, uid } = await createStreamUploadUrl(recipeId, mediaId, size);
  // Missing reduced copies don't stop the video; it keeps the thumbnails it came with, if there
  // were some.
  const thumbnails = await storeThumbnails(basePath, item, uri).catch(() => item.thumbnails);
  await uploadVideoToStream(upload_url, item.blob ?? uri, onPercent);

  const finalization = { recipeId, mediaId, streamUid: uid };
  // A caller that passes a list takes over the finalizing and has to do it after writing the
  // record. Without a list it starts right here and isn't awaited.
  if (pendingStreamFinalizations) pendingStreamFinalizations.push(finalization);
  else finalizeInBackground(finalization);
  return { stream_uid: uid, thumbnails, saved: false };
}

/** Nobody waits for this: the video shows as soon as the service is done. */
export function finalizeInBackground(finalization: PendingStreamFinalization): void {
  // Without this catch a failure would be an unhandled rejection, as no caller holds the promise.
  finalizeStreamUpload(finalization).catch((error) =>
    logger.error('finalizeStreamUpload failed', { ...finalization, error }),
  );
}
