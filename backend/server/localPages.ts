import type { IncomingMessage } from 'node:http';
import { isIP, type Socket } from 'node:net';

/**
 * Whether a request may come from this machine's own pages and tools. A foreign web page that is
 * open in the developer's browser can reach local ports too: it gives itself away by its origin, or
 * by a host name of its own that it had pointed here.
 */
export function isLocalRequest({ headers }: Pick<IncomingMessage, 'headers'>): boolean {
  const host = hostName(`http://${headers.host}`);
  if (!host || !isLocalName(host)) return false;
  if (headers.origin !== undefined) {
    const origin = hostName(headers.origin);
    return origin !== undefined && (isLoopback(origin) || origin === host);
  }
  // Without an origin it is a tool, a phone, a page's own request, or a link that somebody followed.
  return headers['sec-fetch-site'] !== 'cross-site' || headers['sec-fetch-dest'] === 'document';
}

function hostName(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  return new URL(address).hostname.replace(/^\[|\]$/g, '');
}

const isLoopback = (name: string) =>
  name === 'localhost' || name.endsWith('.localhost') || isLoopbackAddress(name);

/** "127.evil.example" is a name like any other. */
const isLoopbackAddress = (address: string) =>
  isIP(address) !== 0 && /^(::1$|(::ffff:)?127\.)/.test(address);

/** Headers can be made up, the two ends of the connection can't. */
export const isFromThisMachine = ({ remoteAddress, localAddress }: Ends) =>
  remoteAddress !== undefined &&
  (isLoopbackAddress(remoteAddress) || remoteAddress === localAddress);

type Ends = Pick<Socket, 'remoteAddress' | 'localAddress'>;

/** Numbers cannot be pointed elsewhere, names can. */
const isLocalName = (name: string) => isLoopback(name) || isIP(name) !== 0;
