/*
 * Draws one plate as a photo card with the cook's round picture laid over its lower left corner.
 * The card and the picture are siblings in a plain wrapper, and the picture comes second so that
 * it lies on top. With an owner handler the picture is a button of its own; without one it lets
 * touches through, and they reach the card below.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { getPlateThumbnailLoadProps } from '#/features/plates';
import { IMAGE_BUTTON } from '#/platform/screen/imageButton';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import {
  SOCIAL_PLATE_AVATAR_BADGE_SIZE,
  SOCIAL_PLATE_CARD_HEIGHT,
  SOCIAL_PLATE_CARD_WIDTH,
} from './plateCardSizes';

const { colors } = mainTheme;

type Props = {
  media: MediaItem | null | undefined;
  ownerUid: string;
  ownerUsername: string;
  ownerProfilePhoto: string | null;
  /**
   * Read out for the card as a whole. The cook's picture is labelled with the username instead,
   * and only where it can be pressed.
   */
  accessibilityLabel?: string;
  onPress?: () => void;
  /** Without it a press on the picture of the cook opens the plate. */
  onPressOwnerAvatar?: () => void;
};

/** A plate with the picture of who cooked it. */
export function SocialPlateRailCard({
  media,
  ownerUid,
  ownerUsername,
  ownerProfilePhoto,
  accessibilityLabel,
  onPress,
  onPressOwnerAvatar,
}: Props) {
  // Built once because both branches below show the same picture and differ just in what surrounds
  // it.
  const avatar = (
    <ProfileRoundedImage
      size={SOCIAL_PLATE_AVATAR_BADGE_SIZE}
      profile={{ uid: ownerUid, username: ownerUsername, profile_photo: ownerProfilePhoto }}
    />
  );
  // The badge is positioned absolutely, so the card alone gives this wrapper its size, and the
  // badge's offsets of 12 count from the card's edges. Missing or failed photos render nothing,
  // which leaves the card's background colour showing at full size.
  return (
    <View>
      <Pressable
        accessibilityRole={IMAGE_BUTTON}
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={({ pressed }) => [styles.card, pressed && styles.held]}
      >
        <BaseImage
          mediaItem={media}
          {...getPlateThumbnailLoadProps(SOCIAL_PLATE_CARD_HEIGHT)}
          style={styles.photo}
          renderDefault={() => null}
          renderError={() => null}
        />
      </Pressable>
      {/* Beside the card, not in it: a button inside another can't be reached by keyboard. */}
      {onPressOwnerAvatar ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={ownerUsername}
          hitSlop={8}
          onPress={onPressOwnerAvatar}
          style={({ pressed }) => [styles.badge, pressed && styles.badgeHeld]}
        >
          {avatar}
        </Pressable>
      ) : (
        <View style={[styles.badge, styles.inert]}>{avatar}</View>
      )}
    </View>
  );
}

/**
 * The badge's radius is the full avatar size, not half of it: the border of 2 makes the badge
 * larger than the picture, and a radius beyond half the side still gives a circle. The inert style
 * is what passes a touch on to the card; without it the badge would swallow the press.
 */
const styles = StyleSheet.create({
  card: {
    width: SOCIAL_PLATE_CARD_WIDTH,
    height: SOCIAL_PLATE_CARD_HEIGHT,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.neutral_2,
  },
  photo: { width: '100%', height: '100%' },
  held: { opacity: 0.92 },
  badge: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    borderWidth: 2,
    borderRadius: SOCIAL_PLATE_AVATAR_BADGE_SIZE,
    borderColor: colors.shade_1,
    backgroundColor: colors.shade_1,
  },
  badgeHeld: { opacity: 0.85 },
  inert: { pointerEvents: 'none' },
});
