import { useState } from 'react';

import type { Page } from '#/core/async/pagedList';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import type { UserPlate } from '#/core/plates/plates';
import type { PublicProfile } from '#/features/accounts';

import { type FriendsPlatesFeedItem, fetchFriendsPlatesFeed } from './friendsPlatesFeed';

/** Pages that the first load reads at most to find a plate. */
const FIRST_LOAD_PAGES = 5;

export type FriendPlateFeedItem = {
  plate: UserPlate;
  friendUid: string;
  friendUsername: string;
  friendProfilePhoto: string | null;
};

type Source = { viewerUid: string; friendUids: string[] };

async function fetchPage(
  { viewerUid, friendUids }: Source,
  after: Cursor | null,
): Promise<Page<FriendsPlatesFeedItem, Cursor>> {
  const acceptedFriendUids = new Set(friendUids);
  const read = (cursor: Cursor | null) =>
    fetchFriendsPlatesFeed(viewerUid, { cursor, acceptedFriendUids });

  let page = await read(after);
  for (let count = 1; !after && count < FIRST_LOAD_PAGES; count++) {
    if (page.items.length || !page.has_more) break;
    page = await read(page.cursor);
  }
  return { datas: page.items, cursor: page.cursor, hasMore: page.has_more };
}

const keyOf = ({ friend_uid, plate }: FriendsPlatesFeedItem) => `${friend_uid}-${plate.uid}`;

/** The newest plates of these friends, page by page, under their names of today. */
export function useFriendsPlatesFeed(
  viewerUid: string | undefined,
  friends: readonly PublicProfile[],
) {
  const friendUids = friends.map(({ uid }) => uid).sort();
  const source = viewerUid && friendUids.length ? { viewerUid, friendUids } : null;
  const feed = useLoadMore(source, fetchPage, { keyOf });

  // A refresh loads too, but only the first load for these friends has nothing to show meanwhile.
  const friendKey = friendUids.join();
  const [loadedFor, setLoadedFor] = useState<string>();
  // What a lost connection keeps away still comes by itself; after another failure nothing does.
  const isAnswered = !feed.isLoading && !isConnectionFailure(feed.error);
  if (source && isAnswered && loadedFor !== friendKey) setLoadedFor(friendKey);

  const profiles = new Map(friends.map((friend) => [friend.uid, friend]));
  return {
    feedItems: feed.datas.map((item): FriendPlateFeedItem => {
      const friend = profiles.get(item.friend_uid);
      return {
        plate: item.plate,
        friendUid: item.friend_uid,
        friendUsername: friend?.username || item.friend_username,
        friendProfilePhoto: friend?.profile_photo || item.friend_profile_photo,
      };
    }),
    isInitialLoading: source !== null && loadedFor !== friendKey,
    isLoadingMore: feed.isLoadingMore,
    hasMore: feed.hasMore,
    loadMore: feed.loadMore,
    refresh: feed.refresh,
  };
}
