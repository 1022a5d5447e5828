import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { IconButton } from '#/ui/icon/IconButton';
import { mainTheme } from '#/ui/theme';

import { CARD_HEIGHT } from './NotificationImageContainer';

const { colors } = mainTheme;

type Props = { drag: SharedValue<number>; onPress: () => void; onFocus: () => void };

/** The square that deletes. It slides in behind the row that is dragged away. */
export function SwipeableRightAction({ drag, onPress, onFocus }: Props) {
  const following = useAnimatedStyle(() => ({
    transform: [{ translateX: drag.get() + CARD_HEIGHT }],
  }));
  return (
    <Animated.View style={following}>
      <IconButton
        name="Trash"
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
