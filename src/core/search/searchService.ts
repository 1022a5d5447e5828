import { FirebaseServices, getSearchServiceUrl } from '#/core/backend/services';
import { httpApi } from '#/core/http/httpApi';

import type { FolderSearchHit, KitchenSearchHit } from './hits';

const SEARCH_TIMEOUT_MS = 60_000;
const HEALTH_TIMEOUT_MS = 3000;

export type SearchRequest = { q: string; limit: number; offset: number };
/** `nb_hits` counts the matches of all pages. */
export type SearchResponse<Hit> = { hits: Hit[]; nb_hits: number; latency_ms: number };
export type SearchRoute<Hit> = (
  request: SearchRequest,
  signal?: AbortSignal,
) => Promise<SearchResponse<Hit>>;

export class SearchServiceError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export const searchKitchen: SearchRoute<KitchenSearchHit> = (request, signal) =>
  callSearchRoute('/search/kitchen', request, signal);

export const searchFolders: SearchRoute<FolderSearchHit> = (request, signal) =>
  callSearchRoute('/search/folders', request, signal);

async function callSearchRoute<Hit>(
  path: string,
  request: SearchRequest,
  signal?: AbortSignal,
): Promise<SearchResponse<Hit>> {
  const base = getSearchServiceUrl();
  if (!base) throw new SearchServiceError(0, 'search service URL not configured');
  const token = await getIdToken();
  if (!token) throw new SearchServiceError(401, 'no Firebase ID token');

  const send = (bearer: string) =>
    httpApi.fetchWithTimeout(
      base + path,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${bearer}` },
        body: JSON.stringify(request),
      },
      SEARCH_TIMEOUT_MS,
      signal,
    );
  let response = await send(token);
  if (response.status === 401) {
    const fresh = await getIdToken(true);
    if (fresh && fresh !== token) response = await send(fresh);
  }
  if (response.ok) return response.json();
  const { message, error } = Object(await response.json().catch(() => null));
  throw new SearchServiceError(response.status, message || error || `HTTP ${response.status}`);
}

const getIdToken = async (forceRefresh = false) =>
  FirebaseServices.auth.currentUser?.getIdToken(forceRefresh).catch(() => undefined);

let warmUp: Promise<unknown> | undefined;

/** Wakes the service once, so that the first search doesn't have to. */
export function prewarmSearchAuth(): Promise<unknown> {
  const base = getSearchServiceUrl();
  warmUp ??= Promise.allSettled([
    getIdToken(),
    base && httpApi.fetchWithTimeout(`${base}/health`, {}, HEALTH_TIMEOUT_MS),
  ]);
  return warmUp;
}
