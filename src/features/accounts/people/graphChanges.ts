import { post, postChange } from '#/core/http/post';
import { t } from '#/i18n';
import { announce } from '#/platform/screen/announce';

// The back end alone changes who follows whom. These reject when it refuses or can't be reached.

/** Says that it is done: the button that was pressed has changed or gone by then. */
export async function followUser(uid: string) {
  const answer = await postChange('/follow_user', { followee_id: uid });
  announce(t('UserProfile.FollowingLabel'));
  return answer;
}

/** Ends a friendship too. */
export const unfollowUser = (uid: string) => postChange('/unfollow_user', { followee_id: uid });

// A friendship is two who follow each other: it is asked for and ended by following.
// No screen calls it by these names yet.
export const sendFriendRequest = followUser;
export const removeFriend = unfollowUser;

export const removeFollower = (uid: string) => postChange('/remove_follower', { follower_id: uid });

/** `hashes` are SHA-256 digests of e-mail addresses, trimmed and in lower case. */
export const matchContacts = (hashes: string[]) => post('/match_contacts', { hashes });

type MutationRunner = (step: () => Promise<unknown>) => Promise<unknown>;

/** Follows somebody inside the caller's own handling of busy states and failures. */
export async function sendFriendRequestMutation(uid: string, run: MutationRunner): Promise<void> {
  await run(() => followUser(uid));
}
