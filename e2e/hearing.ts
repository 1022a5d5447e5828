import type { Page } from '@playwright/test';

/**
 * What a screen reader says by itself from now on, oldest first. Call it before the app opens: some
 * live regions can only be followed from their beginning.
 */
export async function listen(page: Page): Promise<string[]> {
  const heard: string[] = [];
  await page.exposeFunction('hear', (text: string) => heard.push(text));
  await page.addInitScript(() => {
    const { hear } = globalThis as unknown as { hear: (text: string) => void };
    const live = '[aria-live="polite"], [aria-live="assertive"], [role="alert"], [role="status"]';

    /** Readers pass over what is hidden, and over what lies outside of an open dialogue. */
    function isOutOfHearing(element: Element): boolean {
      const root = element.getRootNode();
      if (root instanceof ShadowRoot) return isOutOfHearing(root.host);
      const dialogue = [...document.querySelectorAll('[role="dialog"], dialog[open]')].at(-1);
      return (
        !element.isConnected ||
        element.closest('[inert], [aria-hidden="true"]') !== null ||
        (dialogue !== undefined && !dialogue.contains(element))
      );
    }
    function follow(root: Node) {
      const observer = new MutationObserver((changes) => {
        for (const { type, target, addedNodes } of changes) {
          // A region that comes with its words has nobody listening yet.
          const region = (target instanceof Element ? target : target.parentElement)?.closest(live);
          if (!region || isOutOfHearing(region)) continue;
          // What goes is passed over.
          const nodes = type === 'childList' ? [...addedNodes] : [target];
          for (const { textContent } of nodes) if (textContent) hear(textContent);
        }
      });
      observer.observe(root, { childList: true, characterData: true, subtree: true });
    }

    follow(document);
    const attachShadow = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function (init) {
      const root = attachShadow.call(this, init);
      follow(root);
      return root;
    };
  });
  return heard;
}
