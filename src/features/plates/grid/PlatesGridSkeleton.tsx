/*
 * Draws `count` square placeholders in wrapping rows, with the cell size and gap of the real grid,
 * so that the plates later take the same places.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

import { GRID_GAP, getGridCellSize } from './gridSizes';

export function PlatesGridSkeleton({ count }: { count: number }) {
  const size = getGridCellSize(useWindowDimensions().width);
  return (
    <View style={styles.grid}>
      {Array.from({ length: count }, (_, place) => (
        <Skeleton key={place} width={size} height={size} radius={0} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GRID_GAP },
});
