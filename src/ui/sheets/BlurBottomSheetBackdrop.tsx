import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { BlurView } from 'expo-blur';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedProps, useAnimatedStyle } from 'react-native-reanimated';

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

type Props = BottomSheetBackdropProps & {
  onPress?: () => void;
  /** Strength of the blur once the sheet is at its first resting height. */
  intensity?: number;
};

/** Blurs and dims the screen behind a sheet as the sheet rises. */
export function BlurBottomSheetBackdrop({ animatedIndex, style, onPress, intensity = 10 }: Props) {
  const rising = useAnimatedStyle(() => ({ opacity: animatedIndex.get() + 1 }));
  const blurring = useAnimatedProps(() => ({ intensity: intensity * (animatedIndex.get() + 1) }));
  return (
    <Animated.View style={[style, rising]}>
      <AnimatedBlurView tint="light" animatedProps={blurring} style={StyleSheet.absoluteFill} />
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.dim} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(34, 34, 34, 0.25)' },
});
