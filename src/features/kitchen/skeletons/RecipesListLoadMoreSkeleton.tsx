import { StyleSheet, View } from 'react-native';

import { RecipeListItemSkeleton } from './RecipeListItemSkeleton';

/** Below a list whose next page is on its way. */
export function RecipesListLoadMoreSkeleton() {
  return (
    <View style={styles.rows}>
      <RecipeListItemSkeleton />
      <RecipeListItemSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12, paddingTop: 12, paddingBottom: 24 } });
