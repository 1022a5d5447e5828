import { trackEvent } from '#/analytics/track';
import { observable } from '#/core/async/observable';
import { optimisticSwitches } from '#/core/async/optimisticSwitches';
import { showTryLaterModal } from '#/core/errorModal';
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

/** Which of a recipe's reviews the person likes. A tap shows at once, and the last one counts. */
export function reviewLikes({ userId, recipeId, onCount }: Options) {
  const state = observable({ liked: new Set<string>() });
  const known = new Set<string>();
  const taps = new Map<string, number>();
  const answered = new Set<string>();
  let found: ReadonlySet<string> = new Set();

  const hearts = optimisticSwitches({
    async send(id, isLiked) {
      await (isLiked ? likeReview : unlikeReview)(id);
      trackEvent(isLiked ? 'review_liked' : 'review_unliked', {
        review_id: id,
        recipe_id: recipeId,
      });
    },
    onFailure(error, id) {
      logger.warn('A like did not arrive', { error, reviewId: id });
      showTryLaterModal(error);
    },
    onSwitch: (id, isLiked) => onCount(id, isLiked ? 1 : -1),
  });

  function show() {
    const liked = new Set(found);
    for (const [id, isLiked] of Object.entries(hearts.shown.get().asked)) {
      if (isLiked) liked.add(id);
      else liked.delete(id);
    }
    state.set({ liked });
  }
  hearts.shown.subscribe(show);

  async function learn(ids: readonly string[]) {
    if (!userId || !ids.length) return;
    for (const id of ids) known.add(id);
    const tapsBefore = new Map(taps);
    try {
      const answer = await fetchUserLikedReviewIds(userId, ids);
      const isOutdated = (id: string) => taps.get(id) !== tapsBefore.get(id);
      const next = new Set(found);
      for (const id of ids) {
        // The number held this like already, and the tap has added it once more.
        if (isOutdated(id) && !answered.has(id) && answer.has(id)) onCount(id, -1);
        answered.add(id);
        if (isOutdated(id)) continue;
        if (answer.has(id)) next.add(id);
        else next.delete(id);
      }
      found = next;
      hearts.confirm(found);
      show();
    } catch (error) {
      for (const id of ids) known.delete(id);
      logger.warn('fetchUserLikedReviewIds failed', { error });
    }
  }

  return {
    state,
    /** Asks again about all of them. */
    learn,
    learnNew: (ids: readonly string[]) => learn(ids.filter((id) => !known.has(id))),
    async toggle(id: string) {
      if (!userId) return;
      taps.set(id, (taps.get(id) ?? 0) + 1);
      await hearts.toggle(id);
    },
  };
}
