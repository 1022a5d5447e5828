import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import type { Hono } from 'hono';
import { cors } from 'hono/cors';
import { isLocalRequest } from './localPages';

type Options = {
  host: string;
  port: number;
  /** What the port is for, for the message when it cannot be had. */
  name: string;
  /** Anybody may read, so that pictures show on every page. */
  publicReads?: boolean;
};

export async function listen(handle: RequestListener, options: Options): Promise<Server> {
  const { host, port, name, publicReads = false } = options;
  const server = createServer((request, response) => {
    const reads = request.method === 'GET' || request.method === 'HEAD';
    if ((publicReads && reads) || isLocalRequest(request)) return handle(request, response);
    response
      .writeHead(403, { 'content-type': 'text/plain' })
      .end('Only for pages on this machine.\n');
  });
  // An upload may take its time.
  server.requestTimeout = 0;
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const taken = error.code === 'EADDRINUSE';
      reject(taken ? new Error(`Port ${port}, for ${name}, is already in use.`) : error);
    });
    server.listen(port, host, () => resolve(server));
  });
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

/** The test runner has its own `Request` and `Response`, which must stay. */
export const honoListener = (app: Hono): RequestListener =>
  getRequestListener(app.fetch, { overrideGlobalObjects: false });
