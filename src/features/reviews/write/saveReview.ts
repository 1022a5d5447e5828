import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { fetchArrival } from '#/core/backend/arrivals';
import { sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';
import { fetchUserReviewForRecipe } from '#/core/reviews/reading';
import type { Review, ReviewDraft } from '#/core/reviews/records';
import { createReview, type NewReview, updateReview } from '#/core/reviews/writing';

import { changesOf, draftOf, rebase } from './draft';

/** A review on its way to the server. It may wait on the device until the app is started again. */
export type SentReview = {
  /** The server notes under it what of the review has arrived. */
  key: string;
  userId: string;
  recipeId: string;
  /** What the draft began with. */
  existingReview?: Review;
  draft: ReviewDraft;
  attachToPlate: boolean;
  /** What lists show of its author and its recipe. */
  copies: Partial<NewReview>;
};

const REVIEWS = 'reviews';

/** Should the app be closed before the review is saved, the next start goes on with it. */
export const saveWhileKept = (review: SentReview, onPhotoLost: () => void) =>
  whileKept(REVIEWS, review, () => saveReview(review, onPhotoLost));

/** Goes on with what the app was closed over. */
export const sendKeptReviews = () =>
  sendUnsent<SentReview>(REVIEWS, async (review) => {
    const { key, userId, recipeId, existingReview, draft: entered } = review;
    const arrived = await fetchArrival(key);
    const newest = await fetchUserReviewForRecipe(userId, recipeId);
    // It was deleted since, or another one written.
    if (Boolean(newest) !== Boolean(existingReview || arrived)) return;
    if (!newest) return saveReview(review);
    // What has changed since stays, and so do all words once these have arrived.
    const theirs = draftOf(newest);
    const { stars, text } = arrived ? theirs : entered;
    const draft = rebase(theirs, draftOf(existingReview), { ...entered, stars, text });
    await saveReview({ ...review, existingReview: newest, draft });
  });

async function saveReview(review: SentReview, onPhotoLost?: () => void): Promise<void> {
  const { key, userId, recipeId, existingReview, draft: entered, attachToPlate, copies } = review;
  if (existingReview && !changesOf(entered, existingReview).any) return;
  // Another phone may have changed it, and an earlier try may have come through without an answer.
  const newest = (await fetchUserReviewForRecipe(userId, recipeId)) ?? undefined;
  const draft = newest ? rebase(entered, draftOf(existingReview), draftOf(newest)) : entered;
  // The photo of a review that was deleted meanwhile has gone with it, and isn't a new one.
  const changes = changesOf(draft, newest ?? existingReview);
  const text = draft.text.trim();
  const { stars, photoUri, photoSize } = draft;
  let hasPhoto = changes.hasNewPhoto;
  const photo = hasPhoto && { photoUri, photoSize, attachToPlate };
  const sending = {
    userId,
    recipeId,
    key,
    onPhotoLost:
      onPhotoLost &&
      (() => {
        hasPhoto = false;
        onPhotoLost();
      }),
  };

  if (!newest) {
    await createReview({ ...copies, ...sending, stars, text, attachToPlate, ...photo });
    trackEvent('review_created', {
      recipe_id: recipeId,
      stars,
      has_photo: changes.hasNewPhoto,
      has_text: text !== '',
    });
  } else if (changes.any) {
    await updateReview(
      newest.uid,
      {
        stars,
        text: text || null,
        ...(photo && { ...photo, replacedPhoto: newest.photo_storage_path }),
        removePhoto: changes.photo && !changes.hasNewPhoto,
      },
      sending,
    );
    trackEvent('review_updated', { review_id: newest.uid, recipe_id: recipeId });
  }
  if (hasPhoto && attachToPlate) {
    eventBus.publishEventRecipeUpdated({ recipeId, platePhotoState: 'present' });
  }
}
