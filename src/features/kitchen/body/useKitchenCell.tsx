import { StyleSheet, View } from 'react-native';

import { CreateRecipeCell } from './CreateRecipeCell';
import { KitchenCell, type KitchenCellProps } from './KitchenCell';
import type { ImportQueue, KitchenListItem } from './kitchenOrder';
import { GAP, useKitchenSizes } from './kitchenSizes';

/** The way to a new recipe stands among the cards, so it is an item. */
export const CREATE: KitchenListItem = { uid: 'create-new' };

type Cards = Omit<KitchenCellProps, 'queue'> & {
  queue: ImportQueue;
  onPressRecipeCreate?: () => void;
};

/**
 * Draws an item of the kitchen. The function stays the same while what it is given does, so that a
 * page which arrives draws no card again that is there already.
 */
export function useKitchenCell({
  queue: { length, activeUid },
  creators,
  userId,
  isCreatorPillButtonVisible,
  onPressRecipe,
  onPressRecipePlatePhoto,
  onLongPressRecipe,
  highlight,
  onPostImportHighlightComplete,
  onPressRecipeCreate,
}: Cards) {
  const { row } = useKitchenSizes();
  const cards = {
    queue: { length, activeUid },
    creators,
    userId,
    isCreatorPillButtonVisible,
    onPressRecipe,
    onPressRecipePlatePhoto,
    onLongPressRecipe,
    highlight,
    onPostImportHighlightComplete,
  };
  return ({ item }: { item: KitchenListItem }) => (
    <View style={[styles.cell, { height: row }]}>
      {item === CREATE && onPressRecipeCreate ? (
        <CreateRecipeCell onPress={onPressRecipeCreate} />
      ) : (
        <KitchenCell {...cards} item={item} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { paddingHorizontal: GAP / 2 } });
