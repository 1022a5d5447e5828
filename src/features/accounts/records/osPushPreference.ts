import { getPushPermissionStatus } from '#/analytics/marketing';
import { updateNotificationsPreferences } from '#/core/settings/userSettings';
import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';

export const PENDING_OS_PUSH_PREF_STORAGE_KEY = 'PENDING_OS_NOTIFICATIONS_PUSH_GRANTED';

/** The answer to the phone's push question, given before there was an account to keep it. */
export interface PendingOsPushPreference {
  push: boolean;
}

const logger = createLogger({ service: 'osPushPreferencePersistence' });

/** Failures are logged and end here: no one can do anything about them. */
async function attempt<T>(name: string, work: () => Promise<T>, userId?: string) {
  try {
    return await work();
  } catch (error) {
    logger.error('Could not keep the push preference', { error, function: name, userId });
  }
}

export async function readOsPushGranted(): Promise<boolean> {
  return (await getPushPermissionStatus()) === 'granted';
}

export function syncOsPushPreferenceFromOs(userId: string): Promise<void> {
  return attempt(
    'syncOsPushPreferenceFromOs',
    async () => {
      const push = await readOsPushGranted();
      await updateNotificationsPreferences({ push }, userId, { mayWait: true });
    },
    userId,
  );
}

export function setPendingOsPushPreference(push: boolean): Promise<void> {
  const preference: PendingOsPushPreference = { push };
  return attempt('setPendingOsPushPreference', () =>
    setItem(PENDING_OS_PUSH_PREF_STORAGE_KEY, JSON.stringify(preference)),
  );
}

export function clearOsPushPreferencePendingStorage(): Promise<void> {
  return attempt('clearOsPushPreferencePendingStorage', () =>
    removeItem(PENDING_OS_PUSH_PREF_STORAGE_KEY),
  );
}

/** Moves a waiting answer into the person's settings, and gives it; after a failure it waits for the next time. */
export function flushPendingOsPushPreference(userId: string): Promise<boolean | undefined> {
  return attempt(
    'flushPendingOsPushPreference',
    async () => {
      const stored = await getItem(PENDING_OS_PUSH_PREF_STORAGE_KEY);
      if (stored === null) return undefined;
      const push = parsePush(stored);
      if (push !== undefined) await updateNotificationsPreferences({ push }, userId);
      await removeItem(PENDING_OS_PUSH_PREF_STORAGE_KEY);
      return push;
    },
    userId,
  );
}

function parsePush(stored: string): boolean | undefined {
  try {
    const push: unknown = JSON.parse(stored)?.push;
    return typeof push === 'boolean' ? push : undefined;
  } catch {
    return undefined;
  }
}
