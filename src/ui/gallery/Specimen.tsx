import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Body4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  name: string;
  /** When to use it, in one line. */
  use: string;
  children: ReactNode;
  /** For controls that take the width of their place. */
  isWide?: boolean;
};

/** One control of the gallery, with its states side by side. */
export const Specimen = ({ name, use, children, isWide = false }: Props) => (
  <View style={styles.specimen}>
    <Title5>{name}</Title5>
    <Body4 style={styles.use}>{use}</Body4>
    <View style={isWide ? styles.column : styles.row}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  specimen: { paddingVertical: 16, gap: 4 },
  use: { color: mainTheme.colors.neutral_7 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingTop: 8 },
  column: { gap: 12, paddingTop: 8 },
});
