import { useEffect } from 'react';
import {
  cancelAnimation,
  type EasingFunction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

type Entrance = {
  delay?: number;
  duration: number;
  /** How far below its place it starts. */
  rise?: number;
  isFading?: boolean;
  easing?: EasingFunction;
};

/** A part of a celebration comes in at its time, anew at every showing. */
export function useEntrance(
  isShown: boolean,
  { delay = 0, duration, rise = 0, isFading = true, easing }: Entrance,
) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!isShown) return;
    progress.set(0);
    progress.set(withDelay(delay, withTiming(1, easing ? { duration, easing } : { duration })));
    // What leaves stays as it is while the whole fades out.
    return () => cancelAnimation(progress);
  }, [isShown, delay, duration, easing, progress]);
  return useAnimatedStyle(() => ({
    opacity: isFading ? progress.get() : 1,
    transform: [{ translateY: rise * (1 - progress.get()) }],
  }));
}
