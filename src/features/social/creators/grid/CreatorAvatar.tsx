/*
 * Draws one square card in two layers that are pressed separately: the picture with its fade and
 * name, and the heart on top. It holds no follow state; isFollowing decides the heart's icon,
 * colour and checked state, and a press only calls back, so the heart changes once the parent
 * passes a new value.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { creatorPicture } from '#/core/creators/picture';
import type { Creator } from '#/core/creators/records';
import { useTranslation } from '#/i18n';
import { longPressed } from '#/platform/screen/longPress';
import { CreatorDefaultProfile } from '#/ui/avatars/CreatorDefaultProfile';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Shrinking } from '#/ui/buttons/Shrinking';
import { Icon } from '#/ui/icon/Icon';
import { Title3 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';

const SHRINKING = 0.05;
/** Under what is white, which a pale picture would swallow. */
const SHADE = 'rgba(0,0,0,0.25)';

type Props = {
  creator?: Creator;
  /** Side of the square card. */
  size?: number;
  isFollowing?: boolean;
  onCreatorPress: () => void;
  onLongPress?: () => void;
  onFollowPress: () => void;
};

/** A creator's picture with their name, and the heart that follows them. */
export function CreatorAvatar({
  creator,
  size = 188,
  isFollowing = false,
  onCreatorPress,
  onLongPress,
  onFollowPress,
}: Props) {
  const { t } = useTranslation();
  // Stands after the hook, which has to run in every render whether or not there is a creator.
  if (!creator) return null;
  // An empty name gets the fallback too, which ?? would let through. The result is the visible
  // name, the card's label and part of the heart's label.
  const name = creator.name || t('Common.UnknownCreator');

  return (
    <Shrinking by={SHRINKING} style={[styles.raised, { width: size, height: size }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onCreatorPress}
        {...longPressed(onLongPress, t('Common.Controls.More'))}
        style={styles.card}
      >
        <CreatorDefaultProfile width={size} height={size} image={creatorPicture(creator)} />
        <LinearGradient
          colors={['rgba(0,0,0,0)', SHADE, SHADE, colors.shade_1]}
          locations={[0, 0.5, 0.75, 1]}
          style={styles.fade}
        />
        <Title3 numberOfLines={1} style={styles.name}>
          {name}
        </Title3>
      </Pressable>
      {/* Beside the card, not in it: a button inside another can't be reached by keyboard. */}
      <View style={styles.heart}>
        <ScaleButton
          accessibilityRole="switch"
          accessibilityLabel={t('Common.Controls.FollowName', { name })}
          aria-checked={isFollowing}
          hitSlop={12}
          onPress={onFollowPress}
        >
          <Icon
            name={isFollowing ? 'HeartFill' : 'HeartEmptyWhite'}
            size={24}
            color={isFollowing ? mainTheme.colors.primary : undefined}
          />
        </ScaleButton>
      </View>
    </Shrinking>
  );
}

/**
 * Raised and card are separate because card clips the picture to its rounded corners, and on iOS a
 * view that clips its content cuts off its own shadow as well. The fade is 80 high, so its stops
 * at 0.5 and 0.75 lie 40 and 60 from its top, with an even shade between them. The heart's icon of
 * 24 with a padding of 4 on each side makes a box of 32, which the radius of 16 turns into a
 * circle.
 */
const styles = StyleSheet.create({
  raised: { borderRadius: 12, ...mainTheme.shadows.containerLight },
  card: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  fade: { position: 'absolute', insetInline: 0, bottom: 0, height: 80 },
  name: {
    position: 'absolute',
    insetInline: 10,
    bottom: 16,
    color: colors.shade_1,
    textShadowColor: 'rgba(0, 0, 0, 0.4)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 3,
  },
  heart: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 4,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.12)',
  },
});
