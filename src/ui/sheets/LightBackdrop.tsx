import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

type Props = BottomSheetBackdropProps & { onPress?: () => void };

/** Dims the screen behind a sheet as the sheet rises. */
export function LightBackdrop({ animatedIndex, style, onPress }: Props) {
  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[style, styles.dim, dimming]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ dim: { backgroundColor: 'rgba(34, 34, 34, 0.25)' } });
