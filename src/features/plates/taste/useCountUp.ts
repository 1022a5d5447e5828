import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Rises in whole numbers from 0 to the target; while not enabled it is the target. */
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
    if (!enabled) return;
    progress.set(withTiming(target, { duration, easing: Easing.out(Easing.quad) }));
    return () => {
      cancelAnimation(progress);
      progress.set(0);
    };
  }, [enabled, target, duration, progress]);

  return enabled ? count : target;
}
