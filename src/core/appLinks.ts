import { settings } from '#/platform/settings';
import buildProfiles from './profiles.json';

// No screen calls isDmcaInfringingUrlHostname, isDmcaInfringingUrlHostLikePath and
// getDmcaInfringingUrlExample yet.

export type BuildProfile = 'development' | 'staging' | 'production';

export const FOLDERS_COLLECTION = 'folders';

/** Size of a page where a list doesn't ask for another. */
export const DEFAULT_PAGINATION_LIMIT = 20;

export const APP_STORE_LINK = 'https://apps.apple.com/app/id0000000000';
export const PLAY_STORE_LINK = 'https://play.google.com/store/apps/details?id=app.tavo.recipes';

export const SUPPORT_ADDRESS = 'support@tavo.example';

/** Host of the short links that the attribution service makes. */
export const APPSFLYER_ONELINK_DOMAIN = 'go.tavo.example';

const deeplinkPrefix = (profile: BuildProfile) => {
  const { scheme, host, packageName } = buildProfiles[profile];
  return { scheme: `${scheme}://`, domain: `https://${host}`, packageName };
};

export const DEEPLINK_PREFIXES = {
  development: deeplinkPrefix('development'),
  staging: deeplinkPrefix('staging'),
  production: deeplinkPrefix('production'),
};

/** The web site, and the host of the creators' public pages. */
const webDomains: Record<BuildProfile, { main: string; bio: string }> = {
  development: {
    main: 'tavo-recipes-development.firebaseapp.com',
    bio: 'tavo-creators-development.firebaseapp.com',
  },
  staging: {
    main: 'tavo-recipes-staging.firebaseapp.com',
    bio: 'tavo-creators-staging.firebaseapp.com',
  },
  production: { main: 'tavo.example', bio: 'cooks.example' },
};
const SECOND_DOMAIN = 'tavorecipes.example';

const profiles: BuildProfile[] = ['development', 'staging', 'production'];

export const getDeeplinkScheme = (profile: BuildProfile) => DEEPLINK_PREFIXES[profile].scheme;

/** What the local back end holds is on no web site: there the console answers the app's links. */
export const getDeeplinkDomain = (profile: BuildProfile) =>
  settings.useEmulators ? settings.consoleUrl : DEEPLINK_PREFIXES[profile].domain;

export const getWebDomain = (profile: BuildProfile) => webDomains[profile];

const deepLinkHost = (profile: BuildProfile) => buildProfiles[profile].host;

export type InviteType = 'sharelist' | 'sharefolder' | 'friendinvite';

const inviteIdNames: Record<InviteType, string> = {
  sharelist: 'listId',
  sharefolder: 'folderId',
  friendinvite: 'inviterUid',
};

export function buildUnifiedInviteDeepLink(
  profile: BuildProfile,
  type: InviteType,
  token: string,
  id: string,
): string {
  if (!Object.hasOwn(inviteIdNames, type)) throw new Error(`Unknown invite type: ${type}`);
  const query = `${inviteIdNames[type]}=${encodeURIComponent(id)}`;
  return `${getDeeplinkDomain(profile)}/${type}?${query}&token=${encodeURIComponent(token)}`;
}

/** Whether the app has made this link for others: an invitation, or something to look at in it. */
export const isOwnLink = (profile: BuildProfile, link: string): boolean =>
  link.startsWith(`${getDeeplinkDomain(profile)}/`) &&
  /^\/(s|grocery-list|sharelist|sharefolder|friendinvite)(\/|$)/.test(new URL(link).pathname);

/**
 * The link for reports: its token would let whoever reads them accept the invitation, and an
 * address names a person. Links of campaigns hold a second link, in whose query signs are escaped.
 */
export const withoutSecrets = (link: string): string =>
  link.replace(/((?:token|email)(?:=|%3D))(?:(?!%26)[^&#])+/gi, '$1');

export const getAllowedDeepLinkSchemes = (): string[] => [
  'https:',
  'http:',
  ...profiles.map((profile) => getDeeplinkScheme(profile).replace('://', ':')),
];

export const getAllowedDeepLinkDomains = (): string[] => [
  ...profiles
    .map(deepLinkHost)
    .flatMap((host) => (host.startsWith('www.') ? [host] : [host, `www.${host}`])),
  APPSFLYER_ONELINK_DOMAIN,
];

/** Sites of Firebase Hosting answer under an older and a newer domain. */
export const firebaseHostingWebAppHost = (host: string): string | undefined =>
  host.endsWith('.firebaseapp.com') ? host.replace(/firebaseapp\.com$/, 'web.app') : undefined;

/** The product's own web hosts. */
export const DMCA_INFRINGING_URL_HOSTS: readonly string[] = [
  ...new Set([
    webDomains.production.main,
    SECOND_DOMAIN,
    ...profiles
      .flatMap((profile) => [webDomains[profile].main, webDomains[profile].bio])
      .flatMap((host) => [host, firebaseHostingWebAppHost(host) ?? host]),
    ...profiles.map(deepLinkHost),
  ]),
];

export function isDmcaInfringingUrlHostname(hostname: string): boolean {
  const name = hostname.toLowerCase();
  return DMCA_INFRINGING_URL_HOSTS.some((host) => name === host || name.endsWith(`.${host}`));
}

export function isDmcaInfringingUrlHostLikePath(path: string): boolean {
  const text = path.trim().toLowerCase();
  return DMCA_INFRINGING_URL_HOSTS.flatMap((host) => [host, `www.${host}`]).some(
    (host) => text === host || text.startsWith(`${host}/`),
  );
}

export const getDmcaInfringingUrlExample = (profile: BuildProfile) =>
  `${deepLinkHost(profile)}/recipes/...`;
