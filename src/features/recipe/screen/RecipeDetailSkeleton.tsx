import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

/** The page's shapes, for a recipe of which nothing is known yet. */
export function RecipeDetailSkeleton() {
  const heroHeight = useHeroHeight();
  const shimmer = useSharedValue(0);
  useEffect(() => {
    const breath = withTiming(1, { duration: 1500, easing: Easing.inOut(Easing.quad) });
    shimmer.set(withRepeat(breath, -1, true));
  }, [shimmer]);
  const pulsing = useAnimatedStyle(() => ({ opacity: 0.3 + 0.4 * shimmer.get() }));

  return (
    <View aria-busy style={styles.page}>
      <View style={{ height: heroHeight }}>
        <Animated.View style={[styles.hero, pulsing]} />
        <Animated.View style={[styles.pill, { top: heroHeight - 59 }, pulsing]}>
          <Skeleton width={32} height={32} radius={16} isShimmerEnabled={false} />
          <Skeleton width={120} height={20} radius={10} isShimmerEnabled={false} />
        </Animated.View>
      </View>
      <View style={styles.text}>
        <Skeleton width="90%" height={32} />
        <View style={styles.lines}>
          <Skeleton />
          <Skeleton />
          <Skeleton width="60%" />
        </View>
        <View style={[styles.row, { gap: 16 }]}>
          {[1, 1.5, 1].map((flex, index) => (
            <Animated.View key={index} style={[styles.block, { flex, height: 53 }, pulsing]} />
          ))}
        </View>
      </View>
      <View style={[styles.row, styles.tabs]}>
        <Animated.View style={[styles.block, styles.tab, pulsing]} />
        <Animated.View style={[styles.block, styles.tab, pulsing]} />
      </View>
      <View style={styles.list}>
        {(['100%', '95%', '88%', '92%', '85%'] as const).map((length) => (
          <Skeleton key={length} width={length} height={20} radius={10} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.shade_1 },
  hero: { flex: 1, backgroundColor: colors.neutral_2 },
  pill: {
    position: 'absolute',
    left: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 4,
    paddingRight: 12,
    borderRadius: 20,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  text: { padding: 18 },
  lines: { gap: 4, marginTop: 8, marginBottom: 16 },
  row: { flexDirection: 'row' },
  block: { borderRadius: 10, backgroundColor: colors.neutral_2 },
  tabs: { gap: 12, paddingHorizontal: 18, paddingBottom: 12 },
  tab: { flex: 1, height: 48 },
  list: { gap: 20, paddingHorizontal: 18 },
});
