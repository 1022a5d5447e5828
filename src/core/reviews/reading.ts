import {
  type Cursor,
  getCollectionPaged,
  getCollectionWithParams,
  getDocument,
  getQueryCount,
  getQueryMean,
  type Page,
  type QueryOptions,
  type WhereClause,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams, subscribeToDocument } from '#/core/backend/live';

import type { Review, ReviewReport, ReviewStats } from './records';

// No screen calls fetchRecipeReviewStats and hasAlreadyReportedReview yet.

export const REVIEWS = 'reviews';
export const REPORTS = 'review_reports';

const standing: WhereClause = ['deleted_at', '==', null];
const by = (userId: string): WhereClause => ['user_id', '==', userId];
const of = (recipeId: string): WhereClause => ['recipe_id', '==', recipeId];

// Lists, newest first

export const fetchReviewsForRecipe = (
  recipeId: string,
  limit = 20,
  after: Cursor | null = null,
): Promise<Page<Review>> =>
  getCollectionPaged(REVIEWS, 'created_at', after, limit, [of(recipeId), standing]);

export const fetchUserReviews = (
  userId: string,
  limit = 20,
  after: Cursor | null = null,
): Promise<Page<Review>> =>
  getCollectionWithParams({
    collectionPath: REVIEWS,
    whereClauses: [by(userId), standing],
    orderBy: ['created_at', 'desc'],
    startAfter: after,
    limit,
  });

/** The recipe's newest reviews, now and after every change. */
export const subscribeToReviewsForRecipe = (
  recipeId: string,
  limit: number,
  onUpdate: (reviews: Review[], cursor: Cursor | null) => void,
  onError: (error: Error) => void,
) =>
  subscribeToCollectionWithParams<Review>({
    collectionName: REVIEWS,
    whereClauses: [of(recipeId), standing],
    orderBy: ['created_at', 'desc'],
    limit,
    onUpdate,
    onError,
  });

/** Finds the one review that a person has written of a recipe. */
export const ownReviewQuery = (userId: string, recipeId: string): QueryOptions => ({
  whereClauses: [by(userId), of(recipeId), standing],
  limit: 1,
});

/** As the server has it: an older one, or none, would be saved over what stands there. */
export async function fetchUserReviewForRecipe(
  userId: string,
  recipeId: string,
): Promise<Review | null> {
  const { docs } = await getCollectionWithParams<Review>({
    collectionPath: REVIEWS,
    fromServer: true,
    ...ownReviewQuery(userId, recipeId),
  });
  return docs[0] ?? null;
}

// Numbers

/** How many reviews of the person still stand. */
export const fetchUserReviewCount = (userId: string): Promise<number> =>
  getQueryCount({ collectionPath: REVIEWS, whereClauses: [by(userId), standing] });

export async function fetchUserReviewHeaderStats(userId: string): Promise<ReviewStats> {
  const whereClauses = [by(userId), standing];
  const [ratings, withText] = await Promise.all([
    getQueryMean({ collectionPath: REVIEWS, whereClauses, field: 'stars' }),
    getQueryCount({
      collectionPath: REVIEWS,
      whereClauses: [...whereClauses, ['text', '>', '']],
    }),
  ]);
  return {
    total_reviews: withText,
    total_ratings: ratings.count,
    average_score: ratings.mean,
    star_distribution: {},
  };
}

const statsOf = (recipeId: string) => `recipes/${recipeId}/stats`;

export const fetchRecipeReviewStats = (recipeId: string): Promise<ReviewStats | null> =>
  getDocument<ReviewStats>(statsOf(recipeId), 'reviews');

/** Null while nobody has rated the recipe. */
export const subscribeToRecipeReviewStats = (
  recipeId: string,
  onStats: (stats: ReviewStats | null) => void,
  onError: (error: Error) => void,
) => subscribeToDocument<ReviewStats>(`${statsOf(recipeId)}/reviews`, onStats, onError);

// What a person has done with reviews

/**
 * Those of the reviews that the person likes. Each is asked by itself: whoever has liked thousands of
 * things would read all of that for every ten reviews.
 */
export async function fetchUserLikedReviewIds(
  userId: string,
  reviewIds: readonly string[],
): Promise<Set<string>> {
  const likes = await Promise.all(
    reviewIds.map((id) =>
      getCollectionWithParams({
        collectionPath: `${REVIEWS}/${id}/likes`,
        whereClauses: [by(userId)],
        limit: 1,
      }),
    ),
  );
  return new Set(reviewIds.filter((_, index) => likes[index]?.docs.length));
}

export async function hasAlreadyReportedReview(
  reviewId: string,
  reporterId: string,
): Promise<boolean> {
  const { docs } = await getCollectionWithParams<ReviewReport>({
    collectionPath: REPORTS,
    whereClauses: [
      ['review_id', '==', reviewId],
      ['reporter_id', '==', reporterId],
    ],
    limit: 1,
  });
  return docs.length > 0;
}
