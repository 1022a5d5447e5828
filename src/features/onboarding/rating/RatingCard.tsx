/*
 * Draws a card with a picture and a name in a row, and a text beneath them. Whatever is passed as
 * children goes between the two, which is how TestimonialCard adds its title.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

/**
 * Without children a gap of 12 is put in their place. Only null and undefined count as missing, so
 * passing false would leave no gap at all.
 */
type Props = { picture: number; name: string; text: string; children?: ReactNode };

/** Speaks to one kind of cook. It quotes nobody, so it carries no stars. */
export function RatingCard({ picture, name, text, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Image source={picture} style={styles.picture} />
        <Title5 style={styles.name}>{name}</Title5>
      </View>
      {children ?? <StyledPadding height={12} />}
      <Subtitle3 style={styles.text}>{text}</Subtitle3>
    </View>
  );
}

/**
 * The name takes the width left beside the picture, so a long one wraps instead of pushing out of
 * the row.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: 24,
    paddingHorizontal: 28,
    borderRadius: 20,
    backgroundColor: colors.background,
    ...shadows.container,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48 },
  name: { flex: 1 },
  text: { color: colors.shade_2 },
});
