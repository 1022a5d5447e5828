/*
 * Adds a title to a RatingCard through its children, which replace the default gap with 20 above
 * and below.
 */
import { StyledPadding } from '#/ui/layout';
import { Title3 } from '#/ui/text';

import { RatingCard } from './RatingCard';

type Props = { picture: number; name: string; title: string; text: string };

export function TestimonialCard({ title, ...card }: Props) {
  return (
    <RatingCard {...card}>
      <StyledPadding height={20} />
      <Title3>{title}</Title3>
      <StyledPadding height={20} />
    </RatingCard>
  );
}
