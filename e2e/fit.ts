import { expect, type Page } from '@playwright/test';

/** As set in the settings of a phone or browser; 100 is usual. */
export async function setTextSize(page: Page, percent: number) {
  const browser = await page.context().newCDPSession(page);
  const standard = Math.round(0.16 * percent);
  await browser.send('Page.setFontSizes', { fontSizes: { standard } });
}

/** Runs in the page: texts that leave their button or the window, and words broken anywhere. */
function findMisfits() {
  const misfits: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const box = text.parentElement;
    if (!box?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const range = document.createRange();
    range.selectNodeContents(text);
    const place = range.getBoundingClientRect();
    const isInView = place.bottom > 0 && place.top < innerHeight && place.left < innerWidth;
    if (!place.width || !isInView || box.closest('[aria-hidden="true"]')) continue;

    const button = box.closest('button, [role="button"], [role="tab"]')?.getBoundingClientRect();
    // What ends in dots takes no more room than its box.
    const { left, right } =
      getComputedStyle(box).overflow === 'visible' ? place : box.getBoundingClientRect();
    if (
      button &&
      (left < button.left - 1 ||
        right > button.right + 1 ||
        place.top < button.top - 3 ||
        place.bottom > button.bottom + 3)
    ) {
      misfits.push(`leaves its button: ${text.data}`);
    }
    for (const { 0: word, index } of text.data.matchAll(/\p{L}{4,}/gu)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
      if (lines.size > 1) misfits.push(`broken: ${word}`);
    }
  }
  return misfits;
}

export const expectFit = (page: Page) =>
  expect.poll(() => page.evaluate(findMisfits), { timeout: 15_000 }).toEqual([]);
