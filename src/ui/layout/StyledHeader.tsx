import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { mainTheme } from '#/ui/theme';

import { isIos } from './device';

type Props = {
  children?: ReactNode;
  isBorderBottom?: boolean;
  backgroundColor?: string;
  justifyContent?: ViewStyle['justifyContent'];
};

export function StyledHeader({
  children,
  isBorderBottom = true,
  backgroundColor = mainTheme.colors.shade_1,
  justifyContent = 'space-between',
}: Props) {
  return (
    <View
      style={[
        styles.row,
        isBorderBottom && [styles.border, isIos && styles.shadow],
        { backgroundColor, justifyContent },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 18 },
  border: { borderBottomWidth: 1, borderBottomColor: mainTheme.colors.neutral_3 },
  // Android draws no shadow without elevation, and the browser shows what Android does.
  shadow: {
    shadowColor: mainTheme.colors.shade_2,
    shadowOpacity: 0.09,
    shadowOffset: { width: 0, height: 30 },
    shadowRadius: 26,
  },
});
