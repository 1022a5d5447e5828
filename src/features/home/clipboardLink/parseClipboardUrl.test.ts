/*
 * Runs parseClipboardUrl over pairs of clipboard text and expected link, where null means that
 * there is nothing to offer.
 */
import { getDeeplinkDomain } from '#/core/environment';

import { parseClipboardUrl } from './parseClipboardUrl';

const ownSite = getDeeplinkDomain();

// Expected links are in the form that URL.href gives: scheme and host in lower case, and a bare
// host with a slash at its end. The page under /samples shows that a path which merely begins with
// the letters of /s/ isn't taken for a shared recipe.
test.each([
  ['a link alone', ' HTTPS://Cook.example/soup \n', 'https://cook.example/soup'],
  ['a link alone keeps its full stop', 'https://cook.example/soup.', 'https://cook.example/soup.'],
  [
    'a link at the end of a sentence',
    'Try this (from https://cook.example/soup?a=1).',
    'https://cook.example/soup?a=1',
  ],
  [
    'a link with words behind it',
    'https://cook.example/soup so good!',
    'https://cook.example/soup',
  ],
  ['an invitation into the app', `Join me! ${ownSite}/sharefolder?folderId=f1&token=t1`, null],
  ['a recipe shared from the app', `${ownSite}/s/recipes/r1`, null],
  ['another page of the same site', `${ownSite}/samples/soup`, `${ownSite}/samples/soup`],
  ['the first of two links', 'http://a.example, http://b.example', 'http://a.example/'],
  ['another kind of link', 'mailto:anna@cook.example', null],
  ['a word that ends like a link', 'xhttps://cook.example', null],
  ['no host', 'see https://', null],
  ['nothing', '  ', null],
])('%s', (_, text, expected) => {
  expect(parseClipboardUrl(text)).toBe(expected);
});
