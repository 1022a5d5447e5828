/*
 * Shows the signed-in person's own profile through VisitorProfile, the layout used for visited
 * people. The data comes from the hooks of the own profile, so edited favourites and counts behave
 * as they do there, while saved things are read with the person as both viewer and owner. No
 * handlers for editing are passed on.
 */
import { useIsFocused } from '@react-navigation/native';

import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { getTasteProfileLockState, useAuth } from '#/features/accounts';
import {
  PROFILE_PLATES_PREVIEW_LIMIT,
  ProfileCardTasteRow,
  useLiveTasteProfile,
} from '#/features/plates';
import { useTranslation } from '#/i18n';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';

import { normalizeProfileBannerUrl } from '../banner/bannerLook';
import { UserProfileCard } from '../card/UserProfileCard';
import { useFavorites } from '../own/useFavorites';
import { useProfileCounts } from '../own/useProfileCounts';
import { useSavedThings } from './useSavedThings';
import { VisitorProfile } from './VisitorProfile';

/**
 * Fills the required handlers of the taste row, whose action buttons are switched off here.
 */
const nothing = () => {};

/** The own profile in the layout that visitors find, with nothing to edit. */
export function ViewProfileScreen() {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid ?? '';
  const profile = useAppSelector(selectCurrentUserProfile);
  // Unlike on the own profile screen, an empty username is kept here and doesn't fall back to the
  // name.
  const displayName = profile?.username ?? profile?.name ?? '';
  // recountPlates is taken out only to keep it from being spread into the card. The numbers are
  // read again on each return to the screen.
  const { isLoading, recountPlates: _, ...counts } = useProfileCounts(userId, useIsFocused());
  const { tasteProfile, isLoading: isTasteLoading } = useLiveTasteProfile(userId);
  // The card and its taste row share one loading state, so they appear together once both are
  // there.
  const isCardLoading = isLoading || isTasteLoading;
  // removeFavorite is left out, as nothing can be removed here.
  const { favorites, setLikeCount } = useFavorites(userId);
  // Null while nobody is signed in. On focus it is refreshed unless a load is already running,
  // which avoids reading twice on opening.
  const saved = useSavedThings(userId ? { viewerId: userId, userId } : null);

  // An unknown plate count is taken as 0, so the button for all plates appears only once the count
  // is known to exceed the preview. A locked taste profile leaves its row out altogether.
  return (
    <>
      <UnseenTitle>{t('Settings.ProfileCard.ViewProfile')}</UnseenTitle>
      <VisitorProfile
        isViewProfile
        userId={userId}
        displayName={displayName}
        profilePhoto={profile?.profile_photo ?? null}
        bannerUrl={normalizeProfileBannerUrl(profile?.profile_banner)}
        favorites={favorites}
        onFavoriteLikes={setLikeCount}
        onFocus={() => void (saved.isLoading || saved.refresh())}
        saved={saved}
        hasAllPlatesButton={(counts.platesCount ?? 0) > PROFILE_PLATES_PREVIEW_LIMIT}
        card={
          <UserProfileCard
            {...counts}
            uid={userId}
            displayName={displayName}
            profilePhoto={profile?.profile_photo}
            isOwnProfile
            isLoading={isCardLoading}
            userTasteProfileContent={
              !getTasteProfileLockState(tasteProfile).isLocked && (
                <ProfileCardTasteRow
                  tasteProfile={tasteProfile}
                  isLoading={isCardLoading}
                  showActionButtons={false}
                  onShowMore={nothing}
                  onUnlock={nothing}
                  onViewProfile={nothing}
                />
              )
            }
          />
        }
      />
    </>
  );
}
