/*
 * Lays a page over its parent, fades it in and ignores touches until 300 ms have passed. The wait
 * begins on mount, which is why the key matters: with the same key, new children would take taps
 * at once.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { fadingOut } from '#/platform/screen/fadingOut';
import { useOutOfReachWhenGone } from '#/platform/screen/outOfReach';
import { onPageChange } from '#/platform/screen/pageChange';

const FADE_MS = 300;

/** Give it the page's name as its key. The second of two quick taps doesn't press the next page too. */
export function FadingPage({ children }: { children: ReactNode }) {
  const [takesTaps, setTakesTaps] = useState(false);
  useEffect(() => {
    onPageChange();
    const timer = setTimeout(() => setTakesTaps(true), FADE_MS);
    // Stops the timer when the page goes before its 300 ms are up.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Animated.View
      entering={FadeIn.duration(FADE_MS)}
      exiting={fadingOut(150)}
      style={[StyleSheet.absoluteFill, !takesTaps && styles.letsTapsThrough]}
    >
      <View ref={useOutOfReachWhenGone()} style={styles.page}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, letsTapsThrough: { pointerEvents: 'none' } });
