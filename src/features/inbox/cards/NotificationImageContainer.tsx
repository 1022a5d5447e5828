/*
 * Draws the box that holds a card's picture, with a dot on top while the notification is unread.
 * Its size is fixed here, and the callers choose only corners, colour and border.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

/**
 * SwipeableRightAction takes its size and its way from this too, so the button that deletes stays
 * as high as the picture.
 */
export const CARD_HEIGHT = 78;
/**
 * Half of 78 is 39, which makes the box a circle unless a caller gives another radius.
 */
const ROUND = CARD_HEIGHT / 2;

type Props = {
  children: ReactNode;
  newNotificationBadge: boolean;
  borderRadius?: number;
  backgroundColor?: string;
  hasBorder?: boolean;
};

export function NotificationImageContainer({
  children,
  newNotificationBadge,
  borderRadius = ROUND,
  backgroundColor = colors.neutral_1,
  hasBorder = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, { borderRadius, backgroundColor }, hasBorder && styles.border]}>
      {children}
      {newNotificationBadge && (
        <View
          accessible
          role="img"
          accessibilityLabel={t('Common.Controls.Unread')}
          style={styles.dot}
        />
      )}
    </View>
  );
}

/**
 * The dot is placed absolutely, so it doesn't push the centred picture aside.
 */
const styles = StyleSheet.create({
  box: { width: CARD_HEIGHT, height: CARD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  border: { borderWidth: 1, borderColor: colors.neutral_3 },
  dot: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: colors.shade_1,
    backgroundColor: colors.primary,
  },
});
