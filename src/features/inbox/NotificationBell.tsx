import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { IconButton } from '#/ui/icon/IconButton';

import { useNotifications } from './useNotifications';

/** Leads to the inbox, and shows whether one of the newest notifications is unread. */
export function NotificationBell() {
  const { unreadCount } = useNotifications(useAuth().user?.uid ?? null);
  return (
    <IconButton
      name={unreadCount > 0 ? 'ActiveBell' : 'Bell'}
      size={24}
      onPress={() => navigate(SCREENS.APP.USER_NOTIFICATION_LIST)}
    />
  );
}
