import type { ReactNode } from 'react';

import { AttributionProvider } from '#/analytics/AttributionProvider';

import { markDeepLinkTrackedByAppsFlyer } from './openedLinks';
import { useDeeplink } from './useDeeplink';

/** Hands the links of campaigns to the main tabs, which open them. */
export function CampaignLinks({ children }: { children: ReactNode }) {
  const { setUnhandledLinkingUrl } = useDeeplink();
  return (
    <AttributionProvider
      onLinkReported={markDeepLinkTrackedByAppsFlyer}
      onLink={setUnhandledLinkingUrl}
    >
      {children}
    </AttributionProvider>
  );
}
