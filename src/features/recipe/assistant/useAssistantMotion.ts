import { useEffect, useState } from 'react';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { AskKiroMode } from '#/core/store/askKiroSlice';

/** The cards and the plate swing a little past their place. */
export const COMMON_CARD_SPRING = { mass: 0.5, damping: 12, stiffness: 150 };

const FADE = { duration: 300 };
const PLATE_SHIFT = 14;

/**
 * What moves when the mode changes. It is kept apart from what it moves: cards and plate are drawn anew
 * whenever the assistant's window opens or closes, and go on from where they stood.
 */
export function useAssistantMotion(mode: AskKiroMode) {
  /** From 0, gone, to 1, open. It also turns the plate. */
  const appearance = useSharedValue(0);
  const visibility = useSharedValue(0);
  const plateShift = useSharedValue(0);
  /** The cards are open, or still fading. */
  const [hasCards, setHasCards] = useState(false);
  if (mode === 'CARDS' && !hasCards) setHasCards(true);

  useEffect(() => {
    const end = (isFinished?: boolean) => {
      'worklet';
      if (isFinished) scheduleOnRN(setHasCards, false);
    };
    const isOpen = mode === 'CARDS';
    visibility.set(isOpen ? withSpring(1, COMMON_CARD_SPRING) : withTiming(0, FADE, end));
    if (mode === 'CHAT') return;
    appearance.set(isOpen ? withSpring(1, COMMON_CARD_SPRING) : withTiming(0, FADE));
    plateShift.set(withTiming(mode === 'HIDDEN' ? 0 : PLATE_SHIFT, { duration: 100 }));
  }, [mode, appearance, visibility, plateShift]);

  return { appearance, visibility, plateShift, hasCards };
}
