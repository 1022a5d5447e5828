/*
 * Joins the live first page and the older pages, fetched one by one, into one list for the screen
 * and the bell. Both sources are brought into the same page shape, and useLoadMore keeps the rows.
 */
import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import type { Page } from '#/core/async/pagedList';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import {
  fetchNotificationsPaged,
  subscribeToNotifications,
  type UserNotification,
} from '#/features/accounts';

/**
 * A full page is taken to mean that more may follow. If the last page happens to be full, one more
 * fetch comes back empty and ends the list.
 */
const pageOf = (datas: UserNotification[], cursor: Cursor | null) => ({
  datas,
  cursor,
  hasMore: datas.length === DEFAULT_PAGINATION_LIMIT,
});

async function fetchPage(userId: string, after: Cursor | null) {
  const page = await fetchNotificationsPaged(userId, DEFAULT_PAGINATION_LIMIT, after);
  return pageOf(page.notifications, page.lastDoc);
}

const followFirstPage = (
  userId: string,
  onPage: (page: Page<UserNotification, Cursor>) => void,
  onError: (error: Error) => void,
) => subscribeToNotifications(userId, (newest, cursor) => onPage(pageOf(newest, cursor)), onError);

/** A person's notifications: the newest page live, older ones as they were when they were read. */
export function useNotifications(userId: string | null) {
  const list = useLoadMore(userId, fetchPage, { followFirstPage });
  const notifications = list.datas;
  // The list has a single error: without rows it is the inbox that failed, with rows only a
  // further page. The unread are counted among the loaded rows alone.
  return {
    notifications,
    unreadCount: notifications.filter(({ read }) => !read).length,
    loading: list.isLoading && !notifications.length,
    error: notifications.length ? null : list.error,
    paginationError: notifications.length ? list.error : null,
    hasMore: list.hasMore,
    isLoadingMore: list.isLoadingMore,
    fetchMore: list.loadMore,
    refresh: list.refresh,
    // Older pages hear of no change: whoever makes one says so.
    amend: (uid: string, fields: Partial<UserNotification>) =>
      list.change((all) => all.map((one) => (one.uid === uid ? { ...one, ...fields } : one))),
    // Changes only the list at hand; deleting on the server is up to the caller.
    forget: (uid: string) => list.change((all) => all.filter((one) => one.uid !== uid)),
  };
}
