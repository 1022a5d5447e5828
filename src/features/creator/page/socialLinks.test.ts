import { shownSocialLinks } from './socialLinks';

test.each([
  ['Instagram', 'https://instagram.com/pia', 'InstagramIcon', 'https://instagram.com/pia'],
  ['twitter', 'x.com/pia', 'xIcon', 'https://x.com/pia'],
  ['other', 'pia.example:8080/shop', 'networkIcon', 'https://pia.example:8080/shop'],
  [undefined, ' http://pia.example ', 'networkIcon', 'http://pia.example'],
])('%s with %s shows %s and opens %s', (platform, link, icon, address) => {
  expect(shownSocialLinks([{ platform: platform as string, link }])).toEqual([
    { platform, icon, address },
  ]);
});

test.each(['', '  ', 'javascript:alert(1)', 'JavaScript:1', 'tavorecipes://settings', 'tel:112'])(
  'a link that is no web page is left out: "%s"',
  (link) => expect(shownSocialLinks([{ platform: 'instagram', link }])).toEqual([]),
);
