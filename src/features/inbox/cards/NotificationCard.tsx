import { StyleSheet, View } from 'react-native';

import { FITTING_LABEL, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { NotificationCardLeftContent } from './NotificationCardLeftContent';
import { type CardProps, NotificationsCardRightContent } from './NotificationsCardRightContent';

export function NotificationCard(card: CardProps) {
  const { type, displayImage, read, message } = card.notification;
  return (
    <View style={styles.row}>
      <NotificationCardLeftContent
        type={type}
        displayImage={displayImage}
        newNotificationBadge={!read}
      />
      <Title6 {...FITTING_LABEL} selectable={false} style={styles.message}>
        {message}
      </Title6>
      <View style={styles.button}>
        <NotificationsCardRightContent {...card} />
      </View>
    </View>
  );
}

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
