import { settings } from '#/platform/settings';

const SEARCH_ENGINE = `https://${settings.searchEngineHost}`;

/** No search engine shows itself inside a page, so beside the local back end its samples stand in. */
export const defaultStartPage = (): string =>
  settings.useEmulators ? `${settings.consoleUrl}/samples/` : SEARCH_ENGINE;

/** What is typed becomes an address, or a search where it can't be one. */
export function normalizeURL(typed: string): string {
  const text = typed.trim();
  const search = `${SEARCH_ENGINE}/search?q=${encodeURIComponent(text)}&safe=active`;
  if (!text.includes('.') || text.includes(' ')) return search;
  const address = /^https?:\/\//i.test(text) ? text : `https://${text}`;
  return URL.canParse(address) ? new URL(address).href : search;
}

/** Another spelling of an address is still the same page, and so is another place on it. */
export const isSamePage = (one: string | null, other: string | null): boolean =>
  Boolean(one && other) && pageKey(one ?? '') === pageKey(other ?? '');

function pageKey(address: string): string {
  if (!URL.canParse(address)) return address.toLowerCase();
  const { host, pathname, search } = new URL(address);
  const path = pathname.replace(/\/$/, '') || '/';
  return host.replace(/^www\./i, '').toLowerCase() + path.toLowerCase() + search;
}
