import { mayBeFramed } from './framing';

test.each([
  [{}, true],
  [{ 'x-frame-options': 'SAMEORIGIN' }, false],
  [{ 'x-frame-options': 'Deny' }, false],
  [{ 'content-security-policy': "default-src *; frame-ancestors 'self'" }, false],
  [{ 'content-security-policy': "frame-ancestors 'none'" }, false],
  [{ 'content-security-policy': "default-src 'self'" }, true],
  [{ 'content-security-policy': 'frame-ancestors *', 'x-frame-options': 'DENY' }, true],
])('a page with %j may be shown by others: %s', (headers, expected) =>
  expect(mayBeFramed(headers)).toBe(expected),
);
