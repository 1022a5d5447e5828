/*
 * Draws a progress bar whose length and opacity follow two shared values, so it moves without
 * rendering again.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { mainTheme } from '#/ui/theme';

const HEIGHT = 16;

type Props = {
  /** From 0 to 1. */
  progress: SharedValue<number>;
  /** Opacity of the filled part. */
  breath: SharedValue<number>;
};

export function ScanProgress({ progress, breath }: Props) {
  // Leaves 24 on each side: a window of 390 gives a track of 342. A window narrower than 48 gives
  // 0, not a negative width.
  const width = Math.max(0, useWindowDimensions().width - 48);
  // Never shorter than it is high, so the bar starts as a full circle of 16; on a track of 342,
  // half the progress gives 171.
  const filling = useAnimatedStyle(() => ({
    width: Math.max(HEIGHT, width * progress.get()),
    opacity: breath.get(),
  }));
  return (
    <View style={[styles.track, { width }]}>
      <Animated.View style={[styles.fill, filling]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: HEIGHT,
    alignSelf: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: mainTheme.colors.shade_6,
  },
  fill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: mainTheme.colors.shade_2,
  },
});
