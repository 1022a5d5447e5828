/*
 * Shows the average score beside one large star, with the numbers of reviews and ratings next to
 * it. The figures are turned into numbers first, and missing stats count as zero. The average
 * appears only when there are ratings to back it; otherwise a dash stands in its place and the
 * group carries no image label.
 */
import { StyleSheet, View } from 'react-native';

import type { ReviewStats } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { Display4, Subtitle3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { StarIcon } from '../stars/StarIcon';

const { colors } = mainTheme;

type Props = { stats: ReviewStats | null; showTitle?: boolean };

/** How a recipe was rated, or how a person rates. */
export function ReviewAggregateHeader({ stats, showTitle = true }: Props) {
  const { t } = useTranslation();
  // Number() lets figures that arrive as numeric strings work as well, which toFixed and the
  // comparison with zero below depend on.
  const totalReviews = Number(stats?.total_reviews ?? 0);
  const totalRatings = Number(stats?.total_ratings ?? 0);
  const average = Number(stats?.average_score ?? 0);
  // One decimal is kept, so 4 becomes "4.0" and 4.46 becomes "4.5". No ratings, or an average of
  // zero or NaN, leaves it undefined, which both the dash and the accessibility props test for.
  const rating = totalRatings > 0 && average ? average.toFixed(1) : undefined;
  return (
    <View style={styles.block}>
      {showTitle && <Title3 accessibilityRole="header">{t('Reviews.Title')}</Title3>}
      <View style={styles.row}>
        <View
          accessible={rating !== undefined}
          accessibilityRole={rating ? 'image' : undefined}
          accessibilityLabel={rating && t('Reviews.StarsOf', { rating })}
          style={styles.average}
        >
          <Display4>{rating ?? '—'}</Display4>
          <View style={styles.star}>
            <StarIcon size={24} fill="full" />
          </View>
        </View>
        <View style={styles.counts}>
          <Count count={totalReviews} of="Reviews.ReviewsLabel" />
          <Count count={totalRatings} of="Reviews.RatingsLabel" />
        </View>
      </View>
    </View>
  );
}

type CountProps = { count: number; of: 'Reviews.ReviewsLabel' | 'Reviews.RatingsLabel' };

/**
 * The count goes into the translation, which can choose the wording by it; a zero is greyed out.
 */
function Count({ count, of }: CountProps) {
  const { t } = useTranslation();
  return <Subtitle3 style={count === 0 && styles.none}>{t(of, { count })}</Subtitle3>;
}

const styles = StyleSheet.create({
  block: { gap: 6, paddingBottom: 16 },
  // Where both don't fit, the counts go below.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  average: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  star: { marginBottom: 14 },
  counts: { alignItems: 'flex-end', gap: 6 },
  none: { color: colors.neutral_3 },
});
