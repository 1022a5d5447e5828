/*
 * Unfolds a list of radio rows below an info row and reports the value that was pressed. The
 * parent owns both the open state and the selection, so a press changes nothing here until new
 * props arrive. Height, opacity and offset are animated together from the open flag.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { outOfReach } from '#/platform/screen/outOfReach';

import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Subtitle2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
/**
 * The unfolded height is calculated from this, so it must stay the real height of a row.
 */
const ROW = 60;
const UNFOLD = { duration: 200, easing: Easing.out(Easing.ease) };

export type Choices = {
  /**
   * The value is the React key as well as what a press reports, so it must be unique within the
   * list.
   */
  dropdownItems: { value: string; label: string; lableIcon: IconName }[];
  selectedDropdownItem?: string;
  onDropdownItemPress?: (value: string) => void;
};

export function InfoModalChoices(props: Choices & { isOpen: boolean }) {
  const { dropdownItems, selectedDropdownItem, onDropdownItemPress, isOpen } = props;
  // Three choices give 180. Knowing the height beforehand spares measuring the rows, and an empty
  // list stays at 0.
  const height = ROW * dropdownItems.length;
  // Each timing starts from the current value, so a tap halfway through turns the movement around
  // without a jump.
  const unfolding = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? height : 0, UNFOLD),
    opacity: withTiming(isOpen ? 1 : 0, UNFOLD),
    transform: [{ translateY: withTiming(isOpen ? 0 : -10, UNFOLD) }],
  }));

  // Folded rows stay mounted at height 0, so hiding them from view isn't enough: they are also
  // disabled and the list is put out of reach.
  return (
    <Animated.View
      accessibilityRole="radiogroup"
      {...outOfReach(!isOpen)}
      style={[styles.list, unfolding]}
    >
      {dropdownItems.map(({ value, label, lableIcon }) => {
        // Without a selected value no row matches, and none is ticked.
        const isChosen = value === selectedDropdownItem;
        const color = isChosen ? colors.primary_1 : colors.neutral_7;
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={!isOpen}
            onPress={() => onDropdownItemPress?.(value)}
            {...pressedByKey(' ', () => onDropdownItemPress?.(value))}
            style={styles.row}
          >
            <Icon name={lableIcon} size={24} color={color} />
            <Subtitle2 style={{ flex: 1, color }}>{label}</Subtitle2>
            {isChosen && <Icon name="CheckPrimary" size={24} />}
          </TouchableOpacity>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { overflow: 'hidden' },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 20, paddingStart: 28 },
});
