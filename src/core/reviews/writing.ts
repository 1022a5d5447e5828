import { fetchArrival } from '#/core/backend/arrivals';
import { createDocument, getDocument, removeDocument } from '#/core/backend/documents';
import { getStorageItem, uploadFile } from '#/core/backend/files';
import { samePerson } from '#/core/backend/offline/unsentWork';
import { askAgain } from '#/core/http/askAgain';
import { httpApi } from '#/core/http/httpApi';
import { postChange } from '#/core/http/post';
import { granted } from '#/core/http/requestFailure';
import { inferFileExtension } from '#/core/media/extensions';
import { withSmallCopy } from '#/core/media/smallCopy';
import { type RetryOptions, withRetry } from '#/core/retry';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';

import { REPORTS, REVIEWS } from './reading';
import type { PhotoSize, Review, ReviewReportReason } from './records';

export const REVIEW_PHOTO_RETRY_OPTIONS: RetryOptions = {
  maxRetries: 2,
  initialDelayMs: 750,
  maxDelayMs: 4000,
  backoffMultiplier: 2,
};
const PHOTO_TIMEOUT_MS = 15_000;

const logger = createLogger({ api: 'reviews.api' });

type Sent = {
  /** The server notes under it that the words have arrived. */
  key?: string;
  /** The review is saved, but its photo could not be stored. Without this, that is a failure. */
  onPhotoLost?: () => void;
};

export type NewReview = Sent & {
  userId: string;
  recipeId: string;
  stars: number;
  source?: string;
  text?: string;
  /** A file of the device. */
  photoUri?: string;
  photoSize?: PhotoSize;
  displayName?: string;
  username?: string;
  profilePhoto?: string | null;
  recipeName?: string;
  recipeImage?: string | null;
  creatorName?: string;
  /** Makes the photo the author's plate for the recipe. */
  attachToPlate?: boolean;
};

/** Gives the review's id. The back end knows the author by their token. */
export async function createReview({
  userId,
  recipeId,
  stars,
  source = 'mobile',
  photoUri,
  photoSize,
  attachToPlate = true,
  key = uuid(),
  onPhotoLost,
  ...copies
}: NewReview): Promise<string> {
  const failure = 'Failed to create review';
  samePerson(userId)();
  const review = {
    recipe_id: recipeId,
    stars,
    attach_to_plate: attachToPlate,
    text: copies.text || undefined,
    display_name: copies.displayName || undefined,
    username: copies.username || undefined,
    profile_photo: copies.profilePhoto,
    recipe_name: copies.recipeName || undefined,
    recipe_image: copies.recipeImage,
    creator_name: copies.creatorName || undefined,
    import_key: key,
  };
  const { review_id: id } = await postChange(`/${REVIEWS}`, review, failure);
  if (typeof id !== 'string' || !id) throw new Error(failure);

  if (photoUri) {
    await addPhoto({ id, photoUri, photoSize, attachToPlate, key }, onPhotoLost);
  }
  await noteRating({ userId, recipeId, source, signalKey: `rating_${id}` });
  return id;
}

export type ReviewChanges = {
  stars?: number;
  /** Null clears it. */
  text?: string | null;
  photoUri?: string;
  photoSize?: PhotoSize;
  /** The stored photo that the new one takes the place of. */
  replacedPhoto?: string | null;
  removePhoto?: boolean;
  attachToPlate?: boolean;
};

export async function updateReview(
  id: string,
  { stars, text, removePhoto, ...photo }: ReviewChanges,
  {
    userId,
    recipeId,
    source = 'mobile',
    key = uuid(),
    onPhotoLost,
  }: Sent & { userId?: string; recipeId?: string; source?: string } = {},
): Promise<void> {
  const answer = await putReview(id, {
    stars,
    text: text === null ? '' : text,
    import_key: key,
    ...(removePhoto && {
      remove_photo: true,
      photo_url: null,
      photo_storage_path: null,
      photo_size: null,
    }),
  });
  granted(answer, 'Failed to update review');
  const { photoUri } = photo;
  if (photoUri && !removePhoto) {
    await addPhoto({ id, ...photo, photoUri, key }, onPhotoLost);
  }
  if (stars !== undefined && userId && recipeId) {
    await noteRating({ userId, recipeId, source, signalKey: `rating_${id}_${Date.now()}` });
  }
}

/** The back end then does its recipe's sums anew and clears up what hung on it. */
export async function deleteReview(id: string): Promise<boolean> {
  return removeDocument(REVIEWS, id);
}

export async function likeReview(id: string): Promise<void> {
  await postChange(`/${REVIEWS}/${id}/like`, {}, 'Failed to like review');
}

export async function unlikeReview(id: string): Promise<void> {
  const unlike = (timeoutMs?: number) => httpApi.delete(`/${REVIEWS}/${id}/like`, {}, timeoutMs);
  granted(await askAgain(unlike), 'Failed to unlike review');
}

export async function reportReview(
  reviewId: string,
  reporterId: string,
  reason: ReviewReportReason,
  detail?: string,
): Promise<void> {
  await createDocument(REPORTS, {
    review_id: reviewId,
    reporter_id: reporterId,
    reason,
    ...(detail && { detail }),
  });
}

const putReview = (id: string, body: object) =>
  askAgain((timeoutMs = PHOTO_TIMEOUT_MS) =>
    httpApi.sendRequest(
      { url: `/${REVIEWS}/${id}`, method: 'PUT', body: JSON.stringify(body) },
      timeoutMs,
    ),
  );

// Photos

/** Each photo gets a path of its own, so that nobody sees the last one from a cache. */
export const createReviewPhotoStoragePath = (id: string, uri: string) =>
  `${REVIEWS}/${id}/photo_${Date.now()}.${inferFileExtension({ uri })}`;

const inSteps = <Result>(reviewId: string, step: string, work: () => Promise<Result>) =>
  withRetry(work, REVIEW_PHOTO_RETRY_OPTIONS, { reviewId, step });

/** As large as a phone shows it. The cards of a kitchen load it, too. */
const PHOTO_SIDE = 1080;

const storePhoto = (id: string, photoUri: string, photoSize: PhotoSize | undefined) =>
  withSmallCopy(photoUri, PHOTO_SIDE, async (copy) => {
    const uri = copy?.uri ?? photoUri;
    const path = createReviewPhotoStoragePath(id, uri);
    await inSteps(id, 'upload_review_photo', () => uploadFile(path, { uri }));
    const url = await inSteps(id, 'get_review_photo_url', () => getStorageItem(path));
    if (!url) throw new Error('The stored photo has no address');
    const size = copy ? { width: copy.width, height: copy.height } : (photoSize ?? null);
    return { photo_url: url, photo_storage_path: path, photo_size: size };
  });

type NewPhoto = Pick<ReviewChanges, 'photoSize' | 'replacedPhoto' | 'attachToPlate'> & {
  id: string;
  photoUri: string;
  /** Of the words that it belongs to. */
  key?: string;
};

/** The words are safe by then. */
async function addPhoto(photo: NewPhoto, onPhotoLost?: () => void): Promise<void> {
  try {
    await attachPhoto({ ...photo, key: `${photo.key}-photo` });
  } catch (error) {
    if (!onPhotoLost) throw error;
    logger.warn('A review stands without its photo', { reviewId: photo.id, error });
    onPhotoLost();
  }
}

async function attachPhoto(photo: NewPhoto) {
  const { id, key, photoUri, photoSize, attachToPlate } = photo;
  await mustBeDue(photo);
  const stored = await storePhoto(id, photoUri, photoSize);
  // Over a slow line that took a while.
  await mustBeDue(photo);
  const body = { attach_to_plate: attachToPlate, import_key: key, ...stored };
  const answer = await inSteps(id, 'attach_review_photo', () => putReview(id, body));
  granted(answer, 'Failed to attach review photo');
}

/** What has become of the review's photo since this one was added is newer, also that it has gone. */
async function mustBeDue({ id, key, replacedPhoto = null }: NewPhoto) {
  const [arrived, review] = await Promise.all([
    key && fetchArrival(key),
    getDocument<Review>(REVIEWS, id, { fromServer: true }),
  ]);
  const isStanding = review && !review.deleted_at;
  if (!arrived && isStanding && (review.photo_storage_path ?? null) === replacedPhoto) return;
  throw new Error('The review is gone, or its photo has changed since');
}

/** The taste profile learns from ratings. It must never stand in their way. */
const noteRating = (rating: {
  userId: string;
  recipeId: string;
  source: string;
  signalKey: string;
}) =>
  trackTasteProfileSignal({ ...rating, type: 'recipe_rated' }).catch((error) =>
    logger.warn('A rating did not reach the taste profile', { error }),
  );
