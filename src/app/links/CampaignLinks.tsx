import { type ReactNode, useState } from 'react';

import { AppsFlyerProvider } from '#/analytics/AppsFlyerProvider';
import { useErrand } from '#/platform/device/appState';

import { markDeepLinkTrackedByAppsFlyer } from './openedLinks';
import { useDeeplink } from './useDeeplink';

/** Hands the links of campaigns to the main tabs, which open them. */
export function CampaignLinks({ children }: { children: ReactNode }) {
  const { unhandledLinkingUrl, setUnhandledLinkingUrl } = useDeeplink();
  const [hasArrived, setHasArrived] = useState(false);
  // The service names a link once: one that waits would not outlive a restart.
  useErrand(hasArrived && unhandledLinkingUrl !== null);

  function hold(link: string) {
    setHasArrived(true);
    setUnhandledLinkingUrl(link);
  }

  return (
    <AppsFlyerProvider onLinkReported={markDeepLinkTrackedByAppsFlyer} onLink={hold}>
      {children}
    </AppsFlyerProvider>
  );
}
