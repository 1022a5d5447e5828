/*
 * Reads a person's friends and the numbers on their profile. Friend entries hold the status,
 * public profiles the rest, so the lists are joined in `withProfiles` after the entries have been
 * read. There are one-off reads, a finder that remembers its answers, and a live list in which
 * `joinLive` keeps slow profile reads from overwriting newer ones.
 */
import {
  getCollection,
  getCollectionWithWhere,
  getDocument,
  getDocumentsByIds,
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

export interface FriendData {
  friendsCount: number;
  recipeCount: number;
  shareCount: number;
  userData: PublicProfile | null;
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

/** Who of these people are the person's friends; nobody else's entry is read. */
export async function fetchFriendsAmong(
  uid: string,
  uids: readonly string[],
): Promise<FriendListItem[]> {
  // Read by id, so the status can't be part of the query and is filtered afterwards.
  const entries = await getDocumentsByIds<FriendEntry>(friendsPath(uid), uids);
  return withProfiles(entries.filter(({ status }) => status === 'accepted'));
}

/** The same for a group that changes: whoever was in it before isn't read again. */
export function friendFinder(uid = '') {
  // Somebody who is no friend is kept as `undefined`, so `has` is still true and they aren't read
  // again. A friendship that begins or ends later goes unnoticed by this finder.
  const known = new Map<string, FriendListItem | undefined>();
  return async (uids: readonly string[]): Promise<FriendListItem[]> => {
    const others = uids.filter((id) => !known.has(id));
    // Without a `uid` nothing is read and nobody counts as a friend. If the read fails, `known`
    // stays as it was and the next call tries again.
    const friends = uid ? await fetchFriendsAmong(uid, others) : [];
    for (const id of others)
      known.set(
        id,
        friends.find((friend) => friend.uid === id),
      );
    // Keeps the order of `uids`; the `undefined` of those who are no friends becomes an empty
    // array, which `flatMap` drops.
    return uids.flatMap((id) => known.get(id) ?? []);
  };
}

export function subscribeFriends(
  uid: string,
  onUpdate: (friends: FriendListItem[]) => void,
  onError: OnError,
): () => void {
  // One reader serves all reports of this subscription.
  const readProfiles = publicProfileReader();
  const join = joinLive(
    (entries: FriendEntry[]) => withProfiles(entries, readProfiles),
    onUpdate,
    onError,
  );
  const stop = subscribeAccepted(uid, join.take, onError);
  // `stop` alone isn't enough: profiles may still be on their way for the last report, and `drop`
  // keeps them from being delivered.
  return () => {
    stop();
    join.drop();
  };
}

/** The numbers on a person's profile. Only missing counters are counted. */
export async function getFriendData(uid: string, options?: ReadOptions): Promise<FriendData> {
  // A counter document that can't be read is treated like a missing one. A failure of the public
  // data or of a count still rejects the whole call.
  const orNothing = () => null;
  const [userData, user, stats] = await Promise.all([
    getUserPublicData(uid, options),
    getDocument<UserProfileDocument>('users', uid, options).catch(orNothing),
    getDocument<{ recipe_share_count?: number }>(`users/${uid}/profile`, 'stats', options).catch(
      orNothing,
    ),
  ]);
  // `??` keeps a stored 0, so only an absent counter costs a query.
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
  // Keyed by id, so a repeated entry asks for one profile and its last status wins.
  const statuses = new Map(entries.map(({ uid, status }) => [uid, status]));
  const profiles = await readProfiles([...statuses.keys()]);
  // Goes by the profiles that came back, so an entry without one isn't in the result.
  return profiles.map((profile) => ({
    ...profile,
    status: statuses.get(profile.uid) ?? 'accepted',
  }));
}
