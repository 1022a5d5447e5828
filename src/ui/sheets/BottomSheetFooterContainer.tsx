import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { rHeight } from '#/ui/layout';
import { colors } from '#/ui/theme';

type Props = { children: ReactNode; isBorderTop?: boolean };

/** A footer row for any content. */
export const BottomSheetFooterContainer = ({ children, isBorderTop = true }: Props) => (
  <View style={[styles.row, isBorderTop && styles.border]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 20,
    paddingVertical: rHeight(16),
    paddingHorizontal: 18,
    backgroundColor: colors.shade_1,
  },
  border: { borderTopWidth: 1, borderColor: colors.neutral_3 },
});
