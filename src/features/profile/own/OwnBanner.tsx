/*
 * Connects the banner strip with two modals: one to save a newly picked photo, one to look at the
 * present banner and change or delete it. The banner itself comes from the store, while the picked
 * photo and the open preview are local state. Both modals share the state of one
 * useProfileBannerActions call, so an old save error has to be cleared before it can turn up in
 * the other.
 */
import { useState } from 'react';

import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';

import type { ProfileBannerImageAsset } from '../banner/bannerImages';
import { getProfileBannerHeight } from '../banner/bannerLook';
import { ProfileBannerPreviewModal } from '../banner/ProfileBannerPreviewModal';
import { ProfileBannerSaveModal } from '../banner/ProfileBannerSaveModal';
import { ProfileBannerStrip } from '../banner/ProfileBannerStrip';
import { useProfileBannerActions } from '../banner/useProfileBannerActions';

/** The person's banner, with the ways to add and change it. */
export function OwnBanner({ userId }: { userId: string }) {
  const profile = useAppSelector(selectCurrentUserProfile);
  // An empty string counts as no banner too, which keeps the preview shut.
  const bannerUrl = profile?.profile_banner || null;
  const [picked, setPicked] = useState<ProfileBannerImageAsset | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { pickBannerImage, saveBanner, deleteBanner, clearSaveError, ...state } =
    useProfileBannerActions({ userId });

  async function add() {
    const photo = await pickBannerImage();
    // Nothing picked leaves everything as it was.
    if (!photo) return;
    clearSaveError();
    setPicked(photo);
  }

  return (
    <>
      <ProfileBannerStrip
        bannerUrl={bannerUrl}
        height={getProfileBannerHeight()}
        onAddPress={add}
        onBannerPress={() => setIsOpen(true)}
      />
      {picked && (
        <ProfileBannerSaveModal
          asset={picked}
          isSaving={state.isSaving}
          saveError={state.saveError}
          saveSource="add"
          onClose={() => {
            // While saving, closing is ignored, so the result and a possible error still have a
            // modal to appear in.
            if (state.isSaving) return;
            clearSaveError();
            setPicked(null);
          }}
          onSave={async (...banner) => {
            // A failed save keeps the photo, so the modal stays open for another try.
            if (await saveBanner(...banner)) setPicked(null);
          }}
        />
      )}
      {isOpen && bannerUrl && (
        <ProfileBannerPreviewModal
          {...state}
          bannerUrl={bannerUrl}
          originalBannerUrl={profile?.profile_banner_original || null}
          onClearSaveError={clearSaveError}
          pickBannerImage={pickBannerImage}
          onDelete={deleteBanner}
          onSaveBanner={async (...banner) => Boolean(await saveBanner(...banner))}
          onClose={() => {
            if (state.isDeleting) return;
            clearSaveError();
            setIsOpen(false);
          }}
        />
      )}
    </>
  );
}
