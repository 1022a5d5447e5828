/*
 * Draws the signed-in person's notifications as rows that can be swiped, or a notice where there
 * are none. The rows come from useNotifications, and older pages don't follow the server, so each
 * change made here is also applied to the list by hand. Accepting waits for the server before the
 * row changes; deleting takes the row out first and reads the list again if the server refuses.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { showGeneralErrorModal } from '#/core/errorModal';
import { deleteNotification, type UserNotification, useAuth } from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { Title4 } from '#/ui/text';

import { acceptNotification, viewNotification } from './answers';
import { NotificationRow } from './cards/NotificationRow';
import { InboxNotice } from './InboxNotice';
import { useMarkAsRead } from './useMarkAsRead';
import { useNotifications } from './useNotifications';

const logger = createLogger({ component: 'UserNotificationList' });
const RECENTS = 'Recents';

/** The inbox: invitations are answered here, and what has been seen counts as read. */
export function UserNotificationList() {
  // Without a user this is null, and remove then does nothing.
  const userId = useAuth().user?.uid ?? null;
  const inbox = useNotifications(userId);
  const { notifications, loading, error, isLoadingMore, paginationError } = inbox;
  useMarkAsRead(userId, notifications, (uid) => inbox.amend(uid, { read: true }));

  const openRow = useRef<SwipeableMethods | null>(null);
  // Keeps at most one row open. A row reports itself on each drag and each focus, so the same row
  // may come twice in succession and must not be closed by its own report.
  function closeAllSwipeablesExcept(row: SwipeableMethods | null) {
    if (openRow.current !== row) openRow.current?.close();
    openRow.current = row;
  }

  async function accept(notification: UserNotification) {
    // With this status the button of an invitation turns from Accept to View, and that of a
    // friend's notification goes away. After a failure the row stays as it was.
    if (await acceptNotification(notification)) inbox.amend(notification.uid, { status: 'accept' });
  }

  function remove({ uid }: UserNotification) {
    if (!userId) return;
    // The row goes before the request is sent; refresh is what can bring it back.
    inbox.forget(uid);
    deleteNotification(userId, uid).catch((error) => {
      logger.error('Error deleting notification', { error });
      showGeneralErrorModal(error);
      return inbox.refresh();
    });
  }

  // Used only while there are no rows; loading goes before an error.
  const notice = loading ? 'loading' : error ? 'failed' : 'empty';
  // The error of a further page shows below the rows, and not while the next attempt is running.
  const footer = isLoadingMore ? 'loadingMore' : paginationError && 'moreFailed';
  return (
    <SafeAreaContainerView>
      <GoBackHeader type="title_left" title="Notifications" />
      {notifications.length ? (
        <FlatList
          role="list"
          data={notifications}
          keyExtractor={({ uid }) => uid}
          onEndReached={inbox.fetchMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <View role="listitem">
              <Title4 accessibilityRole="header" style={styles.heading}>
                {RECENTS}
              </Title4>
            </View>
          }
          ListFooterComponent={footer && <InboxNotice state={footer} />}
          renderItem={({ item }) => (
            <NotificationRow
              notification={item}
              onPress={() => accept(item)}
              onViewPress={viewNotification}
              onDelete={() => remove(item)}
              onOpen={closeAllSwipeablesExcept}
            />
          )}
        />
      ) : (
        <InboxNotice state={notice} />
      )}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 36 },
  heading: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 18 },
});
