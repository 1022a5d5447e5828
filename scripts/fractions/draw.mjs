// Draws amounts in many fonts as photos show them, and writes each as `signAt` sees it, for learn.py:
//   node --import tsx scripts/fractions/draw.mjs FOLDER-WITH-FONTS SAMPLES [PAGES]
// Debian's packages fonts-* have some hundred that are free. Keep a few of them back for a file of its own to test with.
import { once } from 'node:events';
import { appendFileSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { chromium } from '@playwright/test';
import { signAt } from '../../backend/import/photo/signs.ts';
import { findChromium } from '../lib/install.mjs';

const [, , folder, samples, pages = '600'] = process.argv;
const fonts = readdirSync(folder, { recursive: true })
  .filter((file) => /\.(?:ttf|otf)$/i.test(file) && !/math|symbol|dingbat|orn|initial/i.test(file))
  .map((file) => pathToFileURL(resolve(folder, file)));

const WIDTH = 600;
const HEIGHT = 1100;
/** In the order of FRACTIONS in fractionNet.ts */
const FRACTIONS = ['', '½', '¼', '¾', '⅓', '⅔', '⅛', '⅜', '⅝', '⅞'];
const DIGITS = ['', '1/2', '1/4', '3/4', '1/3', '2/3', '1/8', '3/8', '5/8', '7/8'];
/** Nine and more, and the first number of a range */
const MANY = 9;
const SHARES = [0, 22, 18, 16, 12, 10, 9, 4, 3, 3];
const NAMES =
  'cup cups tsp tbsp lb pound oz flour of sugar onion the and butter, milk large Salt into inch'.split(
    ' ',
  );
const SHORT =
  'a an of oz lb g ml tsp Add or to in egg Es Ei EL TL la el un di en per I A If Oil No We 4x % & Y Ya V $5 X W M @ € © ® • □ ✓ ★'.split(
    ' ',
  );

const BEFORE = ['(', '(', '(', '(', '+', '~', '-', '•', '□'];

const below = (end) => Math.floor(Math.random() * end);
const pick = (list) => list[below(list.length)];
const between = (from, to) => (from + Math.random() * (to - from)).toFixed(2);
const chance = (share) => Math.random() < share;

/** A sign of its own, one that the font composes, or small digits beside a stroke */
function drawn(fraction) {
  const [top, bottom] = DIGITS[fraction].split('/');
  const small = `font-size:${between(55, 67)}%`;
  return pick([
    FRACTIONS[fraction],
    FRACTIONS[fraction],
    FRACTIONS[fraction],
    `<i style="font-variant-numeric:diagonal-fractions">${top}/${bottom}</i>`,
    `<i style="${small};position:relative;top:-${between(30, 45)}%">${top}</i>⁄<i style="${small}">${bottom}</i>`,
  ]);
}

function other() {
  const written = `${1 + below(3)}/${2 + below(7)}`;
  const number = pick([1 + below(9), 10 + below(40), 10 + below(90), 100 + below(900)]);
  return pick([
    [number, 0],
    [number, 0],
    [`${pick(BEFORE)}${number}${pick(['', ')', '-'])}`, 0],
    [`${number}${pick(['%', 'g', '.', ',', 'x', '°', 'ml', 'kg', '-4'])}`, 0],
    [written, Math.max(0, DIGITS.indexOf(written))],
    [pick(SHORT), 0],
    [pick(SHORT), 0],
  ]);
}

function amount() {
  const all = SHARES.flatMap((share, fraction) => Array(share).fill(fraction));
  const fraction = pick(all);
  const count = chance(0.42) ? pick([1, 1, 1, 2, 2, 1 + below(MANY)]) : 0;
  const shown = count === MANY ? 9 + below(60) : count || '';
  const text = `${shown}${drawn(fraction)}`;
  const form = Math.random();
  if (form < 0.1) return [pick(['(', '(', '+', '~', '-', '•', '□']) + text, fraction, count];
  if (form < 0.2) return [`${1 + below(9)}${pick(['-', '–'])}${text}`, fraction, MANY];
  if (form < 0.25) return [`${text}${pick(['-', '–'])}${1 + below(9)}`, 0, 0];
  return [text + (form < 0.3 ? pick([',', '.', ')']) : ''), fraction, count];
}

function item() {
  const [text, fraction, count = 0] = chance(0.62) ? amount() : other();
  return `<b data-fraction=${fraction} data-count=${count}>${text}</b> ${pick(NAMES)} `;
}

function page() {
  const used = Array.from({ length: 14 }, () => pick(fonts));
  const faces = used.map((font, i) => `@font-face{font-family:F${i};src:url("${font}")}`);
  const lines = Array.from({ length: 70 }, () => {
    const style = `font:${pick(['', '', '', 'italic'])} ${pick([400, 400, 400, 700])} ${between(11, 26)}px F${below(14)},serif`;
    return `<p style="${style}">${Array.from({ length: 9 }, item).join('')}`;
  });
  const [paper, ink] = chance(0.08)
    ? ['#222', '#eee']
    : [pick(['#fff', '#fdfaf0', '#e4ddd0']), pick(['#000', '#333', '#555', '#753'])];
  return `<meta charset=utf-8><style>${faces.join('')}
    body{margin:0;height:${HEIGHT}px;overflow:hidden;background:${paper};color:${ink}}
    main{padding:6px 14px;transform:rotate(${between(-1.6, 1.6)}deg);filter:blur(${between(0, 0.8)}px)}
    p{margin:0;line-height:1.55;white-space:nowrap}b{display:inline-block;font-weight:inherit}i{font-style:inherit}
    aside{position:fixed;inset:0;background:linear-gradient(${below(360)}deg,rgb(0 0 0/${between(0, 0.45)}),#0000 70%)}
    </style><main>${lines.join('')}</main><aside></aside>`;
}

/** Where its ink is; the reader's boxes are never quite right. */
function placeOf({ width, shades }, [left, top, right, bottom]) {
  const points = [];
  for (let y = top; y < bottom; y++) {
    for (let x = left; x < right; x++) points.push([x, y, shades[y * width + x]]);
  }
  const all = points.map(([, , shade]) => shade);
  const limit = (Math.min(...all) + 1.2 * Math.max(...all)) / 2.2;
  const ink = points.filter(([, , shade]) => shade < limit);
  const [xs, ys] = [ink.map(([x]) => x), ink.map(([, y]) => y)];
  const about = (value) => Math.max(0, value + below(3) - 1);
  return {
    x0: about(Math.min(...xs)),
    x1: about(Math.max(...xs) + 1),
    y0: about(Math.min(...ys)),
    y1: about(Math.max(...ys) + 1),
  };
}

const scratch = mkdtempSync(join(tmpdir(), 'fractions-'));
const preparer = new Worker(
  new URL('../../backend/import/photo/scanPreparer.cjs', import.meta.url),
);
const browser = await chromium.launch({
  executablePath: await findChromium(),
  args: ['--disable-lcd-text', '--font-render-hinting=none'],
});
const tab = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
writeFileSync(samples, '');
for (let i = 0; i < Number(pages); i++) {
  const file = join(scratch, 'page.html');
  writeFileSync(file, page());
  await tab.goto(pathToFileURL(file).href);
  await tab.evaluate(() => document.fonts.ready);
  const found = await tab.evaluate(() =>
    [...document.querySelectorAll('b')].map((sign) => {
      const { left, top, right, bottom } = sign.getBoundingClientRect();
      return { box: [left, top, right, bottom], ...sign.dataset };
    }),
  );
  preparer.postMessage(await tab.screenshot({ type: 'jpeg', quality: 45 + below(48) }));
  const [{ width, height, upright }] = await once(preparer, 'message');
  const picture = { width, shades: upright.subarray(-width * height) };
  for (const { box, fraction, count } of found) {
    const [left, top, right, bottom] = box;
    if (left < 2 || top < 2 || right > WIDTH - 2 || bottom > HEIGHT - 2) continue;
    const place = placeOf(
      picture,
      box.map((edge) => Math.round((edge * width) / WIDTH)),
    );
    const sign = place.y1 - place.y0 > 12 && place.x1 > place.x0 && signAt(picture, place);
    if (sign) appendFileSync(samples, Buffer.from([...sign, Number(fraction), Number(count)]));
  }
}
await browser.close();
await preparer.terminate();
rmSync(scratch, { recursive: true });
