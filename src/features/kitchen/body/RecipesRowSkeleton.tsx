/*
 * Draws two still recipe skeletons side by side, spaced like the cards, which bring half a gap at
 * either side: with a GAP of 16 that is 8 at the outer edges and 16 between them.
 */
import { StyleSheet, View } from 'react-native';

import { RecipeGridSkeleton } from '../skeletons/RecipeGridSkeleton';
import { GAP, useKitchenSizes } from './kitchenSizes';

/** In place of two recipe cards. */
export function RecipesRowSkeleton() {
  const { recipe } = useKitchenSizes();
  return (
    <View style={styles.row}>
      <RecipeGridSkeleton size={recipe} isShimmerEnabled={false} />
      <RecipeGridSkeleton size={recipe} isShimmerEnabled={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: GAP / 2, marginBottom: GAP },
});
