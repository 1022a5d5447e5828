/*
 * Reads the viewer's feed page by page and turns the stored entries into plates to show. A page
 * passes two filters: `toFeedItem` drops incomplete entries, then `fetchFriendsAmong` tells which
 * owners are still friends and supplies their present names and pictures. A page can therefore
 * hold fewer items than were read, even none, while `has_more` and `cursor` go by the documents
 * read. Callers have to page on by those two and not by the number of items.
 */
import { type Cursor, getCollectionWithParams } from '#/core/backend/documents';
import { type UserPlate, UserPlateStatus, UserPlateVisibility } from '#/core/plates/plates';
import type { MediaItem } from '#/core/recipes/records';
import { fetchFriendsAmong } from '#/features/accounts';

export const FRIENDS_PLATES_FEED_MAX = 20;

/** A copy of a friend's plate in the viewer's own feed, which the back end keeps. */
export interface SocialPlateFeedEntry {
  uid: string;
  plate_id?: string;
  owner_uid?: string;
  user_id?: string;
  media?: MediaItem | null;
  uploaded_at?: string;
  recipe_id?: string | null;
  /** As it was when the entry was written. */
  friend_username?: string;
  friend_profile_photo?: string | null;
}

export type FriendsPlatesFeedItem = {
  plate: UserPlate;
  friend_uid: string;
  friend_username: string;
  friend_profile_photo: string | null;
};

export type FriendsPlatesFeedPage = {
  items: FriendsPlatesFeedItem[];
  has_more: boolean;
  cursor: Cursor | null;
};

/**
 * Without a plate, an owner or media there is nothing to show, and the entry yields null. What an
 * entry does not store gets a fixed value, such as public and approved, and the upload time also
 * serves as the time of creation and update.
 */
function toFeedItem(entry: SocialPlateFeedEntry): FriendsPlatesFeedItem | null {
  const { plate_id, owner_uid, media, uploaded_at } = entry;
  if (!plate_id || !owner_uid || !media) return null;
  return {
    plate: {
      uid: plate_id,
      user_id: entry.user_id || owner_uid,
      media,
      uploaded_at,
      created_at: uploaded_at,
      updated_at: uploaded_at,
      recipe_id: entry.recipe_id ?? null,
      visibility: UserPlateVisibility.PUBLIC,
      favorited: false,
      status: UserPlateStatus.APPROVED,
    },
    friend_uid: owner_uid,
    friend_username: entry.friend_username ?? '',
    friend_profile_photo: entry.friend_profile_photo ?? null,
  };
}

type Options = { limit?: number; cursor?: Cursor | null };

/** One page of the newest plates of the viewer's friends, under their names of today. */
export async function fetchFriendsPlatesFeed(
  viewerUid: string,
  { limit = FRIENDS_PLATES_FEED_MAX, cursor = null }: Options = {},
): Promise<FriendsPlatesFeedPage> {
  // A full page counts as a sign of more: 20 documents of 20 promise another page, which may prove
  // empty, while 7 of 20 end the feed.
  const { docs, lastDoc } = await getCollectionWithParams<SocialPlateFeedEntry>({
    collectionPath: `users/${viewerUid}/social_plates_feed`,
    orderBy: ['uploaded_at', 'desc'],
    startAfter: cursor,
    limit,
  });
  const items = docs.map(toFeedItem).filter((item) => item !== null);
  const owners = items.map(({ friend_uid }) => friend_uid);
  const friends = await fetchFriendsAmong(viewerUid, owners);
  return {
    // An entry may be of somebody who is no friend any more.
    items: items.flatMap((item) => {
      // An empty username or picture of the friend gives way to the one stored in the entry.
      const friend = friends.find(({ uid }) => uid === item.friend_uid);
      if (!friend) return [];
      return {
        ...item,
        friend_username: friend.username || item.friend_username,
        friend_profile_photo: friend.profile_photo || item.friend_profile_photo,
      };
    }),
    has_more: docs.length === limit,
    cursor: lastDoc,
  };
}
