import { attribution } from '#/platform/attribution';
import { getItem, setItem } from '#/platform/keyValue';
import { createLogger } from '#/platform/logger';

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

const logger = createLogger({ module: 'ConsentManager' });

/** Nothing counts as agreed to before a stored record says so. */
export const consentManager = {
  async initialize(): Promise<void> {
    const preferences = await this.getConsent();
    if (preferences) logger.info('Existing consent found', { preferences });
    else logger.info('No existing consent - waiting for user action');
    await applyConsent(preferences?.analytics === true);
  },

  async saveConsent(preferences: ConsentPreferences): Promise<void> {
    const record: ConsentRecord = {
      preferences,
      timestamp: new Date().toISOString(),
      version: CONSENT_VERSION,
    };
    try {
      await setItem(CONSENT_STORAGE_KEY, JSON.stringify(record));
    } catch (error) {
      logger.error('Failed to save consent', { error });
      return;
    }
    logger.info('Consent preferences saved', { preferences });
    await applyConsent(preferences.analytics);
  },

  async withdrawConsent(): Promise<void> {
    await this.saveConsent({
      necessary: true,
      functional: false,
      analytics: false,
      marketing: false,
      preferences: false,
    });
  },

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
  },

  async hasValidConsent(): Promise<boolean> {
    return (await this.getConsent()) !== undefined;
  },

  async isCategoryConsented(category: keyof ConsentPreferences): Promise<boolean> {
    return (await this.getConsent())?.[category] === true;
  },
};

async function applyConsent(granted: boolean) {
  try {
    await attribution.setConsent(granted);
  } catch (error) {
    logger.error('Failed to update AppsFlyer consent', { error });
  }
}
