import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { Subtitle3 } from '#/ui/text';

import { usePhotoViewer } from '../photo/usePhotoViewer';
import { UserYourReviewListRow } from '../row/UserYourReviewListRow';
import { useOpenReviewedRecipe } from '../row/useOpenReviewedRecipe';
import { ReviewAggregateHeader } from '../stats/ReviewAggregateHeader';
import { NoReviews } from './NoReviews';
import { ProfileReviewsTabSkeleton } from './ProfileReviewsTabSkeleton';
import { ReviewPicture } from './ReviewPicture';
import { ReviewsShowMoreFooter } from './ReviewsShowMoreFooter';
import { useUserReviewPreview } from './useUserReviewPreview';

type Props = {
  /** The signed-in person unless told otherwise. */
  userId?: string;
  isOwnProfile?: boolean;
  viewerCanReadReviews?: boolean;
};

/** A person's newest reviews, on their profile. */
export function ProfileReviewsTab({
  userId,
  isOwnProfile = true,
  viewerCanReadReviews = true,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const ownId = useAuth().user?.uid;
  const openRecipe = useOpenReviewedRecipe();
  const { open, viewer } = usePhotoViewer();
  const { reviews, isLoading, listFetchError, reviewHeaderStats } = useUserReviewPreview({
    userId: userId ?? ownId,
    pageSize: 20,
    source: 'ProfileReviewsTab',
    enabled: viewerCanReadReviews,
  });

  if (!viewerCanReadReviews) {
    return (
      <View style={styles.tab}>
        <ReviewPicture />
        <Subtitle3 style={styles.notice}>{t('Reviews.YourReviews.FriendsOnly')}</Subtitle3>
      </View>
    );
  }
  if (isLoading) {
    return (
      <View style={styles.tab}>
        <ProfileReviewsTabSkeleton isOwnProfile={isOwnProfile} />
      </View>
    );
  }
  return (
    <View style={styles.tab}>
      {reviewHeaderStats && <ReviewAggregateHeader stats={reviewHeaderStats} showTitle={false} />}
      {!listFetchError && reviews.length === 0 && <NoReviews isOwnProfile={isOwnProfile} />}
      <View style={styles.rows}>
        {reviews.map((review) => (
          <UserYourReviewListRow
            key={review.uid}
            item={review}
            showReviewText={false}
            onPressRow={openRecipe}
            onPressReviewPhoto={({ photo_url }) => photo_url && open([photo_url])}
          />
        ))}
      </View>
      {isOwnProfile && reviews.length > 0 && (
        <View style={styles.footer}>
          <ReviewsShowMoreFooter
            onPress={() => navigation.navigate(SCREENS.SETTINGS.YOUR_REVIEWS)}
          />
        </View>
      )}
      {viewer}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { paddingTop: 16, paddingHorizontal: 24 },
  notice: { textAlign: 'center' },
  rows: { gap: 12 },
  footer: { paddingBottom: 84 },
});
