import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/** A state that animations can read without waiting for the screen to be drawn again. */
export function useSharedState<Value>(initial: Value) {
  const [value, setValue] = useState(initial);
  const sharedValue = useSharedValue(initial);
  function set(next: Value) {
    sharedValue.set(next);
    setValue(next);
  }
  return [value, set, { sharedValue }] as const;
}
