import { onConsoleMessage } from '../console/consoleMessages';
import { record } from '../console/recorder';
import type { Attribution } from './attribution';

const recordCall = (call: string, values?: Record<string, unknown>) =>
  record('attribution', call, values);

export const attribution: Attribution = {
  start(_, onLink) {
    onConsoleMessage('campaign', (data) => onLink({ deepLinkStatus: 'FOUND', data }));
    return () => onConsoleMessage('campaign', () => {});
  },
  setConsent: (granted) => recordCall('setConsent', { granted }),
  setCustomerUserId: (userId) => recordCall('setCustomerUserId', { userId }),
  setUninstallToken: (token) => recordCall('setUninstallToken', { token }),
  recordSignUp: async (signUp) => recordCall('recordSignUp', signUp),
};
