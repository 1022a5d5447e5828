import { fling, toTop } from './fling.mjs';

/** A slow phone. */
const SLOWDOWN = 4;
/** Each loads its pages once. The best counts: what else the machine does can only make frames late. */
const KITCHENS = 3;

/** The share of frames in time while a large kitchen is flung through, first loading and then loaded. */
export async function measureFrames({ openKitchen, report }, recipes, height) {
  let page;
  let loading = 0;
  for (let kitchen = 0; kitchen < KITCHENS; kitchen++) {
    await page?.close();
    page = await openKitchen(recipes);
    await page.waitForTimeout(3000);
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    loading = Math.max(loading, (await fling(page, height)).inTime);
  }
  report('frames in time on a slow phone, while pages load', loading, '%', 90, true);
  await toTop(page);
  const loaded = await fling(page, height);
  report('frames in time on a slow phone, all loaded', loaded.inTime, '%', 99, true);
  await page.close();
}
