import { StyleSheet } from 'react-native';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Titles, rows and fields stand on the same ruled lines. */
export const lineStyles = StyleSheet.create({
  sheet: { marginHorizontal: 24, borderTopWidth: 1, borderTopColor: colors.neutral_2 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
  },
  text: { flex: 1, minWidth: 0, paddingVertical: 14 },
});
