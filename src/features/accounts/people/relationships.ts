import { getDocument, getDocumentsByIds, type ReadOptions } from '#/core/backend/documents';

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

/**
 * The same for many people, by what the viewer's own documents say: two questions for thirty of them,
 * not two for each. Without a connection it fails, or friends would look like strangers.
 */
export async function readRelationshipStatuses(
  viewer: string,
  uids: readonly string[],
): Promise<Record<string, RelationshipStatus>> {
  const fromServer = { fromServer: true };
  const [friends, following] = await Promise.all([
    getDocumentsByIds<FriendEntry>(`users/${viewer}/friends`, uids, fromServer),
    getDocumentsByIds<{ uid: string }>(`users/${viewer}/user_following`, uids, fromServer),
  ]);
  return Object.fromEntries([
    ...uids.map((uid) => [uid, NOT_FRIENDS]),
    ...following.map(({ uid }) => [uid, FOLLOWING]),
    ...friends.filter(({ status }) => status === ACCEPTED).map(({ uid }) => [uid, FRIENDS]),
  ]);
}

/** A list of people with what the viewer is to each; strangers where that can't be read. */
export async function attachRelationshipStatuses<User extends { uid: string }>(
  viewer: string,
  users: readonly User[],
): Promise<(User & { relationshipStatus: RelationshipStatus })[]> {
  const uids = users.map(({ uid }) => uid);
  const statuses = await readRelationshipStatuses(viewer, uids).catch(() => undefined);
  return users.map((user) => ({
    ...user,
    relationshipStatus: statuses?.[user.uid] ?? NOT_FRIENDS,
  }));
}
