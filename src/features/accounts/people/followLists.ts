import { subscribeToCollectionWithParams } from '#/core/backend/live';
import { joinLive } from './joinLive';
import { type PublicProfile, publicProfileReader } from './publicProfiles';
import type { FriendEntry } from './relationships';

export type FollowListItem = PublicProfile & { isFriend: boolean };
export type FollowList = {
  people: FollowListItem[];
  /** The first of the friends, who may stand further down in the list. */
  friends: FriendEntry[];
  /** Makes the list longer; missing once everybody is in it. */
  more?: () => void;
};

/** Whom a person follows, or its mirror in the list of that one's followers. */
interface FollowingEntry {
  followee_uid?: string;
  follower_uid?: string;
}

type OnList = (list: FollowList) => void;
type OnError = (error: Error) => void;

/** Whom the person follows, and their friends. */
export const subscribeUserFollowing = (
  uid: string,
  onUpdate: OnList,
  onError: OnError,
): (() => void) => subscribeFollowList(uid, ['user_following', 'followee_uid'], onUpdate, onError);

/** Who follows the person, and their friends. */
export const subscribeUserFollowers = (
  uid: string,
  onUpdate: OnList,
  onError: OnError,
): (() => void) => subscribeFollowList(uid, ['user_followers', 'follower_uid'], onUpdate, onError);

/** More than a screen shows. */
const FIRST_PEOPLE = 20;

/**
 * All that is in the list is live. It grows to double its length each time, so that nobody is read
 * more than twice however far one scrolls.
 */
function subscribeFollowList(
  uid: string,
  [collection, field]: readonly [collection: string, field: keyof FollowingEntry],
  onUpdate: OnList,
  onError: OnError,
) {
  const readProfiles = publicProfileReader();
  let stop = follow(FIRST_PEOPLE);
  return () => stop();

  function follow(limit: number): () => void {
    let follows: string[] | undefined;
    let friends: FriendEntry[] | undefined;
    let isGrowing = false;

    function more() {
      if (isGrowing) return;
      isGrowing = true;
      const stopShorter = stop;
      stop = follow(limit * 2);
      stopShorter();
    }

    const join = joinLive(
      async (uids: string[]) =>
        (await readProfiles(uids)).map((profile) => ({
          ...profile,
          isFriend: friends?.some(({ uid: friend }) => friend === profile.uid) ?? false,
        })),
      (people) => {
        const isWhole = [follows, friends].every((list) => list && list.length < limit);
        onUpdate({ people, friends: friends ?? [], more: isWhole ? undefined : more });
      },
      onError,
    );
    const update = () => {
      if (!follows || !friends) return;
      const friendIds = friends.map((friend) => friend.uid);
      join.take(knownOf([follows, friendIds], limit));
    };
    const stopFollows = subscribeToCollectionWithParams<FollowingEntry>({
      collectionName: `users/${uid}/${collection}`,
      limit,
      onUpdate: (entries) => {
        follows = entries.map((entry) => entry[field] ?? '');
        update();
      },
      onError,
    });
    const stopFriends = subscribeToCollectionWithParams<FriendEntry>({
      collectionName: `users/${uid}/friends`,
      whereClauses: [['status', '==', 'accepted']],
      limit,
      onUpdate: (entries) => {
        friends = entries;
        update();
      },
      onError,
    });
    return () => {
      stopFollows();
      stopFriends();
      join.drop();
    };
  }
}

/** Two beginnings of lists as one. Both are sorted by id, and behind a full one's end others may stand. */
function knownOf(lists: readonly string[][], limit: number): string[] {
  const ends = lists.flatMap((uids) => (uids.length < limit ? [] : uids.slice(-1)));
  const all = [...new Set(lists.flat())].filter((uid) => typeof uid === 'string' && uid !== '');
  return all.filter((uid) => ends.every((end) => uid <= end)).sort();
}
