import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

/** Looks like the library's own, which tells a screen reader that it is a slider. */
export const SheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[styles.background, style]} />
);

const styles = StyleSheet.create({
  background: {
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: mainTheme.colors.shade_1,
    pointerEvents: 'none',
  },
});
