import { StyleSheet, View } from 'react-native';

import { StyledLine } from '#/ui/layout';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { mainTheme } from '#/ui/theme';

import { USER_REVIEW_THUMBNAIL_SIZE } from '../row/UserYourReviewListRow';

/** The shape of the tab while its reviews are on their way. */
export const ProfileReviewsTabSkeleton = ({ isOwnProfile }: { isOwnProfile: boolean }) => (
  <View style={styles.tab}>
    <View style={styles.header}>
      <View style={styles.average}>
        <Skeleton width={52} height={40} radius={8} />
        <Skeleton width={24} height={24} radius={12} />
      </View>
      <View style={styles.counts}>
        <Skeleton width={128} height={16} radius={5} />
        <Skeleton width={104} height={16} radius={5} />
      </View>
    </View>
    <View style={styles.rows}>
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.row}>
          <Skeleton
            width={USER_REVIEW_THUMBNAIL_SIZE}
            height={USER_REVIEW_THUMBNAIL_SIZE}
            radius={8}
          />
          <View style={styles.lines}>
            <Skeleton width="88%" height={20} radius={6} />
            <Skeleton width="52%" height={15} radius={5} />
            <Skeleton width={72} height={14} radius={4} />
          </View>
        </View>
      ))}
    </View>
    {isOwnProfile && (
      <View style={styles.footer}>
        <StyledLine backgroundColor={mainTheme.colors.neutral_2} />
        <Skeleton height={48} radius={12} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  tab: { paddingBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
  },
  average: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  counts: { alignItems: 'flex-end', gap: 6 },
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  lines: { flex: 1, gap: 6 },
  footer: { gap: 16, marginTop: 16 },
});
