/*
 * Gives one feed to two places: the rail with its cards and the viewer that opens at a pressed
 * card. The feed's items are mapped once for each, and the owner's id together with the plate's id
 * leads from a card to its plate in the viewer. Without friends there is no feed to wait for, so
 * the loading state then comes from the caller, and the empty state changes its title.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PlateViewContext } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useTranslation } from '#/i18n';
import { useOnReturn } from '#/ui/layout/useOnReturn';
import { SocialPlateRailSection } from '../rail/SocialPlateRailSection';
import { SocialPlateViewer } from '../rail/SocialPlateViewer';
import { useSocialPlateViewer } from '../rail/useSocialPlateViewer';
import { SOCIAL_SECTION_GAP, SOCIAL_SIDE } from '../tab/socialLayout';
import { FriendsPlatesEmptyBanner } from './FriendsPlatesEmptyBanner';
import { useFriendsPlatesFeed } from './useFriendsPlatesFeed';

type Props = {
  viewerUserId: string | undefined;
  /** The first of them. */
  friends: readonly { uid: string }[];
  /**
   * Counts only while `friends` is empty, where it tells a list that is still on its way from one
   * with nobody in it.
   */
  isFriendsLoading: boolean;
};

/** What the person's friends have cooked, newest first. */
export function FriendsPlatesSection({ viewerUserId, friends, isFriendsLoading }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasFriends = friends.length > 0;
  const feed = useFriendsPlatesFeed(viewerUserId, friends);
  const viewer = useSocialPlateViewer({
    viewerUserId,
    sourceItems: feed.feedItems.map((item) => ({
      plate: item.plate,
      plateOwnerId: item.friendUid,
      plateOwnerDisplayName: item.friendUsername,
      plateOwnerProfilePhoto: item.friendProfilePhoto,
    })),
  });

  // Without friends a return has nothing to read again. The refresh is not awaited, so the two
  // calls to the viewer follow at once, whether or not the feed has answered.
  useOnReturn(() => {
    if (!hasFriends) return;
    void feed.refresh();
    viewer.clearEnrichedPlates();
    viewer.refreshLikedPlateIds();
  });

  // Stands below the hooks, which must run in the same order on every render, with a viewer or
  // without.
  if (!viewerUserId) return null;

  function findFriends() {
    trackEvent('add_friend_tapped', { source: 'social_friends_plates_empty_banner' });
    navigation.navigate(SCREENS.APP.ADD_FRIENDS);
  }

  // With friends, loading follows the feed's first load alone, so refreshing a feed that was
  // already loaded does not put the rail back into its loading state. The last item's neighbours
  // arrive through `loadMore`, which has a flag of its own.
  return (
    <SocialPlateRailSection
      title={t('Social.FriendsPlates.SectionTitle')}
      items={feed.feedItems.map(({ plate, friendUid, friendUsername, friendProfilePhoto }) => ({
        id: `${friendUid}-${plate.uid}`,
        plateId: plate.uid,
        media: plate.media,
        ownerUid: friendUid,
        ownerUsername: friendUsername,
        ownerProfilePhoto: friendProfilePhoto,
      }))}
      isLoading={hasFriends ? feed.isInitialLoading : isFriendsLoading}
      isLoadingMore={feed.isLoadingMore}
      onEndReached={() => void feed.loadMore()}
      onPressItem={({ ownerUid, plateId }) => viewer.openViewerForPlate(ownerUid, plateId)}
      onPressOwnerAvatar={({ ownerUid }) => {
        trackEvent('friend_avatar_tapped', {
          source: 'social_friends_plates_avatar',
          friend_user_id: ownerUid,
        });
        navigation.navigate(SCREENS.APP.USER_PROFILE, { userId: ownerUid });
      }}
      emptyState={
        <View style={styles.empty}>
          <FriendsPlatesEmptyBanner
            title={t(`Social.FriendsPlates.${hasFriends ? 'NoPlatesTitle' : 'EmptyTitle'}`)}
            ctaLabel={t('Social.FriendsPlates.AddFriendsCta')}
            onPress={findFriends}
          />
        </View>
      }
      afterRail={
        <SocialPlateViewer viewer={viewer} viewContext={PlateViewContext.SOCIAL_FRIENDS_PLATES} />
      }
    />
  );
}

const styles = StyleSheet.create({
  empty: { paddingTop: SOCIAL_SECTION_GAP, paddingHorizontal: SOCIAL_SIDE },
});
