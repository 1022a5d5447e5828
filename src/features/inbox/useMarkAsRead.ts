import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { markNotificationAsRead, type UserNotification } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'UserNotificationList' });
const LOOKED_AT_MS = 1000;

/** Marks what is unread once the list has stood still in front of the person for a second. */
export function useMarkAsRead(
  userId: string | null,
  notifications: UserNotification[],
  onRead: (uid: string) => void,
) {
  const isFocused = useIsFocused();
  // A refused write changes the list twice, which would start the next attempt, and so for ever.
  const refused = useRef(new Set<string>());

  const markAllUnreadAsRead = useEffectEvent(async (reader: string, shown: UserNotification[]) => {
    for (const { uid, read } of shown) {
      if (read || refused.current.has(uid)) continue;
      await markNotificationAsRead(reader, uid).then(
        () => onRead(uid),
        (error) => {
          refused.current.add(uid);
          logger.errorNoReport('Error marking a notification as read', { error, uid });
        },
      );
    }
  });

  useEffect(() => {
    if (!userId || !isFocused) return;
    const timer = setTimeout(() => markAllUnreadAsRead(userId, notifications), LOOKED_AT_MS);
    return () => clearTimeout(timer);
  }, [userId, isFocused, notifications]);
}
