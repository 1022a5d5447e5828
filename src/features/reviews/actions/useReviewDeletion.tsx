/*
 * Holds the id of the review somebody wants to delete and draws a confirming dialogue for as long
 * as there is one. `ask` sets the id, and confirming deletes the review and tells the caller.
 */
import { useState } from 'react';

import { useSending } from '#/core/async/useSending';
import { deleteReview } from '#/core/reviews/writing';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/screen/alert';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

type Options = { onDeleted: (reviewId: string) => void; failure: string };

/** Asks before a review goes. Whoever uses it draws `question`. */
export function useReviewDeletion({ onDeleted, failure }: Options) {
  const { t } = useTranslation();
  const [reviewId, setReviewId] = useState<string>();
  const { send, isSending } = useSending({ onFailure: () => showAlert({ title: failure }) });

  async function confirm(id: string) {
    const isDeleted = await send(async () => {
      // A false answer is turned into an error, so that it counts as a failure just like a
      // rejected call.
      if (!(await deleteReview(id))) throw new Error('The review was not deleted');
    });
    if (isDeleted) onDeleted(id);
    // The dialogue closes after a failure too, but `onDeleted` is called only on success.
    setReviewId(undefined);
  }

  return {
    ask: setReviewId,
    question: (
      <DialogueModal
        visible={reviewId !== undefined}
        title={t('Reviews.YourReviews.DeleteTitle')}
        primaryButtonText={t('Reviews.YourReviews.ConfirmDelete')}
        primaryButtonAction={() => reviewId && void confirm(reviewId)}
        primaryButtonIsLoading={isSending}
        secondaryButtonText={t('Reviews.YourReviews.CancelDelete')}
        secondaryButtonAction={() => setReviewId(undefined)}
      />
    ),
  };
}
