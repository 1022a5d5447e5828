/*
 * Makes a view's opacity swing between 0.3 and 0.7 without end, once the delay has passed.
 */
import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const FAINTEST = 0.3;
const STRONGEST = 0.7;
const HALF_PULSE = { duration: 1500 };

/** The look of something that isn't there yet. */
export function usePulse(delay: number) {
  const opacity = useSharedValue(FAINTEST);
  useEffect(() => {
    // -1 repeats forever, and true runs every second pass backwards, so the opacity turns around
    // instead of jumping back.
    opacity.set(withDelay(delay, withRepeat(withTiming(STRONGEST, HALF_PULSE), -1, true)));
  }, [opacity, delay]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
