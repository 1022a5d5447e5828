/*
 * Shows the current amount in a bubble that follows the slider. The position is a shared value, so
 * the bubble moves without a new render, while text and colour come with the props.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '#/ui/icon/Icon';
import { Title3 } from '#/ui/text';
import { colors } from '#/ui/theme';

import { whiteControl } from './panelLook';

type Props = {
  text: string;
  /**
   * An index into the scale values, not a distance.
   */
  position: SharedValue<number>;
  /** How far the slider's thumb moves from one position to the next. */
  step: number;
  isSliding: boolean;
};

/** The bubble over the slider's thumb. */
export function SlidingServingIndicator({ text, position, step, isSliding }: Props) {
  // At index 3 with a step of 24 the bubble stands 72 to the right of its start.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * step }] }));
  return (
    <Animated.View style={[styles.bubble, moved]}>
      <Icon name="ForkKnife" size={24} />
      <Title3 style={{ color: isSliding ? colors.primary_1 : colors.shade_2 }}>{text}</Title3>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    ...whiteControl,
    flexDirection: 'row',
    gap: 8,
    width: '23%',
    minWidth: 82,
    paddingVertical: 6,
    borderRadius: 999,
  },
});
