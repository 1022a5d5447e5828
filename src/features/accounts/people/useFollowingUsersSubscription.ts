import { useLive } from '#/core/backend/live';

import { type FollowListItem, subscribeUserFollowing } from './friends';

const NOBODY: FollowListItem[] = [];

/** The people whom the user follows, live. */
export function useFollowingUsersSubscription(userId: string | undefined) {
  const { data, isUnknown } = useLive(userId ?? null, subscribeUserFollowing, NOBODY);
  return { following: data.filter(({ uid }) => uid !== userId), isFollowingLoading: isUnknown };
}
