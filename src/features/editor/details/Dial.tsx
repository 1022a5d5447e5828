import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { getTimeText } from '#/features/recipe';
import { useTranslation } from '#/i18n';
import { Body4, Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const SIZE = 75;
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: 32.5, strokeWidth: 2, fill: 'none' };
const CIRCUMFERENCE = 2 * Math.PI * ring.r;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

type Props = { title: string; time: number; onPress: () => void };

/** A time in a ring that fills with the minutes of the hour. */
export function Dial({ title, time, onPress }: Props) {
  const { t } = useTranslation();
  const share = useSharedValue(0);
  useEffect(() => {
    share.set(0);
    share.set(withTiming(Math.min(time / 60, 1), { duration: 1000 }));
  }, [share, time]);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: CIRCUMFERENCE * (1 - share.get()) }));

  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.dial}>
      <View style={styles.face}>
        <Svg width={SIZE} height={SIZE} style={styles.fromTheTop}>
          <Circle {...ring} stroke={colors.neutral_2} />
          <AnimatedCircle
            {...ring}
            stroke={colors.primary_1}
            strokeDasharray={CIRCUMFERENCE}
            animatedProps={arc}
          />
        </Svg>
        <Body4 maxFontSizeMultiplier={1}>{getTimeText(time, t)}</Body4>
      </View>
      <Subtitle4>{title}</Subtitle4>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dial: { alignItems: 'center', gap: 8 },
  face: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  fromTheTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
