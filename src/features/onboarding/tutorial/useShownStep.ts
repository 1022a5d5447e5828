import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 200;
const FADE = { duration: FADE_MS };

/** The step whose words are to read: they fade out, change, and come back. The newest step wins. */
export function useShownStep(step: number) {
  const [shownStep, setShownStep] = useState(step);
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (step === shownStep) {
      opacity.set(withTiming(1, FADE));
      return;
    }
    opacity.set(withTiming(0, FADE));
    const change = setTimeout(() => setShownStep(step), FADE_MS);
    return () => clearTimeout(change);
  }, [step, shownStep, opacity]);
  return { shownStep, fading: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}
