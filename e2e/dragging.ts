import { expect, type Locator } from '@playwright/test';

export type Pointer = 'mouse' | 'finger';
export const POINTERS: Pointer[] = ['mouse', 'finger'];

type Point = { x: number; y: number };

const middleOf = (element: Locator): Promise<Point> =>
  element.evaluate((node) => {
    const { x, y, width, height } = node.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });

async function handOf(element: Locator, pointer: Pointer) {
  const page = element.page();
  if (pointer === 'mouse') {
    return {
      press: ({ x, y }: Point) => page.mouse.move(x, y).then(() => page.mouse.down()),
      move: ({ x, y }: Point) => page.mouse.move(x, y),
      release: () => page.mouse.up(),
    };
  }
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    press: (point: Point) => touch('touchStart', point),
    move: (point: Point) => touch('touchMove', point),
    release: () => touch('touchEnd'),
  };
}

/** Pulls sideways from the middle of an element; to the left for a negative distance. */
export async function swipe(element: Locator, distance: number, pointer: Pointer) {
  await element.hover();
  const { x, y } = await middleOf(element);
  const hand = await handOf(element, pointer);
  await hand.press({ x, y });
  for (let step = 1; step <= 10; step++) {
    await hand.move({ x: x + (distance * step) / 10, y });
    await element.evaluate(() => new Promise(requestAnimationFrame));
  }
  await hand.release();
}

/** The library raises the item that it carries above the others. */
const heightOf = (element: Locator) =>
  element.evaluate((node) => {
    let sum = 0;
    for (let up: Element | null = node; up; up = up.parentElement) {
      sum += Number(getComputedStyle(up).zIndex) || 0;
    }
    return sum;
  });

/** Takes an item of a sortable list by its grip and drops it on another. Both must be in view. */
export async function dragOnto(grip: Locator, target: Locator, pointer: Pointer) {
  // Waits until it no longer moves.
  await grip.hover();
  const [from, to] = [await middleOf(grip), await middleOf(target)];
  const hand = await handOf(grip, pointer);
  const atRest = await heightOf(grip);
  await hand.press(from);
  await expect.poll(() => heightOf(grip)).toBeGreaterThan(atRest);
  for (let step = 1; step <= 10; step++) {
    const along = (start: number, end: number) => start + ((end - start) * step) / 10;
    await hand.move({ x: along(from.x, to.x), y: along(from.y, to.y) });
    await grip.evaluate(() => new Promise(requestAnimationFrame));
  }
  await expect.poll(() => middleOf(target)).not.toEqual(to);
  await hand.release();
}
