import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { eventBus } from '#/app/events';
import { useTranslation } from '#/i18n';
import { useErrand } from '#/platform/device/appState';
import { outOfReach } from '#/platform/screen/outOfReach';
import { useAnnouncement } from '#/platform/screen/useAnnouncement';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useIsLoadingScreenUp } from './useIsLoadingScreenUp';

const MESSAGE_MS = 3000;

/** Covers the app during long work, with a title or with messages that take turns. */
export function GlobalLoadingFull() {
  const { t } = useTranslation();
  const isLoading = useIsLoadingScreenUp();
  /** What is left to say; the last message stays. */
  const [messages, setMessages] = useState<string[]>([]);

  useEffect(
    () =>
      eventBus.subscribeToEventLoadingScreenShown((content) => {
        setMessages(content?.title ? [content.title] : [...(content?.messages ?? [])]);
      }),
    [],
  );

  useErrand(isLoading);

  useEffect(() => {
    if (messages.length < 2) return;
    const timer = setTimeout(() => setMessages(messages.slice(1)), MESSAGE_MS);
    return () => clearTimeout(timer);
  }, [messages]);

  const message = messages[0] ?? t('GlobalLoadingFull.title');
  useAnnouncement(isLoading && message);

  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isLoading ? 1 : 0) }));

  return (
    <Animated.View
      {...outOfReach(!isLoading)}
      style={[styles.cover, fade, !isLoading && styles.letsTouchesThrough]}
    >
      <Display5 style={styles.text}>{message}</Display5>
      <LoadingDots loading={isLoading} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: mainTheme.colors.shade_1,
  },
  letsTouchesThrough: { pointerEvents: 'none' },
  text: { textAlign: 'center' },
});
