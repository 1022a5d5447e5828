import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import type { WriteReviewParams } from '#/app/routes';
import { SafeAreaContainerView } from '#/ui/layout';
import type { ReviewDraft } from './draft';
import { draftOf } from './draft';
import { ReviewConfirmation } from './ReviewConfirmation';
import { ReviewShareCTA } from './ReviewShareCTA';
import { type Ending, useSubmitReview } from './useSubmitReview';
import { WritingSteps } from './WritingSteps';

/** Rates a recipe, or changes what the person said about it before. */
export function WriteReviewFlow() {
  const navigation = useNavigation();
  const params = useRoute().params as WriteReviewParams;
  const [draft, setDraft] = useState(() => draftOf(params.existingReview));
  const [ending, setEnding] = useState<Ending>();
  const { submit, isSubmitting } = useSubmitReview(params, setEnding);
  const change = (changes: Partial<ReviewDraft>) => setDraft((now) => ({ ...now, ...changes }));

  return (
    <SafeAreaContainerView>
      {!ending && (
        <WritingSteps
          review={params.existingReview}
          draft={draft}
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
