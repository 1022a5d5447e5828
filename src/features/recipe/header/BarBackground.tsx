import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { colors, mainTheme } from '#/ui/theme';

import { type HeaderSizes, headerAt } from './headerScroll';

type Props = { scrollY: SharedValue<number>; sizes: HeaderSizes };

/** Turns white as the header leaves, and hides the rows that pass above the tabs. */
export function BarBackground({ scrollY, sizes }: Props) {
  const white = useAnimatedStyle(() => ({ opacity: headerAt(scrollY.get(), sizes).barOpacity }));
  const shadow = useAnimatedStyle(() => ({ opacity: headerAt(scrollY.get(), sizes).barShadow }));
  return (
    <View pointerEvents="none" style={[styles.layer, { height: sizes.minHeight }]}>
      <Animated.View style={[styles.background, styles.raised, shadow]} />
      <Animated.View style={[styles.background, white]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  background: { ...StyleSheet.absoluteFill, backgroundColor: colors.shade_1 },
  raised: mainTheme.shadows.containerLight,
});
