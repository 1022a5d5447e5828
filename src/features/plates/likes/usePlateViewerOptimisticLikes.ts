import { useEffect, useSyncExternalStore } from 'react';

import {
  clearGlobalOptimisticPlateLikes,
  getGlobalOptimisticPlateLikes,
  reconcileGlobalOptimisticPlateLikes,
  setGlobalOptimisticPlateLiked,
  subscribeGlobalOptimisticPlateLikes,
} from '#/core/plates/plates';

import { plateLikesSent } from './plateLikeButton';
import { UNKNOWN_LIKES } from './useViewerLikedPlateIds';

/** The server's hearts with the viewer's latest taps on top, the same on every screen. */
export function useOptimisticPlateLikedLookup(likedSet: ReadonlySet<string>) {
  const tapped = useSyncExternalStore(
    subscribeGlobalOptimisticPlateLikes,
    getGlobalOptimisticPlateLikes,
  );
  useEffect(() => {
    if (likedSet !== UNKNOWN_LIKES) reconcileGlobalOptimisticPlateLikes(likedSet);
  }, [likedSet]);

  return {
    getIsLiked: (plateId: string) =>
      plateId !== '' && (tapped.get(plateId) ?? likedSet.has(plateId)),
    setOptimisticLiked: setGlobalOptimisticPlateLiked,
    clearOptimisticLiked: clearGlobalOptimisticPlateLikes,
  };
}

/** Forgets the taps and asks the server, once it has heard of all of them. */
async function clearAndRefreshLikes(refresh?: () => unknown): Promise<void> {
  await plateLikesSent();
  clearGlobalOptimisticPlateLikes();
  refresh?.();
}

export const usePlateViewerOptimisticLikes = (likedSet: ReadonlySet<string>) => ({
  ...useOptimisticPlateLikedLookup(likedSet),
  clearAndRefreshLikes,
});
