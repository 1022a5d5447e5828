import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** Starts at 1 or 0 as the flag stands, and runs to the other end whenever it changes. */
export function useProgress(isOn: boolean, duration = 300) {
  const progress = useSharedValue(Number(isOn));
  useEffect(() => progress.set(withTiming(Number(isOn), { duration })), [progress, isOn, duration]);
  return progress;
}
