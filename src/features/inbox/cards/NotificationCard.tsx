/*
 * Lays out one notification as picture, message and button. It takes onDelete for itself, as an
 * action of the message for screen readers, and passes the other props on to the button untouched.
 */
import { StyleSheet, View } from 'react-native';

import { useIconLabel } from '#/ui/icon/useIconLabel';
import { FITTING_LABEL, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NotificationCardLeftContent } from './NotificationCardLeftContent';
import { type CardProps, NotificationsCardRightContent } from './NotificationsCardRightContent';

type Props = CardProps & { onDelete: () => void };

export function NotificationCard({ onDelete, ...card }: Props) {
  // A notification without a read field counts as unread and gets the badge.
  const { type, displayImage, read, message } = card.notification;
  return (
    <View style={styles.row}>
      <NotificationCardLeftContent
        type={type}
        displayImage={displayImage}
        newNotificationBadge={!read}
      />
      <View
        // The button that deletes can't be reached without a swipe.
        accessible
        accessibilityActions={[{ name: 'delete', label: useIconLabel('Trash') }]}
        onAccessibilityAction={onDelete}
        style={styles.message}
      >
        <Title6 {...FITTING_LABEL} selectable={false}>
          {message}
        </Title6>
      </View>
      <View style={styles.button}>
        <NotificationsCardRightContent {...card} />
      </View>
    </View>
  );
}

/**
 * The message takes the width that is left. The button's column keeps its 56 even where the
 * notification has no button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    backgroundColor: mainTheme.colors.shade_1,
  },
  message: { flex: 1 },
  button: { minWidth: 56 },
});
