import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';

const STORAGE_KEY = 'KIRO_PENDING_DEEPLINK_URL';

const logger = createLogger({ module: 'last-signed-in-storage' });

/** Keeps the link that opened the app while an update restarts it. */
export async function storePendingDeepLink(url: string): Promise<void> {
  try {
    await setItem(STORAGE_KEY, url);
  } catch (error) {
    logger.error('Failed to store the pending link', { error });
  }
}

/** Gives each stored link once. */
export async function consumePendingDeepLink(): Promise<string | undefined> {
  try {
    const url = await getItem(STORAGE_KEY);
    if (!url) return undefined;
    await removeItem(STORAGE_KEY);
    return url;
  } catch (error) {
    logger.error('Failed to take the pending link', { error });
    return undefined;
  }
}
