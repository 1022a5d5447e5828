import { Body2, Title3 } from '#/ui/text';

import { cardStyles } from './cardStyles';

/** A card's name, followed by the number of its items. */
export function CardTitle({ title, count }: { title: string; count: number }) {
  const counted = ` (${count})`;
  return (
    <Title3 accessibilityRole="header" numberOfLines={1} style={cardStyles.title}>
      {title}
      <Body2 style={cardStyles.count}>{counted}</Body2>
    </Title3>
  );
}
