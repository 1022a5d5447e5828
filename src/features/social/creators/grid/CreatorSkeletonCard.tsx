/*
 * Draws grey shapes where CreatorAvatar has its picture, heart and name, and lets touches through.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

type Props = { size: number; style?: StyleProp<ViewStyle> };

/** Stands in for a creator's card while it loads. */
export const CreatorSkeletonCard = ({ size, style }: Props) => (
  <View style={[{ width: size, height: size }, styles.away, style]}>
    <Skeleton width={size} height={size} radius={12} />
    <View style={styles.heart}>
      <Skeleton width={24} height={24} radius={12} />
    </View>
    <View style={styles.name}>
      <Skeleton width="70%" height={20} radius={10} isShimmerEnabled={false} />
    </View>
  </View>
);

/**
 * Positions mirror the avatar's: its heart box sits 8 from the corner with a padding of 4, so the
 * icon starts at 12. Changing one card means changing the other.
 */
const styles = StyleSheet.create({
  away: { pointerEvents: 'none' },
  heart: { position: 'absolute', top: 12, right: 12 },
  name: { position: 'absolute', left: 10, right: 10, bottom: 16 },
});
