import { useState } from 'react';

import type { Page } from '#/core/async/pagedList';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import type { UserPlate } from '#/core/plates/plates';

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
  { viewerUid }: Source,
  after: Cursor | null,
): Promise<Page<FriendsPlatesFeedItem, Cursor>> {
  const read = (cursor: Cursor | null) => fetchFriendsPlatesFeed(viewerUid, { cursor });
  let page = await read(after);
  for (let count = 1; !after && count < FIRST_LOAD_PAGES; count++) {
    if (page.items.length || !page.has_more) break;
    page = await read(page.cursor);
  }
  return { datas: page.items, cursor: page.cursor, hasMore: page.has_more };
}

const keyOf = ({ friend_uid, plate }: FriendsPlatesFeedItem) => `${friend_uid}-${plate.uid}`;

/** The newest plates of all friends, page by page. It starts anew when these, the first of them, change. */
export function useFriendsPlatesFeed(
  viewerUid: string | undefined,
  friends: readonly { uid: string }[],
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

  return {
    feedItems: feed.datas.map(
      (item): FriendPlateFeedItem => ({
        plate: item.plate,
        friendUid: item.friend_uid,
        friendUsername: item.friend_username,
        friendProfilePhoto: item.friend_profile_photo,
      }),
    ),
    isInitialLoading: source !== null && loadedFor !== friendKey,
    isLoadingMore: feed.isLoadingMore,
    hasMore: feed.hasMore,
    loadMore: feed.loadMore,
    refresh: feed.refresh,
  };
}
