import { useState } from 'react';
import { Gesture, PointerType } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { triggerHaptic } from '#/platform/device/haptics';

import { isPastHalfOf, isSlideComplete } from './slide';

const COMPLETE_SPRING = { damping: 26, stiffness: 260, mass: 0.8 };
const RELEASE_SPRING = { damping: 22, stiffness: 240, mass: 0.85 };

/** In a browser the gesture takes Enter for a touch, which would call back the knob that it has sent. */
const BY_KEY = PointerType.KEY;

/** The knob follows the finger without the script thread, which only hears of the turning points. */
export function useSlide(travel: number, isEnabled: boolean, onSlideComplete: () => void) {
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  const wasPastHalf = useSharedValue(false);
  const [isPastHalf, setIsPastHalf] = useState(false);

  function finish() {
    triggerHaptic('medium');
    onSlideComplete();
  }
  function crossHalf(isPast: boolean) {
    setIsPastHalf(isPast);
    if (isPast) triggerHaptic('light');
  }

  const complete = () => {
    'worklet';
    const end = Math.max(0, travel);
    offset.set(
      withSpring(end, COMPLETE_SPRING, (isFinished) => {
        // A finger that catches the knob on its way stops the save.
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  };

  const gesture = Gesture.Pan()
    .enabled(isEnabled)
    .minDistance(0)
    .onBegin(({ pointerType }) => {
      if (pointerType === BY_KEY) return;
      cancelAnimation(offset);
      start.set(offset.get());
      scheduleOnRN(triggerHaptic, 'selection');
    })
    .onUpdate(({ translationX }) => {
      const now = Math.max(0, Math.min(travel, start.get() + translationX));
      offset.set(now);
      const isPast = isPastHalfOf(now, travel);
      if (isPast === wasPastHalf.get()) return;
      wasPastHalf.set(isPast);
      scheduleOnRN(crossHalf, isPast);
    })
    .onFinalize(({ velocityX, pointerType }) => {
      if (pointerType === BY_KEY) return;
      if (isSlideComplete(offset.get(), travel, velocityX)) return complete();
      offset.set(withSpring(0, RELEASE_SPRING));
      wasPastHalf.set(false);
      scheduleOnRN(setIsPastHalf, false);
      scheduleOnRN(triggerHaptic, 'light');
    });

  return { offset, gesture, isPastHalf, complete };
}
