import { useEffect, useRef } from 'react';

import type * as phone from './useScrollEnd';

/** Longer than the gap between two notches of a wheel. */
const PAUSE_MS = 150;

/** A wheel has no end of its own: a pause counts as one, unless a finger still holds the view. */
export const useScrollEnd: typeof phone.useScrollEnd = (onEnd) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  const unreported = useRef<number>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function waitForPause() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const offset = unreported.current;
      if (isHeld.current || offset === undefined) return;
      unreported.current = undefined;
      onEnd(offset);
    }, PAUSE_MS);
  }

  return {
    onScroll({ nativeEvent }) {
      unreported.current = nativeEvent.contentOffset.y;
      waitForPause();
    },
    onTouchStart() {
      isHeld.current = true;
    },
    onTouchEnd() {
      isHeld.current = false;
      waitForPause();
    },
  };
};
