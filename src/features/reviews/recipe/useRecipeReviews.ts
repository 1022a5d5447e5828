import { useEffect, useState, useSyncExternalStore } from 'react';

import { useLoadMore } from '#/core/async/useLoadMore';
import { usePerSource } from '#/core/async/usePerSource';
import type { Cursor } from '#/core/backend/documents';
import { fetchReviewsForRecipe, subscribeToReviewsForRecipe } from '#/core/reviews/reading';
import type { Review } from '#/core/reviews/records';

import { useOnReturn } from '#/ui/layout/useOnReturn';

import { useOwnReview } from '../write/useOwnReview';
import { reviewLikes } from './reviewLikes';

const PAGE_SIZE = 10;

const pageOf = (datas: Review[], cursor: Cursor | null) => ({
  datas,
  cursor,
  hasMore: datas.length >= PAGE_SIZE,
});

/** A recipe's reviews with what the person has to do with them. The newest ones are live. */
export function useRecipeReviews(recipeId: string, userId: string | undefined) {
  const list = useLoadMore<string, Review>(
    recipeId,
    async (id, after) => {
      const { docs, lastDoc } = await fetchReviewsForRecipe(id, PAGE_SIZE, after);
      return pageOf(docs, lastDoc);
    },
    {
      followFirstPage: (id, onPage, onError) =>
        subscribeToReviewsForRecipe(
          id,
          PAGE_SIZE,
          (reviews, cursor) => onPage(pageOf(reviews, cursor)),
          onError,
        ),
    },
  );
  const { datas, change } = list;
  const ownReview = useOwnReview(recipeId, userId);
  const likes = usePerSource([recipeId, userId], () =>
    reviewLikes({
      userId,
      recipeId,
      onCount: (reviewId, by) =>
        change((reviews) =>
          reviews.map((review) =>
            review.uid === reviewId
              ? { ...review, like_count: Math.max(0, Number(review.like_count ?? 0) + by) }
              : review,
          ),
        ),
    }),
  );
  const { liked } = useSyncExternalStore(likes.state.subscribe, likes.state.get);
  const [hasReturned, setHasReturned] = useState(false);

  const isOwnListed = datas.some(({ uid }) => uid === ownReview?.uid);
  // Whoever has just written a review sees it, wherever its date places it.
  const reviews = hasReturned && ownReview && !isOwnListed ? [ownReview, ...datas] : datas;
  const ids = reviews.map(({ uid }) => uid).join(' ');

  useEffect(() => void likes.learnNew(ids.split(' ').filter(Boolean)), [likes, ids]);

  // Only the first page hears of a change by itself.
  useEffect(() => {
    if (!ownReview) return;
    change((all) => all.map((review) => (review.uid === ownReview.uid ? ownReview : review)));
  }, [change, ownReview]);

  useOnReturn(() => {
    setHasReturned(true);
    void likes.learn(ids.split(' ').filter(Boolean));
  });

  return {
    reviews,
    ownReview,
    liked,
    toggleLike: likes.toggle,
    hasMore: list.hasMore && datas.length > 0,
    isLoadingMore: list.isLoadingMore,
    hasFailed: list.error !== null && datas.length > 0,
    loadMore: list.loadMore,
    remove: (reviewId: string) => change((all) => all.filter(({ uid }) => uid !== reviewId)),
  };
}
