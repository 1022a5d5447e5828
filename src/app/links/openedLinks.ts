import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { withoutSecrets } from '#/core/appLinks';

import { normalizeDeeplinkPrefix } from './invites';
import { pathInApp } from './linkAddress';

const SAME_OPENING_MS = 3000;

/** When a link was last reported, by the attribution service or from here. */
const reportedAt = new Map<string, number>();

/** The service names whole addresses, the app opens paths. */
const pathOf = (link: string) => normalizeDeeplinkPrefix(pathInApp(link) ?? link);

export function markDeepLinkTrackedByAppsFlyer(link: string): void {
  reportedAt.set(pathOf(link), Date.now());
}

export function wasDeepLinkRecentlyTrackedByAppsFlyer(link: string): boolean {
  const at = reportedAt.get(pathOf(link));
  if (at !== undefined && Date.now() - at < SAME_OPENING_MS) return true;
  reportedAt.delete(pathOf(link));
  return false;
}

/** Reports each opening once, whichever ways the link takes into the app. */
export function trackOpenedLink(link: string, findScreens: (path: string) => unknown): void {
  if (wasDeepLinkRecentlyTrackedByAppsFlyer(link)) return;
  const path = withoutSecrets(pathInApp(link) ?? link);
  trackEvent(AnalyticsEventName.DEEP_LINK_OPENED, {
    source: 'deeplink',
    deep_link_value: path,
    routing_data: findScreens(path),
  });
  markDeepLinkTrackedByAppsFlyer(link);
}
