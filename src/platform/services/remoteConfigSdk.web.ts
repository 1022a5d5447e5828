import type { RemoteConfigSdk } from './remoteConfigSdk';

export async function openRemoteConfig(): Promise<RemoteConfigSdk> {
  const sdk = await import('firebase/remote-config');
  const config = sdk.getRemoteConfig();
  return {
    config,
    activate: () => sdk.activate(config),
    fetchAndActivate: () => sdk.fetchAndActivate(config),
    getAll: () => sdk.getAll(config),
  };
}
