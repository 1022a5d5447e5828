/*
 * Joins a like button that lives outside React to the screen that shows the plate. What is shown
 * comes from the button's store, taps go straight to its toggle, and two effects pass on what the
 * screen has learnt of the heart and the count. The other way round, the button calls the host set
 * here, which turns a change into the screen's callbacks. An administrator's base comes in only on
 * the way out, so the button reckons with real likes.
 */
import { useEffect, useSyncExternalStore } from 'react';

import { usePerSource } from '#/core/async/usePerSource';
import { resolveDisplayLikeCount } from '#/core/plates/plates';

import { openPlateLikeButton } from './plateLikeButton';
import type { PlateLikeAction } from './plateLikeQueue';

/** What a like button tells the screen around it. */
export type OptimisticPlateSnapshot = {
  plateOwnerId: string;
  plateId: string;
  liked: boolean;
  /** The real likes, without an administrator's base. */
  likeCount: number;
  displayLikeCount: number;
};

export type PlateLikeCallbacks = {
  onOptimisticLikedChange?: (plateId: string, liked: boolean) => void;
  onOptimisticPlateSnapshotChange?: (snapshot: OptimisticPlateSnapshot) => void;
};

type Options = PlateLikeCallbacks & {
  plateOwnerId: string;
  plateId: string;
  initialLiked: boolean;
  initialLikeCount: number;
  /** Missing for plates that aren't curated. */
  adminLikeBase?: number | null;
  onActionConfirmed?: (action: PlateLikeAction) => void;
};

/** One plate's like button: every tap shows at once and is sent in its turn. */
export function usePlateLikeMutation({
  plateOwnerId,
  plateId,
  initialLiked,
  initialLikeCount,
  adminLikeBase,
  onOptimisticLikedChange,
  onOptimisticPlateSnapshotChange,
  onActionConfirmed,
}: Options) {
  // The initial values start a new button only; one that is still sending is taken up with the
  // state it has.
  const button = usePerSource([plateOwnerId, plateId], () =>
    openPlateLikeButton(plateOwnerId, plateId, { liked: initialLiked, count: initialLikeCount }),
  );
  const { liked, count } = useSyncExternalStore(button.state.subscribe, button.state.get);

  // Without a dependency list, so that an answer that comes late finds the callbacks of the latest
  // render.
  useEffect(() => {
    button.setHost({
      onActionConfirmed,
      onChange: (shown) => {
        onOptimisticLikedChange?.(plateId, shown.liked);
        onOptimisticPlateSnapshotChange?.({
          plateOwnerId,
          plateId,
          liked: shown.liked,
          likeCount: shown.count,
          displayLikeCount: resolveDisplayLikeCount(adminLikeBase, shown.count),
        });
      },
    });
  });
  useEffect(() => button.followLiked(initialLiked), [button, initialLiked]);
  // A screen that stores the likeCount it was told hands it back here, and the button knows that
  // number as its own. The displayLikeCount would be taken for news from the server.
  useEffect(() => button.followCount(initialLikeCount), [button, initialLikeCount]);

  return {
    isLiked: liked,
    likeCount: resolveDisplayLikeCount(adminLikeBase, count),
    toggle: button.toggle,
  };
}
