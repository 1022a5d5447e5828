/*
 * Keeps optimistic switches per user, keyed by creator id. A tap goes to toggle, the asked values
 * are read through the external store, and each new followed list is handed to confirm.
 */
import { useEffect, useSyncExternalStore } from 'react';

import { optimisticSwitches } from '#/core/async/optimisticSwitches';
import { usePerSource } from '#/core/async/usePerSource';
import type { Creator } from '#/core/creators/records';
import { showTryLaterModal } from '#/core/errorModal';
import { followCreator, unfollowCreator } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'useOptimisticCreatorFollow' });

const heartsOf = (userId: string) =>
  optimisticSwitches({
    send: (creatorId, isFollowed) =>
      isFollowed ? followCreator(userId, creatorId) : unfollowCreator(userId, creatorId),
    // A failed send is both logged and told to the person.
    onFailure(error) {
      logger.error('Error following/unfollowing creator:', { error });
      showTryLaterModal(error);
    },
  });

/** Follows and unfollows creators; every heart shows the tap at once. */
export function useOptimisticCreatorFollow(userId: string, followedCreators: readonly Creator[]) {
  const { shown, toggle, confirm } = usePerSource(userId, () => heartsOf(userId));
  const { asked } = useSyncExternalStore(shown.subscribe, shown.get);
  useEffect(() => confirm(followedCreators.map(({ uid }) => uid)), [confirm, followedCreators]);

  function handleFollowCreator({ uid }: Creator) {
    if (userId && uid) void toggle(uid);
  }
  // What was asked wins even when it is false: a creator just unfollowed but still in the followed
  // list gives false. Only a creator without an entry is looked up in the list.
  const isOptimisticallyFollowing = (creatorId: string) =>
    asked[creatorId] ?? followedCreators.some(({ uid }) => uid === creatorId);

  return { handleFollowCreator, isOptimisticallyFollowing };
}
