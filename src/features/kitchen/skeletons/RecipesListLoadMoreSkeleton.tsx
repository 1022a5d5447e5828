import { StyleSheet, View } from 'react-native';

import { LIST_SIDE } from '../lists/TileOrRowList';
import { useGridLayout } from '../lists/useGridLayout';
import { RecipeGridSkeleton } from './RecipeGridSkeleton';
import { RecipeListItemSkeleton } from './RecipeListItemSkeleton';

const GRID_GAP = 10;

/** Below a list whose next page is on its way. */
export function RecipesListLoadMoreSkeleton({ isGridView = false }: { isGridView?: boolean }) {
  const size = useGridLayout(3, GRID_GAP, LIST_SIDE, LIST_SIDE);
  return isGridView ? (
    <View style={[styles.box, styles.tiles]}>
      <RecipeGridSkeleton size={size} />
      <RecipeGridSkeleton size={size} />
      <RecipeGridSkeleton size={size} />
    </View>
  ) : (
    <View style={styles.box}>
      <RecipeListItemSkeleton />
      <RecipeListItemSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, paddingTop: 12, paddingBottom: 24 },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: GRID_GAP },
});
