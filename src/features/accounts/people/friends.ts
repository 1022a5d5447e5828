import {
  getCollection,
  getCollectionWithWhere,
  getDocument,
  getQueryCount,
  type ReadOptions,
  type WhereClause,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams } from '#/core/backend/live';
import type { UserProfileDocument } from '#/core/profile/profileDocuments';
import { joinLive } from './joinLive';
import {
  getPublicProfiles,
  getUserPublicData,
  type PublicProfile,
  publicProfileReader,
} from './publicProfiles';
import type { FriendEntry } from './relationships';

// No screen calls getFriends and subscribeFriends yet.

export type FriendListItem = PublicProfile & FriendEntry;
export type FollowListItem = PublicProfile & { isFriend: boolean };

export interface FriendData {
  friendsCount: number;
  recipeCount: number;
  shareCount: number;
  userData: PublicProfile | null;
}

/** Whom a person follows, or its mirror in the list of that one's followers. */
interface FollowingEntry {
  followee_uid?: string;
  follower_uid?: string;
}

type OnError = (error: Error) => void;

const ACCEPTED: WhereClause = ['status', '==', 'accepted'];
const friendsPath = (uid: string) => `users/${uid}/friends`;

/** Every entry, answered or not. */
export const getFriends = (uid: string): Promise<FriendEntry[]> =>
  getCollection<FriendEntry>(friendsPath(uid));

export async function fetchFriends(uid: string): Promise<FriendListItem[]> {
  return withProfiles(await getCollectionWithWhere<FriendEntry>(friendsPath(uid), ACCEPTED));
}

export function subscribeFriends(
  uid: string,
  onUpdate: (friends: FriendListItem[]) => void,
  onError: OnError,
): () => void {
  const readProfiles = publicProfileReader();
  const join = joinLive(
    (entries: FriendEntry[]) => withProfiles(entries, readProfiles),
    onUpdate,
    onError,
  );
  const stop = subscribeAccepted(uid, join.take, onError);
  return () => {
    stop();
    join.drop();
  };
}

/** Whom the person follows, and their friends. */
export const subscribeUserFollowing = (
  uid: string,
  onUpdate: (users: FollowListItem[]) => void,
  onError: OnError,
): (() => void) => subscribeFollowList(uid, ['user_following', 'followee_uid'], onUpdate, onError);

/** Who follows the person, and their friends. */
export const subscribeUserFollowers = (
  uid: string,
  onUpdate: (users: FollowListItem[]) => void,
  onError: OnError,
): (() => void) => subscribeFollowList(uid, ['user_followers', 'follower_uid'], onUpdate, onError);

/** The numbers on a person's profile. Only missing counters are counted. */
export async function getFriendData(uid: string, options?: ReadOptions): Promise<FriendData> {
  const orNothing = () => null;
  const [userData, user, stats] = await Promise.all([
    getUserPublicData(uid, options),
    getDocument<UserProfileDocument>('users', uid, options).catch(orNothing),
    getDocument<{ recipe_share_count?: number }>(`users/${uid}/profile`, 'stats', options).catch(
      orNothing,
    ),
  ]);
  const [friendsCount, recipeCount] = await Promise.all([
    user?.friends_count ??
      getQueryCount({ collectionPath: friendsPath(uid), whereClauses: [ACCEPTED] }),
    user?.total_recipes_count ?? getQueryCount({ collectionPath: `users/${uid}/recipes` }),
  ]);
  return { userData, friendsCount, recipeCount, shareCount: stats?.recipe_share_count ?? 0 };
}

function subscribeAccepted(
  uid: string,
  onUpdate: (entries: FriendEntry[]) => void,
  onError: OnError,
) {
  return subscribeToCollectionWithParams<FriendEntry>({
    collectionName: friendsPath(uid),
    whereClauses: [ACCEPTED],
    onUpdate,
    onError,
  });
}

async function withProfiles(
  entries: FriendEntry[],
  readProfiles = getPublicProfiles,
): Promise<FriendListItem[]> {
  const statuses = new Map(entries.map(({ uid, status }) => [uid, status]));
  const profiles = await readProfiles([...statuses.keys()]);
  return profiles.map((profile) => ({
    ...profile,
    status: statuses.get(profile.uid) ?? 'accepted',
  }));
}

function subscribeFollowList(
  uid: string,
  [collection, field]: readonly [collection: string, field: keyof FollowingEntry],
  onUpdate: (users: FollowListItem[]) => void,
  onError: OnError,
) {
  let follows: string[] | undefined;
  let friends: string[] | undefined;

  const readProfiles = publicProfileReader();
  const join = joinLive(
    async (uids: string[]) =>
      (await readProfiles(uids)).map((profile) => ({
        ...profile,
        isFriend: friends?.includes(profile.uid) ?? false,
      })),
    onUpdate,
    onError,
  );
  const update = () => {
    if (follows && friends) join.take([...new Set([...follows, ...friends])]);
  };
  const stopFollows = subscribeToCollectionWithParams<FollowingEntry>({
    collectionName: `users/${uid}/${collection}`,
    onUpdate: (entries) => {
      follows = entries.map((entry) => entry[field]).filter(isId);
      update();
    },
    onError,
  });
  const stopFriends = subscribeAccepted(
    uid,
    (entries) => {
      friends = entries.map((entry) => entry.uid);
      update();
    },
    onError,
  );
  return () => {
    stopFollows();
    stopFriends();
    join.drop();
  };
}

const isId = (value: unknown): value is string => typeof value === 'string' && value !== '';
