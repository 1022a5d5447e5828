/*
 * Measures how long the app stays in front and reports each such visit to analytics. Changes of
 * app state open, pause and resume a visit, whose start and leaving time live in one closure. A
 * short absence belongs to the visit; a long one closes it, whether the timer or the person's
 * return notices first.
 */
import { useEffect, useEffectEvent } from 'react';
import { currentAppState, onAppState } from '#/platform/device/appState';
import { cleanupScreenTracking } from './screens';
import { trackSessionEnd, trackSessionStart, updateAverageTime } from './track';

const LONGEST_ABSENCE_MS = 60_000;
const SHORTEST_SESSION_MS = 10_000;

/** Counts the visits to the app for as long as its component is mounted, from when it knows whose they are. */
export function useSessionTracking(userId: string | undefined, isKnown: boolean): void {
  const currentUserId = useEffectEvent(() => userId);
  // Only isKnown restarts the tracking: when the user changes during a visit, the visit stays open
  // and the effect event supplies the latest id.
  useEffect(() => (isKnown ? startSessionTracking(() => currentUserId()) : undefined), [isKnown]);
}

export function startSessionTracking(currentUserId: () => string | undefined): () => void {
  let startedAt: number | undefined;
  let leftAt: number | undefined;
  let absence: ReturnType<typeof setTimeout> | undefined;

  function begin() {
    if (startedAt !== undefined) return;
    startedAt = Date.now();
    trackSessionStart(currentUserId());
  }

  function end() {
    if (startedAt === undefined) return;
    const now = Date.now();
    // Leaving after 20 s and returning hours later gives 20 + 60 = 80 s, as no absence adds more
    // than its limit.
    const endedAt = leftAt === undefined ? now : Math.min(now, leftAt + LONGEST_ABSENCE_MS);
    const duration = endedAt - startedAt;
    startedAt = undefined;
    if (duration >= SHORTEST_SESSION_MS) {
      trackSessionEnd(currentUserId(), duration);
      updateAverageTime(currentUserId(), duration);
    }
    cleanupScreenTracking();
  }

  function leave() {
    // Going inactive and then to the background calls this twice; the first moment counts.
    if (leftAt !== undefined) return;
    leftAt = Date.now();
    absence = setTimeout(end, LONGEST_ABSENCE_MS);
  }

  function comeBack() {
    clearTimeout(absence);
    // A phone stops the timers of an app that it suspends, so the clock decides.
    if (leftAt !== undefined && Date.now() - leftAt >= LONGEST_ABSENCE_MS) end();
    leftAt = undefined;
    begin();
  }

  if (currentAppState() === 'active') begin();
  const stop = onAppState((state) => (state === 'active' ? comeBack() : leave()));

  return () => {
    stop();
    clearTimeout(absence);
    end();
  };
}
