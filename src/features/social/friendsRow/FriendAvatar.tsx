/*
 * Draws one person of a horizontal row as a pressable round picture with the username below, and a
 * skeleton that takes its place while the people are still loading. Both take their width from the
 * same constant and share the column style, so the row keeps its spacing when the real avatars
 * arrive.
 */
import { StyleSheet, View } from 'react-native';

import type { PublicProfile } from '#/features/accounts';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { FITTING_LINE, Title6 } from '#/ui/text';

export const AVATAR_SIZE = 106;

type Props = { friend: PublicProfile; onPress: () => void };

/** One of the people in the row, with their name below. */
export const FriendAvatar = ({ friend, onPress }: Props) => (
  <ScaleButton
    accessibilityLabel={friend.username}
    onPress={onPress}
    containerStyle={styles.friend}
  >
    <ProfileRoundedImage profile={friend} size={AVATAR_SIZE} />
    <Title6 {...FITTING_LINE} style={styles.name}>
      {friend.username}
    </Title6>
  </ScaleButton>
);

/**
 * Half the size as radius, 106 / 2 = 53, turns the square skeleton into a circle. The shorter bar
 * stands where the username will be and is centred by the extra style.
 */
export const FriendAvatarSkeleton = () => (
  <View style={[styles.friend, styles.centred]}>
    <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius={AVATAR_SIZE / 2} />
    <Skeleton width={60} height={20} radius={7} isShimmerEnabled={false} />
  </View>
);

const styles = StyleSheet.create({
  friend: { width: AVATAR_SIZE, gap: 8 },
  centred: { alignItems: 'center' },
  name: { maxWidth: '100%' },
});
