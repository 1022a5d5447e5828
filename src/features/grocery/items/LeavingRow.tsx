import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { cardStyles, ROW_HEIGHT } from './cardStyles';

export const groceryIngredientItemAnimationDurationMs = 500;

type Props = { itemId: string; isRemoved: boolean; children: ReactNode };

/** A row that fades when it is removed, and shrinks to nothing in the second half of that. */
export function LeavingRow({ itemId, isRemoved, children }: Props) {
  const progress = useSharedValue(Number(isRemoved));
  const height = useSharedValue(ROW_HEIGHT);
  const shown = useRef({ itemId, isRemoved });

  useEffect(() => {
    const before = shown.current;
    shown.current = { itemId, isRemoved };
    if (before.isRemoved === isRemoved) return;
    // The list hands a row on to another item, which has nothing to animate.
    const duration = before.itemId === itemId ? groceryIngredientItemAnimationDurationMs : 0;
    progress.set(withTiming(Number(isRemoved), { duration }));
  }, [progress, itemId, isRemoved]);

  const leaving = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    marginBottom: -height.get() * Math.max(0, 2 * progress.get() - 1),
  }));

  return (
    <View style={styles.window}>
      <Animated.View
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={[cardStyles.row, leaving]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts at the bottom only: the check box reaches out to the card's edge.
  window: { overflow: 'hidden', marginHorizontal: -20, paddingHorizontal: 20 },
});
