import { AnalyticsEventName } from './events';
import { captureScreen } from './productClient';
import { trackEvent } from './track';

const MIN_SCREEN_TIME_MS = 3000;

/** Routes and onboarding pages share the table. */
const startTimes = new Map<string, number>();

type NavigationReference = { getCurrentRoute: () => { name: string } | undefined };

/** Gives the handler for the navigation container; make it once, it remembers the last route. */
export function setupScreenTracking(navigation: NavigationReference): () => void {
  let current: string | undefined;

  return function onStateChange() {
    const next = navigation.getCurrentRoute()?.name;
    if (!next || next === current) return;
    if (current) reportScreenLeft(current);
    current = next;
    startTrackingScreen(next);
    // The name only tells later events apart; they go out without it too.
    captureScreen(next).catch(() => {});
  };
}

export function startTrackingScreen(name: string): void {
  startTimes.set(name, Date.now());
}

export function consumeScreenTimeSeconds(name: string): number | undefined {
  const start = startTimes.get(name);
  startTimes.delete(name);
  return start === undefined ? undefined : (Date.now() - start) / 1000;
}

export function cleanupScreenTracking(): void {
  startTimes.clear();
}

function reportScreenLeft(screen: string) {
  const seconds = consumeScreenTimeSeconds(screen);
  if (seconds === undefined || seconds * 1000 < MIN_SCREEN_TIME_MS) return;
  trackEvent(AnalyticsEventName.SCREEN_VIEWED, {
    screen_name: screen,
    screen_time_seconds: seconds,
  });
}
