import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { eventBus, type SnackBarAlert } from '#/app/events';
import { announce } from '#/platform/screen/announce';
import { KeyboardStickyView } from '#/platform/screen/keyboardViews';
import { rHeight, rWidth } from '#/ui/layout';

import { SnackBar } from './SnackBar';

const DEFAULT_DURATION = 3000;
const SLIDE_OUT = 400;

/** Shows the alerts that any code publishes as "SHOW_ALERT"; a new one replaces the old at once. */
export function SnackBarProvider() {
  const [alert, setAlert] = useState<SnackBarAlert | null>(null);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const offset = useSharedValue(height);
  const slid = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    // A copy, so that the same record published again starts the wait anew.
    const shown = eventBus.subscribe('SHOW_ALERT', (next) => setAlert({ ...next }));
    const hidden = eventBus.subscribe('HIDE_ALERT', () => setAlert(null));
    return () => {
      shown.unsubscribe();
      hidden.unsubscribe();
    };
  }, []);

  // Not again when a keyboard changes the window's height.
  useEffect(() => {
    if (alert)
      announce([alert.message, alert.itemTitle, alert.actionText].filter(Boolean).join(' '));
  }, [alert]);

  useEffect(() => {
    if (!alert) {
      offset.set(height);
      return;
    }
    const duration = alert.duration || DEFAULT_DURATION;
    offset.set(withTiming(0, { duration: 300 }));
    const slideOut = setTimeout(
      () => offset.set(withTiming(height, { duration: SLIDE_OUT })),
      duration,
    );
    const remove = setTimeout(() => setAlert(null), duration + SLIDE_OUT);
    return () => {
      clearTimeout(slideOut);
      clearTimeout(remove);
    };
  }, [alert, height, offset]);

  if (!alert) return null;
  const { duration: _, ...card } = alert;
  return (
    <KeyboardStickyView
      offset={{ opened: bottom }}
      style={[styles.bar, { bottom: bottom + rHeight(8) }]}
    >
      <Animated.View style={slid}>
        <SnackBar {...card} timeOut={0} />
      </Animated.View>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, marginHorizontal: rWidth(16) },
});
