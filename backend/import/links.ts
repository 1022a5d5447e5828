import { isInstagramStoryUrl } from '#/core/recipes/importOutcomes';
import type { RecipeMedium } from '#/core/recipes/records';
import type { BackendSettings } from '../types';
import { ImportFailure } from './failure';
import { type FetchError, type Fetched, isSample } from './fetchPublic';

export type Platform = 'instagram' | 'tiktok' | 'facebook' | 'youtube' | 'pinterest' | 'web';

const HOSTS: [platform: Platform, hosts: RegExp][] = [
  ['instagram', /(?:^|\.)instagram\.com$/],
  ['tiktok', /(?:^|\.)tiktok\.com$/],
  ['facebook', /(?:^|\.)(?:facebook\.com|fb\.watch)$/],
  ['youtube', /(?:^|\.)(?:youtube\.com|youtu\.be)$/],
  ['pinterest', /(?:^|\.)(?:pinterest\.[a-z.]+|pin\.it)$/],
];

/** Where a link leads: apps send people away over a page of their own, `l.instagram.com/?u=https…`. */
export function targetOf(link: string): string {
  if (!URL.canParse(link)) return link;
  const { hostname, searchParams } = new URL(link);
  const isExit = /^lm?\.(?:instagram|facebook|threads)\.com$/.test(hostname);
  return (isExit && searchParams.get('u')) || link;
}

/** Whose page it is. The sample posts carry their platform in the path instead of the host. */
export function platformOf(link: string, settings: Pick<BackendSettings, 'ports'>): Platform {
  const target = targetOf(link);
  if (!URL.canParse(target)) return 'web';
  const url = new URL(target);
  const sample = isSample(url, settings) ? url.pathname.split('/')[2] : undefined;
  const found = HOSTS.find(([name, hosts]) => name === sample || hosts.test(url.hostname));
  return found?.[0] ?? 'web';
}

/** Stored with the recipe; a pin is a page like any other. */
export const mediumOf = (platform: Platform): RecipeMedium =>
  platform === 'pinterest' ? 'web' : platform;

/** Refuses links that can't lead to a recipe, before anything is fetched. */
export function checkLink(link: string, platform: Platform): void {
  if (!URL.canParse(link)) throw new ImportFailure('LINK_IMPORT_FAILED', 'link');
  const { hostname, pathname } = new URL(link);
  if (isInstagramStoryUrl(link)) throw new ImportFailure('INSTAGRAM_STORY_UNSUPPORTED', 'link');
  if (platform === 'instagram' && hostname.endsWith('instagram.com')) {
    const [, kind, code] =
      /^\/(?:[\w.]+\/)?(p|reels?|tv|share)(?:\/([\w-]+))?/.exec(pathname) ?? [];
    if (!kind) throw new ImportFailure('INSTAGRAM_NON_POST_URL', 'link');
    if (!code) throw new ImportFailure('INSTAGRAM_SHORTCODE_PARSE_FAILED', 'link');
  }
  if (platform === 'tiktok' && /^(?:www\.|m\.)?tiktok\.com$/.test(hostname)) {
    const isPost = /\/(?:video|photo|v)\/\d+|^\/t\/\w+/.test(pathname);
    if (!isPost) throw new ImportFailure('TIKTOK_POST_ID_PARSE_FAILED', 'link');
  }
}

/**
 * Where platforms tell everybody what a post says, the best place first; `$1` is the post's code. A link that was
 * shared may lead to an invitation, a picture viewer or a question to log in instead.
 */
const PLACES: Partial<Record<Platform, { post: RegExp; addresses: string[] }>> = {
  instagram: {
    post: /^(?:www\.)?instagram\.com\/(?!share\/)(?:[\w.]+\/)?(?:p|reels?|tv)\/([\w-]+)/,
    // As other sites may show it; those who don't want that have it only on its own page.
    addresses: [
      'https://www.instagram.com/p/$1/embed/captioned/',
      'https://www.instagram.com/p/$1/',
    ],
  },
  tiktok: {
    post: /^(?:www\.|m\.)?tiktok\.com\/(?:@[\w.-]*\/)?(?:video|photo|v)\/(\d+)/,
    // The second answers more often, but has lost the caption's line breaks.
    addresses: [
      'https://www.tiktok.com/@_/video/$1',
      'https://www.tiktok.com/oembed?url=https://www.tiktok.com/@/video/$1',
    ],
  },
  youtube: {
    post: /^(?:(?:[\w-]+\.)?youtube\.com\/(?:(?:shorts|live|embed)\/|watch\?(?:.*&)?v=)|youtu\.be\/)([\w-]+)/,
    addresses: ['https://www.youtube.com/watch?v=$1'],
  },
  pinterest: {
    post: /^(?:[\w-]+\.)?pinterest\.[a-z.]+\/pin\/(?:[^/]+--)?(\d+)/,
    addresses: ['https://www.pinterest.com/pin/$1/'],
  },
};

/** For each place to look for a post, what leads there from the post's own address. */
export function placesFor(platform: Platform): ((url: URL) => string | undefined)[] {
  const known = PLACES[platform];
  if (!known) return [() => undefined];
  return known.addresses.map((address) => ({ hostname, pathname, search }) => {
    const [, code] = known.post.exec(hostname + pathname + search) ?? [];
    return code && address.replace('$1', code);
  });
}

const fetchFailed = (platform: Platform) =>
  platform === 'web' ? 'BLOG_FETCH_FAILED' : 'PROVIDER_FETCH_FAILED';

/** What an answer says about the page when it isn't the page. */
export function checkAnswer(
  { status, url, contentType, bytes }: Fetched,
  platform: Platform,
): void {
  const fail = (code: string) => new ImportFailure(code, 'fetch', `${url} answered ${status}.`);
  const { hostname, pathname } = new URL(url);
  const isLogin =
    /\/(?:accounts\/)?(?:log-?in|sign-?in)\b/i.test(pathname) || hostname.startsWith('consent.');
  if ([401, 402, 403].includes(status) || isLogin) {
    throw fail(`${platform.toUpperCase()}_AUTH_WALL`);
  }
  if (status === 404 || status === 410) throw fail('CONTENT_UNAVAILABLE');
  if (status === 408) throw fail('IMPORT_TIMEOUT');
  if (status === 429) throw fail('RATE_LIMITED');
  if (status === 503) throw fail('UPSTREAM_UNAVAILABLE');
  if (status === 502 || status === 504) throw fail('UPSTREAM_BAD_GATEWAY');
  if (status >= 300) throw fail(fetchFailed(platform));
  if (bytes.length === 0) throw fail('NO_PROVIDER_DATA');
  const readable = platform === 'tiktok' ? /html|json/i : /html|xml|text\/plain/i;
  if (contentType && !readable.test(contentType)) throw fail('LINK_IMPORT_FAILED');
}

export function failureOf(error: FetchError, platform: Platform): ImportFailure {
  const codes = {
    timeout: 'IMPORT_TIMEOUT',
    unreachable: fetchFailed(platform),
    refused: 'LINK_IMPORT_FAILED',
    tooLarge: 'LINK_IMPORT_FAILED',
    tooManyRedirects: 'LINK_IMPORT_FAILED',
  };
  return new ImportFailure(codes[error.problem], 'fetch', error.message);
}
