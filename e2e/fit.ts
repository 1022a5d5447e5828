/*
 * Sets the font size of the browser, and finds texts that do not fit their place. expectFit sends
 * findMisfits into the page, so that function can use nothing declared outside itself. It walks
 * through the text nodes, passes over those out of sight, and notes a line for each fault.
 * expectFit asks again until the list is empty, which gives a page time to settle.
 */
import { expect, type Page } from '@playwright/test';

/** As set in the settings of a phone or browser; 100 is usual. */
export async function setTextSize(page: Page, percent: number) {
  // Such a session exists in Chromium only.
  const browser = await page.context().newCDPSession(page);
  // In pixels: 100 gives 16, 200 gives 32, and 130 gives 20.8, rounded to 21.
  const standard = Math.round(0.16 * percent);
  await browser.send('Page.setFontSizes', { fontSizes: { standard } });
}

/** Runs in the page: texts that leave their button or the window, cut headings, and words broken anywhere. */
function findMisfits() {
  const misfits: string[] = [];
  // A list that scrolls sideways may reach beyond the window, so the parents are searched for one.
  const isInSidewaysList = (element: Element | null): boolean =>
    element !== null &&
    (/auto|scroll/.test(getComputedStyle(element).overflowX) ||
      isInSidewaysList(element.parentElement));
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const box = text.parentElement;
    if (!box?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    // The range measures the text itself, which can be larger than the element around it.
    const range = document.createRange();
    range.selectNodeContents(text);
    const place = range.getBoundingClientRect();
    const isInView =
      place.bottom > 0 && place.top < innerHeight && place.left < innerWidth && place.right > 0;
    if (!place.width || !isInView || box.closest('[aria-hidden="true"]')) continue;

    const button = box.closest('button, [role="button"], [role="tab"]')?.getBoundingClientRect();
    // What ends in dots takes no more room than its box.
    const isBounded = getComputedStyle(box).overflow !== 'visible';
    const { left, right } = isBounded ? box.getBoundingClientRect() : place;
    if ((left < -1 || right > innerWidth + 1) && !isInSidewaysList(box)) {
      misfits.push(`leaves the window: ${text.data}`);
    }
    const overflows =
      box.scrollWidth > box.clientWidth + 1 || box.scrollHeight > box.clientHeight + 2;
    // A box of one pixel at most is a usual way to keep text for screen readers only, so it does
    // not count as cut.
    const isUnseen = box.clientWidth <= 1;
    if (isBounded && overflows && !isUnseen && box.closest('h1, h2, [role="heading"]')) {
      misfits.push(`cut: ${text.data}`);
    }
    if (
      button &&
      (left < button.left - 1 ||
        right > button.right + 1 ||
        place.top < button.top - 3 ||
        place.bottom > button.bottom + 3)
    ) {
      misfits.push(`leaves its button: ${text.data}`);
    }
    // What follows a soft hyphen may begin a line.
    for (const { 0: word, index } of text.data.matchAll(/(?<![\p{L}\u00AD])\p{L}{4,}/gu)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      // A word gives a rectangle for each line it touches. Tops of 100 and 124 mean that it was
      // broken; rounding keeps tiny differences from counting as lines.
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
      if (lines.size > 1) misfits.push(`broken: ${word}`);
    }
  }
  return misfits;
}

export const expectFit = (page: Page) => expect.poll(() => page.evaluate(findMisfits)).toEqual([]);
