import { useEffect, useEffectEvent } from 'react';

import { eventBus } from '#/app/events';
import { useRead } from '#/core/async/useRead';

import { knownFriends, outdateFriends, readFriends } from './friendsCache';

/** A person's friends, at once where they are known. It counts as loading only while none are. */
export function useFriendsCache(userId?: string) {
  const { data, isLoading, error, refresh } = useRead(userId ?? null, readFriends);
  const friends = data ?? (userId ? knownFriends(userId) : undefined) ?? [];

  function refreshFriends({ forceRefresh = false } = {}) {
    if (userId && forceRefresh) outdateFriends(userId);
    return refresh();
  }

  const onFriendsUpdated = useEffectEvent(() => refreshFriends({ forceRefresh: true }));
  useEffect(() => eventBus.subscribeToEventFriendsUpdated(() => onFriendsUpdated()), []);

  return { friends, isLoading: isLoading && !friends.length, error, refreshFriends };
}
