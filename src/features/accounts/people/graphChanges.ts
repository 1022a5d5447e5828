import type { HttpApiResult } from '#/core/http/httpApi';
import { post } from '#/core/http/post';

// The back end alone changes who follows whom. These never fail: look at `ok`.

export const followUser = (uid: string): Promise<HttpApiResult> =>
  post('/follow_user', { followee_id: uid });

/** Ends a friendship too. */
export const unfollowUser = (uid: string): Promise<HttpApiResult> =>
  post('/unfollow_user', { followee_id: uid });

// A friendship is two who follow each other: it is asked for and ended by following.
export const sendFriendRequest = followUser;
export const removeFriend = unfollowUser;

export const removeFollower = (uid: string): Promise<HttpApiResult> =>
  post('/remove_follower', { follower_id: uid });

/** `hashes` are SHA-256 digests of e-mail addresses, trimmed and in lower case. */
export const matchContacts = (hashes: string[]): Promise<HttpApiResult> =>
  post('/match_contacts', { hashes });

type MutationRunner = (step: () => Promise<HttpApiResult>) => Promise<unknown>;

/** Follows somebody inside the caller's own handling of busy states and failures. */
export async function sendFriendRequestMutation(uid: string, run: MutationRunner): Promise<void> {
  await run(async () => {
    const result = await followUser(uid);
    if (result.ok) return result;
    const { error } = result as { error?: unknown };
    throw new Error(typeof error === 'string' && error ? error : 'Failed to send friend request');
  });
}
