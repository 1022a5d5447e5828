import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { mainTheme } from '#/ui/theme';

type Arm = {
  length: number;
  /** The half of the progress in which the arm grows. */
  half: 'first' | 'second';
  rotate: string;
  translateX?: number;
  translateY?: number;
  left?: number;
};

export type MarkSize = {
  stroke: number;
  crossArm: number;
  tickShortArm: number;
  tickLongArm: number;
  tickLeft: number;
  tickRadius: number;
};

type Props = { outcome: 'succeeded' | 'failed'; progress: SharedValue<number>; size: MarkSize };

/** A tick or a cross, drawn stroke after stroke. */
export function OutcomeMark({ outcome, progress, size }: Props) {
  const arms: Arm[] =
    outcome === 'succeeded'
      ? [
          {
            length: size.tickShortArm,
            half: 'first',
            rotate: '45deg',
            left: size.tickLeft,
            translateY: size.tickShortArm / 4,
          },
          {
            length: size.tickLongArm,
            half: 'second',
            rotate: '-45deg',
            translateX: size.tickShortArm / 2,
            translateY: -1,
          },
        ]
      : [
          { length: size.crossArm, half: 'first', rotate: '-45deg' },
          { length: size.crossArm, half: 'second', rotate: '45deg' },
        ];
  const borderRadius = outcome === 'succeeded' ? size.tickRadius : 5;
  return arms.map((arm) => (
    <MarkArm key={arm.half} {...arm} {...{ progress, borderRadius, height: size.stroke }} />
  ));
}

type MarkArmProps = Arm & { progress: SharedValue<number>; borderRadius: number; height: number };

function MarkArm({
  length,
  half,
  rotate,
  translateX = 0,
  translateY = 0,
  left,
  progress,
  borderRadius,
  height,
}: MarkArmProps) {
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
