import { withTimeLimit } from '#/core/async/timeLimit';
import { fetchFriends, type PublicProfile } from '#/features/accounts';
import { afterInteractions } from '#/platform/screen/interactions';

export const FriendshipStatus = {
  NONE: 'none',
  PENDING: 'pending',
  ACCEPTED: 'accepted',
  REJECTED: 'rejected',
} as const;
export type FriendshipStatus = (typeof FriendshipStatus)[keyof typeof FriendshipStatus];

export type CachedFriend = PublicProfile & { friend_uid: string; status: FriendshipStatus };

const FRESH_MS = 60_000;

const lists = new Map<string, { friends: CachedFriend[]; freshUntil: number }>();
const fetches = new Map<string, Promise<CachedFriend[]>>();

/** However old they are. */
export const knownFriends = (userId: string) => lists.get(userId)?.friends;

export function outdateFriends(userId: string): void {
  const list = lists.get(userId);
  if (list) list.freshUntil = 0;
}

/** From memory for a minute, unless there were none. Those who ask at the same time share one read. */
export function readFriends(userId: string): Promise<CachedFriend[]> {
  const list = lists.get(userId);
  if (list?.friends.length && Date.now() < list.freshUntil) return Promise.resolve(list.friends);
  const running = fetches.get(userId) ?? fetchAnew(userId).finally(() => fetches.delete(userId));
  fetches.set(userId, running);
  return running;
}

async function fetchAnew(userId: string): Promise<CachedFriend[]> {
  // A screen or a sheet is sliding in whenever friends are asked for.
  await new Promise<void>(afterInteractions);
  const found = await withTimeLimit(fetchFriends(userId));
  const friends = found.map((friend) => ({ ...friend, friend_uid: friend.uid }));
  lists.set(userId, { friends, freshUntil: Date.now() + FRESH_MS });
  return friends;
}
