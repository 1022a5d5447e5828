/*
 * Holds the id of the review being reported, which also decides whether the form is visible. `ask`
 * opens the form; confirming closes it, sends the report and thanks the reader once it has
 * arrived.
 */
import { useState } from 'react';

import { trackEvent } from '#/analytics/track';
import type { ReviewReportReason } from '#/core/reviews/records';
import { reportReview } from '#/core/reviews/writing';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';

import { ReviewReportModal } from './ReviewReportModal';

const logger = createLogger({ hook: 'useReviewReport' });

/** Lets somebody say what is wrong with a review. Whoever uses it draws `form`. */
export function useReviewReport(recipeId: string) {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;
  const [reviewId, setReviewId] = useState<string>();

  async function send(reason: ReviewReportReason, detail: string) {
    if (!reviewId || !userId) return;
    // Closes the form before the request, so it can't be confirmed twice. This call still has the
    // id from its own render.
    setReviewId(undefined);
    // Empty words are left out of the report instead of being sent as an empty string.
    const words = detail || undefined;
    try {
      await reportReview(reviewId, userId, reason, words);
      // Tracked after the wait, so failed reports aren't counted.
      trackEvent('review_reported', { review_id: reviewId, recipe_id: recipeId, reason });
      showAlert({
        title: t('Reviews.Report.SuccessTitle'),
        message: t('Reviews.Report.SuccessBody'),
      });
    } catch (error) {
      logger.warn('A report did not arrive', { error, reviewId });
    }
  }

  return {
    ask: setReviewId,
    form: (
      <ReviewReportModal
        visible={reviewId !== undefined}
        onConfirm={(reason, detail) => void send(reason, detail)}
        onCancel={() => setReviewId(undefined)}
      />
    ),
  };
}
