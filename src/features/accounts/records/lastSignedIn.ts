import { getItem, removeItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';
import { AuthProviderType } from '../auth/authTypes';

export const LAST_SIGNED_IN_STORAGE_KEY = 'KIRO_LAST_SIGNED_IN_EMAIL';

/** Who was signed in on this device last; the welcome screen greets them. */
export interface LastSignedInRecord {
  email: string;
  provider: AuthProviderType;
}

const logger = createLogger({ module: 'last-signed-in-storage' });

export async function storeLastSignedIn(record: LastSignedInRecord): Promise<void> {
  try {
    await setItem(LAST_SIGNED_IN_STORAGE_KEY, JSON.stringify(record));
  } catch (error) {
    logger.error('Failed to store last signed-in data', { error });
  }
}

export async function getLastSignedIn(): Promise<LastSignedInRecord | undefined> {
  try {
    const stored = await getItem(LAST_SIGNED_IN_STORAGE_KEY);
    if (!stored) return undefined;
    const record: unknown = JSON.parse(stored);
    // Older versions kept the address alone.
    if (typeof record === 'string') {
      return { email: record, provider: AuthProviderType.Passwordless };
    }
    const { email } = (record ?? {}) as Partial<LastSignedInRecord>;
    return email ? (record as LastSignedInRecord) : undefined;
  } catch (error) {
    logger.error('Failed to retrieve last signed-in data', { error });
    return undefined;
  }
}

export async function clearLastSignedIn(): Promise<void> {
  try {
    await removeItem(LAST_SIGNED_IN_STORAGE_KEY);
  } catch (error) {
    logger.error('Failed to clear last signed-in data', { error });
  }
}

export function mapProviderIdToAuthType(providerId: string | undefined): AuthProviderType {
  return toProvider(providerId) ?? AuthProviderType.Passwordless;
}

/** A link such as `tavorecipes://welcome-back?email=…` offers the way back into an account. */
export function parseWelcomeBackDeepLink(link: string): LastSignedInRecord | undefined {
  const url = parseLink(link);
  if (!url) return undefined;
  const { hostname, pathname, searchParams } = url;
  const email = searchParams.get('email');
  const isWelcomeBack =
    hostname === 'welcome-back' || pathname.replace(/^\/+/, '') === 'welcome-back';
  if (!isWelcomeBack || !email) return undefined;
  return { email, provider: mapProviderIdToAuthType(searchParams.get('provider') ?? undefined) };
}

function parseLink(link: string) {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

function toProvider(name: string | undefined) {
  return Object.values(AuthProviderType).find((provider) => provider === name);
}
