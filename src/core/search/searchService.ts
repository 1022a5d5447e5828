import { onAuthStateChanged, type User } from 'firebase/auth';

import { FirebaseServices, getSearchServiceUrl } from '#/core/backend/services';
import { httpApi } from '#/core/http/httpApi';

import type {
  CreatorSearchHit,
  FolderSearchHit,
  KitchenSearchHit,
  RecipeSearchHit,
  UserSearchHit,
} from './hits';

const SEARCH_TIMEOUT_MS = 60_000;
const HEALTH_TIMEOUT_MS = 3000;
const SIGN_IN_WAIT_MS = 1500;
export const DEFAULT_SEARCH_LIMIT = 20;

export type SearchFilters = {
  /** Kitchen: whose, when not one's own. */
  user_id?: string;
  /** Folders: those that this person belongs to, when not oneself. */
  collaborator_uid?: string;
  /** Recipes: those of this creator. */
  creator_id?: string;
  /** Recipes: only these. An empty list finds nothing. */
  recipe_ids?: readonly string[];
  /** Creators. */
  status?: 'active';
};
export type SearchRequest = { q: string; limit: number; offset: number; filters?: SearchFilters };
/** `nb_hits` counts the matches of all pages. */
export type SearchResponse<Hit> = { hits: Hit[]; nb_hits: number; latency_ms: number };
export type SearchRoute<Hit> = (
  request: Partial<SearchRequest>,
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

const routeAt =
  <Hit>(path: string): SearchRoute<Hit> =>
  (request, signal) =>
    callSearchRoute(path, normalizeRequest(request), signal);

export const searchKitchen = routeAt<KitchenSearchHit>('/search/kitchen');
export const searchFolders = routeAt<FolderSearchHit>('/search/folders');
export const searchRecipes = routeAt<RecipeSearchHit>('/search/recipes');
export const searchCreators = routeAt<CreatorSearchHit>('/search/creators');
/** For administrators. */
export const searchUsers = routeAt<UserSearchHit>('/search/users');

function normalizeRequest(request: Partial<SearchRequest>): SearchRequest {
  const { q = '', limit = DEFAULT_SEARCH_LIMIT, offset = 0, filters } = request;
  return { q: q.trim(), limit, offset, filters };
}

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

async function getIdToken(forceRefresh = false) {
  const user = FirebaseServices.auth.currentUser ?? (await waitForAuthUser());
  return user?.getIdToken(forceRefresh).catch(() => undefined);
}

/** A search can begin while the stored session is still being restored. */
function waitForAuthUser(): Promise<User | null> {
  const { auth } = FirebaseServices;
  return new Promise((resolve) => {
    const timer = setTimeout(end, SIGN_IN_WAIT_MS);
    const stopListening = onAuthStateChanged(auth, (user) => user && end(), end);
    function end() {
      clearTimeout(timer);
      stopListening();
      resolve(auth.currentUser);
    }
  });
}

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
