import type { Review } from '#/core/reviews/records';
import type { Translate } from '#/i18n';

export const reviewerName = ({ username, display_name }: Review, t: Translate) =>
  (username || display_name || t('Reviews.AnonymousUser')).trim();
