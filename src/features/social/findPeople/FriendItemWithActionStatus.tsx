/*
 * Draws a person's row: the profile, which opens their page, and beside it a button chosen by
 * their status. Friends and followed people get one that asks to unfollow, others one that
 * follows. Both hand the profile to a callback, and the row changes no status itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { type PublicProfile, RelationshipStatus } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { ProfileItemRow } from '#/ui/avatars/ProfileItemRow';
import { ActionStatus, ActionStatusButton } from '#/ui/buttons/ActionStatusButton';
import { mainTheme } from '#/ui/theme';

import type { ShownStatus } from './relationshipBook';

const { colors } = mainTheme;
const { FRIENDS, ACCEPTED, FOLLOWING } = RelationshipStatus;

type ButtonProps = {
  friend: PublicProfile;
  status: ShownStatus;
  onFollow: (friend: PublicProfile) => void;
  onRequestUnfollow: (friend: PublicProfile) => void;
};

/** A person, and what the viewer is to them or could become. */
export function FriendItemWithActionStatus({ friend, ...button }: ButtonProps) {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <ProfileItemRow
          profile={friend}
          onPress={() => navigation.navigate(SCREENS.APP.USER_PROFILE, { userId: friend.uid })}
        />
      </View>
      <StatusButton friend={friend} {...button} />
    </View>
  );
}

function StatusButton({ friend, status, onFollow, onRequestUnfollow }: ButtonProps) {
  const { t } = useTranslation();
  // Only the accessibility labels use it, since the visible titles don't say whom they are about.
  const name = friend.username || friend.name || '';
  // Two statuses count as friendship and give the same title and label.
  const isFriend = status === FRIENDS || status === ACCEPTED;
  if (isFriend || status === FOLLOWING) {
    // The inactive state doesn't stop presses: this button still leads to the unfollow request.
    return (
      <ActionStatusButton
        title={t(isFriend ? 'UserProfile.Friends' : 'UserProfile.FollowingLabel')}
        accessibilityLabel={t(`Common.Controls.${isFriend ? 'Friends' : 'Following'}Name`, {
          name,
        })}
        state={ActionStatus.Inactive}
        backgroundColor={colors.neutral_3}
        textColor={colors.neutral_7}
        onPress={() => onRequestUnfollow(friend)}
      />
    );
  }
  const isLoading = status === 'loading';
  // A private profile that the viewer doesn't follow gets no button. Loading is let through, or
  // the button would vanish from a private row while a change is under way.
  if (friend.profile_visibility === 'private' && !isLoading) return null;
  return (
    <ActionStatusButton
      title={t('UserProfile.Follow')}
      accessibilityLabel={t('Common.Controls.FollowName', { name })}
      state={ActionStatus.Active}
      isLoading={isLoading}
      onPress={() => onFollow(friend)}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  person: { flex: 1 },
});
