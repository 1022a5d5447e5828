import type { ReactNode } from 'react';

import { AppsFlyerProvider } from '#/analytics/AppsFlyerProvider';

import { markDeepLinkTrackedByAppsFlyer } from './openedLinks';
import { useDeeplink } from './useDeeplink';

/** Hands the links of campaigns to the main tabs, which open them. */
export function CampaignLinks({ children }: { children: ReactNode }) {
  const { setUnhandledLinkingUrl } = useDeeplink();
  return (
    <AppsFlyerProvider
      onLinkReported={markDeepLinkTrackedByAppsFlyer}
      onLink={setUnhandledLinkingUrl}
    >
      {children}
    </AppsFlyerProvider>
  );
}
