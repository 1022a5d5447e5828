/*
 * Connects the photo picker and the banner storage to the screen, with flags for what is running.
 * Failures take two ways: those of picking and deleting open a modal, while that of saving stays
 * in saveError for the screen to show until the next save or clearSaveError. Saving and deleting
 * have a guard each, so neither holds back the other.
 */
import { useState } from 'react';

import { useOneAtATime } from '#/core/async/useOneAtATime';
import { showSimpleErrorModal } from '#/core/errorModal';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { choosePhotos } from '#/ui/photos/choosePhotos';

import type { ProfileBannerImageAsset } from './bannerImages';
import { PROFILE_BANNER_PICKER_QUALITY } from './bannerLook';
import {
  deleteProfileBanner,
  type ProfileBannerSaveSource,
  saveProfileBanner,
} from './bannerStorage';

export type ProfileBannerActions = ReturnType<typeof useProfileBannerActions>;

/** Picks, saves and deletes the banner, one at a time, and tells the person what failed. */
export function useProfileBannerActions({ userId }: { userId: string }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const oneSaving = useOneAtATime();
  const oneDeletion = useOneAtATime();
  const [isSaving, setIsSaving] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const [saveError, setSaveError] = useState<string | null>(null);

  async function pickBannerImage(): Promise<ProfileBannerImageAsset | null> {
    // The default turns an empty selection into null, so the caller has one value to check.
    const [photo = null] = await choosePhotos({
      quality: PROFILE_BANNER_PICKER_QUALITY,
      onDenied: () =>
        showSimpleErrorModal({
          title: t('Settings.ProfileCard.Banner.PhotoAccessTitle'),
          message: t('Settings.ProfileCard.Banner.PhotoAccessMessage'),
        }),
      onFailure: () =>
        showSimpleErrorModal({
          title: t('Settings.ProfileCard.Banner.PhotoSelectionFailedTitle'),
          message: t('Settings.ProfileCard.Banner.PhotoSelectionFailedMessage'),
        }),
    });
    return photo;
  }

  /** Gives the address of the new banner, or null when there is none. */
  async function saveBanner(
    asset: ProfileBannerImageAsset,
    source: ProfileBannerSaveSource,
    originalAsset?: ProfileBannerImageAsset,
  ): Promise<string | null> {
    // The result leaves the guarded callback through this variable. It stays null when the
    // callback doesn't run or the save fails.
    let url: string | null = null;
    // Without a user nothing starts, and saveError stays as it was.
    if (!userId) return url;
    await oneSaving(async () => {
      setIsSaving(true);
      setSaveError(null);
      const saving = { userId, asset, source, originalAsset, dispatch, t };
      // saveProfileBanner returns its failures instead of throwing them, so the lines that end the
      // saving state are reached without a finally.
      const result = await saveProfileBanner(saving);
      // After a success this is null, so the address and the error never come from different
      // attempts.
      setSaveError(result.saveError);
      setIsSaving(false);
      url = result.resolvedUrl;
    });
    return url;
  }

  async function deleteBanner(): Promise<boolean> {
    // False until the backend has confirmed the deletion, so a caller can close the banner on true
    // alone.
    let isGone = false;
    if (!userId) return isGone;
    await oneDeletion(async () => {
      setIsDeleting(true);
      isGone = await deleteProfileBanner({ userId, dispatch });
      setIsDeleting(false);
      // The flag is already reset here, so the button is free again while the error shows.
      if (isGone) return;
      showSimpleErrorModal({
        title: t('Settings.ProfileCard.Banner.DeleteFailedTitle'),
        message: t('Settings.ProfileCard.Banner.DeleteFailedMessage'),
      });
    });
    return isGone;
  }

  const clearSaveError = () => setSaveError(null);
  return {
    pickBannerImage,
    saveBanner,
    deleteBanner,
    clearSaveError,
    isSaving,
    isDeleting,
    saveError,
  };
}
