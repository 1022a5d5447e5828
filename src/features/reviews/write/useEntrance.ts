/*
 * Runs three progress values from 0 to 1, one after the other, and turns each into a style for its
 * part of the screen. Headline and card fade in while rising; the bar only slides up.
 */
import { useEffect } from 'react';
import {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { triggerHaptic } from '#/platform/device/haptics';

/**
 * The moment the bar arrives: it starts at 1360 and takes 460.
 */
const HAPTIC_AT_MS = 1820;

/** The headline, then the recipe, then the buttons; the phone taps at the end. */
export function useEntrance() {
  const headline = useSharedValue(0);
  const card = useSharedValue(0);
  const bar = useSharedValue(0);

  useEffect(() => {
    const enter = (value: SharedValue<number>, delay: number, duration: number) =>
      value.set(withDelay(delay, withTiming(1, { duration })));
    enter(headline, 0, 420);
    enter(card, 680, 420);
    enter(bar, 1360, 460);
    const timer = setTimeout(() => triggerHaptic('success'), HAPTIC_AT_MS);
    // Someone who leaves early feels no tap afterwards.
    return () => {
      clearTimeout(timer);
      for (const value of [headline, card, bar]) cancelAnimation(value);
    };
  }, [headline, card, bar]);

  // At half the way from 22, a part is half visible and 11 below its place. It has to be a
  // worklet, since the animated styles call it on the UI thread.
  const rising = (progress: number, from: number) => {
    'worklet';
    return { opacity: progress, transform: [{ translateY: from * (1 - progress) }] };
  };
  return {
    headline: useAnimatedStyle(() => rising(headline.get(), 22)),
    card: useAnimatedStyle(() => rising(card.get(), 26)),
    bar: useAnimatedStyle(() => ({ transform: [{ translateY: 200 * (1 - bar.get()) }] })),
  };
}
