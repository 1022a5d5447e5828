/*
 * Draws a label as a coloured pill in the top left corner of whatever it is placed in.
 */
import { StyleSheet, View } from 'react-native';

import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Marks the cheaper version of a recipe. */
export function BudgetBadge({ label }: { label: string }) {
  return (
    <View style={styles.pill}>
      <Subtitle4 numberOfLines={1} style={styles.label}>
        {label}
      </Subtitle4>
    </View>
  );
}

/**
 * With `maxWidth` a long label is cut short on its one line: on a picture 180 wide, the pill ends
 * at 144.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 12,
    left: 12,
    maxWidth: '80%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 999,
    backgroundColor: colors.success,
  },
  label: { color: colors.shade_1 },
});
