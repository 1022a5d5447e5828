import { useEffect, useEffectEvent, useState } from 'react';
import {
  Easing,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const SLIDE = { duration: 450, easing: Easing.inOut(Easing.cubic) };
const FILL = { duration: 400, easing: Easing.out(Easing.quad) };
const BREATH = { duration: 650, easing: Easing.inOut(Easing.sin) };

/** When each step starts, where it takes the food and the bar, and what it says. */
const STEPS = [
  { start: 0, cell: 1, progress: 0.2, phase: 0 },
  { start: 400, cell: 2, progress: 0.4, phase: 1 },
  { start: 850, cell: 3, progress: 0.7, phase: 2 },
  { start: 1300, cell: 4, progress: 0.92, phase: 2 },
];
const END = 2050;

/** One walk through the food, which starts with the component and tells when it is over. */
export function useScanSequence(onSequenceComplete: () => void) {
  const cell = useSharedValue(1);
  const progress = useSharedValue(0.05);
  const breath = useSharedValue(1);
  const [phase, setPhase] = useState(0);
  const complete = useEffectEvent(onSequenceComplete);

  useEffect(() => {
    const timers = STEPS.map((step) =>
      setTimeout(() => {
        cell.set(withTiming(step.cell, SLIDE));
        progress.set(withTiming(step.progress, FILL));
        setPhase(step.phase);
      }, step.start),
    );
    const end = setTimeout(() => {
      complete();
      breath.set(withRepeat(withSequence(withTiming(0.4, BREATH), withTiming(1, BREATH)), -1));
    }, END);
    return () => [...timers, end].forEach(clearTimeout);
  }, [cell, progress, breath]);

  return { cell, progress, breath, phase };
}
