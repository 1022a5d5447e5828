import { record } from '../console/recorder';
import type { Marketing } from './marketing';

type Properties = Record<string, unknown>;

const recordCall = (call: string, values?: Properties) => record('marketing', call, values);

export const marketing: Marketing = {
  initialize: async () => recordCall('initialize'),
  identify: async (userId, traits) => recordCall('identify', { userId, traits }),
  forgetUser: async () => recordCall('forgetUser'),
  track: async (name, properties) => recordCall('track', { name, properties }),
  registerDeviceToken: async (token) => recordCall('registerDeviceToken', { token }),
  deleteDeviceToken: async () => recordCall('deleteDeviceToken'),
};
