/*
 * Counts the imports announced on the event bus and keeps the overlay visible until none is
 * pending and the animation has ended. Both the last release and the end of the animation lead to
 * the same check, so they may come in either order; the fade then ends in closing and a published
 * event. While the overlay is visible, a watchdog and the return to the foreground can close it
 * without a fade. The bookkeeping lives in a ref, which timers and callbacks read fresh without a
 * render.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { currentAppState, onAppState } from '#/platform/device/appState';

import { POST_IMPORT_LOADING_DISMISS_FADE_MS } from '../landing/landingCurves';
import { OVERLAY_WATCHDOG_POLL_MS, resolveOverlayDismissAction } from './overlayDismissal';

/**
 * The state at rest. It is copied whenever it is used, as the ref's object is changed in place.
 */
const hidden = {
  pendingImportCount: 0,
  isAnimationComplete: false,
  isClosing: false,
  shownAt: null as number | null,
  /** When the last pending import was handed over. */
  readyAt: null as number | null,
};

/**
 * A null moment stays null, which tells the resolver that this clock hasn't started.
 */
const since = (moment: number | null) => moment && Date.now() - moment;

/** Follows the imports that are being handed over, and shows the overlay for as long as it takes. */
export function useImportOverlay() {
  const [isVisible, setIsVisible] = useState(false);
  /** A new one starts the animation from the beginning. */
  const [contentKey, setContentKey] = useState(0);
  const opacity = useSharedValue(1);
  const overlay = useRef({ ...hidden });

  function show() {
    overlay.current.pendingImportCount += 1;
    // A further import joins the current run and leaves its clocks and animation alone.
    if (overlay.current.pendingImportCount > 1) return;
    // Coming from zero starts a new run, even in the midst of a fade: `isClosing` becomes false
    // again, so a fade that has already reported its end closes nothing.
    overlay.current = { ...hidden, pendingImportCount: 1, shownAt: Date.now() };
    opacity.set(1);
    setContentKey((key) => key + 1);
    setIsVisible(true);
  }

  function close() {
    overlay.current = { ...hidden };
    setIsVisible(false);
    eventBus.publishEventRecipeImportLoadingScreenHidden();
  }

  /** The overlay may have been shown again while this was on its way. */
  function endFade() {
    if (overlay.current.isClosing) close();
  }

  function dismissIfReady() {
    const { current } = overlay;
    if (current.pendingImportCount > 0 || !current.isAnimationComplete) return;
    // Cleared so that a second call, from the watchdog for instance, doesn't start the fade anew.
    current.isAnimationComplete = false;
    current.isClosing = true;
    opacity.set(
      withTiming(0, { duration: POST_IMPORT_LOADING_DISMISS_FADE_MS }, (isFinished) => {
        'worklet';
        // Setting the opacity again cancels the fade, which then ends here with `isFinished`
        // false. The closing has to run on the RN thread, since it sets state and publishes.
        if (isFinished) scheduleOnRN(endFade);
      }),
    );
  }

  function release() {
    const { current } = overlay;
    current.pendingImportCount = Math.max(0, current.pendingImportCount - 1);
    // The first moment is kept, so late releases can't push back the grace period.
    if (current.pendingImportCount === 0 && !current.readyAt) current.readyAt = Date.now();
    dismissIfReady();
  }

  function completeAnimation() {
    overlay.current.isAnimationComplete = true;
    dismissIfReady();
  }

  const check = useEffectEvent((isBackInForeground: boolean) => {
    const { pendingImportCount, isAnimationComplete, shownAt, readyAt } = overlay.current;
    const action = resolveOverlayDismissAction({
      pendingImportCount,
      isAnimationComplete,
      msSinceShown: since(shownAt),
      msSinceReady: since(readyAt),
      shouldForceDismissOnForeground: isBackInForeground,
    });
    if (action === 'dismiss') dismissIfReady();
    if (action !== 'forceDismiss') return;
    // Coming back with an import still pending after 12 s counts as a timeout, since only the age
    // closed it.
    const reason = isBackInForeground && pendingImportCount <= 0 ? 'foreground' : 'timeout';
    trackEvent('import_loading_overlay_recovered', { reason });
    close();
  });

  const showOrAdd = useEffectEvent(show);
  const dismiss = useEffectEvent((isForced: boolean) => (isForced ? close() : release()));
  useEffect(() => {
    const stops = [
      eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => showOrAdd()),
      eventBus.subscribeToEventRecipeImportLoadingScreenDismissed((payload) =>
        dismiss(payload?.forceDismiss === true),
      ),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  useEffect(() => {
    if (!isVisible) return;
    const watchdog = setInterval(() => check(false), OVERLAY_WATCHDOG_POLL_MS);
    // Remembered so that only a change into the active state counts as coming back.
    let lastState = currentAppState();
    const stopFollowing = onAppState((state) => {
      if (state === 'active' && lastState !== 'active') check(true);
      lastState = state;
    });
    return () => {
      clearInterval(watchdog);
      stopFollowing();
    };
  }, [isVisible]);

  return { isVisible, contentKey, opacity, completeAnimation };
}
