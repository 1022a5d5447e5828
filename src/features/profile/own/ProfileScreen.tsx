/*
 * Puts together the signed-in person's profile page: banner, card with counts and taste, favourite
 * slots, and the plates and reviews tabs, with floating buttons over the scroll view. The hooks at
 * the top hold the data and the JSX wires it up: like counts reported by the shared likes hook go
 * into the favourites through setLikeCount, and one scrollY value links the scroll view to the
 * floating buttons. The plate count is read, not live, so the add form and the plate viewers have
 * to call recountPlates when they close.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PlateViewContext } from '#/analytics/events';
import { SCREENS } from '#/app/routes';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import {
  AddPlateModal,
  buildFavoriteSlotViewerItems,
  PlateImageModal,
  ProfileCardTasteRow,
  ProfilePlatesTab,
  resolvePlateViewerIndex,
  useLiveTasteProfile,
  usePlateActions,
  useSharedProfilePlateViewerLikes,
} from '#/features/plates';
import { ProfileReviewsTab } from '#/features/reviews';
import { shareFriendInvite } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import type { PickedPhoto } from '#/platform/media/photos';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { TrackedScrollView } from '#/ui/layout/TrackedScrollView';
import { mainTheme } from '#/ui/theme';

import { getProfileBannerOverlayHeight, PROFILE_BANNER_CARD_OVERLAP } from '../banner/bannerLook';
import { ProfileBannerOverlayActions } from '../banner/ProfileBannerOverlayActions';
import { UserProfileCard } from '../card/UserProfileCard';
import { ProfileTabs } from '../tabs/ProfileTabs';
import { useProfileTabScrollBehavior } from '../tabs/useProfileTabScrollBehavior';
import { FavoritesSection } from './FavoritesSection';
import { OwnBanner } from './OwnBanner';
import { PlatesEducation } from './PlatesEducation';
import { useFavorites } from './useFavorites';
import { useProfileCounts } from './useProfileCounts';

/**
 * The keys of the entries in tabs below; a new tab needs its key here as well, or the typed tab
 * handlers won't accept it.
 */
type TabKey = 'plates' | 'reviews';
/**
 * Made once out here, so the scroll hook gets the same array object on each render.
 */
const NO_KEPT_TABS: TabKey[] = [];
/**
 * Space left between the floating header and the resting tab bar. With the tab bar laid out at y
 * 600 and a header 100 high, the offset becomes 600 - 100 - 12 = 488.
 */
const TAB_BAR_GAP = 12;

/** The person's own profile. */
export function ProfileScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  // Without a signed-in person the id is an empty string, which the hooks below still receive
  // because hooks can't be skipped; ifSignedIn guards the handlers that need an id.
  const userId = useAuth().user?.uid ?? '';
  const profile = useAppSelector(selectCurrentUserProfile);
  // An empty username falls through to the name as well, which ?? would not do.
  const displayName = profile?.username || profile?.name || '';
  const photo = profile?.profile_photo ?? null;

  // Coming back into focus counts everything again. isLoading and recountPlates are taken out so
  // that only the three numbers are spread into the card.
  const { isLoading: isCounting, recountPlates, ...counts } = useProfileCounts(userId, isFocused);
  const { tasteProfile, isLoading: isTasteLoading } = useLiveTasteProfile(userId);

  const { favorites, isUnknown, removeFavorite, setLikeCount } = useFavorites(userId);
  // The index of the favourite open in the viewer, or null when it is closed. Index 0 is a real
  // place, so test it against null and not for truthiness.
  const [openFavorite, setOpenFavorite] = useState<number | null>(null);
  const [isPlateViewerOpen, setIsPlateViewerOpen] = useState(false);
  const likes = useSharedProfilePlateViewerLikes({
    viewerUserId: userId,
    profileUserId: userId,
    favoritePlateIds: favorites.map(({ uid }) => uid),
    // Writes a new like count into the shown favourites at once, without waiting for the live
    // list.
    onFavoritePlateLikeSnapshot: ({ plateId, likeCount }) => setLikeCount(plateId, likeCount),
  });
  // Built from the same favourites as the row, in this render, so an index found in it by plate id
  // fits the list that the viewer is given.
  const favoriteItems = buildFavoriteSlotViewerItems(
    favorites,
    userId,
    displayName,
    photo,
    likes.profileViewerLikedSet,
  );

  const { pickImage } = usePlateActions({ userId });
  // The picked photo doubles as the open state of the add form: a photo opens it, null keeps it
  // closed, also when picking gave null.
  const [newPlate, setNewPlate] = useState<PickedPhoto | null>(null);

  const scrollY = useSharedValue(0);
  const [activeTab, setActiveTab] = useState<TabKey>('plates');
  const { scrollViewRef, onScroll, setTabBarOffset, registerInitialTab, handleTabChange } =
    useProfileTabScrollBehavior<TabKey>({ preserveScrollTabKeys: NO_KEPT_TABS });
  // Registers the starting tab once after mounting. The effect event reads activeTab without
  // making it a dependency, so later tab changes don't register again.
  const start = useEffectEvent(() => registerInitialTab(activeTab));
  useEffect(() => start(), []);

  // Serves both the "show more" and the "unlock" action of the taste row, which lead to the same
  // screen.
  const showTasteProfile = () => navigation.navigate(SCREENS.SETTINGS.MY_TASTE_PROFILE);
  // Wraps an action into a press handler that does nothing while userId is empty. The result, a
  // promise for the async ones, is dropped, so an action has to deal with its own failures.
  const ifSignedIn = (act: () => unknown) => () => void (userId && act());

  // Rebuilt on each render, so the render functions close over the current name, photo and likes.
  // The const keys keep their literal types, which lets them pass as TabKey.
  const tabs = [
    {
      key: 'plates' as const,
      label: t('Settings.ProfileCard.ProfileTabs.PlatesTab.OwnPlates'),
      render: () => (
        <ProfilePlatesTab
          userId={userId}
          isOwnProfile
          profileDisplayName={displayName}
          profilePhoto={photo}
          onAddPlate={ifSignedIn(async () => setNewPlate(await pickImage()))}
          onSeeAllPlates={ifSignedIn(() =>
            navigation.navigate(SCREENS.APP.USER_PLATES, {
              userId,
              displayName,
              profilePhoto: photo,
            }),
          )}
          onPlateViewerVisibilityChange={(isOpen) => {
            // While the viewer is open, swiping between tabs is switched off, so a sideways swipe
            // can't change the tab underneath.
            setIsPlateViewerOpen(isOpen);
            // The viewer opens within this screen, so focus doesn't change and useProfileCounts
            // wouldn't count again by itself.
            if (!isOpen) recountPlates();
          }}
          sharedPlateViewerLikes={likes.sharedPlateViewerLikes}
          onPreviewPlateIdsChange={likes.handlePreviewPlateIdsChange}
          onOptimisticPlateSnapshotChange={likes.handleFavoritePlateSnapshotChange}
        />
      ),
    },
    {
      key: 'reviews' as const,
      label: t('Settings.ProfileCard.ProfileTabs.ReviewsTab.Title'),
      render: () => <ProfileReviewsTab />,
    },
  ];

  // The add form and the favourite viewer are siblings of the scroll view and are mounted only
  // while their state is set, so each opening starts with fresh state.
  return (
    <View style={styles.screen}>
      <UnseenTitle>{t('Settings.ProfileCard.title')}</UnseenTitle>
      <ProfileBannerOverlayActions
        insetTop={top}
        displayName={displayName}
        scrollY={scrollY}
        onSharePress={ifSignedIn(() => shareFriendInvite(t, profile?.username))}
        onSettingsPress={() => navigation.navigate(SCREENS.SETTINGS.PROFILE_SETTINGS)}
      />
      <TrackedScrollView
        ref={scrollViewRef}
        scrollY={scrollY}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <OwnBanner userId={userId} />
        <View style={styles.card}>
          <UserProfileCard
            {...counts}
            uid={userId}
            displayName={displayName}
            profilePhoto={photo}
            isOwnProfile
            isLoading={isCounting}
            userTasteProfileContent={
              <ProfileCardTasteRow
                tasteProfile={tasteProfile}
                isLoading={isTasteLoading}
                onShowMore={showTasteProfile}
                onUnlock={showTasteProfile}
                onViewProfile={() => navigation.navigate(SCREENS.SETTINGS.VIEW_PROFILE)}
              />
            }
          />
        </View>
        <FavoritesSection
          favorites={favorites}
          isUnknown={isUnknown}
          onOpen={({ uid }) => setOpenFavorite(resolvePlateViewerIndex(favoriteItems, uid))}
          onRemove={removeFavorite}
          onChoose={() =>
            navigation.navigate(SCREENS.APP.CHOOSE_FAVORITE_PLATE, {
              currentFavoritePlateIds: favorites.map(({ uid }) => uid),
            })
          }
        />
        <ProfileTabs
          tabs={tabs}
          activeTabKey={activeTab}
          onChangeTab={handleTabChange(setActiveTab)}
          // The tab bar comes to rest below the floating header, not behind it.
          onTabBarLayout={(y) =>
            setTabBarOffset(y - getProfileBannerOverlayHeight(top) - TAB_BAR_GAP)
          }
          isHorizontalSwipeEnabled={!isPlateViewerOpen && openFavorite === null}
        />
      </TrackedScrollView>

      {newPlate && (
        <AddPlateModal
          asset={newPlate}
          userId={userId}
          onClose={() => {
            // Clearing the photo unmounts the form.
            setNewPlate(null);
            // Closing doesn't tell whether a plate was added, so the count is read again either
            // way.
            recountPlates();
          }}
        />
      )}
      {openFavorite !== null && (
        <PlateImageModal
          viewerItems={favoriteItems}
          initialIndex={openFavorite}
          viewContext={PlateViewContext.OWN_FAVORITES}
          resolveInitialLiked={likes.getProfilePlateIsLiked}
          onOptimisticLikedChange={likes.setProfilePlateOptimisticLiked}
          onOptimisticPlateSnapshotChange={likes.handleFavoritePlateSnapshotChange}
          onClose={() => {
            // Unmounts the viewer and, with the index back at null, allows swiping between tabs
            // again.
            setOpenFavorite(null);
            recountPlates();
            // Reads the likes again after the viewer's optimistic changes; nothing waits for it.
            void likes.refreshProfileViewerLikes();
          }}
        />
      )}
      <PlatesEducation
        userId={userId}
        isFocused={isFocused}
        onTry={() => handleTabChange(setActiveTab, { alignTabBarToTop: true })('plates')}
      />
    </View>
  );
}

/**
 * The card's negative top margin pulls it up over the lower edge of the banner, and its zIndex
 * keeps it drawn on top there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
  content: { paddingBottom: 140 },
  card: { zIndex: 1, marginTop: -PROFILE_BANNER_CARD_OVERLAP },
});
