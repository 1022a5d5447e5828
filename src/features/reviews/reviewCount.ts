import { getQueryCount } from '#/core/backend/documents';

/** How many reviews of the person still stand. */
export const fetchUserReviewCount = (userId: string): Promise<number> =>
  getQueryCount({
    collectionPath: 'reviews',
    whereClauses: [
      ['user_id', '==', userId],
      ['deleted_at', '==', null],
    ],
  });
