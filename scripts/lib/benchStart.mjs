import { createReadStream, existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { MOST_SCRIPT, restart } from './restart.ts';

const ROUNDS = 5;
/** The splash stays this long, whatever the app does meanwhile. */
const SPLASH_MS = 3500;
const TYPES = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' };

/** The build of the empty app, at an address of its own. */
async function serve(folder) {
  const server = createServer((request, response) => {
    const path = join(folder, new URL(request.url, 'http://x').pathname.replace(/^\/app/, ''));
    const file = extname(path) && existsSync(path) ? path : join(folder, 'index.html');
    response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { address: `http://127.0.0.1:${server.address().port}/app/`, close: () => server.close() };
}

/** A page goes on loading after its first card, and would slow down the start that is measured next. */
async function start(page, text) {
  const measured = await restart(page, text);
  await page.waitForTimeout(2000);
  return measured;
}

const middle = (values) => values.sort((a, b) => a - b)[values.length >> 1];

/** The start of people who are signed in, against an empty app and between kitchens of two sizes. */
export async function measureStart({ openKitchen, browser, emptyApp, report }) {
  const empty = await serve(emptyApp);
  const pages = {
    few: await openKitchen(20),
    many: await openKitchen(1000),
    empty: await browser.newPage({ viewport: { width: 412, height: 915 }, deviceScaleFactor: 2 }),
  };
  await pages.empty.goto(empty.address);
  const times = { few: [], many: [], empty: [] };
  let script = 0;
  // In turns, so that a busy machine slows all of them.
  for (let round = 0; round < ROUNDS; round++) {
    times.empty.push((await start(pages.empty, 'Nothing here')).milliseconds);
    const few = await start(pages.few, 'Deep-dish apple pie');
    times.few.push(few.milliseconds - SPLASH_MS);
    script = few.script;
    const many = await start(pages.many, 'Deep-dish apple pie');
    times.many.push(many.milliseconds - SPLASH_MS);
  }
  if (process.env.TAVO_BENCH_DETAILS) console.info(times);
  const [few, many, nothing] = [times.few, times.many, times.empty].map(middle);
  report('start to the first card, against an empty app', few / nothing, 'times', 1.3);
  report('script fetched until then', script, 'KB', MOST_SCRIPT);
  report('the same start with 1,000 recipes against 20', many / few, 'times', 1.1);
  await Promise.all(Object.values(pages).map((page) => page.close()));
  empty.close();
}
