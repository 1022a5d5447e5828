/*
 * Keeps a made-up percentage and moves it on a timer, with a different step and pace for a queued
 * import than for an active one.
 */
import { useEffect, useState } from 'react';

import { advance, initialProgress, sway } from './simulatedProgress';

const ACTIVE_TICK_MS = 1000;
const QUEUED_TICK_MS = 600;

/** Percent, from 0 to just under 100. */
export function useSimulatedProgress(createdAt: string | undefined, isQueued: boolean): number {
  const [progress, setProgress] = useState(() => ({
    percent: isQueued ? 0 : initialProgress(createdAt),
    isFalling: false,
  }));
  useEffect(() => {
    const timer = setInterval(
      () => setProgress(isQueued ? sway : advance),
      isQueued ? QUEUED_TICK_MS : ACTIVE_TICK_MS,
    );
    // When isQueued changes, only the timer is replaced. The percentage is kept, so an import that
    // leaves the queue climbs on from where it swayed.
    return () => clearInterval(timer);
  }, [isQueued]);
  return progress.percent;
}
