/*
 * Lines up the candidates in display order, then keeps those who belong to the folder, each of
 * them once.
 */
import type { OpenFolder } from '../stack/liveFolder';

export type Person = { username?: string; profile_photo?: string | null };

type People = {
  owner: Person | null;
  user: Person & { uid: string };
  friends: readonly (Person & { uid: string })[];
};

/** The members whom the person knows: the owner, themselves, and their friends. */
export function memberAvatars(folder: OpenFolder, { owner, user, friends }: People) {
  const avatar = (uid: string, person: Person | null, unnamed: string) => ({
    uid,
    username: person?.username || unnamed,
    profile_photo: person?.profile_photo ?? null,
  });
  const known = [
    avatar(folder.owner_uid, owner, 'Owner'),
    avatar(user.uid, user, 'You'),
    ...friends.map((friend) => avatar(friend.uid, friend, 'User')),
  ];
  const unshown = new Set(folder.collaborators);
  // Deleting succeeds only the first time a uid is found. An owner who is also the user therefore
  // keeps the earlier entry, and people outside the folder are dropped.
  return known.filter(({ uid }) => unshown.delete(uid));
}
