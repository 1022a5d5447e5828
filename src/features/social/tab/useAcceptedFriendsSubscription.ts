import { useFollowingUsersSubscription } from '#/features/accounts';

/**
 * Whom the person follows, and those among them who are friends. One listener serves both: a second
 * one would read every friend's profile again.
 */
export function useAcceptedFriendsSubscription(viewerId: string | undefined) {
  const { following, isFollowingLoading } = useFollowingUsersSubscription(viewerId);
  return {
    following,
    friends: following.filter(({ isFriend }) => isFriend),
    isFriendsLoading: isFollowingLoading,
  };
}
