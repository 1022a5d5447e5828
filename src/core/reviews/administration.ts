/*
 * Lets administrators list, count, change and take down reviews, and list the reports about them.
 * Lists and counts read the collections directly, while changes go through the back end's HTTP
 * routes. Filters become query clauses, except for a review's origin, which is judged after
 * reading. So a list by origin reads page after page until it has enough, and its cursor marks the
 * last review examined, not the last one found.
 */
import {
  type Cursor,
  getCollectionWithParams,
  getQueryCount,
  type OrderBy,
  type Page,
  type WhereClause,
} from '#/core/backend/documents';
import { httpApi } from '#/core/http/httpApi';
import { granted } from '#/core/http/requestFailure';

import { REPORTS, REVIEWS } from './reading';
import { authorOf, type Review, type ReviewReport } from './records';

// No screen calls fetchAdminReviews, fetchAdminReviewStats, fetchAdminReports, adminUpdateReview
// and adminDeleteReview yet.

export { adminSeedFetchJobCsv } from './seedDownload';
export * from './seeding';

/** How many reviews one read of an origin scan examines. */
export const ADMIN_REVIEW_SCAN_PAGE_SIZE = 80;

type Origin = 'all' | 'real' | 'synthetic';

export type AdminReviewFilters = {
  userId?: string;
  recipeId?: string;
  rating?: number;
  /**
   * False asks for nothing and is the same as leaving it out; there is no filter for reviews
   * without a photo.
   */
  hasPhoto?: boolean;
  /** Both bounds count in. */
  startDate?: unknown;
  endDate?: unknown;
  /** Real reviews have an author, synthetic ones have none. */
  reviewOrigin?: Origin;
};

export type AdminReportFilters = {
  reviewId?: string;
  reporterId?: string;
  reason?: ReviewReport['reason'];
};

export type AdminReviewStats = {
  totalReviews: number;
  totalTextReviews: number;
  totalPhotoReviews: number;
  syntheticReviews: number;
};

export const isSyntheticAdminReview = (review: Pick<Review, 'user_id'>) =>
  authorOf(review) === null;

/**
 * For 'real' the right side is false, so a review passes when it is not synthetic.
 */
export const matchesAdminReviewOrigin = (review: Pick<Review, 'user_id'>, origin: Origin) =>
  origin === 'all' || isSyntheticAdminReview(review) === (origin === 'synthetic');

type QueryParts = { whereClauses: WhereClause[]; orderBy?: OrderBy };

/**
 * Gives a list so that it can be spread: one clause with the trimmed value, or none when the value
 * is missing or blank.
 */
const whenNamed = (field: string, value: string | undefined): WhereClause[] =>
  value?.trim() ? [[field, '==', value.trim()]] : [];

export function buildAdminReviewQueryParts(filters: AdminReviewFilters): QueryParts {
  const { userId, recipeId, rating, hasPhoto, startDate, endDate } = filters;
  // Kept apart from the other clauses because its length helps to choose the order below.
  const ofPersonOrRecipe = [...whenNamed('user_id', userId), ...whenNamed('recipe_id', recipeId)];
  const whereClauses: WhereClause[] = [...ofPersonOrRecipe];
  if (rating !== undefined) whereClauses.push(['stars', '==', rating]);
  if (hasPhoto) whereClauses.push(['photo_url', '!=', null]);
  if (startDate) whereClauses.push(['created_at', '>=', startDate]);
  if (endDate) whereClauses.push(['created_at', '<=', endDate]);

  // Comes before the look at the dates, so a list with both filters is sorted by the photo's
  // address and not by time.
  if (hasPhoto) return { whereClauses, orderBy: ['photo_url', 'desc'] };
  // Looks for the key, not its value: { rating: 4, startDate: undefined } adds no date clause and
  // still sorts by time.
  const hasDates = 'startDate' in filters || 'endDate' in filters;
  // A list narrowed only by rating, person or recipe names no order, so its results should not be
  // taken as newest first.
  if (!hasDates && (rating || ofPersonOrRecipe.length)) return { whereClauses };
  return { whereClauses, orderBy: ['created_at', 'desc'] };
}

/** Reviews that were taken down are listed too. */
export async function fetchAdminReviews(
  limit: number,
  startAfter: Cursor | null = null,
  filters: AdminReviewFilters = {},
): Promise<Page<Review> & { hasMore?: boolean }> {
  const { reviewOrigin = 'all', userId } = filters;
  // Synthetic reviews have no author, so none can match a person; the answer is known without a
  // read.
  if (reviewOrigin === 'synthetic' && userId?.trim()) {
    return { docs: [], lastDoc: null, hasMore: false };
  }
  const query = buildAdminReviewQueryParts(filters);
  return reviewOrigin === 'all'
    ? getCollectionWithParams<Review>({ collectionPath: REVIEWS, ...query, limit, startAfter })
    : fetchAdminReviewsWithOriginScan(limit, startAfter, reviewOrigin, query);
}

/**
 * No query finds documents that lack a field, so the reviews are told apart here. The next page
 * begins right behind the last one examined.
 */
async function fetchAdminReviewsWithOriginScan(
  wanted: number,
  startAfter: Cursor | null,
  origin: Origin,
  query: QueryParts,
): Promise<Page<Review> & { hasMore: boolean }> {
  const found: Review[] = [];
  // Stays at the caller's cursor when the first read finds nothing.
  let examined = startAfter;
  // The number of reads has no bound but the collection's end: if few reviews match, one call can
  // go through all that the query gives.
  for (;;) {
    const { docs, snapshotDocs = [] } = await getCollectionWithParams<Review>({
      collectionPath: REVIEWS,
      ...query,
      limit: ADMIN_REVIEW_SCAN_PAGE_SIZE,
      startAfter: examined,
      includeSnapshotDocs: true,
    });
    // A short read proves that the end is reached. A full one doesn't prove that more follows, so
    // the next may be empty.
    const isFull = docs.length >= ADMIN_REVIEW_SCAN_PAGE_SIZE;
    for (const [index, review] of docs.entries()) {
      // Moves on before the origin is tested, so reviews that were skipped aren't read again for
      // the next page.
      examined = snapshotDocs[index] ?? examined;
      if (!matchesAdminReviewOrigin(review, origin)) continue;
      found.push(review);
      if (found.length >= wanted) {
        // With ids 99 down to 0 and every third synthetic, the twentieth real review is 70, the
        // thirtieth examined. The cursor stays there although 80 were read, and the next page
        // begins at 69. `hasMore` means that reviews are left to examine; none of them need match.
        return { docs: found, lastDoc: examined, hasMore: isFull || index < docs.length - 1 };
      }
    }
    if (!isFull) return { docs: found, lastDoc: examined, hasMore: false };
  }
}

export async function fetchAdminReviewStats(): Promise<AdminReviewStats> {
  const count = (...whereClauses: WhereClause[]) =>
    getQueryCount({ collectionPath: REVIEWS, whereClauses });
  // The counts are separate queries run side by side, so reviews written meanwhile may be in one
  // and not in another. That is why the difference below is kept from going under zero.
  const [all, withText, withPhoto, withAuthor] = await Promise.all([
    count(),
    count(['text', '!=', null]),
    count(['photo_url', '!=', null]),
    count(['user_id', '>', '']),
  ]);
  return {
    totalReviews: all,
    totalTextReviews: withText,
    totalPhotoReviews: withPhoto,
    syntheticReviews: Math.max(0, all - withAuthor),
  };
}

/**
 * Filters are joined, so a report has to meet all that are given; blank ones drop out.
 */
export const fetchAdminReports = (
  limit: number,
  startAfter: Cursor | null = null,
  { reviewId, reporterId, reason }: AdminReportFilters = {},
): Promise<Page<ReviewReport>> =>
  getCollectionWithParams<ReviewReport>({
    collectionPath: REPORTS,
    whereClauses: [
      ...whenNamed('review_id', reviewId),
      ...whenNamed('reporter_id', reporterId),
      ...whenNamed('reason', reason),
    ],
    orderBy: ['created_at', 'desc'],
    limit,
    startAfter,
  });

export type AdminReviewChanges = {
  stars?: number;
  text?: string | null;
  photoUrl?: string | null;
  removePhoto?: boolean;
  likeCount?: number;
  /**
   * `remove` wins: when it is set, `url` and `storagePath` are not sent.
   */
  reviewerProfile?: { remove: boolean; url: string | null; storagePath: string | null };
};

export async function adminUpdateReview(
  reviewId: string,
  { stars, text, photoUrl, removePhoto, likeCount, reviewerProfile }: AdminReviewChanges,
): Promise<void> {
  // Null for the text or photo means leave it as it is, so `??` is needed: `||` would turn the
  // empty text that clears a review into null. A photo goes only by way of `remove_photo`.
  const answer = await httpApi.post('/admin/reviews/update', {
    review_id: reviewId,
    stars,
    text: text ?? null,
    photo_url: photoUrl ?? null,
    remove_photo: removePhoto ?? false,
    like_count: likeCount,
    ...(reviewerProfile && {
      remove_profile_photo: reviewerProfile.remove,
      ...(!reviewerProfile.remove && {
        profile_photo: reviewerProfile.url ?? undefined,
        profile_photo_storage_path: reviewerProfile.storagePath ?? undefined,
      }),
    }),
  });
  // Throws when the back end refuses, so a caller who gets past the await knows the change was
  // taken.
  granted(answer, 'Failed to update review');
}

/**
 * Unlike the update, hands the answer back as it is: a refusal doesn't throw, and the caller has
 * to look at `ok`.
 */
export const adminDeleteReview = (reviewId: string, reason: string, reasonCode: string) =>
  httpApi.post('/admin/reviews/delete', {
    review_id: reviewId,
    reason,
    reason_code: reasonCode,
  });
