import { productAnalytics } from '#/platform/services/productAnalytics';
import type { OsDeviceIdentifiers } from './deviceIdentifiers';

type Properties = Record<string, unknown>;

export function identifyUser(userId: string, properties: Properties): void {
  productAnalytics.identify(userId, properties);
}

/** The device stays the same when the user changes, so it is set on each person only once. */
export async function applyOsDeviceIdentifiers(identifiers: OsDeviceIdentifiers): Promise<void> {
  await productAnalytics.register(identifiers);
  productAnalytics.setPersonPropertiesOnce(identifiers);
}

export function trackEvent(name: string, properties: Properties = {}): void {
  productAnalytics.capture(name, mergeScreenNameForPostHog(properties));
}

export function trackEventWithSetOnce(
  name: string,
  properties: Properties,
  setOnce: Properties,
): void {
  productAnalytics.capture(name, { ...mergeScreenNameForPostHog(properties), $set_once: setOnce });
}

/** Every later event names this screen. */
export function captureScreen(name: string): Promise<void> {
  return productAnalytics.register({ $screen_name: name });
}

export function setUserProperties(properties: Properties = {}): void {
  productAnalytics.setPersonProperties(properties);
}

export function registerSuperProperties(properties: Properties = {}): Promise<void> {
  return productAnalytics.register(properties);
}

export function unregisterSuperProperty(key: string): Promise<void> {
  return productAnalytics.unregister(key);
}

/** Events that still wait keep the identity they were sent under. */
export function resetIdentity(): void {
  productAnalytics.reset();
}

function mergeScreenNameForPostHog(properties: Properties): Properties {
  const { screen_name, $screen_name } = properties;
  return typeof screen_name === 'string' && screen_name
    ? { ...properties, $screen_name: $screen_name ?? screen_name }
    : properties;
}
