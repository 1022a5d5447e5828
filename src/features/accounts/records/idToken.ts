import { deleteSecret, getSecret, setSecret } from '#/platform/device/secureStore';
import { createLogger } from '#/platform/logger';

// No screen calls getToken yet.

export const AUTH_STORAGE_KEY = 'KIRO_AUTH_STORAGE';

const logger = createLogger({ module: 'auth-storage' });

export async function setToken(token: string): Promise<void> {
  try {
    await setSecret(AUTH_STORAGE_KEY, token);
  } catch (error) {
    logger.error('Failed to save to storage', { error });
  }
}

export async function getToken(): Promise<string | undefined> {
  try {
    return (await getSecret(AUTH_STORAGE_KEY)) ?? undefined;
  } catch (error) {
    logger.error('Failed to retrieve from storage', { error });
    return undefined;
  }
}

export async function removeToken(): Promise<void> {
  try {
    await deleteSecret(AUTH_STORAGE_KEY);
  } catch (error) {
    logger.error('Failed to remove from store', { error });
  }
}
