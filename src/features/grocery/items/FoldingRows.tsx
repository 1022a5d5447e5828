/*
 * Animates a window over a block of rows between no height and their full height. The rows are
 * positioned absolutely, so they keep their natural height, which their layout reports, while the
 * window clips them.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ROW_HEIGHT } from './cardStyles';
import { FOLD_MS } from './useFolds';

type Props = { isOpening: boolean; rows: ReactNode[] };

/** Stands in for a section's rows while it folds or opens. */
export function FoldingRows({ isOpening, rows }: Props) {
  // Starts at the end opposite to the target, so that mounting alone sets off the animation.
  const progress = useSharedValue(isOpening ? 0 : 1);
  // An estimate until the layout is known: 3 rows give 3 * 51 = 153.
  const height = useSharedValue(rows.length * ROW_HEIGHT);
  useEffect(
    () => progress.set(withTiming(Number(isOpening), { duration: FOLD_MS })),
    [progress, isOpening],
  );
  const shown = useAnimatedStyle(() => ({
    height: height.get() * progress.get(),
    opacity: progress.get(),
  }));

  return (
    <Animated.View aria-hidden style={[styles.window, shown]}>
      <View
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={styles.rows}
      >
        {rows}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  rows: { position: 'absolute', insetInline: 0 },
});
