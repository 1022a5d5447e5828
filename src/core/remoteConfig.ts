import { createLogger } from '#/platform/logger';
import { FirebaseServices } from './backend/services';

const logger = createLogger({ api: 'settings.api' });

/** What holds until the back end says otherwise; structured values are JSON. */
export const remoteConfigDefaults = {
  email_dns_validation: JSON.stringify({ enabled: false }),
  email_whitelist: JSON.stringify({
    domains: ['example.com', 'example.org', 'example.net', 'tavo.test', 'mail.test', 'qa.test'],
    prefixes: ['tester', 'test.user', 'qa.user', 'testaccount', '123'],
  }),
  min_required_version_ios: '1.2.0',
  min_required_version_android: '1.2.0',
  min_required_build_ios: '1',
  min_required_build_android: '1',
  onboarding_demo_recipe: JSON.stringify({
    recipe_id: 'demo-recipe',
    web_recipe_id: 'demo-web-recipe',
    fallback_urls: { instagram: '', tiktok: '', google: '', other: '' },
  }),
  analytics_config: JSON.stringify({ posthog_enabled: true }),
  onboarding_variant: 'A',
};

function service() {
  const { remoteConfig } = FirebaseServices;
  if (!remoteConfig) logger.warn('[RemoteConfig] remoteConfig service not available');
  return remoteConfig;
}

export async function initializeRemoteConfig(defaults: Record<string, string> = {}): Promise<void> {
  const remoteConfig = service();
  await remoteConfig?.setRemoteConfigSettings({
    minimumFetchIntervalMillis: 300_000,
    fetchTimeMillis: 60_000,
  });
  if (Object.keys(defaults).length) await remoteConfig?.setRemoteConfigDefaults(defaults);
}

export async function activateRemoteConfig(): Promise<boolean> {
  return (await FirebaseServices.remoteConfig?.activate()) ?? false;
}

export async function fetchAndActivateRemoteConfig(): Promise<boolean> {
  return (await service()?.fetchAndActivate()) ?? false;
}

export function getRemoteConfigValue(key: string, fallback = ''): string {
  return FirebaseServices.remoteConfig?.getValue(key) || fallback;
}

export function getAllRemoteConfigValues(): Record<string, string> {
  return FirebaseServices.remoteConfig?.getAllValues() ?? {};
}
