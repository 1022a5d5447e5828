import {
  deviceToken,
  type PushPermission,
  promptForPush,
  pushPermission,
} from '#/platform/device/push';
import { createLogger } from '#/platform/logger';
import { attribution } from '#/platform/services/attribution';
import { marketing } from '#/platform/services/marketing';
import { settings } from '#/platform/settings';

const logger = createLogger({ service: 'CustomerIO' });

export type MarketingUser = {
  uid: string;
  email?: string;
  name?: string;
  language?: string;
  notifications_push?: boolean;
};

export function initializeCustomerIO(): Promise<void> {
  return marketing.initialize({ cdpApiKey: settings.cdpApiKey, siteId: settings.siteId });
}

export function identifyUserCustomerIO({ uid, ...traits }: MarketingUser): Promise<void> {
  const known = Object.entries(traits).filter(([, value]) => value !== undefined && value !== '');
  return marketing.identify(uid, Object.fromEntries(known));
}

export function forgetUserCustomerIO(): Promise<void> {
  return marketing.forgetUser();
}

export function trackEventCustomerIO(
  name: string,
  properties: Record<string, unknown> = {},
): Promise<void> {
  return marketing.track(name, properties);
}

export function getPushPermissionStatus(): Promise<PushPermission> {
  return pushPermission();
}

export async function showPromptForPushNotifications(): Promise<boolean> {
  return (await promptForPush()) === 'granted';
}

/** The attribution service takes the token too: it tells that the app was removed. */
export async function registerDeviceToken(): Promise<void> {
  try {
    const token = await deviceToken();
    if (!token) throw new Error('Device token is empty or undefined');
    await marketing.registerDeviceToken(token);
    logger.debug('Device token registered with CustomerIO successfully');
    try {
      await attribution.setUninstallToken(token);
      logger.debug('Device token registered with AppsFlyer for uninstall tracking');
    } catch (error) {
      logger.error('Failed to register token with AppsFlyer', { error });
    }
  } catch (error) {
    logger.error('Could not register the device token', { error, function: 'registerDeviceToken' });
    throw error;
  }
}

export async function deleteDeviceToken(): Promise<void> {
  try {
    await marketing.deleteDeviceToken();
    logger.debug('Device token deleted successfully');
  } catch (error) {
    logger.error('Could not delete the device token', { error, function: 'deleteDeviceToken' });
    throw error;
  }
}

/** Never asks; true when the person has allowed push. The token follows in the background. */
export async function setupPushNotifications(): Promise<boolean> {
  try {
    const permissionStatus = await getPushPermissionStatus();
    logger.debug('Current push permission status:', { permissionStatus });
    if (permissionStatus !== 'granted') return false;
    registerDeviceToken().catch(() => {});
    return true;
  } catch (error) {
    logger.error('Could not read the push permission', {
      error,
      function: 'setupPushNotifications',
    });
    return false;
  }
}

/** Gives whether the phone allows push; takes back what `disablePushNotifications` says. */
export async function enablePushNotifications(userId: string): Promise<boolean> {
  const isAllowed = await setupPushNotifications();
  if (isAllowed) await marketing.identify(userId, { pushNotificationsEnabled: true });
  return isAllowed;
}

/**
 * For whoever has just been identified. The service registers the phone by itself, on Android at
 * each start, whatever they chose; and whoever had the phone before may have switched push off.
 */
export async function followPushChoice(isOn: boolean, userId: string): Promise<void> {
  try {
    if (isOn) {
      await enablePushNotifications(userId);
      return;
    }
    // The service asked for the token earlier: once it is here too, it has been registered.
    await deviceToken().catch(() => {});
    await marketing.deleteDeviceToken();
  } catch (error) {
    logger.error('Could not follow the push choice', { error, function: 'followPushChoice' });
  }
}

export async function disablePushNotifications(userId: string): Promise<void> {
  await deleteDeviceToken();
  try {
    await marketing.identify(userId, { pushNotificationsEnabled: false });
    logger.debug('Push notifications disabled successfully');
  } catch (error) {
    logger.error('Could not turn push off', { error, function: 'disablePushNotifications' });
    throw error;
  }
}

/** Campaigns send their e-mails by this trait. */
export function allowEmails(userId: string, isOn: boolean): Promise<void> {
  return marketing.identify(userId, { emailNotificationsEnabled: isOn });
}
