import { getItem, setItem } from '#/platform/device/keyValue';
import { createLogger } from '#/platform/logger';
import { attribution } from '#/platform/services/attribution';

export type ConsentPreferences = {
  necessary: boolean;
  functional: boolean;
  analytics: boolean;
  marketing: boolean;
  preferences: boolean;
};

export type ConsentRecord = { preferences: ConsentPreferences; timestamp: string; version: string };

const CONSENT_STORAGE_KEY = 'tavo_consent';
const CONSENT_VERSION = '1.0';

const ONLY_NECESSARY: ConsentPreferences = {
  necessary: true,
  functional: false,
  analytics: false,
  marketing: false,
  preferences: false,
};

const logger = createLogger({ module: 'ConsentManager' });

/** Nothing counts as agreed to before a stored record says so. None of its operations fails. */
export class ConsentManager {
  private static instance?: ConsentManager;

  static getInstance(): ConsentManager {
    ConsentManager.instance ??= new ConsentManager();
    return ConsentManager.instance;
  }

  async initialize(): Promise<void> {
    const preferences = await this.getConsent();
    if (preferences) logger.info('Existing consent found', { preferences });
    else logger.info('No existing consent - waiting for user action');
    this.updateAppsFlyerConsent(preferences ?? ONLY_NECESSARY);
  }

  async saveConsent(preferences: ConsentPreferences): Promise<void> {
    if (!(await write(preferences, 'Failed to save consent'))) return;
    logger.info('Consent preferences saved', { preferences });
    this.updateAppsFlyerConsent(preferences);
  }

  async withdrawConsent(): Promise<void> {
    if (!(await write(ONLY_NECESSARY, 'Failed to withdraw consent'))) return;
    logger.info('Consent withdrawn');
    this.updateAppsFlyerConsent(ONLY_NECESSARY);
  }

  /** A record of another version was given for other terms and counts as none. */
  async getConsent(): Promise<ConsentPreferences | undefined> {
    try {
      const stored = await getItem(CONSENT_STORAGE_KEY);
      const record: Partial<ConsentRecord> | null = stored ? JSON.parse(stored) : null;
      return record?.version === CONSENT_VERSION ? record.preferences : undefined;
    } catch (error) {
      logger.error('Failed to get consent', { error });
      return undefined;
    }
  }

  async hasValidConsent(): Promise<boolean> {
    return (await this.getConsent()) !== undefined;
  }

  async isCategoryConsented(category: keyof ConsentPreferences): Promise<boolean> {
    return (await this.getConsent())?.[category] === true;
  }

  updateAppsFlyerConsent({ analytics }: ConsentPreferences): void {
    const isGranted = analytics === true;
    logger.info(
      isGranted
        ? 'Analytics consent granted - Enabling AppsFlyer tracking'
        : 'Analytics consent withdrawn - Stopping AppsFlyer tracking',
    );
    try {
      attribution.setConsent(isGranted);
    } catch (error) {
      logger.error('Failed to update AppsFlyer consent', { error });
    }
  }
}

export const consentManager = ConsentManager.getInstance();

async function write(preferences: ConsentPreferences, failure: string): Promise<boolean> {
  const record: ConsentRecord = {
    preferences,
    timestamp: new Date().toISOString(),
    version: CONSENT_VERSION,
  };
  try {
    await setItem(CONSENT_STORAGE_KEY, JSON.stringify(record));
    return true;
  } catch (error) {
    logger.error(failure, { error });
    return false;
  }
}
