/*
 * Draws a still row of four folder skeletons, with the tile size and row height that the real
 * carousel takes from useKitchenSizes, so both fill the same height. Tiles that don't fit the
 * width are cut off.
 */
import { StyleSheet, View } from 'react-native';

import { FolderSkeleton } from '../skeletons/FolderSkeleton';
import { GAP, SIDE, useKitchenSizes } from './kitchenSizes';

/** In place of the folders. */
export function FoldersRowSkeleton() {
  const { folder, carousel } = useKitchenSizes();
  return (
    <View style={[styles.row, { height: carousel }]}>
      {['first', 'second', 'third', 'fourth'].map((place) => (
        <FolderSkeleton key={place} size={folder} isShimmerEnabled={false} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: SIDE, overflow: 'hidden' },
});
