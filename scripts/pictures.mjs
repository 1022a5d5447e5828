// Draws the app's own pictures into src/assets/images: node --import tsx scripts/pictures.mjs [NAME…]
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { miniLogo } from '../src/ui/icon/productLogos.ts';
import { photographApp } from './lib/appPictures.mjs';
import { askingPictures } from './lib/askingPictures.mjs';
import { assistantPictures } from './lib/assistantPictures.mjs';
import { costPictures } from './lib/costPictures.mjs';
import { dietPictures } from './lib/dietPictures.mjs';
import { firstDaysPictures } from './lib/firstDaysPictures.mjs';
import { guideIntroPicture } from './lib/guideIntroPicture.mjs';
import { findChromium } from './lib/install.mjs';
import { onboardingPictures } from './lib/onboardingPictures.mjs';
import { platePictures } from './lib/platePictures.mjs';
import { platesPictures } from './lib/platesPictures.mjs';
import { readmeScreens } from './lib/readmeScreens.mjs';
import { sharingPictures } from './lib/sharingPictures.mjs';
import { socialPictures } from './lib/socialPictures.mjs';
import { tutorialPictures } from './lib/tutorialPictures.mjs';

const root = new URL('../', import.meta.url);
const read = (path) => readFileSync(new URL(path, root));
const inline = (path, type) => `data:${type};base64,${read(path).toString('base64')}`;

const emoji = (code) =>
  inline(`node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`, 'image/webp');
const picture = (code, style = '') => `<img src="${emoji(code)}" style="${style}">`;

const BRAND = `<linearGradient id="brand" x1="0" y1="0" x2="1" y2="1">
  <stop offset="0" stop-color="#FF5059"/><stop offset="1" stop-color="#DF75E4"/></linearGradient>`;

const plate = `<svg viewBox="0 0 512 512" width="100%" height="100%">
  <defs>${BRAND}
    <filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="9"/></filter>
    <filter id="softer" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>
    <radialGradient id="porcelain"><stop offset=".6" stop-color="#FFFFFF"/><stop offset=".93" stop-color="#F6F3F6"/><stop offset="1" stop-color="#E9E3E9"/></radialGradient>
    <linearGradient id="wall" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#CFC7D0"/><stop offset=".5" stop-color="#F1EDF1"/><stop offset="1" stop-color="#FFFFFF"/></linearGradient>
    <radialGradient id="well" cx=".56" cy=".6" r=".62"><stop offset="0" stop-color="#FFFFFF"/><stop offset="1" stop-color="#F3EFF3"/></radialGradient>
  </defs>
  <ellipse cx="256" cy="272" rx="226" ry="222" fill="#3B1F33" opacity=".28" filter="url(#soft)"/>
  <circle cx="256" cy="250" r="232" fill="url(#brand)"/>
  <circle cx="256" cy="250" r="230" fill="none" stroke="#FFFFFF" stroke-opacity=".45" stroke-width="3"/>
  <circle cx="256" cy="250" r="204" fill="#7A2C4C" opacity=".3" filter="url(#softer)"/>
  <circle cx="256" cy="250" r="202" fill="url(#porcelain)"/>
  <circle cx="256" cy="250" r="146" fill="url(#wall)"/>
  <circle cx="256" cy="252" r="136" fill="url(#well)"/>
  <path d="M104 176A168 168 0 0 1 196 92" fill="none" stroke="#FFFFFF" stroke-width="16" stroke-linecap="round" filter="url(#softer)"/>
</svg>`;

const logo = `<svg viewBox="0 0 ${miniLogo.width} ${miniLogo.height}" width="100%" height="100%"><defs>${BRAND}</defs>
  ${miniLogo.parts
    .map(({ d, paint, transform = '' }) => {
      const fill = paint === 'gradient' ? 'url(#brand)' : paint;
      return `<path d="${d}" fill="${fill}" transform="${transform}"/>`;
    })
    .join('')}</svg>`;

/** Android draws notifications in one colour: the logo without its white. */
const outlinedLogo = `<svg viewBox="0 0 48 48" width="100%" height="100%" fill="#FFFFFF">
  <circle cx="24" cy="24" r="21" fill="none" stroke="#FFFFFF" stroke-width="5"/>
  <path d="${miniLogo.parts.at(-1).d}" transform="${miniLogo.parts.at(-1).transform}"/></svg>`;

const centred = (share, content, background = 'transparent') =>
  `<div style="height:100%;display:grid;place-items:center;background:${background}">
    <div style="width:${share}%;height:${share}%">${content}</div></div>`;

const outline = (name) =>
  read(`node_modules/simple-icons/icons/${name}.svg`)
    .toString()
    .match(/ d="([^"]+)"/)[1];
const service = (name, background, { x, y, turn }) => {
  return `<div style="position:absolute;left:${x}px;top:${y}px;width:58px;height:58px;border-radius:16px;
    background:${background};transform:rotate(${turn}deg);display:grid;place-items:center;
    box-shadow:0 3px 8px #0003,inset 0 0 0 1.5px #fff6">
    <svg width="32" height="32" viewBox="0 0 24 24" fill="white"><path d="${outline(name)}"/></svg></div>`;
};
const INSTAGRAM =
  'radial-gradient(circle at 28% 108%,#FDE06A 0 8%,#FB6B3C 38%,#D6317E 62%,#6B4AE0 105%)';
const socialStack = [
  service('pinterest', '#E60023', { x: 10, y: 22, turn: -14 }),
  service('youtube', '#FF0000', { x: 112, y: 22, turn: 14 }),
  service('tiktok', '#111111', { x: 36, y: 12, turn: -7 }),
  service('facebook', '#0866FF', { x: 86, y: 12, turn: 7 }),
  service('instagram', INSTAGRAM, { x: 61, y: 8, turn: 0 }),
].join('');

const downArrow = `<svg viewBox="0 0 36 68" fill="none" stroke="#222222" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round">
  <path d="M9 4C28 12 30 26 19 32C11 36 7 28 14 25C25 21 29 42 22 62"/><path d="M12.5 52.5L21.5 63.5L31.5 54"/></svg>`;

const swap = (code, before, after) =>
  `<div class="row">${picture(code)}<s>$${before}</s><b>$${after}</b></div>`;
const cheaperBasket = `<style>
  .scene{height:100%;box-sizing:border-box;padding:34px 30px;display:flex;flex-direction:column;gap:13px;justify-content:center;
    background:linear-gradient(150deg,#FFE3E1,#FBE6FB 60%,#EFE9FF);font:700 19px 'DM Sans'}
  .row{display:flex;align-items:center;gap:14px;height:74px;padding:0 18px;border-radius:22px;background:#fff;box-shadow:0 6px 18px #8a3a6a22}
  .row img{width:50px;margin-right:auto} s{color:#9a9a9a;font-weight:500}
  b{padding:7px 13px;border-radius:99px;background:#E6F8EB;color:#1E7F3C}
  .sum{display:flex;align-items:center;justify-content:center;gap:10px;height:62px;border-radius:22px;color:#fff;font-size:25px;
    background:linear-gradient(120deg,#FF5059,#DF75E4);box-shadow:0 8px 20px #d0407044} .sum img{width:40px}
  </style><div class="scene">${swap('1f969', '14.50', '6.20')}${swap('1f9c0', '7.80', '3.90')}${swap('1f951', '4.50', '2.10')}
  <div class="sum">${picture('1f4b0')}− $14.60</div></div>`;

/** A cook who is glad to hear how it was. */
const gladCook = `<div style="position:relative;width:184px;height:184px">
  <div style="position:absolute;inset:14px;border-radius:50%;background:linear-gradient(150deg,#FFE3E1,#FBE6FB 60%,#EFE9FF)"></div>
  ${picture('1f9d1-200d-1f373', 'position:absolute;left:34px;top:26px;width:116px')}
  ${picture('1f31f', 'position:absolute;left:6px;top:84px;width:44px;transform:rotate(-14deg)')}
  ${picture('1f31f', 'position:absolute;right:14px;top:18px;width:34px;transform:rotate(12deg)')}
  ${picture('1f496', 'position:absolute;right:6px;top:104px;width:48px;transform:rotate(10deg)')}</div>`;

const food = (code) => ({ width: 86, height: 86, html: picture(code, 'width:86px;height:86px') });
const taste = (code) => ({ width: 36, height: 36, scale: 4, html: picture(code, 'width:36px') });

const dish = inline('backend/seed/pictures/demo-recipe.webp', 'image/webp');

const pictures = {
  'tavoPlate.webp': { width: 512, height: 512, scale: 1, html: plate },
  'logo.png': { width: 106, height: 106, scale: 4, html: logo },
  'favicon.png': { width: 48, height: 48, scale: 1, html: logo },
  'appIcon.png': { width: 1024, height: 1024, scale: 1, html: centred(72, logo, 'white') },
  // Launchers crop the outer third.
  'appIconForeground.png': { width: 1024, height: 1024, scale: 1, html: centred(54, logo) },
  'notificationIcon.png': { width: 96, height: 96, scale: 1, html: outlinedLogo },
  'socialIconStack.webp': { width: 180, height: 98, html: socialStack },
  'arrow_down_on_blank_screen.png': { width: 36, height: 68, html: downArrow },
  'reduceCostEducation.webp': { width: 373, height: 392, scale: 2, html: cheaperBasket },
  'tavoReferColored.webp': { width: 184, height: 184, html: gladCook },
  ...sharingPictures(picture),
  ...socialPictures(picture),
  ...assistantPictures(picture),
  ...platesPictures(picture),
  ...costPictures(picture, plate),
  ...platePictures(picture),
  ...firstDaysPictures({ logo: outline, instagram: INSTAGRAM }),
  ...dietPictures(picture),
  ...tutorialPictures({ picture, logo, dish }),
  ...onboardingPictures({ picture }),
  ...askingPictures({ picture, logo }),
  'pageImportRecipesGuideIntroFallback.webp': guideIntroPicture({
    service,
    picture,
    logo,
    dish,
    instagram: INSTAGRAM,
  }),
  'foodScanEggColored.webp': food('1f95a'),
  'foodScanGreenPepperColored.webp': food('1fad1'),
  'foodScanOnionColored.webp': food('1f9c5'),
  'foodScanGarlicColored.webp': food('1f9c4'),
  'foodScanCarrotColored.webp': food('1f955'),
  'foodScanTomatoColored.webp': food('1f345'),
  'foodScanPotatoColored.webp': food('1f954'),
  'foodScanBlueberryColored.webp': food('1fad0'),
  'tasteUmami.webp': taste('1f35c'),
  'tasteSweet.webp': taste('1f36f'),
  'tasteAromatics.webp': taste('1f33f'),
  'tasteSpice.webp': taste('1f336-fe0f'),
  'tasteAcidity.webp': taste('1f34b'),
  'tasteRichness.webp': taste('1f9c8'),
  // One with a path isn't part of the app.
  'docs/screens.webp': readmeScreens,
};

const font = inline(
  'node_modules/@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf',
  'font/ttf',
);

async function draw(browser, { width, height, scale = 3, quality = 0.88, html }, isWebp) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent(`<style>@font-face{font-family:'DM Sans';src:url(${font})}
    html,body{margin:0;height:100%;background:transparent;overflow:hidden}svg,img{display:block}</style>${html}`);
  await page.evaluate(() => document.fonts.ready);
  const png = await page.screenshot({ omitBackground: true });
  const webp = isWebp && (await page.evaluate(toWebp, [png.toString('base64'), quality]));
  await page.close();
  return isWebp ? Buffer.from(webp, 'base64') : png;
}

/** Runs in the page. */
async function toWebp([png, quality]) {
  const image = new Image();
  image.src = `data:image/png;base64,${png}`;
  await image.decode();
  const canvas = new OffscreenCanvas(image.width, image.height);
  canvas.getContext('2d').drawImage(image, 0, 0);
  const blob = await canvas.convertToBlob({ type: 'image/webp', quality });
  const bytes = new Uint8Array(await blob.arrayBuffer());
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

const browser = await chromium.launch({
  executablePath: await findChromium(),
});
const wanted = process.argv.slice(2);
/** What each photographer took of the app; it takes a while, so only once. */
const taken = new Map();
async function screensBy(photographer) {
  if (!taken.has(photographer)) {
    const { startBackend } = await import('../backend/main.ts');
    const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 };
    const backend = await startBackend({ ports });
    const screens = photographer(browser, backend).finally(backend.close);
    taken.set(photographer, await screens);
  }
  return taken.get(photographer);
}
for (const [name, picture] of Object.entries(pictures)) {
  if (wanted.length > 0 && !wanted.some((part) => name.includes(part))) continue;
  // These show the app as it is.
  const { photographer = photographApp } = picture;
  const isOfApp = typeof picture === 'function';
  const drawing = isOfApp ? picture(await screensBy(photographer)) : picture;
  const file = await draw(browser, drawing, name.endsWith('.webp'));
  writeFileSync(new URL(name.includes('/') ? name : `src/assets/images/${name}`, root), file);
  console.log(name, `${Math.round(file.length / 1024)} KB`);
}
await browser.close();
