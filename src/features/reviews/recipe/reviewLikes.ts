import { trackEvent } from '#/analytics/track';
import { observable } from '#/core/async/observable';
import { fetchUserLikedReviewIds } from '#/core/reviews/reading';
import { likeReview, unlikeReview } from '#/core/reviews/writing';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'RecipeReviewsSection' });

type Options = {
  userId: string | undefined;
  recipeId: string;
  /** Moves the number beside the heart. */
  onCount: (reviewId: string, by: 1 | -1) => void;
};

/** Which of a recipe's reviews the person likes. A tap shows at once. */
export function reviewLikes({ userId, recipeId, onCount }: Options) {
  const state = observable({ liked: new Set<string>() });
  const known = new Set<string>();
  /** What is on its way to the back end knows better than an answer that comes meanwhile. */
  const sending = new Map<string, number>();
  const taps = new Map<string, number>();
  const answered = new Set<string>();

  function show(ids: readonly string[], isLiked: (id: string) => boolean) {
    const liked = new Set(state.get().liked);
    for (const id of ids) {
      if (isLiked(id)) liked.add(id);
      else liked.delete(id);
    }
    state.set({ liked });
  }

  async function learn(ids: readonly string[]) {
    if (!userId || !ids.length) return;
    for (const id of ids) known.add(id);
    const tapsBefore = new Map(taps);
    try {
      const found = await fetchUserLikedReviewIds(userId, ids);
      const isOutdated = (id: string) => taps.get(id) !== tapsBefore.get(id);
      for (const id of ids) {
        // The number held this like already, and the tap has added it once more.
        if (isOutdated(id) && !answered.has(id) && found.has(id)) onCount(id, -1);
        answered.add(id);
      }
      show(
        ids.filter((id) => !isOutdated(id) && !sending.get(id)),
        (id) => found.has(id),
      );
    } catch (error) {
      for (const id of ids) known.delete(id);
      logger.warn('fetchUserLikedReviewIds failed', { error });
    }
  }

  function flip(id: string, isLiked: boolean) {
    show([id], () => isLiked);
    onCount(id, isLiked ? 1 : -1);
  }

  return {
    state,
    /** Asks again about all of them. */
    learn,
    learnNew: (ids: readonly string[]) => learn(ids.filter((id) => !known.has(id))),

    /** Each tap is sent by itself, and undone when it fails. */
    async toggle(id: string) {
      if (!userId) return;
      const wasLiked = state.get().liked.has(id);
      flip(id, !wasLiked);
      taps.set(id, (taps.get(id) ?? 0) + 1);
      sending.set(id, (sending.get(id) ?? 0) + 1);
      try {
        await (wasLiked ? unlikeReview(id) : likeReview(id));
        trackEvent(wasLiked ? 'review_unliked' : 'review_liked', {
          review_id: id,
          recipe_id: recipeId,
        });
      } catch (error) {
        logger.warn('A like did not arrive', { error, reviewId: id });
        flip(id, wasLiked);
      } finally {
        sending.set(id, (sending.get(id) ?? 1) - 1);
      }
    },
  };
}
