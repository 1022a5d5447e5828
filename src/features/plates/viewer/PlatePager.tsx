/*
 * Shows a row of pages and lets a swipe or a sideways step turn it. The parent owns `index`; a
 * drag moves just `position`, counted in pages. On release `pageAfterSwipe` picks a page, the
 * parent is asked for it, and the new `index` brings the row to rest through the effect. The
 * gesture's callbacks run on the UI thread, so the decision is handed over to React's.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { outOfReach } from '#/platform/screen/outOfReach';

import { useSidewaysSteps } from '#/platform/screen/sideways';

import {
  PLATE_VIEWER_SWIPE_ACTIVATION_DISTANCE as ACTIVATION,
  PLATE_VIEWER_SWIPE_DOMINANCE_RATIO as DOMINANCE,
  pageAfterSwipe,
} from './swipe';

const TURN_MS = 220;

type Props = {
  index: number;
  /** One for each page. */
  keys: readonly string[];
  onIndexChange: (index: number) => void;
  /** A swipe past either end. */
  onLeave: () => void;
  /** What the pages show, for those who can't see them. */
  accessibilityLabel: string;
  areKeysEnabled: boolean;
  renderPage: (index: number) => ReactNode;
};

/** Pages side by side, as wide as the window. Only those beside the open one exist. */
export function PlatePager({
  index,
  keys,
  onIndexChange,
  onLeave,
  accessibilityLabel,
  areKeysEnabled,
  renderPage,
}: Props) {
  const { width } = useWindowDimensions();
  const count = keys.length;
  /** In pages, so that a turned phone keeps its place. */
  const position = useSharedValue(index);
  // Where the row stood when the swipe began, perhaps between two pages if a turn was still
  // running.
  const grabbedAt = useSharedValue(index);
  const track = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));

  useEffect(() => {
    position.set(withTiming(index, { duration: TURN_MS }));
  }, [position, index]);

  // If the page stays the same, `index` doesn't change and the effect won't run, so the row has to
  // be sent back from here.
  function release(dx: number, vx: number) {
    const next = pageAfterSwipe({ dx, vx }, { index, count });
    if (next === 'out') onLeave();
    else if (next !== index) onIndexChange(next);
    else position.set(withTiming(index, { duration: TURN_MS }));
  }

  const swipe = Gesture.Pan()
    .activeOffsetX([-ACTIVATION, ACTIVATION])
    .failOffsetY([-ACTIVATION / DOMINANCE, ACTIVATION / DOMINANCE])
    .onStart(() => grabbedAt.set(position.get()))
    .onUpdate(({ translationX }) => {
      // A pull to the left is negative and raises the position: on a window 400 wide, -100 from
      // page 1 gives 1.25.
      const pulled = grabbedAt.get() - translationX / width;
      position.set(Math.min(count - 1, Math.max(0, pulled)));
    })
    .onEnd(({ translationX, velocityX }) => {
      // Velocity comes in points per second, but `release` wants milliseconds: -400 becomes -0.4.
      scheduleOnRN(release, translationX, velocityX / 1000);
    });

  // Unlike a swipe, a step past either end does nothing.
  const steps = useSidewaysSteps((by) => {
    const next = index + by;
    if (next >= 0 && next < count) onIndexChange(next);
  }, areKeysEnabled);

  const near = [index - 1, index, index + 1].filter((page) => page >= 0 && page < count);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View {...steps} accessibilityLabel={accessibilityLabel} style={styles.window}>
        <Animated.View style={[styles.track, track]}>
          {near.map((page) => (
            <View
              key={keys[page]}
              {...outOfReach(page !== index)}
              style={[styles.page, { width, left: page * width }]}
            >
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  track: { flex: 1 },
  page: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
