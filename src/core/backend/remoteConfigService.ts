import { fetchWithin } from '#/platform/services/fetchWithin';
import type { RemoteConfigSdk } from '#/platform/services/remoteConfigSdk';

/** Texts by key that can change without a new build. */
export type RemoteConfigService = {
  setRemoteConfigSettings: (settings: {
    minimumFetchIntervalMillis: number;
    fetchTimeMillis: number;
  }) => Promise<void>;
  setRemoteConfigDefaults: (defaults: Record<string, string>) => Promise<void>;
  activate: () => Promise<boolean>;
  fetchAndActivate: () => Promise<boolean>;
  /** An empty text for a key that nobody has set. */
  getValue: (key: string) => string;
  getAllValues: () => Record<string, string>;
};

export function hostedRemoteConfig(sdk: RemoteConfigSdk): RemoteConfigService {
  const getAllValues = () =>
    Object.fromEntries(Object.entries(sdk.getAll()).map(([key, value]) => [key, value.asString()]));
  return {
    async setRemoteConfigSettings({ minimumFetchIntervalMillis, fetchTimeMillis }) {
      sdk.config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: fetchTimeMillis };
    },
    async setRemoteConfigDefaults(defaults) {
      sdk.config.defaultConfig = defaults;
    },
    activate: sdk.activate,
    fetchAndActivate: sdk.fetchAndActivate,
    getValue: (key) => getAllValues()[key] ?? '',
    getAllValues,
  };
}

/** The local back end gives all its texts at one address. */
export function localRemoteConfig(address: string): RemoteConfigService {
  let defaults: Record<string, string> = {};
  let limitMs = 60_000;
  let fetched: Record<string, string> = {};
  const getAllValues = () => ({ ...defaults, ...fetched });
  return {
    async setRemoteConfigSettings({ fetchTimeMillis }) {
      limitMs = fetchTimeMillis;
    },
    async setRemoteConfigDefaults(texts) {
      defaults = texts;
    },
    activate: async () => false,
    async fetchAndActivate() {
      fetched = await fetchWithin(limitMs, address, async (answer) => {
        if (!answer.ok) throw new Error(`Remote configuration answered ${answer.status}`);
        return answer.json();
      });
      return true;
    },
    getValue: (key) => getAllValues()[key] ?? '',
    getAllValues,
  };
}
