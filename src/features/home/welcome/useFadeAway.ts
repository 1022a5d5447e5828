/*
 * Fades something out once it is done and reports when it has gone. The finished animation sets
 * isGone, and the effect after that render calls onGone; if isDone turns false, the cleanup undoes
 * it all.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE_MS = 300;

type Options = { delay?: number; onGone: () => void };

/** Fades what is done with; should it come to life again meanwhile or later, it is back at once. */
export function useFadeAway(isDone: boolean, { delay = 0, onGone }: Options) {
  const opacity = useSharedValue(1);
  const [isGone, setIsGone] = useState(false);

  useEffect(() => {
    if (!isDone) return;
    opacity.set(
      withDelay(
        delay,
        withTiming(0, { duration: FADE_MS }, (isFinished) => {
          // A cancelled fade calls back too, with false, and must not count as gone. The callback
          // runs on the UI thread, so the state setter has to be scheduled over to React's.
          if (isFinished) scheduleOnRN(setIsGone, true);
        }),
      ),
    );
    return () => {
      cancelAnimation(opacity);
      opacity.set(1);
      setIsGone(false);
    };
  }, [isDone, delay, opacity]);

  // Sees the latest onGone without being a dependency, so a new function on each render doesn't
  // cause another report.
  const report = useEffectEvent(onGone);
  useEffect(() => {
    if (isGone) report();
  }, [isGone]);

  return { isGone, fading: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}
