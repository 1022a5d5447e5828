/*
 * Puts the Social tab together as one scrolling list. The creators are the list's own entries, and
 * the friends row, the friends' plates, the trending plates and the creators' title form its
 * header, so everything scrolls as one and only the creators load further at the end. The screen
 * holds the subscription to followed people and the creators' state and passes both down, while
 * the two plate sections get the viewer's uid. The menu for a creator lies beside the list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useAuth, useFollowingUsersSubscription } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';
import { Subtitle3 } from '#/ui/text';
import { colors } from '#/ui/theme';

import { CreatorsSection } from '../creators/grid/CreatorsSection';
import { CreatorActionsMenu } from '../creators/menu/CreatorActionsMenu';
import { useCreatorListState } from '../creators/useCreatorListState';
import { useCreatorPresses } from '../creators/useCreatorPresses';
import { FriendsPlatesSection } from '../friendsPlates/FriendsPlatesSection';
import { FriendsSection } from '../friendsRow/FriendsSection';
import { TrendingPlatesSection } from '../trending/TrendingPlatesSection';
import { SectionLink } from './SectionLink';
import { SOCIAL_SECTION_GAP, SOCIAL_TOP_CONTENT_OFFSET } from './socialLayout';

/** The main tab with the people around the person, what they cook, and creators. */
export function SocialScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Undefined while nobody is signed in; the hooks and sections below accept that.
  const viewerId = useAuth().user?.uid;
  // One subscription serves two sections: the row gets everyone the person follows, the plates
  // section only the friends. Both share its loading flag, so they leave their loading state on
  // the same signal.
  const { following, friends, isFollowingLoading } = useFollowingUsersSubscription(viewerId);
  const creators = useCreatorListState(viewerId);

  // Opens the creators' own screen from the section title; presses on single creators come from
  // useCreatorPresses instead.
  function openDirectory() {
    trackEvent('creators_header_tapped', { source: 'social_creators_header' });
    navigation.navigate(SCREENS.CREATORS.CREATORS_MAIN);
  }

  // The press handlers are spread first, so a prop named below would win over one of the same
  // name. The network message stands at the top of the header when the creators are cut off, and
  // the other sections stay in place under it.
  return (
    <SafeAreaContainerView>
      <UnseenTitle>{t('Common.Controls.Social')}</UnseenTitle>
      <CreatorsSection
        {...useCreatorPresses()}
        creators={creators.allCreators}
        isFollowing={creators.isOptimisticallyFollowing}
        onFollowCreatorPress={creators.handleFollowCreator}
        onEndReached={creators.fetchMoreCreators}
        isLoading={creators.isLoadingNewCreators}
        isLoadingMore={creators.isLoadingMore}
        ListHeaderComponent={
          <View style={styles.sections}>
            {creators.isCutOff && (
              <Subtitle3 style={styles.unreachable}>
                {t('ErrorMessages.RecipeImport.networkError')}
              </Subtitle3>
            )}
            <FriendsSection following={following} isLoading={isFollowingLoading} />
            <FriendsPlatesSection
              viewerUserId={viewerId}
              friends={friends}
              isFriendsLoading={isFollowingLoading}
            />
            <TrendingPlatesSection viewerUserId={viewerId} />
            <View style={styles.creators}>
              <SectionLink title={t('Social.CreatorsSection.Title')} onPress={openDirectory} />
            </View>
          </View>
        }
      />
      <CreatorActionsMenu />
    </SafeAreaContainerView>
  );
}

/**
 * The creators' title needs its own space below, since the entries after it belong to the list and
 * not to this header.
 */
const styles = StyleSheet.create({
  sections: { paddingTop: SOCIAL_TOP_CONTENT_OFFSET },
  unreachable: { padding: 18, textAlign: 'center', color: colors.neutral_7 },
  creators: { paddingTop: SOCIAL_SECTION_GAP, paddingBottom: 12 },
});
