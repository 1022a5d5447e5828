import { embeddedAddress } from './links';

test.each<[string, string | undefined]>([
  ['www.instagram.com/reel/C-x_12/?igsh=MzRlODBi', 'www.instagram.com/p/C-x_12/embed/captioned/'],
  ['instagram.com/anna.cooks/p/C12', 'www.instagram.com/p/C12/embed/captioned/'],
  ['www.instagram.com/share/reel/BAxyz', undefined],
  ['vm.tiktok.com/ZMabc/', undefined],
  ...['@/video/73?_r=1', '@anna.cooks/photo/73', 'v/73.html'].map((path): [string, string] => [
    `www.tiktok.com/${path}`,
    'www.tiktok.com/oembed?url=https://www.tiktok.com/@/video/73',
  ]),
  ['cook.example/p/C12', undefined],
])('other sites show %s from %s', (post, address) => {
  expect(embeddedAddress(new URL(`https://${post}`))).toBe(address && `https://${address}`);
});
