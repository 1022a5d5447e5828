import { useRead } from '#/core/async/useRead';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import {
  checkRelationshipStatus,
  followUser,
  getFriendData,
  getUserPublicData,
  type PublicProfile,
  RelationshipStatus,
  runFriendMutation,
  unfollowUser,
} from '#/features/accounts';

const { FOLLOWING, FRIENDS, NOT_FRIENDS } = RelationshipStatus;
const fromServer = { fromServer: true };

type Visit = { viewerId: string; userId: string };
type VisitedProfile = {
  relationship: RelationshipStatus;
  user: PublicProfile;
  recipesCount: number;
};

async function visit({ viewerId, userId }: Visit): Promise<VisitedProfile> {
  const nobody: PublicProfile = { uid: userId, username: '', name: '' };
  const relationship =
    viewerId === userId ? FRIENDS : await checkRelationshipStatus(viewerId, userId, fromServer);
  if (relationship !== FRIENDS) {
    const user = await getUserPublicData(userId, fromServer);
    return { relationship, user: user ?? nobody, recipesCount: 0 };
  }
  const { userData, recipeCount } = await getFriendData(userId, fromServer);
  return { relationship, user: userData ?? nobody, recipesCount: recipeCount };
}

/** Who somebody is to the viewer, and the ways to change that. */
export function useVisitedProfile({ viewerId, userId }: Visit) {
  const { data: profile, error, refresh, amend } = useRead({ viewerId, userId }, visit);
  const { send, isSending } = useSending({ onFailure: showTryLaterModal });

  /** Shows the outcome at once: over a slow line it takes a while to read everything anew. */
  async function change(request: typeof followUser, relationship: RelationshipStatus) {
    const isDone = await send(() => runFriendMutation(() => request(userId)));
    // What friends may see has to go, also if the server can't be asked any more.
    if (isDone) amend((now) => ({ ...now, relationship }));
    await refresh();
  }

  return {
    profile,
    hasFailed: !profile && error !== null,
    refresh,
    isFollowRequestInFlight: isSending,
    follow: () => change(followUser, FOLLOWING),
    unfollow: () => change(unfollowUser, NOT_FRIENDS),
  };
}
