import { settings } from '../settings';

/** What the phone's and the browser's SDK have in common. */
export type RemoteConfigSdk = {
  config: {
    settings: { minimumFetchIntervalMillis: number; fetchTimeoutMillis: number };
    defaultConfig: { [key: string]: string | number | boolean };
  };
  activate: () => Promise<boolean>;
  fetchAndActivate: () => Promise<boolean>;
  getAll: () => Record<string, { asString: () => string }>;
};

// The web SDK needs a browser's database, so the phone has a native Firebase app for this alone.
export async function openRemoteConfig(): Promise<RemoteConfigSdk> {
  const { getApps, initializeApp } = await import('@react-native-firebase/app');
  const sdk = await import('@react-native-firebase/remote-config');
  if (getApps().length === 0) await initializeApp({ databaseURL: '', ...settings.firebase });
  const config = sdk.getRemoteConfig();
  return {
    config,
    activate: () => sdk.activate(config),
    fetchAndActivate: () => sdk.fetchAndActivate(config),
    getAll: () => sdk.getAll(config),
  };
}
