import { findTimes } from '#/core/measurement/times/findTimes';

const DIRECTION_TIMER_MIN_SECONDS = 60;

/** Every dash becomes a hyphen. */
export const normalizeDirectionTimeText = (text: string) => text.replace(/[–—−-]+/g, '-');

/** How long to set the timer when this time is tapped. */
export function resolveDirectionTimerSeconds(text: string): number | undefined {
  const [time] = findTimes(normalizeDirectionTimeText(text));
  return time && (Math.round(time.seconds) || DIRECTION_TIMER_MIN_SECONDS);
}
