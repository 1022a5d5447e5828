/*
 * Gives the cards of the earnings page their common look: padding, thin border, background and
 * shadow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { mainTheme } from '#/ui/theme';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last, so it wins over the defaults, and what it leaves out stays as set
 * here.
 */
export const SimpleCard = ({ children, style }: Props) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    paddingVertical: 20,
    paddingHorizontal: 18,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
    backgroundColor: mainTheme.colors.shade_1,
    boxShadow: '0px 4px 18px rgba(0, 0, 0, 0.17)',
  },
});
