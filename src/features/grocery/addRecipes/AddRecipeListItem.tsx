import { Pressable, StyleSheet, View } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { rWidth } from '#/ui/layout';
import { SquareImage } from '#/ui/media/SquareImage';
import { Subtitle3, Title4 } from '#/ui/text';

type Props = { recipe: Recipe; isSelected: boolean; onToggle: () => void };

export const AddRecipeListItem = ({ recipe, isSelected, onToggle }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={recipe.name}
    aria-checked={isSelected}
    onPress={onToggle}
    {...pressedByKey(' ', onToggle)}
    style={styles.row}
  >
    <SquareImage media={recipe.media?.[0]} size={rWidth(78)} />
    <View style={styles.texts}>
      <Title4 numberOfLines={1}>{recipe.name}</Title4>
      {!!recipe.description && <Subtitle3 numberOfLines={1}>{recipe.description}</Subtitle3>}
    </View>
    <Icon name={isSelected ? 'BoxChecked' : 'BoxUnChecked'} size={24} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
