/*
 * Holds the photo on the crop screen and why it is there. A replacement is set directly, while a
 * recrop first shows the banner and swaps in the whole photo once it is downloaded. A numbered
 * download lets stop() make a late result worthless.
 */
import { useRef, useState } from 'react';

import { showSimpleErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';
import { toPublicAddress } from '#/ui/media/mediaAddress';

import {
  deleteProfileBannerOriginalCache,
  downloadProfileBannerOriginal,
  type ProfileBannerImageAsset,
} from './bannerImages';
import type { ProfileBannerSaveSource } from './bannerStorage';

type Editing = { asset: ProfileBannerImageAsset; source: ProfileBannerSaveSource };

/** What lies on the crop screen above the open banner: another photo, or the same one once more. */
export function useBannerEditing(bannerUrl: string) {
  const { t } = useTranslation();
  const [editing, setEditing] = useState<Editing | null>(null);
  const [isLoadingOriginal, setIsLoadingOriginal] = useState(false);
  // A ref, because recrop must read the current number after its wait, not the one from its own
  // render.
  const downloads = useRef(0);

  async function recrop(originalUrl: string) {
    // Until the whole photo is here, the banner itself shows.
    setEditing({
      asset: { uri: toPublicAddress(bannerUrl), width: 0, height: 0 },
      source: 'recrop',
    });
    setIsLoadingOriginal(true);
    // The first recrop takes number 1. If stop() raises the count to 2 meanwhile, 1 no longer
    // matches, and the late copy is deleted instead of opened.
    const download = ++downloads.current;
    const original = await downloadProfileBannerOriginal(toPublicAddress(originalUrl));
    if (download !== downloads.current) {
      await deleteProfileBannerOriginalCache(original?.uri);
      return;
    }
    setIsLoadingOriginal(false);
    // A failed download gives null, which closes the crop screen before the error shows.
    setEditing(original && { asset: original, source: 'recrop' });
    if (original) return;
    showSimpleErrorModal({
      title: t('Settings.ProfileCard.Banner.RecropLoadFailedTitle'),
      message: t('Settings.ProfileCard.Banner.RecropLoadFailedMessage'),
    });
  }

  return {
    editing,
    isLoadingOriginal,
    recrop,
    replaceWith: (asset: ProfileBannerImageAsset) => setEditing({ asset, source: 'replace' }),
    /** A download that still runs comes too late now. */
    stop() {
      // A copy in the app's cache is deleted here, so stop() belongs after the last use of the
      // asset.
      void deleteProfileBannerOriginalCache(editing?.asset.uri);
      downloads.current += 1;
      setIsLoadingOriginal(false);
      setEditing(null);
    },
  };
}
