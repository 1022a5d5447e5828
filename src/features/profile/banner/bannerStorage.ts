/*
 * Stores and removes a person's banner, keeping the files, the profile document and the app's
 * store in step. A save uploads the whole photo if there is a new one, then the part that shows,
 * then writes both addresses to the profile, and last updates the store. Deletion likewise clears
 * the backend before the store. Neither function throws when the backend fails: the failure is
 * logged and comes back as a result.
 */
import { trackEvent } from '#/analytics/track';
import { withTimeLimit } from '#/core/async/timeLimit';
import { withPatience } from '#/core/backend/withPatience';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { updateProfile } from '#/core/profile/profileDocuments';
import { updateCurrentUserProfile } from '#/core/store/profileSlice';
import type { AppDispatch } from '#/core/store/store';
import {
  clearProfileBanner,
  uploadProfileBanner,
  uploadProfileBannerOriginal,
} from '#/features/accounts';
import type { TextKey, Translate } from '#/i18n';
import { createLogger } from '#/platform/logger';

import type { ProfileBannerImageAsset } from './bannerImages';

/** The first banner, another photo, or another part of the same photo. */
export type ProfileBannerSaveSource = 'add' | 'replace' | 'recrop';

/**
 * Exactly one of the two is null in what saveProfileBanner returns: the error after a success, the
 * address after a failure.
 */
export interface ProfileBannerSaveResult {
  resolvedUrl: string | null;
  /** For the person to read. */
  saveError: string | null;
}

type BannerFields = Pick<UserProfileDocument, 'profile_banner' | 'profile_banner_original'>;

const logger = createLogger({ module: 'profileBannerActionLogic' });

/**
 * With satisfies, a new source without a title doesn't compile, while each value keeps its literal
 * type.
 */
const titleKeys = {
  add: 'Settings.ProfileCard.Banner.AddBannerPhoto',
  replace: 'Settings.ProfileCard.Banner.ReplaceBannerPhoto',
  recrop: 'Settings.ProfileCard.Banner.RecropBannerPhoto',
} satisfies Record<ProfileBannerSaveSource, TextKey>;

export const getProfileBannerSaveTitleKey = (source: ProfileBannerSaveSource) => titleKeys[source];

type Save = {
  userId: string;
  /** The part that shows. */
  asset: ProfileBannerImageAsset;
  source: ProfileBannerSaveSource;
  /** The whole photo; another part of the same photo needs none. */
  originalAsset?: ProfileBannerImageAsset;
  dispatch: AppDispatch;
  t: Translate;
};

/** The profile changes only once every file is stored, so a failure leaves the old banner. */
export async function saveProfileBanner({
  userId,
  asset,
  source,
  originalAsset,
  dispatch,
  t,
}: Save): Promise<ProfileBannerSaveResult> {
  try {
    // The same object goes to the backend and to the store. After a recrop it holds no
    // profile_banner_original at all, so the update says nothing about the whole photo; a null
    // there would mean something else.
    const fields: BannerFields = {};
    if (source !== 'recrop') {
      // Thrown inside the try, this ends like a failed upload, before anything has been sent.
      if (!originalAsset) throw new Error('Missing original banner asset for upload');
      fields.profile_banner_original = await upload(
        uploadProfileBannerOriginal(userId, originalAsset),
        'Failed to resolve original banner download URL',
      );
    }
    const url = await upload(
      uploadProfileBanner(userId, asset),
      'Failed to resolve banner download URL',
    );
    fields.profile_banner = url;
    // The wait matters: if this write fails, the store still has the old address and no event is
    // tracked.
    await withPatience(updateProfile(userId, fields));
    dispatch(updateCurrentUserProfile({ profile: fields }));
    trackEvent('profile_banner_saved', { source });
    return { resolvedUrl: url, saveError: null };
  } catch (error) {
    logger.error('Profile banner save failed', { error, userId, source });
    return { resolvedUrl: null, saveError: t('Settings.ProfileCard.Banner.SaveError') };
  }
}

/**
 * Takes an upload that is already running and waits for it at most EXTENDED_TIMEOUT_MS. An empty
 * address counts as a failure too, so it can't reach the profile.
 */
async function upload(uploading: Promise<{ url: string }>, failure: string): Promise<string> {
  const { url } = await withTimeLimit(uploading, EXTENDED_TIMEOUT_MS);
  if (!url) throw new Error(failure);
  return url;
}

/** True when the banner is gone. */
export async function deleteProfileBanner({
  userId,
  dispatch,
}: Pick<Save, 'userId' | 'dispatch'>): Promise<boolean> {
  // Only the backend call is guarded; once it succeeds, the store gets explicit nulls for both
  // addresses, since leaving the fields out wouldn't express a deletion.
  try {
    await withPatience(clearProfileBanner(userId));
  } catch (error) {
    logger.error('Profile banner delete failed', { error, userId });
    return false;
  }
  dispatch(
    updateCurrentUserProfile({ profile: { profile_banner: null, profile_banner_original: null } }),
  );
  trackEvent('profile_banner_deleted');
  return true;
}
