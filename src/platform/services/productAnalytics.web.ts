import { record } from '../console/recorder';
import type { ProductAnalytics } from './productAnalytics';

type Properties = Record<string, unknown>;

const recordCall = (call: string, values?: Properties) => record('productAnalytics', call, values);

export const productAnalytics: ProductAnalytics = {
  capture: (name, properties) => recordCall('capture', { name, properties }),
  identify: (userId, properties) => recordCall('identify', { userId, properties }),
  setPersonProperties: (properties) => recordCall('setPersonProperties', { properties }),
  setPersonPropertiesOnce: (properties) => recordCall('setPersonPropertiesOnce', { properties }),
  register: async (properties) => recordCall('register', { properties }),
  unregister: async (key) => recordCall('unregister', { key }),
  reset: () => recordCall('reset'),
};
