import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

type Props = {
  loading: boolean;
  color: string;
  size: number;
  /** Milliseconds until the first bounce. */
  delay: number;
  /** The part of the common fade in which this dot vanishes. */
  fadeFrom: number;
  fadeTo: number;
};

const HALF_BOUNCE = { duration: 400, easing: Easing.inOut(Easing.ease) };

export function LoadingDot({ loading, color, size, delay, fadeFrom, fadeTo }: Props) {
  const lift = useSharedValue(0);
  const fade = useSharedValue(0);

  useEffect(() => {
    if (loading) {
      const bounce = withSequence(withTiming(1, HALF_BOUNCE), withTiming(0, HALF_BOUNCE));
      fade.set(0);
      lift.set(withDelay(delay, withRepeat(bounce, -1)));
    } else {
      lift.set(withTiming(0, { duration: 150 }));
      fade.set(withTiming(1, { duration: 1500 }));
    }
    return () => {
      cancelAnimation(lift);
      cancelAnimation(fade);
    };
  }, [loading, delay, lift, fade]);

  const moving = useAnimatedStyle(() => ({
    opacity: interpolate(fade.get(), [fadeFrom, fadeTo], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: -lift.get() * size * 0.8 }],
  }));
  return (
    <Animated.View
      style={[
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
        moving,
      ]}
    />
  );
}
