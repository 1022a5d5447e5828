import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export type PinnedBarProps = {
  children: ReactNode;
  /** How far the list is scrolled. */
  scrollY: SharedValue<number>;
  /** The offset from which the bar stays in view. */
  from: number;
  /** Where it then stands. */
  top: number;
  /** Bars lie over the rows, and the higher level over the lower. */
  level: number;
};

/** Goes on the list's header, so that the bars in it lie over the rows. */
export const pinnedBarParent: ViewStyle = { zIndex: 1 };

/** Farther than any list is long. */
const REACH = 1_000_000;

/**
 * A part of a list's header that scrolls up to its place and stays there. Android looks for a touch only
 * as far as the header reached when it was last laid out, and would find the row that lies beneath: the
 * `hitSlop` counts for that. The bar itself takes no touch, so that it keeps none from the rows.
 */
export function PinnedBar({ children, scrollY, from, level }: PinnedBarProps) {
  const pinned = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, scrollY.get() - from) }],
  }));
  return (
    <Animated.View
      pointerEvents="box-none"
      hitSlop={{ bottom: REACH }}
      style={[{ zIndex: level }, pinned]}
    >
      {children}
    </Animated.View>
  );
}
