/*
 * Reads the viewer's likes once for the favourites and the previewed plates of a profile, and lays
 * the taps over them. The ids of both parts go into one request, whose set feeds the lookup that
 * the parts share. When the screen comes into focus, the taps still being sent are awaited, then
 * forgotten, and the set is read again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { OptimisticPlateSnapshot } from './usePlateLikeMutation';
import { usePlateViewerOptimisticLikes } from './usePlateViewerOptimisticLikes';
import { useViewerLikedPlateIds } from './useViewerLikedPlateIds';

/** The hearts of a whole profile, for parts of it that would otherwise each read their own. */
export type SharedPlateViewerLikes = {
  likedSet: ReadonlySet<string>;
  getIsLiked: (plateId: string) => boolean;
  setOptimisticLiked: (plateId: string, liked: boolean) => void;
  clearAndRefreshLikes: (refresh?: () => unknown) => Promise<void>;
  /**
   * Reads again at once, without waiting for taps or forgetting them.
   */
  refreshLikedSet: () => unknown;
};

type Options = {
  viewerUserId: string | undefined;
  profileUserId: string | undefined;
  favoritePlateIds: readonly string[];
  onFavoritePlateLikeSnapshot?: (snapshot: OptimisticPlateSnapshot) => void;
  onScreenFocus?: () => void;
};

/** One state of likes for the favourites and the plates of a profile. */
export function useSharedProfilePlateViewerLikes({
  viewerUserId,
  profileUserId,
  favoritePlateIds,
  onFavoritePlateLikeSnapshot,
  onScreenFocus,
}: Options) {
  // Empty until the preview reports its plates through handlePreviewPlateIdsChange; up to then
  // only the favourites are asked about.
  const [previewPlateIds, setPreviewPlateIds] = useState<readonly string[]>([]);
  // A favourite that is also in the preview is asked about once: a, b and b, c become a, b, c.
  const plateIds = [...new Set([...favoritePlateIds, ...previewPlateIds])];
  const { likedSet, refresh } = useViewerLikedPlateIds(viewerUserId, profileUserId, plateIds);
  const likes = usePlateViewerOptimisticLikes(likedSet);
  const { getIsLiked, setOptimisticLiked, clearAndRefreshLikes } = likes;
  const refreshProfileViewerLikes = () => clearAndRefreshLikes(refresh);

  const isFocused = useIsFocused();
  // As an effect event it sees the latest callback and ids, while the effect below runs for a
  // change of focus alone and not for each new function.
  const onFocus = useEffectEvent(() => {
    onScreenFocus?.();
    void refreshProfileViewerLikes();
  });
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  const sharedPlateViewerLikes: SharedPlateViewerLikes = {
    likedSet,
    getIsLiked,
    setOptimisticLiked,
    clearAndRefreshLikes,
    refreshLikedSet: refresh,
  };
  return {
    profileViewerLikedSet: likedSet,
    sharedPlateViewerLikes,
    handlePreviewPlateIdsChange: setPreviewPlateIds,
    getProfilePlateIsLiked: getIsLiked,
    setProfilePlateOptimisticLiked: setOptimisticLiked,
    refreshProfileViewerLikes,
    // The tap is shared first, so the other hearts of this plate follow, and then the host may
    // update its own copy of the favourite.
    handleFavoritePlateSnapshotChange(snapshot: OptimisticPlateSnapshot) {
      setOptimisticLiked(snapshot.plateId, snapshot.liked);
      onFavoritePlateLikeSnapshot?.(snapshot);
    },
  };
}
