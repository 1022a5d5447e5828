/*
 * Draws a ticked item as a check box with a label of one line. A press only reports the item; the
 * box shows as unticked once the caller sets isRemoved, while the item itself may still be
 * checked.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { GroceryItem } from '#/core/grocery/records';
import { usePreferences } from '#/features/accounts';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';

import { cardStyles } from './cardStyles';
import { ItemLabel } from './ItemLabel';
import { displayTextOf } from './itemText';

type Props = {
  item: GroceryItem;
  /** It was just unticked. */
  isRemoved: boolean;
  onPress: (item: GroceryItem) => void;
};

/** Memoised, as the list asks for all its rows at every tick. */
export const GroceryIngredientCompletedItem = memo(function GroceryIngredientCompletedItem({
  item,
  isRemoved,
  onPress,
}: Props) {
  // Label and visible text both use these units, so they name the same amount.
  const units = usePreferences().userPreferences.preferredUnits;
  // Touch and space bar both come through here. Once the item is leaving, further presses are
  // dropped, or the same untick would be reported twice.
  const press = () => isRemoved || onPress(item);
  return (
    <View style={[cardStyles.row, styles.inset]}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={displayTextOf(item, units)}
        aria-checked={!isRemoved}
        onPress={press}
        {...pressedByKey(' ', press)}
        style={cardStyles.box}
      >
        <Icon name={isRemoved ? 'BoxUnChecked' : 'BoxChecked'} size={24} />
      </Pressable>
      <ItemLabel item={item} units={units} lines={1} />
    </View>
  );
});

const styles = StyleSheet.create({ inset: { paddingStart: 10 } });
