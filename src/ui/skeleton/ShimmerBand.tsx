import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const BAND = ['rgba(255,255,255,0)', 'rgba(255,255,255,0.35)', 'rgba(255,255,255,0)'] as const;
const REACH = 100;

/** A soft light that sweeps to and fro. */
export function ShimmerBand() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: 1200 }), -1, true));
    return () => cancelAnimation(progress);
  }, [progress]);

  const sweeping = useAnimatedStyle(() => ({
    transform: [{ translateX: (2 * progress.get() - 1) * REACH }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.untouchable, sweeping]}>
      <LinearGradient
        colors={BAND}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
