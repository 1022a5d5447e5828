import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useLive } from '#/core/backend/live';
import type { Creator } from '#/core/creators/records';
import type { MediaItem } from '#/core/recipes/records';
import { subscribeToRecipeReviewStats } from '#/core/reviews/reading';
import { authorOf, type Review } from '#/core/reviews/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReviewActionsMenu } from '../actions/ReviewActionsMenu';
import { useReviewDeletion } from '../actions/useReviewDeletion';
import { useReviewReport } from '../actions/useReviewReport';
import { ReviewCard } from '../card/ReviewCard';
import { usePhotoViewer } from '../photo/usePhotoViewer';
import { ReviewAggregateHeader } from '../stats/ReviewAggregateHeader';
import { MoreReviews } from './MoreReviews';
import { useRecipeReviews } from './useRecipeReviews';

const { colors } = mainTheme;

type Props = {
  recipeId: string;
  isReviewsDisabled?: boolean;
  isRatingsDisabled?: boolean;
  recipeName?: string;
  recipeImage?: MediaItem | null;
  recipeCreator?: Creator | null;
};

/** What people say about a recipe, and the way to say something too. */
export function RecipeReviewsSection({
  recipeId,
  isReviewsDisabled = false,
  isRatingsDisabled = false,
  ...recipe
}: Props) {
  const { data: stats } = useLive(recipeId, subscribeToRecipeReviewStats, null);
  return (
    <View>
      {!isRatingsDisabled && <ReviewAggregateHeader stats={stats} />}
      {!isReviewsDisabled && <RecipeReviews key={recipeId} recipeId={recipeId} {...recipe} />}
    </View>
  );
}

function RecipeReviews({ recipeId, recipeName, recipeImage, recipeCreator }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const userId = useAuth().user?.uid;
  const { reviews, ownReview, liked, toggleLike, remove, ...pages } = useRecipeReviews(
    recipeId,
    userId,
  );
  const photos = usePhotoViewer();
  const report = useReviewReport(recipeId);
  const deletion = useReviewDeletion({
    failure: t('Reviews.DeleteError'),
    onDeleted(reviewId) {
      trackEvent('review_deleted', { review_id: reviewId, recipe_id: recipeId });
      remove(reviewId);
    },
  });

  // The cards keep their handlers, and so aren't drawn again with every like.
  const listed = useRef(reviews);
  useEffect(() => {
    listed.current = reviews;
  }, [reviews]);

  const write = (existingReview?: Review) =>
    navigation.navigate(SCREENS.REVIEW.WRITE_REVIEW, {
      recipeId,
      existingReview,
      recipeName,
      recipeImage,
      recipeCreator: recipeCreator ?? undefined,
    });

  function offerActions(reviewId: string) {
    const author = authorOf(listed.current.find(({ uid }) => uid === reviewId) ?? {});
    const props = {
      reviewId,
      isOwnReview: author !== null && author === userId,
      reviewUserId: author ?? undefined,
    };
    dispatch(setActiveSheet({ sheet: 'REVIEW_ACTIONS', props }));
  }

  function openProfile(id: string) {
    trackEvent(AnalyticsEventName.FRIEND_AVATAR_TAPPED, {
      source: 'recipe_review_reviewer',
      friend_user_id: id,
      recipe_id: recipeId,
    });
    navigation.navigate(SCREENS.APP.USER_PROFILE, { userId: id });
  }

  return (
    <>
      {userId && (
        <ScaleButton
          scaleAmount={0.97}
          containerStyle={styles.write}
          onPress={() => {
            triggerHaptic('medium');
            write(ownReview);
          }}
        >
          <Title5 style={styles.light}>
            {t(ownReview ? 'Reviews.EditYourReview' : 'Reviews.ReviewRecipe')}
          </Title5>
        </ScaleButton>
      )}
      {reviews.length > 0 && (
        <View style={styles.list}>
          {reviews.map((review) => (
            <ReviewCard
              key={review.uid}
              review={review}
              isOwnReview={userId !== undefined && authorOf(review) === userId}
              isLiked={liked.has(review.uid)}
              likeCount={review.like_count ?? 0}
              onPressMore={offerActions}
              onToggleLike={toggleLike}
              onPressProfile={openProfile}
              onPressImage={photos.open}
            />
          ))}
        </View>
      )}
      {pages.hasMore && <MoreReviews {...pages} />}
      <ReviewActionsMenu
        onEdit={(id) => {
          const review = reviews.find(({ uid }) => uid === id);
          if (review) write(review);
        }}
        onDelete={deletion.ask}
        onReport={report.ask}
      />
      {deletion.question}
      {report.form}
      {photos.viewer}
    </>
  );
}

const styles = StyleSheet.create({
  write: {
    width: '100%',
    minHeight: 48,
    paddingVertical: 4,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: colors.shade_2,
  },
  light: { color: colors.shade_1, textAlign: 'center' },
  list: { gap: 12, paddingTop: 24 },
});
