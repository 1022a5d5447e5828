import { useLive } from '#/core/backend/live';

import { type FollowList, subscribeUserFollowing } from './followLists';

const NOBODY: FollowList = { people: [], friends: [] };

/** The first of the people whom the user follows, and of their friends, live. */
export function useFollowingUsersSubscription(userId: string | undefined) {
  const { data, isUnknown } = useLive(userId ?? null, subscribeUserFollowing, NOBODY);
  const others = <Person extends { uid: string }>(people: Person[]) =>
    people.filter(({ uid }) => uid !== userId);
  return {
    following: others(data.people),
    friends: others(data.friends),
    isFollowingLoading: isUnknown,
  };
}
