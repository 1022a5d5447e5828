import type { Page } from '@playwright/test';

/** What a start may fetch until the first card shows, in kilobytes of script. */
export const MOST_SCRIPT = 4000;

/** Opens a page again that was open before, until the text shows; behind the splash it doesn't yet. */
export async function restart(page: Page, text: string) {
  await page.reload({ waitUntil: 'commit' });
  const shown = page.waitForFunction(
    (wanted) => {
      const isShown = [...document.querySelectorAll('#root :not(:has(*))')].some(
        (view) => view.textContent?.includes(wanted) && view.checkVisibility(),
      );
      if (!isShown) return undefined;
      // Most devices have the fonts.
      const scripts = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => name.endsWith('.js') && !name.includes('cjkFonts'))
        .map(({ name, decodedBodySize }) => ({ name, kilobytes: decodedBodySize / 1000 }));
      return { milliseconds: performance.now(), scripts };
    },
    text,
    { polling: 'raf' },
  );
  const { milliseconds = 0, scripts = [] } = (await (await shown).jsonValue()) ?? {};
  const script = scripts.reduce((sum, { kilobytes }) => sum + kilobytes, 0);
  return { milliseconds, script, scripts: scripts.map(({ name }) => name) };
}
