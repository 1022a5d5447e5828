import { StyleSheet } from 'react-native';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export const COLLAPSE_HEIGHT = 64;
export const ROW_HEIGHT = 51;

/** What the rows of all cards share. */
export const cardStyles = StyleSheet.create({
  titleRow: {
    minHeight: COLLAPSE_HEIGHT,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  title: { flexShrink: 1 },
  count: { color: colors.neutral_6 },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: colors.neutral_2,
  },
  // As high as the row and wider than its icon: a thumb has to hit it while walking.
  box: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 20, marginStart: -20 },
  text: { flex: 1, marginVertical: 14, color: colors.text },
});
