import type { IncomingHttpHeaders } from 'node:http';

/**
 * Whether a page lets pages of any other site show it, or those of this machine, as the samples do. The
 * newer of the two headers wins.
 */
export function mayBeFramed({
  'content-security-policy': policy = '',
  'x-frame-options': options = '',
}: IncomingHttpHeaders): boolean {
  const [, ancestors] = /(?:^|[;,])\s*frame-ancestors\s([^;,]*)/i.exec(String(policy)) ?? [];
  if (ancestors !== undefined)
    return /(^|\s)(\*|https?:|http:\/\/localhost:\*)(\s|$)/i.test(ancestors);
  return !/deny|sameorigin/i.test(String(options));
}
