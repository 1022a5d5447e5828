import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    padding: 24,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
});
