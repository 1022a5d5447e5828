import { BLOCKED_DOMAINS, BLOCKED_SEARCH_TERMS, KITCHEN_USE } from './blockedTerms';

/** How the result pages of web searches are recognised. */
export const SEARCH_RESULT_MARKERS = [
  'google.com/search',
  'bing.com/search',
  'search.yahoo.com',
  'duckduckgo.com',
];

const DOMAIN_ENDINGS = ['.com', '.org', '.net', '.io', '.co', '.biz', '.info'];

export function containsBlockedTerm(text: string, terms: readonly string[]): boolean {
  const literal = terms.map((term) => term.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  const searched = text.replace(new RegExp(KITCHEN_USE, 'gi'), '');
  return new RegExp(`(^|\\W)(${literal.join('|')})(\\W|$)`, 'i').test(searched);
}

export function isDomainLike(text: string): boolean {
  const typed = text.toLowerCase();
  return DOMAIN_ENDINGS.some((ending) => typed.includes(ending));
}

/** Screens what is typed into the address field. */
export const containsBlockedSearchTerms = (text: string): boolean =>
  containsBlockedTerm(text, isDomainLike(text) ? BLOCKED_DOMAINS : BLOCKED_SEARCH_TERMS);

/** Whether a page may be shown, by its host and by what it was searched for. */
export function checkIfURLIsAllowed(address: string | null | undefined): boolean {
  const url = address?.trim().toLowerCase();
  if (!url) return false;
  if (!URL.canParse(url)) return true;
  const { host, searchParams } = new URL(url);
  if (containsBlockedTerm(host, BLOCKED_DOMAINS)) return false;
  if (!SEARCH_RESULT_MARKERS.some((marker) => url.includes(marker))) return true;
  const query = searchParams.get('q') || searchParams.get('p') || '';
  return !containsBlockedTerm(query, BLOCKED_SEARCH_TERMS);
}
