/*
 * Draws a card for one taste score and a skeleton with the same frame for the time before there is
 * one. The score takes two ways: the bubble gets it as a prop, while the bar follows a shared
 * value that an effect animates. Without a score the bar is empty and the subtitle is left out.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { TasteBubble } from '#/features/plates';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { Subtitle4, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  label: string;
  /** From 0 to 100. */
  value: number | null;
  /** Shows beside a score only. */
  subtitle: string;
  textColor: string;
  backgroundColor: string;
  icon: number;
  isValueAnimated?: boolean;
  isProgressAnimated?: boolean;
  /**
   * In milliseconds, for the bubble and the bar alike.
   */
  animationDuration?: number;
};

/** One dimension of taste: its score, as a figure and as a bar, and what it tells. */
export function TasteFlavorRow({
  label,
  value,
  subtitle,
  textColor,
  backgroundColor,
  icon,
  isValueAnimated = false,
  isProgressAnimated = false,
  animationDuration = 1500,
}: Props) {
  // Begins at 0, so an animated bar grows from empty when the row mounts.
  const share = useSharedValue(0);
  useEffect(() => {
    // Without animation the bar still goes through withTiming, but with no time to be seen
    // growing.
    const duration = isProgressAnimated ? animationDuration : 0;
    // A new value starts from where the bar stands: from 40 to 70 it grows by 30 and doesn't begin
    // again at 0. Null brings it back to 0.
    share.set(withTiming(value ?? 0, { duration, easing: Easing.out(Easing.quad) }));
  }, [value, isProgressAnimated, animationDuration, share]);
  // The score is the percentage itself: 65 fills 65% of the track.
  const bar = useAnimatedStyle(() => ({ width: `${share.get()}%` }));

  return (
    <View style={[styles.card, { backgroundColor }]}>
      <TasteBubble
        {...{ label, value, textColor, backgroundColor, icon, animationDuration }}
        isAnimated={isValueAnimated}
        isShowLabel={false}
      />
      <View style={styles.facts}>
        <Title4 style={{ color: textColor }}>{label}</Title4>
        <View style={styles.track}>
          <Animated.View style={[styles.bar, { backgroundColor: textColor }, bar]} />
        </View>
        {value !== null && subtitle !== '' && (
          <Subtitle4 style={styles.subtitle}>{subtitle}</Subtitle4>
        )}
      </View>
    </View>
  );
}

/**
 * Shares the card style with the real row, so padding and corners stay the same when it is
 * replaced. A radius of half the 76 makes the first shape a circle.
 */
export const TasteFlavorRowSkeleton = () => (
  <View style={[styles.card, styles.placeholder]}>
    <Skeleton width={76} height={76} radius={38} />
    <View style={[styles.facts, styles.placeholderFacts]}>
      <Skeleton width="50%" />
      <Skeleton width="100%" />
      <Skeleton width="80%" />
    </View>
  </View>
);

/**
 * The track hides its overflow, which keeps the bar within the rounded ends.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 20, padding: 28, borderRadius: 20 },
  facts: { flex: 1 },
  track: {
    height: 6,
    marginTop: 8,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: colors.shade_1,
  },
  bar: { height: '100%', borderRadius: 3 },
  subtitle: { marginTop: 6, color: colors.neutral_7 },
  placeholder: { backgroundColor: colors.neutral_1 },
  placeholderFacts: { gap: 10 },
});
