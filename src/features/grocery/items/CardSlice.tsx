import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const MARGIN = 18;
const GAP = 12;
/** Far enough for corners and their shadow to be cut off. */
const BEYOND = -40;

type Props = { isTop?: boolean; isBottom?: boolean; children: ReactNode };

/** A cut across a card of the list. Stacked from top to bottom, the slices look like one card. */
export function CardSlice({ isTop = false, isBottom = false, children }: Props) {
  return (
    <View style={[styles.slice, isBottom && styles.bottom]}>
      <View style={[styles.card, { top: isTop ? 0 : BEYOND, bottom: isBottom ? GAP : BEYOND }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  slice: { overflow: 'hidden', paddingHorizontal: MARGIN + 20 },
  bottom: { paddingBottom: GAP },
  card: {
    position: 'absolute',
    insetInline: MARGIN,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 6px rgba(0, 0, 0, 0.04)',
  },
});
