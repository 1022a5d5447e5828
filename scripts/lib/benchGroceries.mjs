import { fling } from './fling.mjs';

const TICKS = 7;

/** Scrolls and ticks a grocery list of this many items. */
export async function measureGroceries(count, { browser, address, ask, report }) {
  const viewport = { width: 412, height: 915 };
  const page = await browser.newPage({ viewport, deviceScaleFactor: 2, hasTouch: true });
  const { uid } = await ask('/accounts', { onboarded: true, groceries: count });
  await page.addInitScript(offerRows);
  await page.addInitScript((name) => {
    window.name = name;
  }, uid);
  await page.goto(`${address}/app/grocery-list`);
  await ask(`/accounts/${uid}/sign-in`, { to: uid });
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.waitForTimeout(4000);

  const ticks = [];
  for (let i = 0; i < TICKS; i++) ticks.push(await page.evaluate(tick));
  const middle = (name) => ticks.map((one) => one[name]).sort((a, b) => a - b)[TICKS >> 1];
  const list = `${count} groceries:`;
  report(`${list} a tick shows`, middle('shownAfter'), 'ms', 34);
  report(`${list} longest frame of a tick`, middle('longestFrame'), 'ms', 51);
  report(`${list} other rows that a tick draws again`, middle('redrawn'), 'rows', 0);

  const { frame95, dropped } = await fling(page);
  report(`${list} frame, 95 of 100`, frame95, 'ms', 18);
  // The fling of a short list is over in a few frames.
  if (count > 100) report(`${list} dropped frames`, dropped, '%', 5);
  await page.close();
}

/** In the page: the properties of each row, which are another object once it was drawn again. */
function offerRows() {
  window.readRows = () => {
    const rows = new Map();
    const visit = (first) => {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        const props = fiber.memoizedProps;
        if (props?.itemId && 'isRemoved' in props) rows.set(props.itemId, props);
        else visit(fiber.child);
      }
    };
    const root = document.getElementById('root');
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'));
    visit(root[key].stateNode.current);
    if (rows.size === 0) throw new Error('No rows were found.');
    return rows;
  };
}

/** In the page: ticks the topmost item, and watches until it has moved to the completed ones. */
async function tick() {
  const frame = () => new Promise(requestAnimationFrame);
  const top = (view) => view.getBoundingClientRect().top;
  const boxes = [...document.querySelectorAll('[role="checkbox"][aria-checked="false"]')];
  const [box] = boxes.sort((a, b) => top(a) - top(b));
  const before = window.readRows();

  await frame();
  const begin = performance.now();
  box.click();
  do await frame();
  while (box.ariaChecked !== 'true');
  const shownAfter = performance.now() - begin;

  let longestFrame = 0;
  for (let last = performance.now(); last - begin < 1200; last = performance.now()) {
    await frame();
    longestFrame = Math.max(longestFrame, performance.now() - last);
  }
  const again = [...window.readRows()].filter(([id, now]) => (before.get(id) ?? now) !== now);
  return { shownAfter, longestFrame, redrawn: again.length };
}
