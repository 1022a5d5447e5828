import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';

import { LightBackdrop } from './LightBackdrop';

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

type Props = BottomSheetBackdropProps & {
  onPress?: () => void;
  /** Strength of the blur once the sheet is at its first resting height. */
  intensity?: number;
};

/** Blurs and dims the screen behind a sheet as the sheet rises. */
export function BlurBottomSheetBackdrop({ style, intensity = 10, ...backdrop }: Props) {
  const { animatedIndex } = backdrop;
  // Each layer fades by itself: a browser blurs nothing from inside a box that isn't fully opaque.
  const blurring = useAnimatedProps(() => ({
    intensity: intensity * (animatedIndex.get() + 1),
    opacity: animatedIndex.get() + 1,
  }));
  return (
    <View style={style}>
      <AnimatedBlurView tint="light" animatedProps={blurring} style={StyleSheet.absoluteFill} />
      <LightBackdrop {...backdrop} style={StyleSheet.absoluteFill} />
    </View>
  );
}
