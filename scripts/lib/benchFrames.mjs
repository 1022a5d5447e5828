import { fling, toTop } from './fling.mjs';

/** A slow phone. */
const SLOWDOWN = 4;

/** The share of frames in time while a large kitchen is flung through, first loading and then loaded. */
export async function measureFrames({ openKitchen, report }, recipes, height) {
  const page = await openKitchen(recipes);
  await page.waitForTimeout(3000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const loading = await fling(page, height);
  report('frames in time on a slow phone, while pages load', loading.inTime, '%', 90, true);
  await toTop(page);
  const loaded = await fling(page, height);
  report('frames in time on a slow phone, all loaded', loaded.inTime, '%', 99, true);
  await page.close();
}
