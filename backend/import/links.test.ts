import { placesFor, targetOf } from './links';

const EMBEDDED = 'www.instagram.com/p/C-x_12/embed/captioned/';
const VIDEO = 'www.tiktok.com/@_/video/73';
const WATCH = 'www.youtube.com/watch?v=dQw4w9WgXcQ';
const PIN = 'www.pinterest.com/pin/99/';

test.each([
  ['instagram', 'www.instagram.com/reel/C-x_12/?igsh=MzRlODBi', EMBEDDED],
  ['instagram', 'instagram.com/anna.cooks/p/C-x_12', EMBEDDED],
  ['instagram', 'www.instagram.com/share/reel/BAxyz', undefined],
  ['instagram', 'www.instagram.com/accounts/login/?next=/p/C-x_12/', undefined],
  ['tiktok', 'www.tiktok.com/@anna.cooks/video/73?_r=1', VIDEO],
  ['tiktok', 'www.tiktok.com/@anna.cooks/photo/73', VIDEO],
  ['tiktok', 'm.tiktok.com/v/73.html', VIDEO],
  ['tiktok', 'vm.tiktok.com/ZMabc/', undefined],
  ['pinterest', 'de.pinterest.com/pin/99/sent/?invite_code=ab&sender=1', PIN],
  ['pinterest', 'www.pinterest.co.uk/pin/crêpes-au-citron--99/', PIN],
  ['pinterest', 'pin.it/4AbC', undefined],
  ['youtube', 'youtu.be/dQw4w9WgXcQ?si=x', WATCH],
  ['youtube', 'm.youtube.com/watch?pp=x&v=dQw4w9WgXcQ&t=9', WATCH],
  ['youtube', 'youtube.com/shorts/dQw4w9WgXcQ?feature=share', WATCH],
  ['youtube', 'www.youtube.com/embed/dQw4w9WgXcQ', WATCH],
  ['youtube', 'www.youtube.com/@ana', undefined],
] as const)('of %s, %s is looked for at %s', (platform, link, place) => {
  const [first] = placesFor(platform);
  expect(first?.(new URL(`https://${link}`))).toBe(place && `https://${place}`);
});

test.each([
  ['https://l.instagram.com/?u=https%3A%2F%2Fcook.example%2Fpie&e=AT0', 'https://cook.example/pie'],
  ['https://lm.facebook.com/l.php?u=https%3A%2F%2Fcook.example%2F&h=AT1', 'https://cook.example/'],
  ['https://cook.example/?u=https%3A%2F%2Fother.example%2F', undefined],
  ['no link', undefined],
])('%s leads to %s', (link, target = link) => {
  expect(targetOf(link)).toBe(target);
});
