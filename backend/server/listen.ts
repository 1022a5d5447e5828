import { createServer, type RequestListener, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import type { Hono } from 'hono';
import { cors } from 'hono/cors';
import { MIB, readBody, tooLarge } from './bodies';
import { isLocalRequest } from './localPages';

type Options = {
  host: string;
  port: number;
  /** What the port is for, for the message when it cannot be had. */
  name: string;
  /** The environment's setting for another port. */
  setting: string;
  /** Anybody may read, so that pictures show on every page. */
  publicReads?: boolean;
};

export async function listen(handle: RequestListener, options: Options): Promise<Server> {
  const { host, port, name, setting, publicReads = false } = options;
  const server = createServer((request, response) => {
    const reads = request.method === 'GET' || request.method === 'HEAD';
    if (!(publicReads && reads) && !isLocalRequest(request)) {
      refuse(response, 403, 'Only for pages on this machine.');
    } else if (isReadable(request.url ?? '')) {
      handle(request, response);
    } else {
      refuse(response, 400, 'This is no valid address.');
    }
  });
  // An upload may take its time.
  server.requestTimeout = 0;
  // Longer than a client keeps an idle connection: else it may send into one that is just closing.
  server.keepAliveTimeout = 600_000;
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      const advice = `Free it, or set ${setting} to another one.`;
      reject(isTaken ? new Error(`Port ${port}, for ${name}, is in use. ${advice}`) : error);
    });
    server.listen(port, host, () => resolve(server));
  });
}

function refuse(response: ServerResponse, status: number, message: string): void {
  response.writeHead(status, { 'content-type': 'application/json' });
  response.end(JSON.stringify({ message }));
}

function isReadable(address: string): boolean {
  try {
    return /^\/(?![/\\])[^\0]*$/.test(decodeURIComponent(address.split('?')[0] ?? ''));
  } catch {
    return false;
  }
}

export const portOf = (server: Server) => (server.address() as AddressInfo).port;

/** Ends also the answers that never end by themselves, such as event streams. */
export function closeServer(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
}

/** `listen` has already turned foreign origins away. */
export const allowLocalOrigins = cors({
  origin: (origin) => origin,
  exposeHeaders: ['*', 'ETag', 'Content-Range', 'X-Goog-Upload-URL', 'X-Goog-Upload-Status'],
  maxAge: 600,
});

/** `limitOf` gives the most bytes that a request to a path may bring. */
export function honoListener(app: Hono, limitOf: (path: string) => number): RequestListener {
  // The test runner has its own `Request` and `Response`, which must stay.
  const answer = getRequestListener(app.fetch, { overrideGlobalObjects: false });
  return async (request, response) => {
    const limit = limitOf(request.url?.split('?')[0] ?? '');
    // A body of known length that fits is left unread until its sender has been checked. Of others
    // little is kept: whoever sends them and never ends could otherwise fill the memory.
    const { 'content-length': length = 0, 'transfer-encoding': encoding } = request.headers;
    if (!encoding && Number(length) <= limit) return answer(request, response);
    const most = encoding ? Math.min(limit, MIB) : 0;
    const rawBody = await readBody(request, most).catch(() => undefined);
    if (rawBody) return answer(Object.assign(request, { rawBody }), response);
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    refuse(response, 413, tooLarge(most || limit));
  };
}
