// npm run bench: how quick the app is, each figure beside its aim. `-- reads` measures one part only;
// `-- --built` takes the builds in dist/ and dist/empty/ as they are.
import { chromium } from '@playwright/test';
import { measureFrames } from './lib/benchFrames.mjs';
import { measureGroceries } from './lib/benchGroceries.mjs';
import { measureGrowth } from './lib/benchGrowth.mjs';
import { measureReads } from './lib/benchReads.mjs';
import { measureSearch } from './lib/benchSearch.mjs';
import { measureStart } from './lib/benchStart.mjs';
import { measureTabs } from './lib/benchTabs.mjs';
import { bundle } from './lib/bundle.mjs';
import { fling, toTop } from './lib/fling.mjs';
import { findChromium, installPackages, stop } from './lib/install.mjs';

const RECIPES = 1000;
/** Two recipes stand in a row, and no row is lower than 200. */
const KITCHEN_HEIGHT = (RECIPES / 2) * 200;

await installPackages();
const dist = process.env.TAVO_DIST ?? 'dist';
const emptyApp = `${dist}/empty`;
if (!process.argv.includes('--built')) {
  for (const [folder, settings] of [[dist], [emptyApp, { TAVO_EMPTY_APP: 'on' }]]) {
    const { code, output } = await bundle('web', folder, settings);
    if (code !== 0) stop(output);
  }
}

const { startBackend } = await import('../backend/main.ts');
const backend = await startBackend({
  ports: { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 },
  demoData: false,
});
const address = backend.urls.console;
const browser = await chromium.launch({ executablePath: await findChromium() });

const results = [];
function report(what, value, unit, aim, isLeast = false) {
  const digits = ['times', '%', 'MB'].includes(unit) ? 1 : 0;
  const text = (number) => `${number.toFixed(unit === 'times' ? 2 : digits)} ${unit}`;
  const ok = isLeast ? value >= aim : value <= aim;
  results.push({ what, figure: text(value), aim: `${isLeast ? '≥' : '≤'} ${text(aim)}`, ok });
}

/** The app of somebody new whose kitchen has so many recipes, with the first of them on screen. */
async function openKitchen(recipes) {
  const viewport = { width: 412, height: 915 };
  const page = await browser.newPage({ viewport, deviceScaleFactor: 2, hasTouch: true });
  const { uid } = await ask('/accounts', { onboarded: true, recipes });
  await page.addInitScript((name) => {
    window.name = name;
  }, uid);
  await page.goto(`${address}/app/`);
  await ask(`/accounts/${uid}/sign-in`, { to: uid });
  await page.getByRole('button', { name: 'Deep-dish apple pie' }).first().waitFor();
  return page;
}

const tools = { browser, backend, address, emptyApp, ask, report, openKitchen };
const parts = {
  start: () => measureStart(tools),
  reads: () => measureReads(tools),
  growth: () => measureGrowth(tools),
  search: () => measureSearch(tools),
  tabs: () => measureTabs(tools),
  frames: () => measureFrames(tools, RECIPES, KITCHEN_HEIGHT),
  kitchen: measureKitchen,
  async groceries() {
    for (const count of [20, 300]) await measureGroceries(count, tools);
  },
};

try {
  const asked = Object.keys(parts).filter((name) => process.argv.includes(name));
  for (const name of asked.length ? asked : Object.keys(parts)) await parts[name]();
} finally {
  await browser.close();
  await backend.close();
}
console.table(results);
process.exitCode = results.every(({ ok }) => ok) ? 0 : 1;

async function ask(path, body) {
  const headers = { 'Content-Type': 'application/json' };
  const answer = await fetch(address + path, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
  return answer.json();
}

async function measureKitchen() {
  const page = await openKitchen(RECIPES);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const card = page.getByRole('button', { name: 'Deep-dish apple pie' }).first();
  await page.waitForTimeout(3000);

  const first = await fling(page, KITCHEN_HEIGHT);
  report('frame while pages load, 95 of 100', first.frame95, 'ms', 18);
  report('dropped frames while pages load', first.dropped, '%', 5);
  const before = await memory(devtools);
  await toTop(page);
  const second = await fling(page, KITCHEN_HEIGHT);
  report('frame, 95 of 100', second.frame95, 'ms', 18);
  report('dropped frames', second.dropped, '%', 2);
  report('memory that a fling leaves behind', (await memory(devtools)) - before, 'MB', 2);

  await toTop(page);
  await card.waitFor();
  report('opening a recipe: name and picture', await openingTime(page, card), 'ms', 300);
  await page.close();
}

async function memory(devtools) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'JSHeapUsedSize').value / 1e6;
}

async function openingTime(page, card) {
  await page.evaluate(() => {
    const isShown = (view) => view.getBoundingClientRect().width > 0;
    function look() {
      const name = [...document.querySelectorAll('h1')].find(isShown);
      const picture = [...document.images].find((image) => image.width > 400 && image.complete);
      if (name && picture) window.openedAt = performance.now();
      else requestAnimationFrame(look);
    }
    addEventListener(
      'pointerup',
      () => {
        window.pressedAt = performance.now();
        look();
      },
      { once: true, capture: true },
    );
  });
  await card.click();
  await page.waitForFunction(() => window.openedAt);
  return page.evaluate(() => window.openedAt - window.pressedAt);
}
