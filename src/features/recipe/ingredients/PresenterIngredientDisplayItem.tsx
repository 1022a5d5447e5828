/*
 * Shows one ingredient as a checkbox row, with amount and name on the first line and the remark
 * below. The row keeps no state of its own: pressing it passes its index to `onToggle`, and the
 * new tick arrives as a prop. Both lines are struck through while it is ticked.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { spreadMixedNumbers } from '#/core/measurement/amountText';
import { showIngredient } from '#/core/measurement/shownIngredient';
import type { Ingredient, MeasurementSystem } from '#/core/recipes/records';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle3, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  ingredient: Ingredient;
  scale: number;
  system: MeasurementSystem;
  /** Its place in the whole list. */
  index: number;
  isChecked: boolean;
  /**
   * Takes the index so that one function can serve all rows. The caller should keep its identity
   * stable, because `memo` compares props shallowly and a new function on each render would redraw
   * every row.
   */
  onToggle: (index: number) => void;
};

/** "2 cups flour", and under it what is said about it. A tap ticks it, and redraws no other row. */
export const PresenterIngredientDisplayItem = memo(function PresenterIngredientDisplayItem({
  ingredient,
  scale,
  system,
  index,
  isChecked,
  onToggle,
}: Props) {
  // Scale and system affect the row only through this call. The first line is left out when amount
  // and name are both empty, and the remark when it is an empty string, so no blank text takes up
  // space.
  const { amount, name, remark } = showIngredient(ingredient, scale, system);
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={() => onToggle(index)}
      {...pressedByKey(' ', () => onToggle(index))}
      style={styles.row}
    >
      {isChecked ? <Icon name="CheckCircle" size={20} /> : <View style={styles.circle} />}
      <View style={styles.text}>
        {Boolean(amount || name) && (
          <Subtitle3 style={[styles.name, isChecked && styles.checked]}>
            {amount && (
              <Title5 style={isChecked && styles.checked}>{spreadMixedNumbers(amount)}</Title5>
            )}
            {amount && ' '}
            {name}
          </Subtitle3>
        )}
        {remark !== '' && (
          <Subtitle3 style={[styles.annotation, isChecked && styles.checkedAnnotation]}>
            {remark}
          </Subtitle3>
        )}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.neutral_4,
  },
  text: { flex: 1 },
  name: { color: colors.shade_2 },
  checked: { color: colors.neutral_7, textDecorationLine: 'line-through' },
  annotation: { color: colors.neutral_7 },
  checkedAnnotation: { color: colors.neutral_6, textDecorationLine: 'line-through' },
});
