import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { mainTheme } from '#/ui/theme';

export type Arm = {
  length: number;
  /** The half of the progress in which the arm grows. */
  half: 'first' | 'second';
  rotate: string;
  translateX?: number;
  translateY?: number;
  left?: number;
};

type Props = Arm & { progress: SharedValue<number>; borderRadius: number; height: number };

export function MarkArm({
  length,
  half,
  rotate,
  translateX = 0,
  translateY = 0,
  left,
  progress,
  borderRadius,
  height,
}: Props) {
  const span = half === 'first' ? [0, 0.5] : [0.5, 1];
  const growing = useAnimatedStyle(() => ({
    width: interpolate(progress.get(), span, [0, length], Extrapolation.CLAMP),
  }));
  const transform = [{ translateX }, { translateY }, { rotate }];
  return <Animated.View style={[styles.arm, { left, height, borderRadius, transform }, growing]} />;
}

const styles = StyleSheet.create({
  arm: { position: 'absolute', backgroundColor: mainTheme.colors.shade_1 },
});
