import { readFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import Jimp from 'jimp-compact';
import { signedIn, type TestCaller } from '../api/testCalls';
import { readIngredient } from '../recipes/ingredientLine';
import { startTestBackend, type TestBackend } from '../testing';
import { jobEnd } from './jobs';

jest.setTimeout(300_000);

/** What the pages of this test's own site hold, by path. */
const site = new Map<string, Buffer | string>();
let server: Server;
let backend: TestBackend;
let address: string;
beforeAll(async () => {
  server = createServer(({ url = '' }, response) => void response.end(site.get(url)));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const host = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  address = `http://${host}`;
  backend = await startTestBackend({ importAllow: [host], importLimitMs: 25_000 });
});
afterAll(async () => {
  server.close();
  await backend.close();
});

/** Puts a recipe with these pictures online. */
function publish(path: string, pictures: Buffer[]) {
  const image = pictures.map((picture, i) => {
    site.set(`${path}/${i}`, picture);
    return `${address}${path}/${i}`;
  });
  const recipe = {
    '@type': 'Recipe',
    name: 'Pancakes',
    image,
    recipeIngredient: ['2 eggs', '1 cup flour'],
    recipeInstructions: 'Mix and fry.',
  };
  site.set(path, `<script type="application/ld+json">${JSON.stringify(recipe)}</script>`);
}

function person() {
  return signedIn(backend, backend.createAccount().uid);
}

/** Resolves with the number of pictures once the import has ended. */
async function importPage(call: TestCaller, path: string): Promise<unknown> {
  const { status, body } = await call('POST process_recipe', { url: address + path });
  if (status !== 200) return body.code_name;
  const { recipe_id: id } = body.data as { recipe_id: string };
  const { media } = backend.services.store.get(`recipes/${id}`)?.fields ?? {};
  return Array.isArray(media) && media.length;
}

const from64 = (text: string) => Buffer.from(text, 'base64');
const changed = (bytes: Buffer, at: number, ...values: number[]) => {
  const copy = Buffer.from(bytes);
  copy.set(values, at);
  return copy;
};

async function healthyPictures() {
  const drawn = new Jimp(40, 30, 0x3366ccff);
  for (let x = 0; x < 30; x++) drawn.setPixelColor(0xff9900ff, x, x);
  return {
    jpeg: await drawn.getBufferAsync('image/jpeg'),
    png: await drawn.getBufferAsync('image/png'),
    gif: from64('R0lGODlhAQABAIAAAP8AAAAAACH5BAAAAAAALAAAAAABAAEAAAICRAEAOw=='),
    webp: from64('UklGRiIAAABXRUJQVlA4IBYAAAAwAQCdASoBAAEADsD+JaQAA3AAAAAA'),
  };
}

/** The decoder looks without end for samples of colours that have none. */
function withoutSamples(jpeg: Buffer): Buffer {
  const colours = jpeg.indexOf('ffc0', 'hex') + 10;
  return [1, 4, 7].reduce((bytes, at) => changed(bytes, colours + at, 0), jpeg);
}

/** They claim more points than the machine has memory for. */
const lying = ({ jpeg, png, gif, webp }: Awaited<ReturnType<typeof healthyPictures>>) => [
  changed(jpeg, jpeg.indexOf('ffc0', 'hex') + 5, 255, 255, 255, 255),
  changed(png, 16, 0, 1, 0, 0, 0, 1, 0, 0),
  changed(gif, 6, 40, 35, 40, 35),
  changed(gif, gif.indexOf(0x2c, 19) + 5, 255, 255, 255, 255),
  changed(webp, 26, 255, 63, 255, 63),
];

test('damaged and lying pictures cost a recipe its picture, and nobody anything else', async () => {
  const call = await person();
  const healthy = await healthyPictures();
  // The same damage each time.
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const damaged = Object.values(healthy).flatMap((picture) =>
    Array.from({ length: 8 }, (_, i) => {
      const copy = changed(picture, random(picture.length), random(256));
      for (let n = 0; n < i; n++) copy[12 + random(copy.length - 12)] = random(256);
      return i % 4 === 3 ? copy.subarray(0, random(copy.length)) : copy;
    }),
  );
  const pictures = [withoutSamples(healthy.jpeg), ...lying(healthy), ...damaged];
  for (let i = 0; i < pictures.length; i += 4) {
    publish(`/damaged-${i}`, pictures.slice(i, i + 4));
    expect(await importPage(call, `/damaged-${i}`)).toEqual(expect.any(Number));
  }
  publish('/healthy', Object.values(healthy));
  expect(await importPage(call, '/healthy')).toBe(4);
});

test('damaged and lying photos are no recipe, and the next photo is read', async () => {
  const call = await person();
  const { store } = backend.services;
  const importPhoto = async (photo: Buffer) => {
    const encodedImages = [`data:image/jpeg;base64,${photo.toString('base64')}`];
    const { body } = await call('POST process_recipe_image_async', { encodedImages });
    const [job] = store.query({
      from: 'processing_queue',
      where: [['entry_id', '==', String(body.userKitchenRecipeDocUid)]],
    });
    const { status, error } = (await jobEnd(store, job?.id ?? '')) ?? {};
    return error ?? status;
  };
  const healthy = await healthyPictures();
  // This one is never done.
  expect(await importPhoto(withoutSamples(healthy.jpeg))).toBe('IMPORT_PROCESSING_FAILED');
  // The others are, however busy the machine is.
  backend.services.settings.importLimitMs = 240_000;
  for (const photo of lying(healthy)) expect(await importPhoto(photo)).toBe('EMPTY_RECIPE_CONTENT');
  const printed = readFileSync(join(__dirname, '../samples/photos/printed-recipe.jpg'));
  expect(await importPhoto(printed)).toBe('completed');
});

test('others are answered while a page full of numbers is read', async () => {
  const call = await person();
  const numbers = Array.from({ length: 400_000 }, (_, i) => 100_000 + i).join(' ');
  site.set('/numbers', `<h1>Numbers</h1><p>${numbers}`);
  const start = performance.now();
  const reading = importPage(call, '/numbers').then(() => 'read');
  let longest = 0;
  for (let last = start; ; ) {
    const news = await Promise.race([reading, call('GET profile_visibility')]);
    longest = Math.max(longest, performance.now() - last);
    last = performance.now();
    if (news === 'read') break;
  }
  expect(longest).toBeLessThan((performance.now() - start) / 2);
});

test('a line full of numbers or signs takes no longer to read than others', () => {
  const cost = (line: string) => {
    const before = process.cpuUsage().user;
    for (let n = 0; n < 300; n++) readIngredient(`${n} ${line}`);
    return process.cpuUsage().user - before;
  };
  const ordinary = 'cups all-purpose flour, sifted, and a little more for the board';
  cost(ordinary);
  const limit = 8 * cost(ordinary);
  for (const part of ['1 2 3 ', '1/2 ', '½ ', '7', '1,', '.']) {
    expect(cost(part.repeat(400))).toBeLessThan(limit);
  }
});

test('an import that ends the back end each time is given up', async () => {
  const { store } = backend.services;
  const { uid } = backend.createAccount();
  publish('/deadly', []);
  const id = store.add('processing_queue', {
    user_id: uid,
    status: 'processing',
    position: 1,
    recipe_id: 'deadly',
    medium: 'web',
    url: `${address}/deadly`,
    starts: 5,
  });
  const call = await signedIn(backend, uid);
  // The next one takes the queue up again.
  publish('/harmless', []);
  expect(await importPage(call, '/harmless')).toBe(0);
  expect(store.get(`processing_queue/${id}`)?.fields).toMatchObject({
    status: 'failed',
    error: 'IMPORT_TIMEOUT',
  });
});

test('the back end can be ended while a picture hangs', async () => {
  const other = await startTestBackend({ importAllow: backend.services.settings.importAllow });
  publish('/hanging', [withoutSamples((await healthyPictures()).jpeg)]);
  const call = await signedIn(other, other.createAccount().uid);
  const asked = new Promise((resolve) =>
    server.on('request', ({ url }) => url === '/hanging/0' && resolve(url)),
  );
  await call('POST process_recipe_async', { url: `${address}/hanging` });
  await asked;
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const start = performance.now();
  await other.close();
  expect(performance.now() - start).toBeLessThan(20_000);
});
