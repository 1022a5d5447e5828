/*
 * Shows the writer's picture, name and badges above the stars and the age of the review. The same
 * content goes into a plain view or, if there is somewhere to go, into a button with one spoken
 * label. The name comes from a shared helper, so it matches the one in the card's labels.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { authorOf, type Review } from '#/core/reviews/records';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { Body5, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ReviewStars } from '../stars/ReviewStars';
import { formatRelativeTime } from './relativeTime';
import { reviewerName } from './reviewerName';

const { colors } = mainTheme;

type Props = {
  review: Review;
  isOwnReview: boolean;
  /** Missing where the review leads to nobody. */
  onPress?: () => void;
};

/** Who wrote a review, with their stars and how long ago it was. */
export function Reviewer({ review, isOwnReview, onPress }: Props) {
  const { t } = useTranslation();
  const author = authorOf(review);
  const { profile_photo, stars, created_at } = review;
  // Worked out while drawing, so it stays as it is until the next render.
  const age = formatRelativeTime(created_at, t);
  // A badge that doesn't apply leaves `false` in the list, and both the drawing and the label skip
  // it. The texts serve as keys, so the two must differ.
  const badges = [isOwnReview && t('Reviews.YouBadge'), !author && t('Reviews.ExampleBadge')];
  const name = reviewerName(review, t);

  // Built once for both wrappers, so that they can't drift apart.
  const person = (
    <>
      <ProfileRoundedImage
        size={48}
        profile={{ uid: author ?? undefined, username: name, profile_photo }}
      />
      <View style={styles.about}>
        <View style={styles.line}>
          <Title5 numberOfLines={1} style={styles.name}>
            {name}
          </Title5>
          {badges.map((text) => text && <Badge key={text} text={text} />)}
        </View>
        <View style={[styles.line, styles.rating]}>
          <ReviewStars rating={stars} size={12} />
          <Body5 style={styles.time}>{age}</Body5>
        </View>
      </View>
    </>
  );
  if (!onPress) return <View style={styles.person}>{person}</View>;
  // The label of a button stands in for the texts inside it, so it has to repeat name, badges,
  // stars and age. Missing stars are read out as 0. Anything new shown in `person` must be added
  // to it too.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[name, ...badges, t('Reviews.StarsOf', { rating: stars ?? 0 }), age]
        .filter(Boolean)
        .join(', ')}
      onPress={() => {
        triggerHaptic('light');
        onPress();
      }}
      style={({ pressed }) => [styles.person, pressed && styles.pressed]}
    >
      {person}
    </Pressable>
  );
}

/**
 * Private to this row; it takes a text that is already translated.
 */
const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Body5 style={styles.badgeText}>{text}</Body5>
  </View>
);

/**
 * `flex: 1` on the person and the middle column, with `flexShrink` on the name, lets a long name
 * be cut while the badges keep their place.
 */
const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.7 },
  about: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  rating: { gap: 12 },
  time: { color: colors.neutral_7 },
  badge: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.shade_2 },
  badgeText: { fontFamily: 'Satoshi-Bold', fontSize: 10, color: colors.shade_1 },
});
