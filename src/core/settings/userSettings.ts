import {
  getDocRef,
  getDocument,
  setDoc,
  transact,
  type WriteOptions,
} from '#/core/backend/documents';
import { createLogger } from '#/platform/logger';

export interface UserConfiguredSettings {
  uid: string;
  /** The app language that the person chose. */
  language?: string;
  notifications?: { push?: boolean; email?: boolean };
}

/** An older document that the app only reads. */
export type KiroConfiguredSettings = { uid: string } & Record<string, unknown>;

const logger = createLogger({ api: 'settings.api' });

const settingsPath = (userId: string) => `users/${userId}/settings`;

/** Null for an account that has never set anything, which is no failure. */
export const findUserConfiguredSettings = (
  userId: string,
): Promise<UserConfiguredSettings | null> =>
  getDocument<UserConfiguredSettings>(settingsPath(userId), 'user_configured');

export async function fetchUserConfiguredSettings(userId: string): Promise<UserConfiguredSettings> {
  const settings = await findUserConfiguredSettings(userId);
  if (!settings) throw new Error('User configured settings doc does not exist');
  return settings;
}

export async function fetchKiroConfiguredSettings(userId: string): Promise<KiroConfiguredSettings> {
  const settings = await getDocument<KiroConfiguredSettings>(
    settingsPath(userId),
    'kiro_configured',
  );
  if (!settings) throw new Error('Kiro configured settings doc does not exist');
  return settings;
}

/** Writes only the given fields, and gives the whole document back. */
export async function updateUserConfiguredSettings(
  changes: Partial<UserConfiguredSettings>,
  userId: string,
  options?: WriteOptions,
): Promise<Partial<UserConfiguredSettings>> {
  try {
    await setDoc(settingsPath(userId), 'user_configured', changes, { ...options, merge: true });
    const path = settingsPath(userId);
    return (await getDocument<UserConfiguredSettings>(path, 'user_configured')) ?? {};
  } catch (error) {
    logger.error('Failed to update the settings', {
      error,
      function: 'updateUserConfiguredSettings',
      userId,
    });
    throw error;
  }
}

/** For an account without a language. What another phone may have chosen since it was read stays. */
export const setFirstLanguage = (language: string, userId: string): Promise<void> =>
  transact(async (transaction) => {
    const settings = getDocRef(settingsPath(userId), 'user_configured');
    if ((await transaction.get(settings)).get('language')) return;
    transaction.set(settings, { language }, { merge: true });
  });

/** Writes only the given ones: another phone may have changed the others. */
export async function updateNotificationsPreferences(
  notifications: Partial<{ push: boolean; email: boolean }>,
  userId: string,
  options?: WriteOptions,
): Promise<true> {
  try {
    const change = { notifications };
    await setDoc(settingsPath(userId), 'user_configured', change, { ...options, merge: true });
    return true;
  } catch (error) {
    logger.error('Failed to update the notification settings', {
      error,
      function: 'updateNotificationsPreferences',
      userId,
    });
    throw error;
  }
}
