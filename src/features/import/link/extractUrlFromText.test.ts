/*
 * Checks which address is taken out of a shared text, from a link in its own line to one wrapped
 * in quotes, brackets or the punctuation of other scripts.
 */
import { extractUrlFromText } from './extractUrlFromText';

const soup = 'https://cook.example/soup';

test.each<[string, string | null]>([
  // As apps share it: a title, and the address in a line of its own.
  ...[
    'https://cook.example/kotlet,1914583.html',
    "https://cook.example/mom's-soup/",
    'https://küche.example/süße-knödel',
    'https://cook.example/?tags[]=soup&sort[by]=name',
    'https://photos.example/reel/C-x_12/?igsh=MzRlODBiNWFlZA==',
    'https://wiki.example/Soup_(food)',
  ].map((link): [string, string] => [
    `Soup: how to cook it\r\n${link}\r\nSent from my phone`,
    link,
  ]),
  ['https://wiki.example/B.L.T.\n', 'https://wiki.example/B.L.T.'],
  // Within a sentence.
  [`Try these:\n${soup},\nhttps://cook.example/pie.`, soup],
  [`Links begin with https:// as ${soup} does`, soup],
  ['Soup https://cook.example/soup. Yum', soup],
  ['Try it (HTTPS://cook.example/soup?a=1)!', 'HTTPS://cook.example/soup?a=1'],
  ['(see https://wiki.example/Soup_(food)).', 'https://wiki.example/Soup_(food)'],
  ["It's 'https://cook.example/mom's-soup'", "https://cook.example/mom's-soup"],
  ['https://videos.example/abc_ is it', 'https://videos.example/abc_'],
  // Signs that stand in no address.
  ...[
    `"${soup}", she wrote`,
    `„${soup}“`,
    `<${soup}>`,
    `**Soup:** ${soup}**`,
    `[${soup}](${soup})`,
    `汤 ${soup}，复制本条信息`,
    `スープは${soup}。`,
    `スープ（${soup}）です`,
    `‚${soup}‘`,
    `${soup}… and more`,
    `\u2068${soup}\u2069`,
  ].map((text): [string, string] => [text, soup]),
  ['Addresses begin with "https://"', null],
])('%j', (text, link) => {
  // The title prints the text as JSON, so its line breaks show as \n.
  expect(extractUrlFromText(text)).toBe(link);
});
