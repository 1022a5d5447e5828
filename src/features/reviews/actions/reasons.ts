import type { ReviewReportReason } from '#/core/reviews/records';

/** Why somebody may report a review, in the order of the form. */
export const REVIEW_REASON_CODES: readonly { value: ReviewReportReason; label: string }[] = [
  { value: 'inappropriate', label: 'Inappropriate' },
  { value: 'spam', label: 'Spam' },
  { value: 'off_topic', label: 'Off topic' },
  { value: 'harassment', label: 'Harassment' },
  { value: 'misinformation', label: 'Misinformation' },
  { value: 'other', label: 'Other' },
];
