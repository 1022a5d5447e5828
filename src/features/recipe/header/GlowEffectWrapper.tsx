import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { afterInteractions } from '#/platform/screen/interactions';

const BORDER = 2;
const FADE_MS = 700;
const GLOW_MS = 5000;

/** A coloured ring that draws the eye to its child for the first seconds. */
export function GlowEffectWrapper({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const [isGlowing, setIsGlowing] = useState(true);
  const opacity = useSharedValue(0);
  const pulse = useSharedValue(1);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() * pulse.get() }));

  useEffect(() => {
    const end = (isFinished?: boolean) => {
      'worklet';
      if (isFinished) scheduleOnRN(setIsGlowing, false);
    };
    const fade = { duration: FADE_MS };
    return afterInteractions(() => {
      opacity.set(
        withSequence(withTiming(1, fade), withDelay(GLOW_MS - FADE_MS, withTiming(0, fade, end))),
      );
      // It dims once while it comes in.
      pulse.set(
        withSequence(
          withTiming(0.5, { ...fade, easing: Easing.inOut(Easing.ease) }),
          withTiming(1, { duration: 300 }),
        ),
      );
    });
  }, [opacity, pulse]);

  return (
    <View style={style}>
      {isGlowing && (
        <Animated.View pointerEvents="none" style={[styles.ring, faded]}>
          <LinearGradient
            colors={['#FF8E8E', '#DF75E4']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={styles.fill}
          />
        </Animated.View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: -BORDER,
    right: -BORDER,
    bottom: -BORDER,
    left: -BORDER,
    borderRadius: 999,
    overflow: 'hidden',
  },
  fill: { flex: 1 },
});
