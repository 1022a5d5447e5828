/*
 * Draws a still outline of a plate rail: a bar for the title and a row of card shapes, each with a
 * circle for the cook. Sizes, gaps and insets come from the constants that the real rail uses,
 * which keeps the layout steady when the plates replace it.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

import { SOCIAL_SECTION_GAP } from '../tab/socialLayout';
import {
  SOCIAL_PLATE_AVATAR_BADGE_SIZE,
  SOCIAL_PLATE_CARD_GAP,
  SOCIAL_PLATE_CARD_HEIGHT,
  SOCIAL_PLATE_CARD_WIDTH,
  SOCIAL_PLATE_RAIL_INSET,
  SOCIAL_PLATE_SKELETON_CARD_COUNT,
} from './plateCardSizes';

/**
 * A count of 3 would give [0, 1, 2]; the places serve as keys.
 */
const cards = Array.from({ length: SOCIAL_PLATE_SKELETON_CARD_COUNT }, (_, place) => place);

/** Stands in for a rail of plates while it loads. */
export const SocialPlateSectionPlaceholder = () => (
  <View style={styles.section}>
    <Skeleton width={152} height={28} radius={8} />
    <View style={styles.row}>
      {cards.map((place) => (
        <SocialPlateCardSkeleton key={place} />
      ))}
    </View>
  </View>
);

const SocialPlateCardSkeleton = () => (
  <View>
    <Skeleton width={SOCIAL_PLATE_CARD_WIDTH} height={SOCIAL_PLATE_CARD_HEIGHT} radius={12} />
    <View style={styles.avatar}>
      <Skeleton
        width={SOCIAL_PLATE_AVATAR_BADGE_SIZE}
        height={SOCIAL_PLATE_AVATAR_BADGE_SIZE}
        radius={SOCIAL_PLATE_AVATAR_BADGE_SIZE / 2}
      />
    </View>
  </View>
);

/**
 * Cards that don't fit are cut off at the right edge, as in a rail that could be scrolled. The
 * offsets of 12 match the badge on the real card.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingTop: SOCIAL_SECTION_GAP,
    paddingLeft: SOCIAL_PLATE_RAIL_INSET,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: SOCIAL_PLATE_CARD_GAP },
  avatar: { position: 'absolute', left: 12, bottom: 12 },
});
