import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useReanimatedKeyboardAnimation } from '#/platform/screen/keyboardViews';

/** Ends where the keyboard begins. For a screen that reaches down to the window's lower edge. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { height } = useReanimatedKeyboardAnimation();
  // The library counts the keyboard's height upwards.
  const room = useAnimatedStyle(() => ({ paddingBottom: Math.abs(height.get()) }));
  return <Animated.View style={[styles.fill, room]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
