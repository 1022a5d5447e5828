/*
 * Draws the button that deletes, and moves it along with the row's drag. The drag is read inside
 * an animated style, so following the finger needs no new render.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { IconButton } from '#/ui/icon/IconButton';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { mainTheme } from '#/ui/theme';

import { CARD_HEIGHT } from './NotificationImageContainer';

const { colors } = mainTheme;

type Props = {
  /**
   * Zero at rest, and negative while the row is dragged to the left.
   */
  drag: SharedValue<number>;
  /** What the row says. */
  message: string;
  onPress: () => void;
  onFocus: () => void;
};

/** The square that deletes. It slides in behind the row that is dragged away. */
export function SwipeableRightAction({ drag, message, onPress, onFocus }: Props) {
  // At rest the button is moved 78 to the right of its place. A drag of -30 leaves it 48 away, and
  // at -78 it has arrived.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateX: drag.get() + CARD_HEIGHT }],
  }));
  return (
    <Animated.View style={following}>
      <IconButton
        name="Trash"
        accessibilityLabel={`${useIconLabel('Trash')}, ${message}`}
        size={24}
        fill={colors.shade_1}
        hitSlop={0}
        onPress={onPress}
        onFocus={onFocus}
        style={styles.square}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  square: {
    width: CARD_HEIGHT,
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.error_2,
  },
});
