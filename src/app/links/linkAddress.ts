import { DEEPLINK_PREFIXES } from '#/core/appLinks';
import { getBuildProfile, getDeeplinkDomain } from '#/core/environment';
import { ownUrl } from '#/platform/device/links';

const GOOGLE_SIGN_IN = 'com.googleusercontent.apps.';

/** The app's own scheme, such as "tavorecipes://". */
export const getUrlScheme = (): string => ownUrl('');

/** What links into the app begin with. */
export const linkPrefixes = (): string[] => [
  ...new Set([getUrlScheme(), getDeeplinkDomain(), DEEPLINK_PREFIXES[getBuildProfile()].domain]),
];

export const isGoogleSignInIosRedirectUrl = (url: string): boolean =>
  url.startsWith(GOOGLE_SIGN_IN);

export const isColdStartMarketingLaunchUrl = (url: string | null | undefined): url is string =>
  !!url && !isGoogleSignInIosRedirectUrl(url);

const isDevelopmentClientUrl = (url: string) =>
  url.startsWith('exp+') || url.includes('expo-development-client');

/** The way of another app or of the share sheet to hand over content; no screen answers it. */
export const isShareHandOff = (url: string): boolean => url.includes('dataUrl=');

/** What follows the app's scheme or domain; nothing for the links of others. */
export function pathInApp(url: string): string | undefined {
  const prefix = linkPrefixes().find((each) => url.startsWith(each));
  return prefix === undefined ? undefined : url.slice(prefix.length).replace(/^\/+/, '');
}

/** The form in which a link waits for its turn; undefined when it isn't the app's to open. */
export function toHeldLink(url: string): string | undefined {
  if (isGoogleSignInIosRedirectUrl(url) || isDevelopmentClientUrl(url)) return undefined;
  const path = /^https?:\/\/[^/]+\/(.+)$/.exec(url)?.[1];
  return path ? getUrlScheme() + path : url;
}
