import { useRead } from '#/core/async/useRead';
import { fetchUserReviewHeaderStats, fetchUserReviews } from '#/core/reviews/reading';
import { createLogger } from '#/platform/logger';

import { useOnReturn } from '#/ui/layout/useOnReturn';

const logger = createLogger({ hook: 'useUserReviewPreview' });

type Options = {
  userId: string | undefined;
  pageSize: number;
  /** Names the caller in the log. */
  source: string;
  enabled?: boolean;
};

/** A person's newest reviews with their numbers. Each may fail without the other. */
export function useUserReviewPreview({ userId, pageSize, source, enabled = true }: Options) {
  const { data, isLoading, refresh } = useRead(
    userId && enabled ? { userId, pageSize } : null,
    async (asked) => {
      const noted = (message: string) => (error: unknown) => {
        logger.error(message, { error, userId: asked.userId, source });
        return null;
      };
      const [page, stats] = await Promise.all([
        fetchUserReviews(asked.userId, asked.pageSize).catch(noted('fetchUserReviews failed')),
        fetchUserReviewHeaderStats(asked.userId).catch(noted('fetchUserReviewHeaderStats failed')),
      ]);
      return { page, stats };
    },
  );
  useOnReturn(refresh);

  return {
    reviews: data?.page?.docs ?? [],
    isLoading,
    listFetchError: data !== undefined && data.page === null,
    reviewHeaderStats: data?.stats ?? null,
  };
}
