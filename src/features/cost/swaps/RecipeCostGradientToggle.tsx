/*
 * Draws the on and off states of a switch from isSelected alone. It handles no presses and keeps
 * no state, so the knob's place, its icon and the colors change at once when the caller passes a
 * new value.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/** Shows whether a swap is chosen. The whole row around it is the switch. */
export const RecipeCostGradientToggle = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.track, isSelected ? styles.on : styles.off]}>
    <View style={styles.knob}>
      <Icon
        name={isSelected ? 'Check' : 'Close'}
        size={16}
        color={isSelected ? colors.primary_1 : colors.neutral_7}
      />
    </View>
  </View>
);

/**
 * The sizes depend on each other: the knob's 30 plus 3 of padding on both sides fills the height
 * of 36, and leaves it 60 - 6 - 30 = 24 to move sideways.
 */
const styles = StyleSheet.create({
  track: { width: 60, height: 36, padding: 3, borderRadius: 18 },
  on: { alignItems: 'flex-start', backgroundColor: colors.primary_1 },
  off: { alignItems: 'flex-end', backgroundColor: colors.neutral_7 },
  knob: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
  },
});
