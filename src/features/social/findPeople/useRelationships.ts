import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { eventBus } from '#/app/events';
import { usePerSource } from '#/core/async/usePerSource';
import { onConnected } from '#/core/backend/connection';
import { type PublicProfile, RelationshipStatus } from '#/features/accounts';
import { useOnReturn } from '#/ui/layout/useOnReturn';
import { relationshipBook } from './relationshipBook';

type Person = PublicProfile & { relationshipStatus?: RelationshipStatus };

/** What the viewer is to everybody in these lists, read again when it may have changed elsewhere. */
export function useRelationships(viewerId: string | undefined, people: readonly Person[]) {
  const { book, refresh, meet, follow, unfollow } = usePerSource(viewerId, () =>
    relationshipBook(viewerId),
  );
  const { statuses } = useSyncExternalStore(book.subscribe, book.get);

  const names = people.map(({ uid }) => uid).join();
  const onMeeting = useEffectEvent(() => meet(people));
  // biome-ignore lint/correctness/useExhaustiveDependencies: other people are a reason, too
  useEffect(() => onMeeting(), [meet, names]);

  const onChange = useEffectEvent(() => void refresh(people));
  useOnReturn(() => void refresh(people));
  useEffect(() => eventBus.subscribeToEventFriendsUpdated(() => onChange()), []);
  // Without a connection everybody looks like a stranger.
  useEffect(() => onConnected(() => onChange()), []);

  return {
    statusOf: (uid: string) => statuses[uid] ?? RelationshipStatus.NOT_FRIENDS,
    follow,
    unfollow,
  };
}
