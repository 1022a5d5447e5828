/*
 * Tells the source of an import from its medium, its error code or its URL. The three lookups
 * don't depend on each other, and the caller decides which goes first. Those for codes and URLs
 * give null when they can't tell, so that they can be chained, while the medium falls back to
 * 'unknown' and 'post'.
 */
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

/**
 * Gives both the type and the check at run time, so the two can't drift apart.
 */
const PLATFORMS = [
  'instagram',
  'tiktok',
  'youtube',
  'facebook',
  'pinterest',
  'web',
  'scan',
  'notes',
  'unknown',
] as const;

/** Where an import came from, as far as its texts tell sources apart. */
export type ImportOutcomePlatform = (typeof PLATFORMS)[number];

/** Which words fit: a page, a photo, a text or a post. */
export type OutcomeMediumLabel = 'blog' | 'image' | 'note' | 'post';

type Medium = {
  platform: ImportOutcomePlatform;
  label: OutcomeMediumLabel;
  guide: UserPreferenceSaveRecipesFrom;
};

/**
 * Undefined is allowed as a key so that a missing medium can be looked up without a test.
 * Pinterest has no entry, so it would get the fallbacks.
 */
const MEDIA = new Map<string | undefined, Medium>([
  ['instagram', { platform: 'instagram', label: 'post', guide: 'Instagram' }],
  ['tiktok', { platform: 'tiktok', label: 'post', guide: 'Tiktok' }],
  ['youtube', { platform: 'youtube', label: 'post', guide: 'Google' }],
  ['facebook', { platform: 'facebook', label: 'post', guide: 'Google' }],
  ['web', { platform: 'web', label: 'blog', guide: 'Google' }],
  ['scan', { platform: 'scan', label: 'image', guide: 'Other' }],
  ['notes', { platform: 'notes', label: 'note', guide: 'Other' }],
]);

export const recipeMediumToImportOutcomePlatform = (medium: string | undefined) =>
  MEDIA.get(medium)?.platform ?? 'unknown';

export const recipeMediumToOutcomeMediumLabel = (medium: string | undefined) =>
  MEDIA.get(medium)?.label ?? 'post';

/** The import guide that helps with this kind of source. */
export const mediumToEducationLink = (medium: string | undefined) =>
  MEDIA.get(medium)?.guide ?? null;

export const isImportOutcomePlatform = (text: string | null): text is ImportOutcomePlatform =>
  (PLATFORMS as readonly unknown[]).includes(text);

/**
 * The underscore belongs to the match: 'web_auth_wall' gives web, but 'website_down' gives null.
 */
const CODE_PREFIXES = ['facebook', 'instagram', 'tiktok', 'pinterest', 'youtube', 'web'] as const;

export function deriveImportOutcomePlatformFromErrorCode(
  code: string | null,
): ImportOutcomePlatform | null {
  const known = code?.trim().toLowerCase() ?? '';
  // Begins with none of the prefixes, so it has to be matched whole.
  if (known === 'blog_fetch_failed') return 'web';
  return CODE_PREFIXES.find((prefix) => known.startsWith(`${prefix}_`)) ?? null;
}

/**
 * Not anchored, so that subdomains match, as in vm.tiktok.com. Pinterest leaves its ending open
 * for the domains of other countries.
 */
const DOMAINS = [
  ['instagram', /instagram\.com/],
  ['facebook', /facebook\.com|fb\.watch/],
  ['tiktok', /tiktok\.com/],
  ['pinterest', /pinterest\.|pin\.it/],
  ['youtube', /youtube\.com|youtu\.be/],
] as const;

/**
 * Null means that there was no URL or a blank one; an address that fits no domain is 'web'.
 */
export function deriveImportOutcomePlatformFromUrl(
  url: string | null | undefined,
): ImportOutcomePlatform | null {
  const address = url?.trim().toLowerCase();
  if (!address) return null;
  const host = hostOf(address);
  return DOMAINS.find(([, domain]) => domain.test(host))?.[0] ?? 'web';
}

/** A link without a scheme is no address to the parser, so all of it counts. */
const hostOf = (address: string) =>
  address.includes('://') && URL.canParse(address) ? new URL(address).hostname : address;
