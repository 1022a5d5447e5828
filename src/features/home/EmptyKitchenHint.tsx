import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { TAB_BAR_BOTTOM_OFFSET } from '#/app/routes';
import { arrowDown } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const LEAP = 10;

/**
 * Points to the button with which the first recipe comes into the kitchen. In a low window it gives way
 * to what stands above `roomFrom`.
 */
export function EmptyKitchenHint({ roomFrom }: { roomFrom: number }) {
  const { t } = useTranslation();
  const [top, setTop] = useState(Infinity);
  const progress = useSharedValue(0);
  // Below a recipe that somebody cooks from it would cost power for hours.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    progress.set(0);
    progress.set(withRepeat(withTiming(1, { duration: 800 }), -1, true));
    return () => cancelAnimation(progress);
  }, [progress, isFocused]);
  const leaping = useAnimatedStyle(() => ({
    transform: [{ translateY: -LEAP * progress.get() }],
  }));
  return (
    <View
      style={[styles.hint, top < roomFrom && styles.away]}
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
    >
      <View style={styles.bubble}>
        <Title5 style={styles.text}>{t('Home.Recipes.Empty')}</Title5>
      </View>
      <Animated.View style={leaping}>
        <Image source={arrowDown} style={styles.arrow} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    // The left half may hold the recipe that everybody starts with.
    left: '50%',
    right: 18,
    bottom: TAB_BAR_BOTTOM_OFFSET + 24,
    alignItems: 'flex-end',
    gap: 16,
    pointerEvents: 'none',
  },
  away: { opacity: 0 },
  bubble: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...mainTheme.shadows.container,
  },
  text: { textAlign: 'center' },
  arrow: { width: 36, height: 68, marginRight: 14 },
});
