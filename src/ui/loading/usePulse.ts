import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const WAY = { duration: 1500, easing: Easing.inOut(Easing.quad) };

/** The breathing of a placeholder. */
export function usePulse(isEnabled = true, delay = 0) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!isEnabled) return;
    progress.set(withDelay(delay, withRepeat(withTiming(1, WAY), -1, true)));
    return () => cancelAnimation(progress);
  }, [isEnabled, delay, progress]);
  return useAnimatedStyle(() => ({ opacity: isEnabled ? 0.3 + 0.4 * progress.get() : 1 }));
}
