import { createLogger } from '../logger';
import { settings } from '../settings';
import { attribution as recorded } from './attribution.web';

type Campaign = { media_source?: string; campaign?: string };
export type InstallConversion = {
  status: string;
  data: Campaign & { is_first_launch?: unknown };
};
export type ResolvedLink = {
  deepLinkStatus: string;
  data?: Campaign & { deep_link_value?: unknown };
};

export type Attribution = {
  /** Starts the service once; listens until the returned function is called. */
  start: (
    onInstall: (conversion: InstallConversion) => void,
    onLink: (link: ResolvedLink) => void,
  ) => () => void;
  setConsent: (granted: boolean) => void;
  setCustomerUserId: (userId: string) => void;
  setUninstallToken: (token: string) => void;
  recordSignUp: (signUp: { userId: string; method: string }) => Promise<void>;
};

const logger = createLogger({ module: 'attribution' });

export const attribution: Attribution =
  settings.useEmulators || !settings.appsFlyerDevKey ? recorded : createAppsFlyer();

function createAppsFlyer(): Attribution {
  const { default: appsFlyer, AppsFlyerConsent } =
    require('react-native-appsflyer') as typeof import('react-native-appsflyer');
  let started = false;

  const setConsent = (granted: boolean) =>
    appsFlyer.setConsentData(new AppsFlyerConsent(true, granted, granted, granted));
  setConsent(false);

  return {
    start(onInstall, onLink) {
      const stops = [appsFlyer.onInstallConversionData(onInstall), appsFlyer.onDeepLink(onLink)];
      if (!started) {
        started = true;
        appsFlyer
          .initSdk({
            devKey: settings.appsFlyerDevKey,
            appId: settings.appsFlyerAppId,
            onInstallConversionDataListener: true,
            onDeepLinkListener: true,
          })
          .catch((error) => logger.error('Could not start AppsFlyer', { error }));
      }
      return () => {
        for (const stop of stops) stop();
      };
    },
    setConsent,
    setCustomerUserId: (userId) => appsFlyer.setCustomerUserId(userId),
    setUninstallToken: (token) => appsFlyer.updateServerUninstallToken(token),
    recordSignUp: async ({ userId, method }) => {
      await appsFlyer.logEvent('af_complete_registration', {
        af_registration_method: method,
        af_customer_user_id: userId,
      });
    },
  };
}
