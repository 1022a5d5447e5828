import type { PostHogEventProperties } from '@posthog/core';
import { Platform } from 'react-native';
import { settings } from '../settings';
import { productAnalytics as recorded } from './productAnalytics.web';

type Properties = Record<string, unknown>;

export type ProductAnalytics = {
  capture: (name: string, properties: Properties) => void;
  identify: (userId: string, properties: Properties) => void;
  setPersonProperties: (properties: Properties) => void;
  setPersonPropertiesOnce: (properties: Properties) => void;
  /** Adds the properties to every later event. */
  register: (properties: Properties) => Promise<void>;
  unregister: (key: string) => Promise<void>;
  reset: () => void;
};

export const productAnalytics: ProductAnalytics =
  settings.useEmulators || !settings.posthogProjectKey ? recorded : startPostHog();

function startPostHog(): ProductAnalytics {
  const { PostHog } = require('posthog-react-native') as typeof import('posthog-react-native');
  const client = new PostHog(settings.posthogProjectKey, {
    host: settings.posthogHost,
    captureAppLifecycleEvents: false,
    disableRemoteFeatureFlags: true,
    disableSurveys: true,
    // Its films may freeze an Android phone as somebody signs in (posthog-android 612). The package that
    // is installed brings 3.40.2, and 3.53.7 has it mended.
    enableSessionReplay: Platform.OS !== 'android',
    // Both would record the addresses of private photos, which open them for anybody.
    sessionReplayConfig: { captureNetworkTelemetry: false, captureLog: false },
    flushAt: 20,
    flushInterval: 30_000,
  });
  const plain = (properties: Record<string, unknown>) => properties as PostHogEventProperties;

  return {
    capture: (name, properties) => client.capture(name, plain(properties)),
    identify: (userId, properties) => client.identify(userId, plain(properties)),
    setPersonProperties: (properties) => client.setPersonProperties(plain(properties)),
    setPersonPropertiesOnce: (properties) =>
      client.setPersonProperties({}, plain(properties), false),
    register: (properties) => client.register(plain(properties)),
    unregister: (key) => client.unregister(key),
    reset: () => client.reset(),
  };
}
