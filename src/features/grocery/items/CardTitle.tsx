/*
 * Nests the count inside the title's text, so that both wrap together and share the limit of two
 * lines.
 */
import type { TextProps } from 'react-native';

import { Body2, Title3 } from '#/ui/text';

import { cardStyles } from './cardStyles';

type Props = Pick<TextProps, 'accessibilityRole'> & { title: string; count: number };

/** A card's name, followed by the number of its items. */
export function CardTitle({ title, count, accessibilityRole }: Props) {
  // JSX drops the line break before the count, so the space is part of the string.
  const counted = ` (${count})`;
  return (
    <Title3 accessibilityRole={accessibilityRole} numberOfLines={2} style={cardStyles.title}>
      {title}
      <Body2 style={cardStyles.count}>{counted}</Body2>
    </Title3>
  );
}
