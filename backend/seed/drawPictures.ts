// Draws the pictures of the demo recipes: npx tsx backend/seed/drawPictures.ts
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../scripts/lib/install.mjs';
import { type Look, looks, portraits, tableLook } from './looks';
import { cookedDishes } from './plates';

const drawings = join(__dirname, '../../node_modules/@lobehub/fluent-emoji-3d/assets');
const target = join(__dirname, 'pictures');
const SIZES = { '': 1080, _720x720: 720, _300x300: 300 };

const pictures = new Map<string, Look | undefined>([
  ...Object.entries(looks),
  ...Object.entries(portraits).map(([name, look]) => [`person-${name}`, look] as const),
  ...cookedDishes.map((name) => [`plate-${name}`, tableLook(name)] as const),
]);

/** The files are named after the code points, mostly without the sign for "in colour". */
function drawingOf(emoji: string): string {
  const codes = [...emoji].map((sign) => sign.codePointAt(0)?.toString(16) ?? '');
  const names = [codes, codes.filter((code) => code !== 'fe0f')].map((parts) => parts.join('-'));
  const file = names.map((name) => join(drawings, `${name}.webp`)).find(existsSync);
  if (!file) throw new Error(`There is no drawing of ${emoji}.`);
  return `data:image/webp;base64,${readFileSync(file).toString('base64')}`;
}

type Scene = Look & { seed: number; dishImage: string; aroundImages: string[]; sizes: number[] };

/** Runs in the browser, so it may use nothing from outside. */
async function draw({ seed, hue, plate, dishImage, aroundImages, sizes }: Scene) {
  const load = async (source: string) => {
    const image = new Image();
    image.src = source;
    await image.decode();
    return image;
  };
  const [dish, ...around] = await Promise.all([dishImage, ...aroundImages].map(load));
  let state = seed;
  const random = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 1080;
  const context = canvas.getContext('2d');
  if (!context || !dish) throw new Error('Nothing to draw on.');

  const ground = context.createRadialGradient(380, 300, 80, 540, 540, 900);
  ground.addColorStop(0, `hsl(${hue} 78% 92%)`);
  ground.addColorStop(0.55, `hsl(${hue} 66% 82%)`);
  ground.addColorStop(1, `hsl(${hue + 14} 55% 68%)`);
  context.fillStyle = ground;
  context.fillRect(0, 0, 1080, 1080);

  const place = (image: HTMLImageElement, x: number, y: number, size: number, turn: number) => {
    context.save();
    context.translate(x, y);
    context.rotate(turn);
    context.shadowColor = `hsl(${hue} 45% 28% / 0.34)`;
    context.shadowBlur = size * 0.09;
    context.shadowOffsetX = size * 0.03;
    context.shadowOffsetY = size * 0.07;
    context.drawImage(image, -size / 2, -size / 2, size, size);
    context.restore();
  };

  const start = random() * Math.PI * 2;
  const places = Array.from({ length: 6 }, (_, i) => ({
    angle: start + (i * Math.PI) / 3 + (random() - 0.5) * 0.3,
    size: 190 + random() * 90,
    turn: (random() - 0.5) * 1.4,
    image: around[i % around.length],
  }));
  for (const { angle, size, turn, image } of places) {
    const distance = 505 + random() * 40;
    const [x, y] = [540 + Math.cos(angle) * distance, 540 + Math.sin(angle) * distance];
    if (image) place(image, x, y, size, turn);
  }
  if (plate) {
    const disc = (radius: number, color: string, shadow: number) => {
      context.save();
      context.shadowColor = `hsl(${hue} 40% 25% / ${shadow})`;
      context.shadowBlur = 60;
      context.shadowOffsetY = 26;
      context.fillStyle = color;
      context.beginPath();
      context.arc(540, 540, radius, 0, Math.PI * 2);
      context.fill();
      context.restore();
    };
    disc(382, '#fffdfa', 0.4);
    disc(300, `hsl(${hue} 30% 96%)`, 0.08);
  }
  place(dish, 540, plate ? 520 : 540, plate ? 540 : 680, (random() - 0.5) * 0.12);

  return sizes.map((size) => {
    const copy = document.createElement('canvas');
    copy.width = copy.height = size;
    const scaled = copy.getContext('2d');
    if (scaled) scaled.imageSmoothingQuality = 'high';
    scaled?.drawImage(canvas, 0, 0, size, size);
    return copy.toDataURL('image/webp', 0.8).split(',')[1] ?? '';
  });
}

async function main() {
  mkdirSync(target, { recursive: true });
  const browser = await chromium.launch({ executablePath: await findChromium() });
  const page = await browser.newPage();
  // The TypeScript runner wraps each function with a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (value) => value');
  const wanted = process.argv.slice(2);
  for (const [name, look] of pictures) {
    if (!look) throw new Error(`There is no recipe "${name}".`);
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    const scene: Scene = {
      ...look,
      seed: [...name].reduce((sum, sign) => sum * 31 + sign.charCodeAt(0), 7) % 2147483647,
      dishImage: drawingOf(look.dish),
      aroundImages: [...new Intl.Segmenter().segment(look.around)].map(({ segment }) =>
        drawingOf(segment),
      ),
      sizes: Object.values(SIZES),
    };
    const files = await page.evaluate(draw, scene);
    for (const [i, suffix] of Object.keys(SIZES).entries()) {
      if (name.startsWith('person-') && suffix !== '_300x300') continue;
      writeFileSync(join(target, `${name}${suffix}.webp`), Buffer.from(files[i] ?? '', 'base64'));
    }
  }
  await browser.close();
}

void main();
