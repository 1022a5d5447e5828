/*
 * Puts a sheet's heading above a dividing line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledLine } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

/** Centred, over a line as wide as the sheet. */
export function SheetHeading({ children }: { children: ReactNode }) {
  return (
    <View>
      <View style={styles.content}>{children}</View>
      <StyledLine backgroundColor={mainTheme.colors.neutral_2} />
    </View>
  );
}

/**
 * The side padding belongs to the content, not to the outer view, or the line would be narrower
 * than the sheet.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 18, paddingTop: 4, paddingBottom: 16 },
});
