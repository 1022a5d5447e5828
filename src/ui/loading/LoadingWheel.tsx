import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useTranslation } from '#/i18n';
import { colors } from '#/ui/theme';

type Props = {
  size?: number;
  strokeWidth?: number;
  color?: string;
  /** Milliseconds for one turn. */
  duration?: number;
};

export function LoadingWheel({
  size = 25,
  strokeWidth = 2,
  color = colors.primary_1,
  duration = 2000,
}: Props) {
  const { t } = useTranslation();
  const turn = useSharedValue(0);

  useEffect(() => {
    turn.set(0);
    turn.set(withRepeat(withTiming(360, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(turn);
  }, [turn, duration]);

  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const ring = { borderRadius: size / 2, borderWidth: strokeWidth };
  const track = color === colors.primary_1 ? 'rgba(255, 90, 87, 0.2)' : 'rgba(0, 0, 0, 0.1)';
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('Common.Controls.Loading')}
      style={{ width: size, height: size }}
    >
      <View style={[StyleSheet.absoluteFill, ring, { borderColor: track }]} />
      <Animated.View
        style={[StyleSheet.absoluteFill, ring, styles.spinner, { borderTopColor: color }, turning]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { borderColor: 'transparent' } });
