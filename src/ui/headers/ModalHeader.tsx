import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CUSTOM_HEADER_HEIGHT, rHeight } from '#/ui/layout';
import { mainTheme } from '#/ui/theme';

export type ModalHeaderProps = {
  height?: number;
  /** For a screen that reaches under the status bar. */
  useSafeArea?: boolean;
};

/** The bar at the top of a screen that lies over another; its children stand in a row. */
export function ModalHeader({
  height = rHeight(CUSTOM_HEADER_HEIGHT),
  useSafeArea = false,
  children,
}: ModalHeaderProps & { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const paddingTop = useSafeArea ? top : 0;
  return <View style={[styles.bar, { height: height + paddingTop, paddingTop }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 18,
    borderBottomWidth: 1,
    borderBottomColor: mainTheme.colors.neutral_3,
    backgroundColor: mainTheme.colors.shade_1,
  },
});
