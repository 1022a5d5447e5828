import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

import { CardSlice } from '../items/CardSlice';
import { cardStyles } from '../items/cardStyles';

/** `lines` are the widths of the items' texts, in percent. */
type Props = { titleWidth: number; lines: number[] };

export const GrocerySectionCardSkeleton = ({ titleWidth, lines }: Props) => (
  <CardSlice isTop isBottom>
    <View style={cardStyles.titleRow}>
      <View style={styles.title}>
        <Skeleton width={titleWidth} height={18} radius={9} />
        <Skeleton width={36} height={16} />
      </View>
      <Skeleton width={16} height={16} />
    </View>
    {lines.map((width) => (
      <View key={width} style={[cardStyles.row, styles.item]}>
        <Skeleton width={24} height={24} radius={6} />
        <View style={cardStyles.text}>
          <Skeleton width={`${width}%`} height={14} radius={6} />
        </View>
      </View>
    ))}
  </CardSlice>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  item: { gap: 20 },
});
