import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

/** In the place of a recipe whose page is on its way. */
export const RecipePaginationSkeletonCell = ({ width }: { width: number }) => (
  <View style={styles.cell}>
    <Skeleton width={width} height={width} radius={10} />
    <Skeleton width={width} height={18} radius={6} />
    <Skeleton width={width * 0.65} height={14} radius={6} />
  </View>
);

const styles = StyleSheet.create({ cell: { alignItems: 'flex-start', gap: 8 } });
