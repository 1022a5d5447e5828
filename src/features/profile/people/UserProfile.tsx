/*
 * Shows a visited profile in one of three forms: a failure page with a retry, a locked page with
 * only the card and a notice, or the full profile. The profile and the relationship are read
 * first, profileAccess turns them into what may be seen, and only then do the other hooks get a
 * visit instead of null. When the relationship changes, access is worked out anew in the same
 * render, so the readers lose their visit at once.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '#/app/routes';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { RelationshipStatus, useAuth } from '#/features/accounts';
import { TasteStrip, useLiveTasteProfile } from '#/features/plates';
import { PageFailed } from '#/ui/loading/PageFailed';

import { getVisitorProfileBannerUrl } from '../banner/bannerLook';
import { UserProfileCard } from '../card/UserProfileCard';
import { profileAccess } from './profileAccess';
import { UserProfilePrivacy } from './UserProfilePrivacy';
import { useSavedThings } from './useSavedThings';
import { useVisitedProfile } from './useVisitedProfile';
import { useVisitorCounts } from './useVisitorCounts';
import { useVisitorFavorites } from './useVisitorFavorites';
import { VisitorPage } from './VisitorPage';
import { VisitorProfile } from './VisitorProfile';

/** Somebody's profile, as far as they show it to the signed-in person. */
export function UserProfile() {
  // Also part of the key below, so a change of the signed-in person starts the profile afresh too.
  const viewerId = useAuth().user?.uid ?? '';
  const { userId } = useRoute<RouteProp<RouteParams, 'UserProfile'>>().params;
  // Nothing of one person may stay when the same screen goes on to the next.
  return <Profile key={`${viewerId} ${userId}`} viewerId={viewerId} userId={userId} />;
}

/**
 * Calls all its hooks before the first return, because their order must not depend on failure or
 * lock.
 */
function Profile({ viewerId, userId }: { viewerId: string; userId: string }) {
  const isOwnProfile = viewerId === userId;
  const visit = { viewerId, userId };
  const { profile, hasFailed, refresh, isFollowRequestInFlight, follow, unfollow } =
    useVisitedProfile(visit);
  const user = profile?.user;
  // Stands in until the profile has been read.
  const relationship = profile?.relationship ?? RelationshipStatus.DEFAULT;
  const access = profileAccess({
    isOwnProfile,
    relationship,
    visibility: user?.profile_visibility,
  });
  /** Nothing is read before it is known that it may be seen. */
  const visitIf = (maySee: boolean) => (profile && maySee ? visit : null);

  // Counts and taste need an unlocked profile, while recipes and favourites each have a condition
  // of their own.
  const counts = useVisitorCounts(visitIf(!access.isLocked));
  const saved = useSavedThings(visitIf(access.canViewRecipes));
  // The list goes to the page as it is; the rest gives the handlers for like counts and for
  // refreshing on focus.
  const { favorites, ...favorite } = useVisitorFavorites(visitIf(access.hasFavorites));
  const { tasteProfile } = useLiveTasteProfile(visitIf(!access.isLocked)?.userId);
  // A taste profile without any entries counts as none, and the card then gets false, which
  // renders nothing.
  const hasTaste = Object.keys(tasteProfile?.display ?? {}).length > 0;

  const ownProfile = useAppSelector(selectCurrentUserProfile);
  // The own banner comes from the store and not from the visited data, so it follows changes made
  // there.
  const bannerUrl = getVisitorProfileBannerUrl((isOwnProfile ? ownProfile : user)?.profile_banner);
  const displayName = user?.username ?? user?.name ?? '';

  // Comes before the lock, so a failed read offers a retry instead of claiming that the account is
  // private.
  if (hasFailed) {
    return <VisitorPage bannerUrl={null} card={<PageFailed onRetry={refresh} />} />;
  }
  // Shared by the locked and the full page. When locked it shows no stats and doesn't allow
  // following.
  const card = (
    <UserProfileCard
      {...counts}
      recipesCount={profile?.recipesCount}
      uid={userId}
      displayName={displayName}
      profilePhoto={user?.profile_photo}
      isLoading={!profile}
      isOwnProfile={isOwnProfile}
      showStats={!access.isLocked}
      relationshipStatus={relationship}
      allowFollow={!access.isLocked}
      isFollowRequestInFlight={isFollowRequestInFlight}
      onFollow={follow}
      onUnfollow={unfollow}
      userTasteProfileContent={hasTaste && <TasteStrip tasteProfile={tasteProfile} />}
    />
  );
  if (access.isLocked) {
    return (
      <VisitorPage bannerUrl={bannerUrl} card={card}>
        <UserProfilePrivacy />
      </VisitorPage>
    );
  }
  // The tabs wait for the profile, since before that it isn't known which of them may be shown.
  return (
    <VisitorProfile
      userId={userId}
      displayName={displayName}
      profilePhoto={user?.profile_photo ?? null}
      bannerUrl={bannerUrl}
      card={card}
      favorites={favorites}
      onFavoriteLikes={favorite.setLikeCount}
      onFocus={favorite.refresh}
      saved={saved}
      canViewRecipes={access.canViewRecipes}
      hasSearch={access.hasSearch}
      hasTabs={profile !== undefined}
    />
  );
}
