import { type Cursor, getCollectionWithParams } from '#/core/backend/documents';
import { type UserPlate, UserPlateStatus, UserPlateVisibility } from '#/core/plates/plates';
import type { MediaItem } from '#/core/recipes/records';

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

type Options = {
  limit?: number;
  cursor?: Cursor | null;
  /** Plates of others are left out. */
  acceptedFriendUids?: ReadonlySet<string>;
};

/** One page of the newest plates of the viewer's friends. */
export async function fetchFriendsPlatesFeed(
  viewerUid: string,
  { limit = FRIENDS_PLATES_FEED_MAX, cursor = null, acceptedFriendUids }: Options = {},
): Promise<FriendsPlatesFeedPage> {
  const { docs, lastDoc } = await getCollectionWithParams<SocialPlateFeedEntry>({
    collectionPath: `users/${viewerUid}/social_plates_feed`,
    orderBy: ['uploaded_at', 'desc'],
    startAfter: cursor,
    limit,
  });
  const items = docs.map(toFeedItem).filter((item) => item !== null);
  return {
    items: acceptedFriendUids?.size
      ? items.filter(({ friend_uid }) => acceptedFriendUids.has(friend_uid))
      : items,
    has_more: docs.length === limit,
    cursor: lastDoc,
  };
}
