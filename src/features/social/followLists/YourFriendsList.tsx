/*
 * Shows the viewer's two follow lists behind tabs, above a fixed button for finding friends. Both
 * lists come from `useFollowList`, each with its own subscription and mutation, and the active tab
 * decides which of them fills the shared body. The body is in one of four states: loading, failed,
 * empty or rows, where people already at hand win over loading and error. Unfollowing starts at
 * the press, while removing a follower first passes through the dialogue that `leaving` holds
 * open.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '#/app/routes';
import {
  type PublicProfile,
  removeFollower,
  subscribeUserFollowers,
  subscribeUserFollowing,
  unfollowUser,
  useAuth,
} from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { UnderlineTabBar } from '#/ui/headers/UnderlineTabBar';
import { ListCell } from '#/ui/layout/ListCell';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FollowListRow } from './FollowListRow';
import { NobodyInList } from './NobodyInList';
import { useFollowList } from './useFollowList';

const { colors } = mainTheme;

/** Whom the person follows, and who follows them. */
export function YourFriendsList() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The bar's bottom padding is this inset plus 16, but at least 36: an inset of 34 gives 50, one
  // of 0 gives 36.
  const { bottom } = useSafeAreaInsets();
  const viewerId = useAuth().user?.uid;
  const [tab, setTab] = useState<'following' | 'followers'>('following');
  // Turns true at the first visit to the followers and is not set back, so their list waits until
  // it is wanted and then keeps its source when the viewer changes tabs again.
  const [hasSeenFollowers, setHasSeenFollowers] = useState(false);
  // The follower whose removal awaits an answer; null keeps the dialogue closed.
  const [leaving, setLeaving] = useState<PublicProfile | null>(null);
  const following = useFollowList(viewerId, subscribeUserFollowing, unfollowUser);
  // A hook has to run on every render, so this list is held back through its id and not by
  // skipping the call.
  const followers = useFollowList(
    hasSeenFollowers ? viewerId : undefined,
    subscribeUserFollowers,
    removeFollower,
  );

  // Both hooks return the same shape, so the states below need no second case for each tab.
  // Removal is the exception: the handlers name their list, because each has its own mutation.
  const { people, more, isLoading, error } = tab === 'following' ? following : followers;
  const findFriends = () => navigation.navigate(SCREENS.APP.ADD_FRIENDS);

  return (
    <View style={styles.screen}>
      <UnderlineTabBar
        tabs={[
          { key: 'following', label: t('Friends.FollowingTab') },
          { key: 'followers', label: t('Friends.FollowersTab') },
        ]}
        activeKey={tab}
        onChange={(next) => {
          // React applies both updates in one render, so the followers' hook gets the viewer's id
          // in the same render that first shows their tab.
          setTab(next);
          if (next === 'followers') setHasSeenFollowers(true);
        }}
      />
      {!people.length && isLoading && (
        <View style={styles.loading}>
          <LoadingDots loading color={colors.neutral_6} />
        </View>
      )}
      {/* They come by themselves once the connection is back. */}
      {!people.length && !isLoading && error && (
        <Subtitle3 style={styles.unreachable}>
          {t('ErrorMessages.RecipeImport.networkError')}
        </Subtitle3>
      )}
      {!people.length && !isLoading && !error && (
        <NobodyInList tab={tab} onFindFriends={findFriends} />
      )}
      {people.length > 0 && (
        <FlashList
          key={tab}
          data={people}
          CellRendererComponent={ListCell}
          keyExtractor={({ uid }) => uid}
          renderItem={({ item }) =>
            tab === 'following' ? (
              <FollowListRow
                user={item}
                removeLabel={t('Friends.UnfollowAction')}
                onRemove={() => void following.remove(item.uid)}
              />
            ) : (
              <FollowListRow
                user={item}
                removeLabel={t('Friends.RemoveFollowerPrimary')}
                onRemove={() => setLeaving(item)}
              />
            )
          }
          onEndReached={more}
          ItemSeparatorComponent={Gap}
          contentContainerStyle={styles.list}
          maintainVisibleContentPosition={{ disabled: true }}
        />
      )}
      <View style={[styles.bar, { paddingBottom: Math.max(36, bottom + 16) }]}>
        <FullWidthSolidButton
          type="primary"
          borderRadius={28}
          hasBorder={false}
          iconName="PersonCropCircleBadgePlus"
          iconSize={24}
          iconGap={10}
          text={t('Friends.FindFriendsCta')}
          onPress={findFriends}
        />
      </View>
      <DialogueModal
        visible={leaving !== null}
        title={t('Friends.RemoveFollowerTitle', {
          username: leaving?.username || leaving?.name || '',
        })}
        primaryButtonText={t('Friends.RemoveFollowerPrimary')}
        primaryButtonAction={() => {
          // This only schedules a render. `leaving` in this closure still holds the person, so the
          // next line can read the uid after the dialogue was told to close.
          setLeaving(null);
          if (leaving) void followers.remove(leaving.uid);
        }}
        secondaryButtonText={t('Friends.RemoveFollowerSecondary')}
        secondaryButtonAction={() => setLeaving(null)}
      />
    </View>
  );
}

/**
 * Stands outside the component to stay the same function between renders; one written inline would
 * be a new component type each time and make React mount the gaps anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * `bar` lies over the foot of the list, and the 120 below `list` give the last rows room to scroll
 * up from behind it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 8, backgroundColor: colors.shade_1 },
  loading: { flex: 1, justifyContent: 'center' },
  unreachable: { padding: 36, textAlign: 'center', color: colors.neutral_7 },
  list: { paddingTop: 16, paddingHorizontal: 18, paddingBottom: 120 },
  gap: { height: 12 },
  bar: {
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: 12,
    paddingHorizontal: 18,
    borderTopWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
