import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const PADDING = 2;

type Props = { amount: number; percent: number; height?: number };

/** A pill that grows in its track; with nothing to show it holds a cross. */
export function PercentBar({ amount, percent, height = 28 }: Props) {
  const [room, setRoom] = useState(0);
  const least = height - 2 * PADDING;
  const isEmpty = !amount || !(percent > 0);
  const share = isEmpty ? 0 : Math.min(percent, 100) / 100;
  const width = least + share * Math.max(0, room - 2 * PADDING - least);
  const grown = useAnimatedStyle(() => ({ width: withTiming(width, { duration: 1500 }) }));

  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={[styles.track, { height, borderRadius: height }]}
    >
      <Animated.View style={[styles.pill, { height: least, borderRadius: least }, grown]}>
        {isEmpty && <Icon name="CloseGrey" size={16} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { padding: PADDING, backgroundColor: colors.neutral_2 },
  pill: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.shade_1 },
});
