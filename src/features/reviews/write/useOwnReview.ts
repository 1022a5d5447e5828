import { useLiveCollection } from '#/core/backend/live';
import { ownReviewQuery, REVIEWS } from '#/core/reviews/reading';
import type { Review } from '#/core/reviews/records';

/** What the person has written of a recipe, live: it may change on another phone of theirs. */
export function useOwnReview(recipeId: string, userId: string | undefined): Review | undefined {
  const path = userId ? REVIEWS : null;
  return useLiveCollection<Review>(path, ownReviewQuery(userId ?? '', recipeId)).data[0];
}
