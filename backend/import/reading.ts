import { isUtf8 } from 'node:buffer';
import type { RecipeDraft } from '../recipes/draft';
import type { Fetched } from './fetchPublic';
import { readRecipePage } from './page';
import { readRecipeText } from './recipeText';
import { elementsOf, parseHtml } from './web/html';
import { meta } from './web/pageFacts';
import { readPost } from './web/post';

/** What is read in a thread of its own: a page may hold megabytes of anything. */
export type Source = { text: string } | { page: Fetched; isPost: boolean };
export type Found = {
  draft?: RecipeDraft;
  /** Why there is none. */
  code?: string;
  /** The page that a pin was made of. */
  leadsTo?: string;
};

export function read(source: Source): Found {
  if ('text' in source) return { draft: readRecipeText(source.text) };
  const { page, isPost } = source;
  const html = decode(page);
  if (!isPost) return { draft: readRecipePage(html, page.url) };
  const [code] = PROBLEMS.find(([, sign]) => sign.test(html)) ?? [];
  return {
    draft: readPost(html, page.url) ?? readRecipePage(html, page.url),
    code,
    leadsTo: html.includes('"pinterestapp:source"') ? pinnedPage(html, page.url) : undefined,
  };
}

/** Platforms tell these with the status of a page that is there. */
const PROBLEMS = [
  [
    'PRIVATE_CONTENT',
    /\bthis (?:account|post|video|content|profile) is private\b|(?:<title[^>]{0,50}>|"og:title" content=")\s*(?:log ?in(?:to)?|sign in)\b/i,
  ],
  [
    'CONTENT_UNAVAILABLE',
    /EmbedBrokenMedia|PolarisErrorRoute|"playabilityStatus":\{"status":"ERROR"/,
  ],
] as const;

function pinnedPage(html: string, url: string): string | undefined {
  const address = meta(elementsOf(parseHtml(html)), 'pinterestapp:source');
  return address && URL.canParse(address, url) ? new URL(address, url).href : undefined;
}

function decode({ bytes, contentType }: Fetched): string {
  // Pages that have moved to UTF-8 often still name the encoding that they had before.
  if (isUtf8(bytes)) return Buffer.from(bytes).toString('utf8');
  const named = /charset=["']?([\w-]+)/i;
  const start = Buffer.from(bytes.subarray(0, 8192)).toString('latin1');
  const charset = named.exec(contentType) ?? named.exec(start);
  try {
    return new TextDecoder(charset?.[1] ?? 'utf-8').decode(bytes);
  } catch {
    return Buffer.from(bytes).toString('utf8');
  }
}
