import type { IncomingMessage } from 'node:http';
import type { Context } from 'hono';
import { ApiError, type BackendSettings } from '../types';
import { isFromThisMachine } from './localPages';

/**
 * Where whoever sent the request finds one of the ports: to a phone this machine has another name
 * than to itself. Only for the answer, as a request can call itself what it likes.
 */
export function askedUrl({ req }: Context, port: number): string {
  const url = new URL(req.url);
  url.port = String(port);
  return url.origin;
}

/** Where this machine itself finds one of the ports, whatever name a request has called it by. */
export function ownUrl({ host }: Pick<BackendSettings, 'host'>, port: number): string {
  const name = host === '0.0.0.0' || host === '::' ? '127.0.0.1' : host;
  return `http://${name.includes(':') ? `[${name}]` : name}:${port}`;
}

/** For what lets its user read everybody's mail or be anybody. */
export function requireThisMachine(context: Context, { openConsole }: BackendSettings): void {
  const { socket } = (context.env as { incoming: IncomingMessage }).incoming;
  if (openConsole || isFromThisMachine(socket)) return;
  throw new ApiError(403, 'This answers only the machine that it runs on (see TAVO_OPEN_CONSOLE).');
}
