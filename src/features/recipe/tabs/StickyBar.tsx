import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

export type StickyBarProps = {
  children: ReactNode;
  scrollY: SharedValue<number>;
  /** The offset at which it stops moving with the page. */
  collapsedAt: number;
  /** Where on the screen it stops. */
  topHeight: number;
};

export function StickyBar({ children, scrollY, collapsedAt }: StickyBarProps) {
  const held = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, scrollY.get() - collapsedAt) }],
  }));
  return <Animated.View style={[styles.above, held]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ above: { zIndex: 1 } });
