import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import {
  type Cursor,
  getCollection,
  getCollectionPaged,
  removeDocument,
  updateDocument,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams } from '#/core/backend/live';
import type { StoredTime } from '#/core/recipes/records';

// No screen calls getNotifications yet.

/** The back end writes these; the app only marks them as read and deletes them. */
export interface UserNotification {
  uid: string;
  type: string;
  message: string;
  read?: boolean;
  displayImage?: string;
  /** Of an invitation: "pending", "accept" or "reject". */
  status?: string;
  metadata?: {
    folderId?: string;
    listId?: string;
    planId?: string;
    userId?: string;
    token?: string;
  };
  created_at: StoredTime;
}

const pathOf = (uid: string) => `users/${uid}/notifications`;

export const getNotifications = (uid: string): Promise<UserNotification[]> =>
  getCollection<UserNotification>(pathOf(uid));

/** Keeps the newest page live; the cursor leads to the pages after it. */
export const subscribeToNotifications = (
  uid: string,
  onUpdate: (notifications: UserNotification[], cursor: Cursor | null) => void,
  onError: (error: Error) => void,
  limit = DEFAULT_PAGINATION_LIMIT,
): (() => void) =>
  subscribeToCollectionWithParams<UserNotification>({
    collectionName: pathOf(uid),
    orderBy: ['created_at', 'desc'],
    limit,
    onUpdate,
    onError,
  });

export async function fetchNotificationsPaged(
  uid: string,
  limit = DEFAULT_PAGINATION_LIMIT,
  cursor: Cursor | null = null,
) {
  const path = pathOf(uid);
  const page = await getCollectionPaged<UserNotification>(path, 'created_at', cursor, limit);
  const { docs: notifications, lastDoc } = page;
  return { notifications, lastDoc, hasMore: notifications.length === limit };
}

export async function deleteNotification(uid: string, notificationId: string): Promise<void> {
  await removeDocument(pathOf(uid), notificationId);
}

export async function markNotificationAsRead(uid: string, notificationId: string): Promise<void> {
  await updateDocument(pathOf(uid), notificationId, { read: true }, { mayWait: true });
}
