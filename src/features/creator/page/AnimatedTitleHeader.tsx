import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const LOWERED = 10;

type Props = {
  /** How far the content below is scrolled. */
  scrollY: SharedValue<number>;
  /** The offsets between which the bar turns white and the title comes in. */
  animatedStart: number;
  animatedEnd: number;
  left?: ReactNode;
  right?: ReactNode;
  animatedTitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A bar that lies on a picture, and gets a ground and a title of its own as the page scrolls. */
export function AnimatedTitleHeader({
  scrollY,
  animatedStart,
  animatedEnd,
  left,
  right,
  animatedTitle,
  style,
}: Props) {
  const { top } = useSafeAreaInsets();
  const range = [animatedStart, animatedEnd];
  const bar = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollY.get(), range, ['#FFFFFF00', colors.shade_1]),
    borderColor: interpolateColor(scrollY.get(), range, ['#DDDDDD00', colors.neutral_3]),
  }));
  const title = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), range, [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(scrollY.get(), range, [LOWERED, 0], 'clamp') }],
  }));

  return (
    <Animated.View style={[styles.bar, { paddingTop: top + 12 }, bar, style]}>
      <View style={styles.left}>
        {left}
        {animatedTitle && (
          <Animated.View style={[styles.title, title]}>{animatedTitle}</Animated.View>
        )}
      </View>
      <View style={styles.right}>{right}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 18,
    paddingBottom: 12,
    borderBottomWidth: 1,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 18 },
});
