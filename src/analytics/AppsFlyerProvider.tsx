import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  getAllowedDeepLinkDomains,
  getAllowedDeepLinkSchemes,
  withoutSecrets,
} from '#/core/appLinks';
import { createLogger } from '#/platform/logger';
import {
  attribution,
  type InstallConversion,
  type ResolvedLink,
} from '#/platform/services/attribution';
import { AnalyticsEventName } from './events';
import { trackEvent } from './track';

const LONGEST_LINK = 2048;

const logger = createLogger({ module: 'AppsFlyerProvider' });

let installAttributed = false;

type Props = {
  children: ReactNode;
  /** Called before the link is opened, so that it isn't reported a second time. */
  onLinkReported: (link: string) => void;
  onLink: (link: string) => void;
};

/** Reports where a new install came from, and opens the links that campaigns lead to. */
export function AppsFlyerProvider({ children, onLinkReported, onLink }: Props) {
  const openLink = useEffectEvent(({ deepLinkStatus, data = {} }: ResolvedLink) => {
    const link = data.deep_link_value;
    if (deepLinkStatus !== 'FOUND' || !isAllowedLink(link)) return;
    logger.info('Processing AppsFlyer deep link', { link: withoutSecrets(link) });
    onLinkReported(link);
    trackEvent(AnalyticsEventName.DEEP_LINK_OPENED, {
      source: 'appsflyer',
      deep_link_value: withoutSecrets(link),
      campaign: data.campaign ?? null,
      media_source: data.media_source ?? null,
    });
    onLink(link);
  });

  useEffect(() => attribution.start(reportInstall, (link) => openLink(link)), []);

  return children;
}

function reportInstall({ status, data }: InstallConversion) {
  if (status !== 'success' || data.is_first_launch !== 'true' || installAttributed) return;
  installAttributed = true;
  const { media_source, campaign } = data;
  logger.info('First launch attributed', { media_source, campaign });
  trackEvent(AnalyticsEventName.APP_INSTALL_ATTRIBUTED, {
    is_first_launch: true,
    media_source: media_source || 'organic',
    campaign: campaign ?? null,
    attribution_type: media_source ? 'paid' : 'organic',
  });
}

function isAllowedLink(link: unknown): link is string {
  if (typeof link !== 'string' || !link || link.length > LONGEST_LINK) return false;
  let url: URL;
  try {
    url = new URL(link);
  } catch (error) {
    logger.warn('Deep link validation failed: URL parsing error', { error });
    return false;
  }
  const { protocol, hostname } = url;
  if (!getAllowedDeepLinkSchemes().includes(protocol)) {
    logger.warn('Deep link validation failed: invalid scheme', { scheme: protocol });
    return false;
  }
  if (!protocol.startsWith('http') || isAllowedHost(hostname.toLowerCase())) return true;
  logger.warn('Deep link validation failed: invalid domain', { host: hostname });
  return false;
}

function isAllowedHost(host: string) {
  return getAllowedDeepLinkDomains().some(
    (domain) => host === domain || host.endsWith(`.${domain}`),
  );
}
