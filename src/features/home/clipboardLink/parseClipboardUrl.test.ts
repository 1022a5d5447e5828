import { parseClipboardUrl } from './parseClipboardUrl';

test.each([
  ['a link alone', ' HTTPS://Cook.example/soup \n', 'https://cook.example/soup'],
  ['a link alone keeps its full stop', 'https://cook.example/soup.', 'https://cook.example/soup.'],
  [
    'a link at the end of a sentence',
    'Try this (from https://cook.example/soup?a=1).',
    'https://cook.example/soup?a=1',
  ],
  ['the first of two links', 'http://a.example, http://b.example', 'http://a.example/'],
  ['another kind of link', 'mailto:anna@cook.example', null],
  ['a word that ends like a link', 'xhttps://cook.example', null],
  ['no host', 'see https://', null],
  ['nothing', '  ', null],
])('%s', (_, text, expected) => {
  expect(parseClipboardUrl(text)).toBe(expected);
});
