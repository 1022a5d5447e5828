import { Pressable, StyleSheet, View } from 'react-native';

import { spreadMixedNumbers } from '#/core/measurement/amountText';
import { showIngredient } from '#/core/measurement/shownIngredient';
import type { Ingredient } from '#/core/recipes/records';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useRecipeContext } from '../screen/RecipeContext';

type Props = { ingredient: Ingredient; isChecked: boolean; onToggle: () => void };

export function IngredientListItem({ ingredient, isChecked, onToggle }: Props) {
  const { scale, system } = useRecipeContext();
  // As the list will have it: with every food that the line names, and the upper end of a range.
  const { amount, name } = showIngredient(ingredient, scale, system, true);
  const text = `${amount} ${name}`.trim();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={text}
        aria-checked={isChecked}
        onPress={onToggle}
        {...pressedByKey(' ', onToggle)}
        style={styles.box}
      >
        <Icon name={isChecked ? 'BoxChecked' : 'BoxUnChecked'} size={24} />
      </Pressable>
      <Subtitle3 aria-hidden style={styles.text}>
        {spreadMixedNumbers(text)}
      </Subtitle3>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // A finger's width around the box.
  box: { padding: 14, marginLeft: -14 },
  text: { flex: 1, paddingVertical: 8, color: mainTheme.colors.shade_2 },
});
