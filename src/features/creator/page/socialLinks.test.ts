import { shownSocialLinks } from './socialLinks';

test.each([
  ['Instagram', 'https://instagram.com/pia', 'InstagramIcon', 'https://instagram.com/pia'],
  ['twitter', 'x.com/pia', 'xIcon', 'https://x.com/pia'],
])('%s with %s shows %s and opens %s', (platform, link, icon, address) => {
  expect(shownSocialLinks([{ platform, link }])).toEqual([{ name: platform, icon, address }]);
});

test.each([
  ['other', 'pia.example:8080/shop', 'https://pia.example:8080/shop'],
  [undefined, ' http://pia.example ', 'http://pia.example'],
])('a link to %s, %s, is named by its address', (platform, link, address) => {
  expect(shownSocialLinks([{ platform: platform as string, link }])).toEqual([
    { name: address, icon: 'networkIcon', address },
  ]);
});

test.each(['', '  ', 'javascript:alert(1)', 'JavaScript:1', 'tavorecipes://settings', 'tel:112'])(
  'a link that is no web page is left out: "%s"',
  (link) => expect(shownSocialLinks([{ platform: 'instagram', link }])).toEqual([]),
);
