export const OVERLAY_WATCHDOG_POLL_MS = 250;
const OVERLAY_MAX_VISIBLE_MS = 10_000;
/** How long the animation may take once nothing is pending. */
const OVERLAY_POST_READY_GRACE_MS = 2500;

export type OverlayDismissAction = 'dismiss' | 'forceDismiss' | 'wait';

type OverlayState = {
  pendingImportCount: number;
  isAnimationComplete: boolean;
  msSinceShown: number | null;
  /** Since nothing was pending any more. */
  msSinceReady: number | null;
  /** The app has just come back from the background. */
  shouldForceDismissOnForeground: boolean;
};

export function resolveOverlayDismissAction({
  pendingImportCount,
  isAnimationComplete,
  msSinceShown,
  msSinceReady,
  shouldForceDismissOnForeground,
}: OverlayState): OverlayDismissAction {
  const isReady = pendingImportCount <= 0;
  if (isReady && isAnimationComplete) return 'dismiss';
  if (isReady && shouldForceDismissOnForeground) return 'forceDismiss';
  if (msSinceShown !== null && msSinceShown >= OVERLAY_MAX_VISIBLE_MS) return 'forceDismiss';
  const isAnimationStuck = msSinceReady !== null && msSinceReady >= OVERLAY_POST_READY_GRACE_MS;
  return isReady && isAnimationStuck ? 'forceDismiss' : 'wait';
}
