/*
 * Checks normalizeUrl against pairs of input and result, and the comparison of two addresses that
 * builds on it.
 */
import { areUrlsSameCreator, normalizeUrl } from './normalizeUrl';

// Just one closing slash goes, repeated parameters keep their order (b=2 before b=1), and tracking
// names match by exact case, so UTM_SOURCE stays.
test.each([
  [
    'https://User:pw@WWW.Example.com:8443/Soup/?utm_source=x&igsh=1#top',
    'https://example.com/Soup',
  ],
  ['https://example.com', 'https://example.com/'],
  ['https://example.com/a//', 'https://example.com/a/'],
  ['https://example.com/a%2Fb?b=2&a=x%20y&b=1', 'https://example.com/a%2Fb?a=x+y&b=2&b=1'],
  ['https://example.com/?UTM_SOURCE=x&client=1', 'https://example.com/?UTM_SOURCE=x'],
  ['example.com/@cook/', 'example.com/@cook/'],
  ['', ''],
])('%s', (text, normalized) => {
  expect(normalizeUrl(text)).toBe(normalized);
});

test('http and https stay apart', () => {
  expect(
    areUrlsSameCreator('https://www.example.com/@cook?si=1', 'https://example.com/@cook/'),
  ).toBe(true);
  expect(areUrlsSameCreator('http://example.com/@cook', 'https://example.com/@cook')).toBe(false);
});
