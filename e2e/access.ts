import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import type axe from 'axe-core';

const checker = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** These belong to the brand and stay as they are, also where they are faint. */
const GIVEN_COLOURS = [
  ...['#ff5059', '#bbbbbb'],
  // The grounds of a tab's track, of buttons that have done their work and of people without a picture.
  ...['#ebebeb', '#dddddd', '#c2c2c2'],
  // The grounds of the six tastes, whose names and figures have the same colour, only stronger.
  ...['#ffede6', '#fff3e1', '#e6f8eb', '#ffe7e6', '#fffae1', '#f3f0eb'],
  // The shares of carbohydrates, protein and fat.
  ...['#fda51d', '#f865a2', '#8cabfd'],
];

/** Runs in the page. */
async function findFaults(givenColours: string[]) {
  const { run } = (globalThis as unknown as { axe: typeof axe }).axe;
  const { violations } = await run(document, {
    resultTypes: ['violations'],
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa', 'best-practice'],
    preload: false,
    // Browsers let the keyboard into an area that scrolls and holds nothing to press.
    rules: { 'scrollable-region-focusable': { enabled: false } },
  });

  /** The checker reads texts that stand apart as one word, and initials that stand in for a picture. */
  function holdsItsTexts(selector: string) {
    const button = document.querySelector(selector);
    const name = button?.getAttribute('aria-label')?.toLowerCase() ?? '';
    const texts = document.createTreeWalker(button ?? document, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { textContent, parentElement } = texts.currentNode;
      const isHidden = parentElement?.closest('[aria-hidden="true"]');
      if (!isHidden && !name.includes(textContent?.trim().toLowerCase() ?? '')) return false;
    }
    return true;
  }
  const isExcused = (rule: string, { any, target }: axe.NodeResult) =>
    rule === 'color-contrast'
      ? any.some(({ data }) =>
          [data?.fgColor, data?.bgColor].some((colour) => givenColours.includes(colour)),
        )
      : rule === 'label-content-name-mismatch' && holdsItsTexts(String(target[0]));

  /** The checker looks for what is hidden from screen readers, not for what nobody sees. */
  const unseen = [
    ...document.querySelectorAll<HTMLElement>('a, button, input, textarea, [tabindex]'),
  ]
    .filter((control) => control.tabIndex >= 0 && !control.closest('[inert], :disabled'))
    .filter((control) => control.checkVisibility({ visibilityProperty: true }))
    .filter((control) => !control.checkVisibility({ opacityProperty: true }))
    .map((control) => ({
      id: 'unseen-focus',
      help: 'The Tab key reaches what is hidden',
      html: control.outerHTML,
      details: undefined,
    }));

  const faults = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) =>
      nodes
        .filter((node) => !isExcused(id, node))
        .map(({ html, any }) => ({ id, help, html, details: any[0]?.message })),
    );
  return [...faults, ...unseen];
}

/**
 * Nothing on the screen may keep people out who use a keyboard, a screen reader or weak eyes. What is
 * still fading in or on its way gets the time to arrive.
 */
export async function expectAccess(page: Page) {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(checker);
  await expect.poll(() => page.evaluate(findFaults, GIVEN_COLOURS)).toEqual([]);
}
