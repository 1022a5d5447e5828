import {
  allowEmails,
  disablePushNotifications,
  enablePushNotifications,
  getPushPermissionStatus,
} from '#/analytics/marketing';
import { toThisPerson } from '#/core/async/toThisPerson';
import { withPatience } from '#/core/backend/withPatience';
import { showTryLaterModal } from '#/core/errorModal';
import {
  fetchUserConfiguredSettings,
  updateNotificationsPreferences,
} from '#/core/settings/userSettings';
import { openSystemSettings } from '#/platform/device/links';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';

export type NotificationChoices = { push: boolean; email: boolean };

const logger = createLogger({ screen: 'Notifications' });

/** Push is on only where the phone allows it and the person hasn't turned it off. */
export async function loadNotificationChoices(uid: string): Promise<NotificationChoices> {
  const [stored, permission] = await Promise.all([
    fetchStoredChoices(uid),
    getPushPermissionStatus().catch(() => 'denied'),
  ]);
  return {
    push: permission === 'granted' && stored?.push !== false,
    email: stored?.email !== false,
  };
}

async function fetchStoredChoices(uid: string) {
  try {
    return (await fetchUserConfiguredSettings(uid)).notifications;
  } catch (error) {
    logger.errorNoReport('Could not read the notification settings', {
      error,
      function: 'handleFetchUserConfigurations',
    });
    // Only the store's own failures have a code: without one, nothing was ever set.
    if (Object(error).code) throw error;
  }
}

/** Gives what holds afterwards. */
export async function submitNotificationChoices(
  uid: string,
  wanted: NotificationChoices,
  held: NotificationChoices,
): Promise<NotificationChoices> {
  const changesPush = wanted.push !== held.push;
  const changesEmail = wanted.email !== held.email;
  const tell = toThisPerson(showTryLaterModal);
  try {
    const push = changesPush ? await bringPushTo(wanted.push, uid) : held.push;
    if (wanted.push && !push) askForPermission();
    const chosen = {
      ...(push !== held.push && { push }),
      ...(changesEmail && { email: wanted.email }),
    };
    if (Object.keys(chosen).length === 0) return held;
    await withPatience(updateNotificationsPreferences(chosen, uid));
    if (changesEmail) await allowEmails(uid, wanted.email);
    return { ...held, ...chosen };
  } catch (error) {
    logger.error('Could not change the notification settings', { error, function: 'handleSubmit' });
    tell(error);
    // Another phone may have changed them since they were shown.
    const stored = await loadNotificationChoices(uid).catch(() => held);
    if (changesPush) await bringPushTo(stored.push, uid).catch(() => {});
    return stored;
  }
}

/** Registers this phone or withdraws it. Gives whether push is on afterwards. */
async function bringPushTo(isOn: boolean, uid: string): Promise<boolean> {
  if (!isOn) {
    await disablePushNotifications(uid);
    logger.debug('Push notifications disabled by user');
    return false;
  }
  const isAllowed = await enablePushNotifications(uid);
  if (isAllowed) logger.debug('Push permission granted, notifications enabled');
  return isAllowed;
}

function askForPermission() {
  showAlert({
    title: 'Permission Required',
    message:
      'Push notifications are disabled in your device settings. Please enable them to receive notifications.',
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: () => void openSystemSettings() },
    ],
  });
}
