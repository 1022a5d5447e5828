/*
 * Checks that invite links survive a round trip through URL parsing, and which hosts count as the
 * app's own.
 */
import {
  buildUnifiedInviteDeepLink,
  DMCA_INFRINGING_URL_HOSTS,
  getAllowedDeepLinkDomains,
  isDmcaInfringingUrlHostLikePath,
  isDmcaInfringingUrlHostname,
} from './appLinks';

test('an invite link carries ids and tokens of any form', () => {
  // Unescaped, the & would cut the token short after its first letter.
  const link = new URL(buildUnifiedInviteDeepLink('production', 'sharefolder', 'a&b=/', 'ü/1'));
  expect(link.pathname).toBe('/sharefolder');
  expect([...link.searchParams]).toEqual([
    ['folderId', 'ü/1'],
    ['token', 'a&b=/'],
  ]);
  // The cast gets a wrong type past the compiler, to reach the check at run time.
  expect(() => buildUnifiedInviteDeepLink('production', 'other' as 'sharelist', 't', 'i')).toThrow(
    'Unknown invite type: other',
  );
});

test('the own hosts are complete and named once', () => {
  // Web domains, the second domain and the web.app twins make eleven; the deep link hosts add one.
  expect(DMCA_INFRINGING_URL_HOSTS).toHaveLength(12);
  expect(getAllowedDeepLinkDomains()).toHaveLength(7);
});

test.each([
  ['tavo.example', true, true],
  ['WWW.Tavo.example', true, true],
  ['deep.er.tavo.example', true, false],
  ['www.tavo.example/recipes/1', false, true],
  ['tavo.example.evil.test', false, false],
  ['eviltavo.example', false, false],
])('%s is ours', (text, asHostname, asPath) => {
  expect(isDmcaInfringingUrlHostname(text)).toBe(asHostname);
  expect(isDmcaInfringingUrlHostLikePath(text)).toBe(asPath);
});
