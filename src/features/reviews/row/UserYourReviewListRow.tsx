/*
 * Draws one review as a pressable row: thumbnail, recipe name, creator, stars and, if wanted, the
 * quoted text. The whole row is one button that hands the review to onPressRow. Up to two more
 * buttons lie over it as siblings, placed absolutely: one over the thumbnail for the review's own
 * photo, one in the top right corner. Their sizes come from the same constants as the layout
 * beneath, so both have to change together. The component keeps no state and passes the same item
 * to each callback.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { Review } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { IconButton } from '#/ui/icon/IconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { Body3, Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReviewStars } from '../stars/ReviewStars';

const { colors } = mainTheme;

/**
 * Side of the square thumbnail and, through `square`, of the press area that covers it.
 */
export const USER_REVIEW_THUMBNAIL_SIZE = 78;
/**
 * Both the icon's size and the width of the empty box in the row that keeps long names from
 * running under the icon.
 */
const MORE_SIZE = 20;

type Props = {
  item: Review;
  onPressRow: (review: Review) => void;
  /** For reviews with a photo of their own. */
  onPressReviewPhoto?: (review: Review) => void;
  /**
   * Without this callback neither the button nor the space reserved for it is drawn.
   */
  onPressMore?: (review: Review) => void;
  showReviewText?: boolean;
};

/** One of a person's reviews: what it is about and how many stars it gave. */
export function UserYourReviewListRow({
  item,
  onPressRow,
  onPressReviewPhoto,
  onPressMore,
  showReviewText = true,
}: Props) {
  const { t } = useTranslation();
  // Null for an empty text as well as when the text is unwanted. It also decides the alignment:
  // with a quote the row lines up at the top, without one it is centred.
  const quote = showReviewText && item.text ? `"${item.text}"` : null;
  // An empty name falls back too, since the name also goes into the labels of the photo and more
  // buttons.
  const recipeName = item.recipe_name || t('Reviews.YourReviews.ViewRecipe');
  return (
    <View>
      <ScaleButton
        scaleAmount={0.97}
        onPress={() => onPressRow(item)}
        containerStyle={styles.button}
      >
        <View style={[styles.row, quote ? styles.atTop : null]}>
          <BaseImage
            mediaItem={item.photo_url || item.recipe_image}
            thumbnailSize="300x300"
            style={styles.thumbnail}
          />
          <View style={styles.about}>
            <Title5 numberOfLines={1}>{recipeName}</Title5>
            {!!item.creator_name && (
              <Subtitle4 numberOfLines={1} style={styles.creator}>
                {item.creator_name}
              </Subtitle4>
            )}
            <View style={styles.stars}>
              <ReviewStars rating={item.stars} />
            </View>
          </View>
          {onPressMore && <View style={styles.placeOfMore} />}
        </View>
        {quote && <Body3 numberOfLines={3}>{quote}</Body3>}
      </ScaleButton>
      {/* Beside the row's button, not inside it, so that a screen reader finds them. */}
      {!!item.photo_url && onPressReviewPhoto && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('Reviews.PhotoStep.Preview')}: ${recipeName}`}
          onPress={() => onPressReviewPhoto(item)}
          style={styles.photo}
        />
      )}
      {onPressMore && (
        <IconButton
          name="MoreMiddle"
          accessibilityLabel={t('Common.Controls.MoreName', { name: recipeName })}
          size={MORE_SIZE}
          fill={colors.neutral_7}
          onPress={() => onPressMore(item)}
          style={styles.more}
        />
      )}
    </View>
  );
}

/**
 * Shared by thumbnail and photo button, so that a tap anywhere on the picture opens the photo
 * rather than the row's target.
 */
const square = { width: USER_REVIEW_THUMBNAIL_SIZE, height: USER_REVIEW_THUMBNAIL_SIZE };

const styles = StyleSheet.create({
  button: { width: '100%', alignItems: 'stretch', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  atTop: { alignItems: 'flex-start' },
  thumbnail: { ...square, borderRadius: 8 },
  about: { flex: 1 },
  creator: { marginTop: 2, color: colors.neutral_7 },
  stars: { marginTop: 6, alignSelf: 'flex-start' },
  placeOfMore: { width: MORE_SIZE },
  photo: { ...square, position: 'absolute', top: 0, left: 0 },
  more: { position: 'absolute', top: 2, right: 0 },
});
