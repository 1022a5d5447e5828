import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The tab to which a moving position is nearest; it redraws only when that is another one. */
export function useNearestIndex(position: SharedValue<number>): number {
  const [index, setIndex] = useState(0);
  useAnimatedReaction(
    () => Math.round(position.get()),
    (nearest, before) => {
      if (nearest !== before) scheduleOnRN(setIndex, nearest);
    },
  );
  return index;
}
