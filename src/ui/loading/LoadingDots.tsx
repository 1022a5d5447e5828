import { StyleSheet, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

import { LoadingDot } from './LoadingDot';

type Props = { loading: boolean; color?: string; dotSize?: number };

/** Three bouncing dots, which fade out one after another when the loading ends. */
export function LoadingDots({ loading, color = mainTheme.colors.shade_2, dotSize = 10 }: Props) {
  const dot = { loading, color, size: dotSize };
  return (
    <View style={[styles.row, { gap: Math.round(dotSize * 0.8) }]}>
      <LoadingDot {...dot} delay={0} fadeFrom={0} fadeTo={0.2} />
      <LoadingDot {...dot} delay={267} fadeFrom={0.1} fadeTo={0.3} />
      <LoadingDot {...dot} delay={534} fadeFrom={0.1} fadeTo={0.4} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
