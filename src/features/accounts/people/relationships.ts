import { getDocument, type ReadOptions } from '#/core/backend/documents';

export const RelationshipStatus = {
  /** Not known yet. */
  DEFAULT: 'default',
  FRIENDS: 'friends',
  FOLLOWING: 'following',
  REQUESTED: 'requested',
  NOT_FRIENDS: 'not_friends',
  PENDING: 'pending',
  ACCEPTED: 'accepted',
  REJECTED: 'rejected',
} as const;
export type RelationshipStatus = (typeof RelationshipStatus)[keyof typeof RelationshipStatus];

export interface FriendEntry {
  uid: string;
  status: 'accepted' | 'pending' | 'rejected';
}

const { FRIENDS, FOLLOWING, NOT_FRIENDS, ACCEPTED } = RelationshipStatus;

const follows = (follower: string, followee: string, options?: ReadOptions) =>
  getDocument(`users/${follower}/user_following`, followee, options);

const isFriend = async (viewer: string, user: string, options?: ReadOptions) => {
  const entry = await getDocument<FriendEntry>(`users/${viewer}/friends`, user, options);
  return entry?.status === ACCEPTED;
};

/** What the viewer is to the user. Two who follow each other are friends. */
export async function checkRelationshipStatus(
  viewer: string,
  user: string,
  options?: ReadOptions,
): Promise<RelationshipStatus> {
  try {
    const [following, followedBack, friends] = await Promise.all([
      follows(viewer, user, options),
      follows(user, viewer, options),
      isFriend(viewer, user, options),
    ]);
    if (friends || (following && followedBack)) return FRIENDS;
    return following ? FOLLOWING : NOT_FRIENDS;
  } catch {
    return NOT_FRIENDS;
  }
}

/** The same for a whole list, by what the viewer's own documents say. */
export function attachRelationshipStatuses<User extends { uid: string }>(
  viewer: string,
  users: readonly User[],
): Promise<(User & { relationshipStatus: RelationshipStatus })[]> {
  return Promise.all(
    users.map(async (user) => ({
      ...user,
      relationshipStatus: await statusFromViewer(viewer, user.uid),
    })),
  );
}

async function statusFromViewer(viewer: string, user: string): Promise<RelationshipStatus> {
  try {
    const [friends, following] = await Promise.all([isFriend(viewer, user), follows(viewer, user)]);
    if (friends) return FRIENDS;
    return following ? FOLLOWING : NOT_FRIENDS;
  } catch {
    return NOT_FRIENDS;
  }
}
