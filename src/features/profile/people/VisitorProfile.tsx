/*
 * Puts together a profile from data that its caller has loaded: it fills the page with the card,
 * the favourites row and three tabs, and opens a plate viewer over it all. Profile data, saved
 * things and like counts of favourites belong to the caller; only the active tab and the state of
 * the viewers are kept here. One likes hook feeds both the favourites viewer and the plates tab.
 * Scrolling is shared too: the page has a single scroll view, so its events drive the tab
 * behaviour and also the loading of further recipes.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PlateViewContext } from '#/analytics/events';
import { SCREENS } from '#/app/routes';
import type { UserPlate } from '#/core/plates/records';
import { useAuth } from '#/features/accounts';
import {
  buildSameOwnerPlateViewerItems,
  PlateImageModal,
  ProfilePlatesTab,
  resolvePlateViewerIndex,
  useSharedProfilePlateViewerLikes,
} from '#/features/plates';
import { ProfileReviewsTab } from '#/features/reviews';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';

import { getProfileBannerOverlayHeight } from '../banner/bannerLook';
import { ProfileTabs } from '../tabs/ProfileTabs';
import { useProfileTabScrollBehavior } from '../tabs/useProfileTabScrollBehavior';
import { FavoritesRow } from './FavoritesRow';
import { isNearEnd } from './isNearEnd';
import { SavedThingsTab } from './recipes/SavedThingsTab';
import type { SavedThings } from './useSavedThings';
import { VisitorPage } from './VisitorPage';

type TabKey = 'plates' | 'reviews' | 'recipes';
/**
 * Handed to the scroll hook as the tabs whose scroll position is to be preserved. The array lives
 * outside the component, so it is the same object on each render.
 */
const KEPT_TABS: TabKey[] = ['recipes'];

type Props = {
  userId: string;
  displayName: string;
  profilePhoto: string | null;
  bannerUrl: string | null;
  card: ReactNode;
  favorites: readonly UserPlate[];
  /**
   * The favourites arrive as a prop, so a changed like count is passed up for the caller to put
   * into them.
   */
  onFavoriteLikes: (plateId: string, likes: number) => void;
  saved: SavedThings;
  canViewRecipes?: boolean;
  /**
   * Governs only the button at the top of the page. The heading of the recipes tab leads to the
   * same screen whatever this says.
   */
  hasSearch?: boolean;
  /** False while it isn't known yet what the profile shows. */
  hasTabs?: boolean;
  hasAllPlatesButton?: boolean;
  /** The viewer's own profile, as visitors see it. */
  isViewProfile?: boolean;
  onFocus?: () => void;
};

/** A whole profile, to look at: the card, the favourite plates and the tabs. */
export function VisitorProfile({
  userId,
  displayName,
  profilePhoto,
  bannerUrl,
  card,
  favorites,
  onFavoriteLikes,
  saved,
  canViewRecipes = true,
  hasSearch = false,
  hasTabs = true,
  hasAllPlatesButton = true,
  isViewProfile = false,
  onFocus,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  // The viewer is the signed-in user, the profile may be somebody else's. Favourites with an empty
  // uid are dropped from the ids, as there is nothing to look up likes by.
  const likes = useSharedProfilePlateViewerLikes({
    viewerUserId: useAuth().user?.uid,
    profileUserId: userId,
    favoritePlateIds: favorites.map(({ uid }) => uid).filter(Boolean),
    onFavoritePlateLikeSnapshot: ({ plateId, likeCount }) => onFavoriteLikes(plateId, likeCount),
    onScreenFocus: onFocus,
  });
  // A position in favoriteItems, not a plate id. Null means closed, and 0 is the first plate, so
  // checks have to compare with null and not test for truth.
  const [openFavorite, setOpenFavorite] = useState<number | null>(null);
  // The row resolves a tapped uid against this list and the modal gets the same list, so that the
  // index points to the plate that was tapped. Using favorites for one of the two would break that
  // if their order or length differed.
  const favoriteItems = buildSameOwnerPlateViewerItems(
    favorites,
    userId,
    displayName,
    profilePhoto,
    likes.profileViewerLikedSet,
  );
  // The plates tab has a viewer of its own and reports here when it opens or closes. Either viewer
  // being open turns off swiping between the tabs behind it.
  const [isPlateViewerOpen, setIsPlateViewerOpen] = useState(false);

  const [activeTab, setActiveTab] = useState<TabKey>('plates');
  const { scrollViewRef, onScroll, setTabBarOffset, registerInitialTab, handleTabChange } =
    useProfileTabScrollBehavior<TabKey>({ preserveScrollTabKeys: KEPT_TABS });
  // An effect event reads the active tab without being a dependency, so the registration runs on
  // mount and not again on each change of tab. Later changes go through handleTabChange.
  const start = useEffectEvent(() => registerInitialTab(activeTab));
  useEffect(() => start(), []);

  // The recipes lie in the page's scroll view and have no list of their own that could notice its
  // end, so the page asks for more. With a window 800 high and content of 2000, that starts at
  // offset 1000, since 800 + 1000 reaches 2000 - 200. Each further event down there calls loadMore
  // again. The scroll hook gets the event first, whichever tab is active.
  function scrolled(event: NativeSyntheticEvent<NativeScrollEvent>) {
    onScroll(event);
    if (activeTab === 'recipes' && isNearEnd(event.nativeEvent)) void saved.loadMore();
  }

  const search = () => navigation.navigate(SCREENS.APP.USER_PROFILE_SEARCH, { userId });
  const tabs = [
    {
      key: 'plates' as const,
      label: t(
        `Settings.ProfileCard.ProfileTabs.PlatesTab.${isViewProfile ? 'OwnPlates' : 'OtherPlates'}`,
      ),
      // isOwnProfile is false even when people look at their own profile through isViewProfile,
      // because the tab should look as it does to visitors. The reviews tab does the same.
      render: () => (
        <ProfilePlatesTab
          userId={userId}
          isOwnProfile={false}
          profileDisplayName={displayName}
          profilePhoto={profilePhoto}
          showSeeAllPlates={hasAllPlatesButton}
          onSeeAllPlates={() =>
            navigation.navigate(SCREENS.APP.USER_PLATES, { userId, displayName, profilePhoto })
          }
          onPlateViewerVisibilityChange={setIsPlateViewerOpen}
          sharedPlateViewerLikes={likes.sharedPlateViewerLikes}
          onPreviewPlateIdsChange={likes.handlePreviewPlateIdsChange}
          onOptimisticPlateSnapshotChange={likes.handleFavoritePlateSnapshotChange}
        />
      ),
    },
    {
      key: 'reviews' as const,
      label: t('Settings.ProfileCard.ProfileTabs.ReviewsTab.Title'),
      render: () => <ProfileReviewsTab userId={userId} isOwnProfile={false} />,
    },
    {
      key: 'recipes' as const,
      label: t('Settings.ProfileCard.ProfileTabs.RecipesTab'),
      render: () => (
        <SavedThingsTab
          saved={saved}
          canViewRecipes={canViewRecipes}
          isViewProfile={isViewProfile}
          onRecipePress={search}
          onFolderPress={() =>
            navigation.navigate(SCREENS.APP.USER_PROFILE_FOLDERS, { userId, displayName })
          }
        />
      ),
    },
  ];

  // The modal stands beside the page and not inside it, so it is no part of the scrolled content.
  // It is mounted only while a favourite is open, so each opening starts afresh from initialIndex.
  return (
    <>
      <VisitorPage
        bannerUrl={bannerUrl}
        card={card}
        onSearchPress={hasSearch ? search : undefined}
        scrollViewRef={scrollViewRef}
        onScroll={scrolled}
      >
        {favorites.length > 0 && (
          <>
            <StyledPadding height={24} />
            <FavoritesRow
              plates={favorites}
              onOpen={(uid) => setOpenFavorite(resolvePlateViewerIndex(favoriteItems, uid))}
            />
          </>
        )}
        {hasTabs && (
          <>
            <StyledPadding height={isViewProfile && favorites.length > 0 ? 28 : 24} />
            <ProfileTabs
              tabs={tabs}
              activeTabKey={activeTab}
              onChangeTab={handleTabChange(setActiveTab)}
              // The tab bar comes to rest below the buttons over the banner, not behind them.
              onTabBarLayout={(y) =>
                setTabBarOffset(bannerUrl ? y - getProfileBannerOverlayHeight(top) : y)
              }
              isHorizontalSwipeEnabled={!isPlateViewerOpen && openFavorite === null}
            />
          </>
        )}
      </VisitorPage>
      {openFavorite !== null && (
        <PlateImageModal
          viewerItems={favoriteItems}
          initialIndex={openFavorite}
          viewContext={
            isViewProfile ? PlateViewContext.OWN_FAVORITES : PlateViewContext.FRIEND_PROFILE
          }
          resolveInitialLiked={likes.getProfilePlateIsLiked}
          onOptimisticLikedChange={likes.setProfilePlateOptimisticLiked}
          onOptimisticPlateSnapshotChange={likes.handleFavoritePlateSnapshotChange}
          onClose={() => {
            // Closing does not wait for the likes: the modal goes at once and the refresh runs on
            // in the background.
            setOpenFavorite(null);
            void likes.refreshProfileViewerLikes();
          }}
        />
      )}
    </>
  );
}
