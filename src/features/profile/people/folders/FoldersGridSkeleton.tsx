/*
 * Draws a still grid of square tiles with two shorter bars under each, sized by the caller so that
 * the real folders can take their place without a jump.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

/**
 * Six cells make three rows when cellSize is meant for two columns.
 */
const CELLS = [0, 1, 2, 3, 4, 5];

/** In the place of folders that are on their way. */
export const FoldersGridSkeleton = ({ cellSize }: { cellSize: number }) => (
  <View aria-busy style={styles.grid}>
    {CELLS.map((cell) => (
      <View key={cell} style={styles.cell}>
        <Skeleton width={cellSize} height={cellSize} radius={12} />
        <Skeleton width={cellSize * 0.8} height={16} radius={6} />
        <Skeleton width={cellSize * 0.5} height={14} radius={6} />
      </View>
    ))}
  </View>
);

/**
 * The gap and side padding equal those of the folders screen, on which its cell size is based.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingHorizontal: 18 },
  cell: { gap: 8 },
});
