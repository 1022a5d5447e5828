import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { outOfReach } from '#/platform/screen/outOfReach';
import { mainTheme } from '#/ui/theme';

import { CardHeader, type CardTitles, COLLAPSED_HEIGHT, HEADING_HEIGHT } from './CardHeader';

const { colors, shadows } = mainTheme;
const BORDER = 1;

type Props = CardTitles & {
  children: ReactNode;
  initialExpandState?: boolean;
  onExpand?: () => void;
  disabled?: boolean;
  /** In place of the content's own height. */
  expandedHeight?: SharedValue<number>;
  bottomPadding?: number;
  titleMarginBottomExpanded?: number;
  /** Opens the card whenever it rises, so that a refusal is never hidden inside. */
  refusals?: number;
};

/** A card that folds to a strip with a summary. Its content stays mounted, and keeps what was typed. */
export function ExpandableCard({
  children,
  initialExpandState = true,
  onExpand,
  disabled = false,
  expandedHeight,
  bottomPadding = 32,
  titleMarginBottomExpanded,
  refusals = 0,
  ...titles
}: Props) {
  const [isExpanded, setIsExpanded] = useState(initialExpandState);
  const progress = useSharedValue(initialExpandState ? 1 : 0);
  const contentHeight = useSharedValue(0);
  useEffect(
    () => progress.set(withTiming(isExpanded ? 1 : 0, { duration: 200 })),
    [progress, isExpanded],
  );
  useEffect(() => {
    if (refusals > 0) setIsExpanded(true);
  }, [refusals]);

  const titleMargin = titleMarginBottomExpanded || 24;
  const paddingBottom =
    COLLAPSED_HEIGHT + bottomPadding - HEADING_HEIGHT - titleMargin - 2 * BORDER;
  const sized = useAnimatedStyle(() => {
    // At rest it follows its content in the same frame, without waiting for a measurement.
    if (progress.get() === 1 && !expandedHeight) return { height: 'auto' };
    const open = (expandedHeight ?? contentHeight).get() + bottomPadding + COLLAPSED_HEIGHT;
    return { height: interpolate(progress.get(), [0, 1], [COLLAPSED_HEIGHT, open]) };
  });

  function toggle() {
    if (!isExpanded) onExpand?.();
    setIsExpanded(!isExpanded);
  }

  return (
    <View style={styles.card}>
      <Animated.View style={[styles.body, sized]}>
        <CardHeader
          {...titles}
          isExpanded={isExpanded}
          progress={progress}
          marginBottom={titleMargin}
          disabled={disabled}
          onPress={toggle}
        />
        <View
          {...outOfReach(!isExpanded)}
          style={{ marginBottom: Math.max(0, paddingBottom) }}
          onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadows.container,
    shadowOpacity: 0.06,
    marginHorizontal: 12,
    borderRadius: 19,
    backgroundColor: colors.shade_1,
  },
  body: {
    borderWidth: BORDER,
    borderColor: colors.neutral_3,
    borderRadius: 19,
    overflow: 'hidden',
  },
});
