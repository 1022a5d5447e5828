/*
 * Covers the start of the app with a logo while analytics, fonts, language and sign-in get ready.
 * Preparation and sign-in run side by side, and the later of the two starts the fade; onAppReady
 * is called when the fade's time is up.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { initializeAnalytics } from '#/analytics/track';
import { useAuth } from '#/features/accounts';
import { languageReady } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { fontsReady } from '#/ui/fonts';
import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

/**
 * Counted from when analytics answer or are given up, not from the first draw.
 */
const SHORTEST_MS = 2000;
const LONGEST_WAIT_MS = 5000;
const FADE_MS = 1500;

const logger = createLogger({ component: 'AppSplash' });

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Analytics, a language or a font that don't answer mustn't keep anybody out. */
const atMostAWhile = (work: Promise<void>) => Promise.race([work, wait(LONGEST_WAIT_MS)]);

/**
 * Never rejects, so failed analytics can't hold up the app. Running out of time isn't an error:
 * the 2000 ms still follow, 7000 in all, whereas a failure skips them.
 */
async function startAnalytics() {
  try {
    await atMostAWhile(initializeAnalytics());
    await wait(SHORTEST_MS);
  } catch (error) {
    logger.error('Analytics did not start', { error });
  }
}

/** Shows until it is known who uses the app and text can be drawn in their language, then fades out. */
export function AppSplash({ onAppReady }: { onAppReady: () => void }) {
  const { isAuthLoading } = useAuth();
  const [isPrepared, setIsPrepared] = useState(false);
  const isDone = isPrepared && !isAuthLoading;
  // Calls the latest onAppReady without making it a dependency, so a new function from the parent
  // doesn't restart the fade's timer.
  const finish = useEffectEvent(onAppReady);

  useEffect(() => {
    const canDrawText = Promise.all([fontsReady(), languageReady()]).then(() => {});
    Promise.all([startAnalytics(), atMostAWhile(canDrawText)]).then(() => setIsPrepared(true));
  }, []);

  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => finish(), FADE_MS);
    // Should sign-in start loading again during the fade, the timer is dropped and the logo fades
    // back in.
    return () => clearTimeout(timer);
  }, [isDone]);

  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(isDone ? 0 : 1, { duration: FADE_MS }),
  }));

  return (
    <Animated.View style={[styles.screen, fade]}>
      <Icon name="MiniLogo" size={106} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: mainTheme.colors.background,
  },
});
