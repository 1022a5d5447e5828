/*
 * Puts the star control into the common step layout; the title doubles as its label, and the
 * parent holds the chosen stars.
 */
import { useTranslation } from '#/i18n';

import { StarRating } from './StarRating';
import { StepFrame } from './StepFrame';

type Props = { stars: number; onSelectStars: (stars: number) => void };

export function RatingStep({ stars, onSelectStars }: Props) {
  const { t } = useTranslation();
  const title = t('Reviews.RatingStep.Title');
  return (
    <StepFrame title={title} subtitle={t('Reviews.RatingStep.Subtitle')}>
      <StarRating label={title} stars={stars} onSelectStars={onSelectStars} />
    </StepFrame>
  );
}
