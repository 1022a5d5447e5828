/*
 * Puts a thin layer over Firebase Remote Config that also works without the service: reads then
 * give the fallback or an empty object, and activation gives false. Values reach readers in steps:
 * settings and defaults are set first, then fetched values are activated.
 */
import { createLogger } from '#/platform/logger';
import { withTimeLimit } from './async/timeLimit';
import { FirebaseServices } from './backend/services';

const FETCH_MS = 60_000;

const logger = createLogger({ api: 'settings.api' });

function service() {
  const { remoteConfig } = FirebaseServices;
  if (!remoteConfig) logger.warn('[RemoteConfig] remoteConfig service not available');
  return remoteConfig;
}

export async function initializeRemoteConfig(defaults: Record<string, string> = {}): Promise<void> {
  const remoteConfig = service();
  // 300,000 ms are five minutes; a fetch sooner than that after the last one is served from the
  // cache.
  await remoteConfig?.setRemoteConfigSettings({
    minimumFetchIntervalMillis: 300_000,
    fetchTimeMillis: FETCH_MS,
  });
  if (Object.keys(defaults).length) await remoteConfig?.setRemoteConfigDefaults(defaults);
}

export async function activateRemoteConfig(): Promise<boolean> {
  return (await FirebaseServices.remoteConfig?.activate()) ?? false;
}

export async function fetchAndActivateRemoteConfig(): Promise<boolean> {
  // The SDK's own limit ends with the head of the answer.
  return withTimeLimit(service()?.fetchAndActivate() ?? Promise.resolve(false), FETCH_MS);
}

export function getRemoteConfigValue(key: string, fallback = ''): string {
  // An empty value counts as none and gives the fallback, whereas texts such as 'false' or '0' are
  // kept.
  return FirebaseServices.remoteConfig?.getValue(key) || fallback;
}

export function getAllRemoteConfigValues(): Record<string, string> {
  return FirebaseServices.remoteConfig?.getAllValues() ?? {};
}
