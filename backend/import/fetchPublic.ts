import { lookup } from 'node:dns/promises';
import { type IncomingHttpHeaders, type IncomingMessage, request as requestHttp } from 'node:http';
import { request as requestHttps } from 'node:https';
import type { LookupFunction } from 'node:net';
import { Readable } from 'node:stream';
import { createBrotliDecompress, createGunzip, createInflate } from 'node:zlib';
import type { BackendSettings } from '../types';
import { isOwnAddress, isPublicAddress } from './addresses';

export type FetchLimits = {
  /** For everything together: names, redirects and the body. */
  timeMs: number;
  bytes: number;
  redirects: number;
};

const LIMITS: FetchLimits = { timeMs: 20_000, bytes: 8_000_000, redirects: 5 };

export type FetchProblem = 'refused' | 'unreachable' | 'timeout' | 'tooLarge' | 'tooManyRedirects';

export class FetchError extends Error {
  constructor(
    readonly problem: FetchProblem,
    message: string,
  ) {
    super(message);
  }
}

export type Fetched = {
  status: number;
  url: string;
  contentType: string;
  headers: IncomingHttpHeaders;
  bytes: Buffer;
};

type Address = { address: string; family: number };
type Options = {
  settings: Pick<BackendSettings, 'ports' | 'importAllow'>;
  accept?: string;
  limits?: Partial<FetchLimits>;
  signal?: AbortSignal;
  /** Another address for the first on the way that has one. Where that leads is followed as usual. */
  instead?: (url: URL) => string | undefined;
  resolve?: (host: string) => Promise<Address[]>;
};

/**
 * Gets what anybody could open in a browser, and nothing from inside this machine or its network.
 * Each name is looked up once, and the connection goes to the very address that was checked: asked
 * again, the name could answer with another one.
 */
export async function fetchPublic(address: string, options: Options): Promise<Fetched> {
  const limits = { ...LIMITS, ...options.limits };
  const time = AbortSignal.timeout(limits.timeMs);
  const signal = options.signal ? AbortSignal.any([time, options.signal]) : time;
  let url = readUrl(address);
  let { instead } = options;
  try {
    for (let hops = 0; hops <= limits.redirects; hops++) {
      const other = instead?.(url);
      if (other) [url, instead] = [readUrl(other), undefined];
      const response = await open(url, options, signal);
      const { statusCode: status = 0, headers } = response;
      if (status < 300 || status >= 400 || headers.location === undefined) {
        const bytes = await readBody(response, limits.bytes, signal);
        return {
          status,
          url: url.href,
          contentType: headers['content-type'] ?? '',
          headers,
          bytes,
        };
      }
      response.destroy();
      url = readUrl(headers.location, url);
    }
  } catch (error) {
    if (time.aborted) throw new FetchError('timeout', 'The page took too long.');
    if (options.signal?.aborted || error instanceof FetchError) throw error;
    throw new FetchError('unreachable', error instanceof Error ? error.message : String(error));
  }
  throw new FetchError('tooManyRedirects', 'The page leads in circles.');
}

function readUrl(address: string, base?: URL): URL {
  const url = URL.canParse(address, base) ? new URL(address, base) : undefined;
  if (url?.protocol !== 'http:' && url?.protocol !== 'https:') {
    throw new FetchError('refused', 'Only http and https addresses can be opened.');
  }
  return url;
}

async function open(url: URL, options: Options, signal: AbortSignal): Promise<IncomingMessage> {
  const { resolve = (host) => lookup(host, { all: true }) } = options;
  const host = url.hostname.replace(/^\[|\]$/g, '');
  const addresses = await Promise.race([resolve(host), aborted(signal)]);
  const allowed = addresses.filter((entry) => mayOpen(url, entry.address, options.settings));
  const [first] = allowed;
  if (!first) throw new FetchError('refused', `${url.host} is not a public address.`);

  const lookupChecked: LookupFunction = (_host, { all }, callback) =>
    all ? callback(null, allowed) : callback(null, first.address, first.family);
  const request = url.protocol === 'https:' ? requestHttps : requestHttp;
  return new Promise((resolve, reject) => {
    request(url, {
      signal,
      lookup: lookupChecked,
      agent: false,
      headers: {
        accept: options.accept ?? 'text/html,application/xhtml+xml,*/*;q=0.5',
        'accept-encoding': 'gzip, deflate, br',
        'accept-language': 'en;q=0.9,*;q=0.5',
        'user-agent': `Mozilla/5.0 ${NAME}`,
        ...HEADERS_FOR.find(([hosts]) => hosts.test(url.hostname))?.[1],
      },
    })
      .once('response', resolve)
      .once('error', reject)
      .end();
  });
}

const NAME = '(compatible; TavoImport/1.0)';
const PHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1';

/** What some sites ask for before they show what is open to all. Nobody else gets it, also after a redirect. */
const HEADERS_FOR: [hosts: RegExp, headers: Record<string, string>][] = [
  // Only phones get a page with the post in it.
  [/(?:^|\.)tiktok\.com$/, { 'user-agent': `${PHONE} ${NAME}` }],
  // Without it, what it shows to other sites comes without the post.
  [/(?:^|\.)instagram\.com$/, { 'sec-fetch-mode': 'navigate' }],
  // In Europe it asks everybody about cookies first. This is the answer "Reject all".
  [/(?:^|\.)youtube\.com$/, { cookie: 'SOCS=CAE=' }],
];

function aborted(signal: AbortSignal): Promise<never> {
  return new Promise((_, reject) => {
    if (signal.aborted) reject(signal.reason);
    else signal.addEventListener('abort', () => reject(signal.reason), { once: true });
  });
}

function mayOpen(url: URL, address: string, settings: Options['settings']): boolean {
  if (isPublicAddress(address) && !isOwnAddress(address)) return true;
  const port = url.port || (url.protocol === 'https:' ? '443' : '80');
  if (settings.importAllow.includes(`${url.hostname}:${port}`)) return true;
  return isSample(url, settings) && isOwnAddress(address);
}

/** The back end's own pages to try imports with. */
export const isSample = ({ port, pathname }: URL, { ports }: Pick<BackendSettings, 'ports'>) =>
  port === String(ports.console) && pathname.startsWith('/samples/');

const UNPACKERS: Record<string, () => NodeJS.ReadWriteStream> = {
  gzip: createGunzip,
  'x-gzip': createGunzip,
  deflate: createInflate,
  br: createBrotliDecompress,
};

/** The limit holds for what comes out: a small packed file can be huge. */
async function readBody(response: IncomingMessage, limit: number, signal: AbortSignal) {
  const unpack = UNPACKERS[response.headers['content-encoding'] ?? '']?.();
  const stream = unpack ? response.pipe(unpack) : response;
  const body = Readable.from(stream as AsyncIterable<Buffer>);
  // A broken connection is noticed on the response, not on what it is piped into.
  response.once('error', (error) => body.destroy(error));
  response.once('aborted', () => body.destroy(new Error('The connection broke off.')));
  signal.addEventListener('abort', () => body.destroy(signal.reason), { once: true });
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    for await (const chunk of body) {
      size += chunk.length;
      if (size > limit) throw new FetchError('tooLarge', 'The page is too large.');
      chunks.push(chunk);
    }
  } finally {
    response.destroy();
  }
  return Buffer.concat(chunks);
}
