/*
 * Wraps its children in a rounded card with a tilted coin in the top right corner. The coin comes
 * before the children, so they are painted over it.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { savingsCardCoin } from '#/assets/images';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

/** A card with a coin that rolls out of it. */
export const SavingsFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.shadow}>
    <View style={styles.card}>
      <Image source={savingsCardCoin} style={styles.coin} />
      {children}
    </View>
  </View>
);

/**
 * The shadow needs a view of its own, since clipping the coin with hidden overflow can clip a
 * shadow on the same view too. Both views share the radius of 26.
 */
const styles = StyleSheet.create({
  shadow: { width: '100%', borderRadius: 26, ...shadows.containerLight },
  card: {
    overflow: 'hidden',
    gap: 12,
    padding: 20,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  coin: {
    position: 'absolute',
    top: -18,
    right: -24,
    width: 124,
    height: 124,
    transform: [{ rotate: '-20deg' }],
  },
});
