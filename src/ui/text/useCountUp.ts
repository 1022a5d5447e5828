import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Counts in whole numbers from 0, then from one target to the next; while not enabled it is the target. */
export function useCountUp(target: number, duration: number, enabled: boolean): number {
  const progress = useSharedValue(0);
  const [count, setCount] = useState(0);

  useAnimatedReaction(
    () => Math.round(progress.get()),
    (now, before) => {
      if (now !== before) scheduleOnRN(setCount, now);
    },
  );

  useEffect(() => {
    if (!enabled) progress.set(0);
    else progress.set(withTiming(target, { duration, easing: Easing.out(Easing.quad) }));
    return () => cancelAnimation(progress);
  }, [enabled, target, duration, progress]);

  return enabled ? count : target;
}
