import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { usePressFeedback } from './usePressFeedback';

type Props = {
  /** The part of its size that it loses at full press. */
  by: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card that shrinks under the finger, with all that is on it. */
export function Shrinking({ by, style, children }: Props) {
  const press = usePressFeedback();
  const shrunk = useAnimatedStyle(() => ({
    transform: [{ scale: 1 - by * press.progress.get() }],
  }));
  return (
    <GestureDetector gesture={press.gesture} touchAction="manipulation">
      <Animated.View style={[style, shrunk]}>{children}</Animated.View>
    </GestureDetector>
  );
}
