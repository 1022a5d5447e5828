import { useEffect, useRef, useState } from 'react';

import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { fetchNotificationsPaged, subscribeToNotifications } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { emptyInbox, type Inbox, withLivePage } from './inbox';

const logger = createLogger({ hook: 'useNotifications' });

/** A person's notifications: the newest page live, older ones as they were when they were read. */
export function useNotifications(userId: string | null) {
  const [inbox, setInbox] = useState(() => emptyInbox(userId));
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const isFetching = useRef(false);
  if (inbox.userId !== userId) setInbox(emptyInbox(userId));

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
    const { lastDoc, hasMore } = inbox;
    if (isFetching.current || !hasMore || !lastDoc || !userId) return;
    const change = (fields: (now: Inbox) => Partial<Inbox>) =>
      setInbox((now) => (now.userId === userId ? { ...now, ...fields(now) } : now));
    isFetching.current = true;
    setIsLoadingMore(true);
    change(() => ({ paginationError: null }));
    try {
      const page = await fetchNotificationsPaged(userId, DEFAULT_PAGINATION_LIMIT, lastDoc);
      change(({ older }) => ({
        older: [...older, ...page.notifications],
        lastDoc: page.lastDoc,
        hasMore: page.hasMore,
      }));
    } catch (error) {
      logger.error('Error fetching more notifications', { error });
      change(() => ({ paginationError: 'Could not fetch more notifications' }));
    }
    isFetching.current = false;
    setIsLoadingMore(false);
  }

  const { newest, older, loading, error, paginationError, hasMore } = inbox;
  const notifications = [...newest, ...older];
  return {
    notifications,
    unreadCount: notifications.filter(({ read }) => !read).length,
    loading,
    error,
    hasMore,
    fetchMore,
    isLoadingMore,
    paginationError,
  };
}
