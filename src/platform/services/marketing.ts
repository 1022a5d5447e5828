import { settings } from '../settings';
import { marketing as recorded } from './marketing.web';

type Properties = Record<string, unknown>;

export type Marketing = {
  initialize: (keys: { cdpApiKey: string; siteId: string }) => Promise<void>;
  identify: (userId: string, traits: Properties) => Promise<void>;
  forgetUser: () => Promise<void>;
  track: (name: string, properties: Properties) => Promise<void>;
  registerDeviceToken: (token: string) => Promise<void>;
  deleteDeviceToken: () => Promise<void>;
};

export const marketing: Marketing =
  settings.useEmulators || !settings.cdpApiKey ? recorded : startCustomerIO();

function startCustomerIO(): Marketing {
  const { CustomerIO } =
    require('customerio-reactnative') as typeof import('customerio-reactnative');

  return {
    initialize: ({ cdpApiKey, siteId }) =>
      CustomerIO.initialize({ cdpApiKey, inApp: siteId ? { siteId } : undefined }),
    identify: (userId, traits) => CustomerIO.identify({ userId, traits }),
    forgetUser: () => CustomerIO.clearIdentify(),
    track: (name, properties) => CustomerIO.track(name, properties),
    registerDeviceToken: (token) => CustomerIO.registerDeviceToken(token),
    deleteDeviceToken: () => CustomerIO.deleteDeviceToken(),
  };
}
