import { SHORT_TIMEOUT_MS, withTimeLimit } from '#/core/async/timeLimit';
import {
  FirebaseServices,
  getAPIBaseURL,
  getCloudFunctionsAPIBaseURL,
} from '#/core/backend/services';
import { readWhole } from '#/platform/services/fetchWithin';
import { type EventType, type HttpFailureEvent, sharedEventBus } from './sharedEventBus';

const DEFAULT_TIMEOUT_MS = 5000;

export { SHORT_TIMEOUT_MS };
export const LONG_TIMEOUT_MS = 45_000;
export const EXTENDED_TIMEOUT_MS = 280_000;

export const REQUEST_CANCELLED = 'Request was cancelled';
const REQUEST_TIMED_OUT = 'Request timed out';

/** What every call resolves to: the outcome, with the fields of the JSON answer beside it. */
export type HttpApiResult = {
  /** True only for a 2xx answer in JSON. */
  ok: boolean;
  /** The answer's status; missing when none arrived. */
  code?: number;
  error?: string;
  [field: string]: unknown;
};

export type HttpApiRequest = {
  /** A path of the back end, or a whole address. */
  url: string;
  method: string;
  headers?: Record<string, string>;
  body?: string;
};

type Fields = Record<string, unknown>;
type QueryValue = string | number | boolean | null | undefined;

/** The client of the app's own back end. */
export class HttpAPI {
  get baseURL(): string {
    return getAPIBaseURL();
  }

  /** Query values that are null or missing are left out. */
  get(
    path: string,
    query: Record<string, QueryValue> = {},
    headers: Record<string, string> = {},
    timeoutMs = DEFAULT_TIMEOUT_MS,
  ): Promise<HttpApiResult> {
    const given = Object.entries(query).filter(
      ([, value]) => value !== null && value !== undefined,
    );
    const text = new URLSearchParams(
      given.map(([name, value]) => [name, String(value)]),
    ).toString();
    return this.sendRequest(
      { url: text ? `${path}?${text}` : path, method: 'GET', headers },
      timeoutMs,
    );
  }

  post(
    path: string,
    body: unknown,
    headers: Record<string, string> = {},
    timeoutMs = DEFAULT_TIMEOUT_MS,
    signal?: AbortSignal,
  ): Promise<HttpApiResult> {
    const request = { url: path, method: 'POST', headers, body: JSON.stringify(body) };
    return this.sendRequest(request, timeoutMs, signal);
  }

  delete(
    path: string,
    headers: Record<string, string> = {},
    timeoutMs = DEFAULT_TIMEOUT_MS,
  ): Promise<HttpApiResult> {
    return this.sendRequest({ url: path, method: 'DELETE', headers }, timeoutMs);
  }

  /** Rejects only when there is no base URL or no token; every other failure is a result. */
  async sendRequest(
    request: HttpApiRequest,
    timeoutMs = DEFAULT_TIMEOUT_MS,
    signal?: AbortSignal,
    resends = 1,
  ): Promise<HttpApiResult> {
    const url = this.addressOf(request.url);
    const token = isOwnAddress(url) && (await FirebaseServices.auth.currentUser?.getIdToken());
    const { method, body } = request;
    const headers = {
      'Content-Type': 'application/json',
      ...request.headers,
      ...(token && { Authorization: `Bearer ${token}` }),
    };

    const report = (type: EventType, details: Partial<HttpFailureEvent>) =>
      sharedEventBus.publish(type, {
        ...details,
        url: request.url,
        timestamp: new Date().toISOString(),
      });
    try {
      const response = await this.fetchWithTimeout(
        url,
        { method, headers, body },
        timeoutMs,
        signal,
      );
      const { status } = response;
      if (response.ok) return await readSuccess(response);

      const fields = await readFailure(response);
      if (status !== 401) {
        if (status >= 500) report('API_ERROR', { status });
        return failure(status, fields, `HTTP error! Status: ${status}`);
      }
      if (signal?.aborted) return { ok: false, code: status, error: REQUEST_CANCELLED };
      if (resends > 0) {
        await refreshToken();
        return await this.sendRequest(request, timeoutMs, signal, resends - 1);
      }
      report('UNAUTHORIZED_RESPONSE', { status });
      return failure(status, fields, 'Unauthorized');
    } catch (thrown) {
      const error = (thrown instanceof Error && thrown.message) || 'Unknown error occurred';
      report('NETWORK_ERROR', { error });
      return { ok: false, error };
    }
  }

  /** The whole answer. The time-out covers the wait for its head; the body has a limit of its own. */
  async fetchWithTimeout(
    url: string,
    request: RequestInit,
    timeoutMs = DEFAULT_TIMEOUT_MS,
    signal?: AbortSignal,
  ): Promise<Response> {
    if (signal?.aborted) throw new Error(REQUEST_CANCELLED);
    const transport = new AbortController();
    const abort = () => transport.abort();
    const timer = setTimeout(abort, timeoutMs);
    signal?.addEventListener('abort', abort);
    let answer: Response;
    try {
      answer = await fetch(url, { ...request, signal: transport.signal });
    } catch (error) {
      if (!transport.signal.aborted) throw error;
      throw new Error(signal?.aborted ? REQUEST_CANCELLED : REQUEST_TIMED_OUT);
    } finally {
      clearTimeout(timer);
      signal?.removeEventListener('abort', abort);
    }
    // A connection can also be lost between the head of an answer and its body.
    return withTimeLimit(readWhole(answer), LONG_TIMEOUT_MS);
  }

  private addressOf(url: string): string {
    if (/^https?:\/\//i.test(url)) return url;
    const { baseURL } = this;
    if (!baseURL) {
      throw new Error('API base URL not initialized. Make sure Firebase is initialized.');
    }
    return `${baseURL.replace(/\/$/, '')}/${url.replace(/^\//, '')}`;
  }
}

/** The user's token is for the app's own back end only. */
function isOwnAddress(url: string): boolean {
  return [getAPIBaseURL(), getCloudFunctionsAPIBaseURL()].some(
    (base) => base && url.startsWith(`${base.replace(/\/$/, '')}/`),
  );
}

async function refreshToken(): Promise<void> {
  try {
    await FirebaseServices.auth.currentUser?.getIdToken(true);
  } catch {
    // The request goes out again all the same and is refused for good.
  }
}

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

async function readSuccess(response: Response): Promise<HttpApiResult> {
  const code = response.status;
  const type = response.headers.get('content-type')?.toLowerCase() ?? '';
  if (type.includes('application/json')) {
    const body: unknown = await response.json();
    return { ok: true, code, ...(isRecord(body) && body) };
  }
  const start = (await response.text()).slice(0, 80).trim();
  const error = start.startsWith('<!DOCTYPE')
    ? 'API route returned the web app shell instead of JSON. The backend endpoint is unavailable or misrouted.'
    : 'API route did not return JSON.';
  return { ok: false, code, error };
}

async function readFailure(response: Response): Promise<Fields> {
  const text = await response.text();
  try {
    const body: unknown = JSON.parse(text);
    return isRecord(body) ? body : {};
  } catch {
    return {};
  }
}

function failure(code: number, fields: Fields, otherwise: string): HttpApiResult {
  const texts = [fields.message, fields.error, otherwise];
  const error = texts.find((text): text is string => typeof text === 'string' && text !== '');
  return { ok: false, code, error, ...fields };
}

export const httpApi = new HttpAPI();
