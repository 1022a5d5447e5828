/*
 * Shows the people the viewer follows in a row that scrolls sideways, under a title that opens the
 * list screen. While the list loads, skeletons fill the row; afterwards come the avatars and,
 * behind them, the button for adding friends. The people arrive as props, and the viewer's own uid
 * from the store is used to leave the viewer out. A press is tracked first and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import type { PublicProfile } from '#/features/accounts';
import { useTranslation } from '#/i18n';

import { SectionLink } from '../tab/SectionLink';
import { SOCIAL_SIDE } from '../tab/socialLayout';
import { AddFriendButton } from './AddFriendButton';
import { FriendAvatar, FriendAvatarSkeleton } from './FriendAvatar';
import { getSocialFriendsForViewer } from './socialFriends';

/**
 * Four places, whose numbers serve as React keys too.
 */
const SKELETONS = [0, 1, 2, 3];

type Props = { following: readonly PublicProfile[]; isLoading: boolean };

/** The people around the person, and the way to more of them. */
export function FriendsSection({ following, isLoading }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Undefined as long as the store has no profile. The row then gets no avatars, even if people
  // were passed in, and shows the add button alone. With a uid, 12 people that include the viewer
  // become 11 without them, and the first 10 are shown.
  const viewerUid = useAppSelector(selectCurrentUserProfile)?.uid;

  function openLists() {
    trackEvent('friends_header_tapped', { source: 'social_friends_header' });
    navigation.navigate(SCREENS.SETTINGS.YOUR_FRIENDS_LIST);
  }
  function openProfile(userId: string) {
    trackEvent('friend_avatar_tapped', { source: 'social_friends_row', friend_user_id: userId });
    navigation.navigate(SCREENS.APP.USER_PROFILE, { userId });
  }
  function addFriend() {
    trackEvent('add_friend_tapped', { source: 'social_friends_row' });
    navigation.navigate(SCREENS.APP.ADD_FRIENDS);
  }

  // The add button belongs to the loaded branch, so it is missing among the skeletons but stays
  // when the person follows nobody.
  return (
    <View style={styles.section}>
      <SectionLink title={t('Social.FriendsSection.Title')} onPress={openLists} />
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {isLoading ? (
          SKELETONS.map((place) => <FriendAvatarSkeleton key={place} />)
        ) : (
          <>
            {getSocialFriendsForViewer(viewerUid, following).map((friend) => (
              <FriendAvatar
                key={friend.uid}
                friend={friend}
                onPress={() => openProfile(friend.uid)}
              />
            ))}
            <AddFriendButton onPress={addFriend} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { alignItems: 'center', gap: 16, paddingHorizontal: SOCIAL_SIDE },
});
