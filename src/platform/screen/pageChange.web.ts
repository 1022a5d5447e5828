/** What the stack puts around a screen. It hides a covered one from screen readers, not from keys. */
const SCREENS = '[style^="display: flex; visibility"]';
const HEADINGS = 'h1, h2, h3, [role="heading"]';
const PAUSE = 50;
/** For a page that comes over the connection, or a window above it that has yet to close. */
const PATIENCE = 5000;

const appName = document.title;
/** Where the focus was when a screen was covered. */
const leftAt = new WeakMap<Element, HTMLElement>();
let next: ReturnType<typeof setTimeout> | undefined;
let isFirst = true;

const isOutOfReach = (element: Element) => !!element.closest('[inert], [aria-hidden="true"]');
/** Going back to a text field would bring up a phone's keyboard. */
const isField = (element: Element) => element.matches('input, textarea');

/** Not for what has gone meanwhile, or is hidden for some frames yet. */
function takeFocus(element: HTMLElement | undefined): boolean {
  if (!element || isOutOfReach(element)) return false;
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

/**
 * A covered screen leaves the way of the Tab key, and the new one says what it is: the window bears its
 * name, and its heading takes the focus, which would fall back to the start of the document.
 */
export function onPageChange(): void {
  const { activeElement } = document;
  for (const screen of document.querySelectorAll<HTMLElement>(SCREENS)) {
    const isCovered = screen.ariaHidden === 'true';
    const isLeft = isCovered && !screen.inert && screen.contains(activeElement);
    if (isLeft && activeElement && !isField(activeElement)) {
      leftAt.set(screen, activeElement as HTMLElement);
    }
    screen.inert = isCovered;
  }
  clearTimeout(next);
  document.title = appName;
  // The first page is read from its start.
  arrive(Date.now() + PATIENCE, isFirst);
  isFirst = false;
}

function arrive(until: number, isDone: boolean) {
  // The innermost of those that show.
  const screen = [...document.querySelectorAll(SCREENS)].filter((one) => !isOutOfReach(one)).at(-1);
  const heading = [...(screen?.querySelectorAll<HTMLElement>(HEADINGS) ?? [])].find(
    (one) => !isOutOfReach(one),
  );
  if (heading?.textContent) document.title = `${heading.textContent} – ${appName}`;

  const { activeElement } = document;
  const isLost = !activeElement || activeElement === document.body || isOutOfReach(activeElement);
  if (screen && heading && isLost && !isDone) {
    takeFocus(leftAt.get(screen)) || takeFocus(heading);
  }
  const hasArrived = heading && (isDone || screen?.contains(document.activeElement));
  if (!hasArrived && Date.now() < until) next = setTimeout(arrive, PAUSE, until, isDone);
}
