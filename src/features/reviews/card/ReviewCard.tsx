/*
 * Lays out one review: its writer, a menu button, text and photo where there are any, and the like
 * button. It keeps no state and reports presses upwards with the id of the review or its writer.
 * Memoising compares the props one by one, so it helps only if the list passes the same review
 * object and the same functions again.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { authorOf, type Review } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { IconButton } from '#/ui/icon/IconButton';
import { StyledLine } from '#/ui/layout';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import { LikeButton } from './LikeButton';
import { ReviewCardText } from './ReviewCardText';
import { Reviewer } from './Reviewer';
import { reviewerName } from './reviewerName';

const { colors } = mainTheme;

type Props = {
  review: Review;
  isOwnReview: boolean;
  isLiked: boolean;
  likeCount: number;
  /**
   * These take the id, so that one function can serve all cards; a new closure per card would
   * defeat the memo.
   */
  onPressMore: (reviewId: string) => void;
  onToggleLike: (reviewId: string) => void;
  onPressProfile?: (userId: string) => void;
  /**
   * Takes a list and a start index, though a review has one photo: the card passes `[photo]` and
   * 0. Without it the photo is shown but can't be pressed.
   */
  onPressImage?: (photos: string[], startIndex: number) => void;
};

/** One review in a recipe's list. A change of another one doesn't draw it again. */
export const ReviewCard = memo(function ReviewCard({
  review,
  isOwnReview,
  isLiked,
  likeCount,
  onPressMore,
  onToggleLike,
  onPressProfile,
  onPressImage,
}: Props) {
  const { t } = useTranslation();
  // Either may be empty. The `!!` in front of them keeps an empty string from being drawn, as
  // React Native allows strings only inside text components.
  const { uid, text, photo_url: photo } = review;
  // Without an author the header gets no press handler, so it doesn't act as a button.
  const author = authorOf(review);
  // Goes into the labels of the buttons, which would otherwise sound alike on each card.
  const name = reviewerName(review, t);
  return (
    <View style={styles.card}>
      <StyledLine backgroundColor={colors.neutral_2} />
      <View style={styles.header}>
        <Reviewer
          review={review}
          isOwnReview={isOwnReview}
          onPress={onPressProfile && author ? () => onPressProfile(author) : undefined}
        />
        <IconButton
          name="MoreMiddle"
          accessibilityLabel={t('Reviews.MoreOf', { name })}
          onPress={() => {
            triggerHaptic('medium');
            onPressMore(uid);
          }}
        />
      </View>
      {!!text && <ReviewCardText text={text} />}
      {!!photo && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Reviews.PhotoOf', { name })}
          disabled={!onPressImage}
          onPress={() => onPressImage?.([photo], 0)}
          style={styles.photo}
        >
          <BaseImage mediaItem={photo} style={styles.picture} />
        </Pressable>
      )}
      <LikeButton
        label={t('Reviews.LikeOf', { name })}
        isLiked={isLiked}
        likeCount={likeCount}
        onPress={() => onToggleLike(uid)}
      />
    </View>
  );
});

const PHOTO_SIZE = 176;

const styles = StyleSheet.create({
  card: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  photo: { alignSelf: 'flex-start' },
  picture: { width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: 12 },
});
