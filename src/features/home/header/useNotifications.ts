/*
 * Joins a live subscription to the newest notifications with older pages that are fetched on
 * demand. Both write to one `Inbox` state: the subscription through `withLivePage`, `fetchMore` by
 * appending to `older` and moving `lastDoc` on. The state carries its `userId`, so it can be
 * emptied when the person changes.
 */
import { useEffect, useRef, useState } from 'react';

import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { fetchNotificationsPaged, subscribeToNotifications } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { emptyInbox, type Inbox, notAmong, withLivePage } from './inbox';

const logger = createLogger({ hook: 'useNotifications' });

/** A person's notifications: the newest page live, older ones as they were when they were read. */
export function useNotifications(userId: string | null) {
  const [inbox, setInbox] = useState(() => emptyInbox(userId));
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  // A ref changes at once, whereas `isLoadingMore` changes with the next render, so two calls
  // within one render cannot both start a read.
  const isFetching = useRef(false);
  // Resetting during render makes React start over before it shows the previous person's
  // notifications.
  if (inbox.userId !== userId) setInbox(emptyInbox(userId));
  const { loading, error, paginationError, lastDoc, hasMore } = inbox;

  useEffect(() => {
    if (!userId) return;
    return subscribeToNotifications(
      userId,
      (newest, cursor) => setInbox((now) => withLivePage(now, newest, cursor)),
      (error) => {
        logger.error('Error subscribing to notifications', { error });
        setInbox((now) => ({ ...now, error: 'Error fetching notifications', loading: false }));
      },
      DEFAULT_PAGINATION_LIMIT,
    );
  }, [userId]);

  async function fetchMore() {
    if (isFetching.current || !hasMore || !lastDoc || !userId) return;
    // `userId` is the one from the start of the fetch, so an answer that comes after a change of
    // person is dropped.
    const change = (fields: (now: Inbox) => Partial<Inbox>) =>
      setInbox((now) => (now.userId === userId ? { ...now, ...fields(now) } : now));
    isFetching.current = true;
    setIsLoadingMore(true);
    change(() => ({ paginationError: null }));
    try {
      const page = await fetchNotificationsPaged(userId, DEFAULT_PAGINATION_LIMIT, lastDoc);
      // Compares with the lists as they are on arrival, because the live page may have changed
      // during the read.
      change(({ newest, older }) => ({
        older: [...older, ...notAmong([...newest, ...older], page.notifications)],
        lastDoc: page.lastDoc,
        hasMore: page.hasMore,
      }));
    } catch (error) {
      logger.error('Error fetching more notifications', { error });
      // `lastDoc` and `hasMore` stay as they were, so the next call asks for the same page.
      change(() => ({ paginationError: 'Could not fetch more notifications' }));
    }
    isFetching.current = false;
    setIsLoadingMore(false);
  }

  const notifications = [...inbox.newest, ...inbox.older];
  return {
    notifications,
    unreadCount: notifications.filter(({ read }) => !read).length,
    loading,
    error,
    lastDoc,
    hasMore,
    fetchMore,
    isLoadingMore,
    paginationError,
  };
}
