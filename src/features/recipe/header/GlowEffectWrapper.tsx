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

type Props = {
  children: ReactNode;
  /** 0 keeps the ring for good. */
  hideGlowAfterMs?: number;
  style?: StyleProp<ViewStyle>;
};

/** A coloured ring that draws the eye to its child for the first seconds. */
export function GlowEffectWrapper({ children, hideGlowAfterMs = 5000, style }: Props) {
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
      const coming = withTiming(1, fade);
      const going = withDelay(Math.max(0, hideGlowAfterMs - FADE_MS), withTiming(0, fade, end));
      opacity.set(hideGlowAfterMs > 0 ? withSequence(coming, going) : coming);
      // It dims once while it comes in.
      pulse.set(
        withSequence(
          withTiming(0.5, { ...fade, easing: Easing.inOut(Easing.ease) }),
          withTiming(1, { duration: 300 }),
        ),
      );
    });
  }, [opacity, pulse, hideGlowAfterMs]);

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
