import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = { message: string; children?: ReactNode };

/** Says that a search has found nothing, and what can be done about it. */
export function EmptyViewBase({ message, children }: Props) {
  return (
    <View style={styles.view}>
      <Title2 style={styles.message}>{message}</Title2>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', paddingVertical: 110, paddingHorizontal: 20 },
  message: { textAlign: 'center', color: mainTheme.colors.neutral_7 },
});
