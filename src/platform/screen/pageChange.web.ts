import { enterPage, PAGE } from './focus.web';
import type * as phone from './pageChange';

const HEADINGS = 'h1, h2, h3, [role="heading"]';
const SHORTEST_PAUSE = 50;
/** For a page that comes over the connection, or a window above it that has yet to close. */
const PATIENCE = 60_000;

const appName = document.title;
let next: ReturnType<typeof setTimeout> | undefined;
let isFirst = true;

const isOutOfReach = (element: Element) => !!element.closest('[inert], [aria-hidden="true"]');
// biome-ignore lint/performance/useDomNodeTextContent: words that stand in lines of their own would stick together
const nameOf = (heading: HTMLElement) => heading.innerText.trim().replace(/\s+/g, ' ');

/**
 * A covered screen leaves the way of the Tab key: the stack hides it from screen readers only. The new
 * one says what it is: the window bears its name, and its heading takes the focus, which would fall
 * back to the start of the document.
 */
export const onPageChange: typeof phone.onPageChange = () => {
  for (const page of document.querySelectorAll<HTMLElement>(PAGE)) {
    page.inert = page.ariaHidden === 'true';
  }
  clearTimeout(next);
  document.title = appName;
  // The first page is read from its start.
  arrive(Date.now(), isFirst);
  isFirst = false;
};

function arrive(since: number, isDone: boolean) {
  // The innermost of those that show.
  const page = [...document.querySelectorAll(PAGE)].filter((one) => !isOutOfReach(one)).at(-1);
  const heading = [...(page?.querySelectorAll<HTMLElement>(HEADINGS) ?? [])].find(
    (one) => nameOf(one) && !isOutOfReach(one),
  );
  if (page && heading) {
    document.title = `${nameOf(heading)} – ${appName}`;
    if (!isDone) enterPage(page, heading);
    // Else the focus is in a window above the page, which has yet to close.
    if (isDone || page.contains(document.activeElement)) return;
  }
  // More and more seldom: to read the headings costs the browser a layout.
  const waited = Date.now() - since;
  if (waited > PATIENCE) return;
  next = setTimeout(arrive, Math.max(SHORTEST_PAUSE, waited / 10), since, isDone);
}
