/** How long it takes from a tap on a tab until what it showed before is there again. */
export async function measureTabs({ openKitchen, report }) {
  const page = await openKitchen(20);
  // Screens have tabs too.
  const bar = page.getByRole('tablist').filter({ has: page.getByRole('tab', { name: 'Home' }) });
  const tabs = bar.getByRole('tab');
  for (const index of [1, 2, 3, 0]) {
    await tabs.nth(index).click();
    await page.waitForTimeout(4000);
    const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
    if (await close.isVisible()) await close.click();
  }

  const times = [];
  for (const index of [3, 0, 2, 0, 1, 0]) {
    times.push(await page.evaluate(switchTo, index));
    await page.waitForTimeout(1000);
  }
  if (process.env.TAVO_BENCH_DETAILS) console.info(times);
  report('a switch to a tab seen before', Math.max(...times), 'ms', 100);
  await page.close();
}

/** In the page: taps the tab and waits for the frame after the one that shows it. */
async function switchTo(index) {
  const frame = () => new Promise(requestAnimationFrame);
  const under = () => document.elementFromPoint(206, 400);
  const before = under();
  await frame();
  const begin = performance.now();
  const bar = document.querySelector('[role="tablist"]:has([aria-label="Home"])');
  bar.querySelectorAll('[role="tab"]')[index].click();
  do await frame();
  while (under() === before && performance.now() - begin < 5000);
  await frame();
  return performance.now() - begin;
}
