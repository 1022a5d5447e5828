/*
 * Keeps one review form in state: the draft, the review it is measured against, and the ending
 * once there is one. The steps edit the draft through `change`, `submit` sends it, and the ending
 * it reports replaces the steps with the share view or the thanks. Meanwhile a live query may
 * bring a newer review, and the draft is then laid over that.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteParams } from '#/app/routes';
import type { ReviewDraft } from '#/core/reviews/records';
import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView } from '#/ui/layout';
import { draftOf, rebase, STEPS } from './draft';
import { ReviewConfirmation } from './ReviewConfirmation';
import { ReviewShareCTA } from './ReviewShareCTA';
import { useOwnReview } from './useOwnReview';
import { type Ending, useSubmitReview } from './useSubmitReview';
import { WritingSteps } from './WritingSteps';

/** Rates a recipe, or changes what the person said about it before. */
export function WriteReviewFlow() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'WriteReview'>>();
  // Both sit in one state because a draft only makes sense beside the review it began with. A
  // draft handed in by the route wins over the review's own content.
  const [{ review, draft }, setForm] = useState(() => ({
    review: params.existingReview,
    draft: params.draft ?? draftOf(params.existingReview),
  }));
  const [ending, setEnding] = useState<Ending>();
  const { submit, isSubmitting } = useSubmitReview(
    { ...params, existingReview: review },
    setEnding,
  );
  const change = (changes: Partial<ReviewDraft>) =>
    setForm((now) => ({ ...now, draft: { ...now.draft, ...changes } }));

  // Whoever opened the form may have known an older review, or of none.
  const newest = useOwnReview(params.recipeId, useAuth().user?.uid);
  // Set while rendering, so React renders again before the steps show the old draft. It stops once
  // `review` is `newest`. With 3 stars and "Good" at the start, 4 stars entered and a newer 2
  // stars and "Great", the draft becomes 4 stars and "Great".
  if (newest && newest !== review) {
    setForm({ review: newest, draft: rebase(draft, draftOf(review), draftOf(newest)) });
  }

  return (
    <SafeAreaContainerView>
      {!ending && (
        <WritingSteps
          review={review}
          draft={draft}
          firstStep={params.draft ? STEPS.indexOf('photo') : 0}
          onChange={change}
          onDone={() => void submit(draft)}
          isSubmitting={isSubmitting}
        />
      )}
      {ending?.view === 'share' && (
        <ReviewShareCTA
          {...params}
          stars={draft.stars}
          reviewText={draft.text.trim()}
          reviewCount={ending.reviewCount}
          onContinue={() => setEnding({ view: 'thanks' })}
        />
      )}
      {ending?.view === 'thanks' && <ReviewConfirmation onClose={() => navigation.goBack()} />}
    </SafeAreaContainerView>
  );
}
