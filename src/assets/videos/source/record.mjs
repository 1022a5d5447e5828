// Records the app's own videos: node src/assets/videos/source/record.mjs [SCENE]
import { readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../../scripts/lib/install.mjs';

/**
 * The `with` names the script of drawing helpers that is loaded before the scene; the video's path
 * counts from the root of the repository.
 */
const onPhone = (video) => ({
  size: { width: 540, height: 960 },
  with: 'phone',
  video: `src/assets/videos/${video}.mp4`,
});
const dish = (video) => ({
  size: { width: 540, height: 540 },
  with: 'plate',
  video: `backend/seed/pictures/${video}.mp4`,
});
/** Each scene draws itself on a canvas, `seconds` long; the demo data shows the dishes. */
const scenes = {
  instagramIntro: onPhone('onboardingInstagramIntro'),
  tiktokIntro: onPhone('onboardingTiktokIntro'),
  browserIntro: onPhone('onboardingBrowserIntro'),
  garlicPasta: dish('demo-recipe'),
  lemonChicken: dish('demo-web-recipe'),
};
/**
 * The name is both a key of `scenes` and the name of the script beside this one. An unknown name
 * fails on the next line, where undefined is taken apart.
 */
const name = process.argv[2] ?? 'instagramIntro';
const { size: SIZE, with: props, video: target } = scenes[name];
const FRAMES_PER_SECOND = 30;

const root = new URL('../../../../', import.meta.url);
const drawings = {
  dish: '1f35d',
  lemon: '1f34b',
  garlic: '1f9c4',
  herb: '1f33f',
  cheese: '1f9c0',
  butter: '1f9c8',
  cook: '1f9d1-200d-1f373',
  heart: '2764-fe0f',
  taco: '1f32e',
  corn: '1f33d',
  avocado: '1f951',
  tomato: '1f345',
  pepper: '1f336-fe0f',
  soup: '1f372',
  carrot: '1f955',
  onion: '1f9c5',
  chicken: '1f357',
  potato: '1f954',
  olive: '1fad2',
};
const file = (path) => readFileSync(new URL(path, root));
/**
 * Files go into the page as data URLs, so it needs nothing but its own HTML from the server.
 */
const inline = (path, type) => `data:${type};base64,${file(path).toString('base64')}`;

const pictures = Object.fromEntries(
  Object.entries(drawings).map(([drawing, code]) => [
    drawing,
    inline(`node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`, 'image/webp'),
  ]),
);
pictures.logo = inline('src/assets/images/logo.png', 'image/png');
const face = (family, path) =>
  `@font-face{font-family:${family};src:url(${inline(path, 'font/ttf')})}`;
const fonts =
  face('Bold', 'node_modules/@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf') +
  face('Medium', 'node_modules/@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf');

/** What every scene draws with. */
const easel = `
  const canvas = document.querySelector('canvas');
  Object.assign(canvas, SIZE);
  const context = canvas.getContext('2d');
  const images = {};
  for (const [name, source] of Object.entries(PICTURES)) {
    images[name] = new Image();
    images[name].src = source;
    await images[name].decode();
  }
  await document.fonts.ready;
`;
const script = (part) => readFileSync(new URL(`${part}.js`, import.meta.url), 'utf8');
/**
 * The helpers come first and share one module with the scene, so the scene can call them as they
 * are and run them while it loads.
 */
const scene = script(props) + script(name);
/**
 * The two paragraphs put each font to use; without them the browser wouldn't load the fonts and
 * `document.fonts.ready` wouldn't wait for them. The plain script sets SIZE and PICTURES before
 * the module runs, and the easel's top-level `await` needs a module.
 */
const page = `<!doctype html><meta charset="utf-8"><style>${fonts}*{margin:0}</style><canvas></canvas>
<p style="font-family:Bold">b</p><p style="font-family:Medium">m</p>
<script>const SIZE=${JSON.stringify(SIZE)},PICTURES=${JSON.stringify(pictures)};</script>
<script type="module">${easel}${scene}</script>`;

/**
 * Port 0 lets the system choose a free one, which `address()` tells only once the server listens.
 * Any path gets the same page.
 */
const server = createServer((_, answer) => answer.end(page)).listen(0, '127.0.0.1');
await new Promise((resolve) => server.once('listening', resolve));
const browser = await chromium.launch({
  executablePath: await findChromium(),
  args: ['--no-sandbox'],
});
const tab = await browser.newPage({ viewport: SIZE });
tab.on('pageerror', (error) => console.error(error));
await tab.goto(`http://127.0.0.1:${server.address().port}/`);
// The scene sets `window.scene` after the easel has awaited pictures and fonts, so nothing is
// drawn without them.
await tab.waitForFunction(() => window.scene);

/**
 * STILLS=0.5,2 saves two pictures under /tmp and records no video. The filter drops the empty
 * entry that splitting an empty string leaves.
 */
const stills = (process.env.STILLS ?? '').split(',').filter(Boolean);
for (const second of stills) {
  await tab.evaluate((time) => window.scene.draw(time), Number(second));
  await tab.locator('canvas').screenshot({ path: `/tmp/${name}-${second}.png` });
}
if (!stills.length) {
  const video = await tab.evaluate(async (framesPerSecond) => {
    const canvas = document.querySelector('canvas');
    // At a rate of 0 the stream takes a frame only when `requestFrame` is called, so each drawing
    // is captured once.
    const stream = canvas.captureStream(0);
    const recorder = new MediaRecorder(stream, {
      mimeType: 'video/mp4;codecs=avc1',
      videoBitsPerSecond: 4_000_000,
    });
    const parts = [];
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.start();
    const begin = performance.now();
    for (let frame = 0; frame < window.scene.seconds * framesPerSecond; frame++) {
      window.scene.draw(frame / framesPerSecond);
      stream.getVideoTracks()[0].requestFrame();
      // The recorder stamps frames by the real clock, so the loop has to keep pace with it. Each
      // deadline counts from `begin`, frame 0 waiting until about 33 ms and frame 29 until 1000
      // ms, so small delays don't add up.
      const next = begin + ((frame + 1) * 1000) / framesPerSecond;
      await new Promise((resolve) => setTimeout(resolve, Math.max(0, next - performance.now())));
    }
    await new Promise((resolve) => {
      // The last data arrives before the stop event, so `parts` is whole once this resolves.
      recorder.onstop = resolve;
      recorder.stop();
    });
    const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
    let text = '';
    // Only serializable values come back from the page, hence base64; `btoa` wants one character
    // for each byte.
    for (const byte of bytes) text += String.fromCharCode(byte);
    return btoa(text);
  }, FRAMES_PER_SECOND);
  writeFileSync(new URL(target, root), video, 'base64');
}
await browser.close();
server.close();
