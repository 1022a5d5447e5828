/*
 * Puts rows of made-up input through `isLocalRequest` and `isFromThisMachine` and compares each
 * answer with the row's last column. The first table varies the request headers, the second the
 * two addresses of a connection; no server is started.
 */
import { isFromThisMachine, isLocalRequest } from './localPages';

/**
 * A loopback host passes the host check, so in the rows that spread this the added headers decide.
 */
const local = { host: '127.0.0.1:4000' };

// Ports play no part, as names are compared without them: an origin on port 8081 matches a host on
// port 4000. Any IP number may be the host, but an origin that isn't loopback has to equal it.
test.each<[string, Record<string, string>, boolean]>([
  ['a script on this machine', local, true],
  ['the app on another local port', { ...local, origin: 'http://localhost:8081' }, true],
  ['a phone in the same network', { host: '192.168.1.5:4000' }, true],
  [
    'the app served to that phone',
    { host: '192.168.1.5:4000', origin: 'http://192.168.1.5:8081' },
    true,
  ],
  [
    'a link that somebody followed',
    { ...local, 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'document' },
    true,
  ],
  ['a foreign page that posts', { ...local, origin: 'https://evil.example' }, false],
  [
    'a foreign page named like this machine',
    { ...local, origin: 'https://localhost.evil.example' },
    false,
  ],
  [
    'a foreign page named like a local number',
    { ...local, origin: 'http://127.evil.example' },
    false,
  ],
  ['the same name pointed to this machine', { host: '127.evil.example:4000' }, false],
  ['a sandboxed frame', { ...local, origin: 'null' }, false],
  [
    'a foreign page that embeds a script',
    { ...local, 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'script' },
    false,
  ],
  ['a foreign name pointed to this machine', { host: 'evil.example:4000' }, false],
  [
    'the same with a page of its own',
    { host: 'evil.example:4000', origin: 'http://evil.example:4000' },
    false,
  ],
  [
    'another machine in the network',
    { host: '192.168.1.5:4000', origin: 'http://192.168.1.9' },
    false,
  ],
])('%s', (_, headers, allowed) => {
  expect(isLocalRequest({ headers })).toBe(allowed);
});

// Two missing addresses are equal and still don't count as this machine; `::1234` merely begins
// like `::1`.
test.each([
  ['127.0.0.1', '127.0.0.1', true],
  ['::ffff:127.0.0.1', '::ffff:127.0.0.2', true],
  ['192.168.1.5', '192.168.1.5', true],
  ['192.168.1.9', '192.168.1.5', false],
  ['::1234', '::1235', false],
  [undefined, undefined, false],
])('a connection from %s to %s is this machine’s own: %s', (remoteAddress, localAddress, own) => {
  expect(isFromThisMachine({ remoteAddress, localAddress })).toBe(own);
});
