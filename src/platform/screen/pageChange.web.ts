import type { View } from 'react-native';

import { lastVisited } from './keyboard.web';
import { moveFocus } from './moveFocus.web';
import type * as phone from './pageChange';

/** What the stack puts around a screen. It hides a covered one from screen readers, not from keys. */
const SCREENS = '[style^="display: flex; visibility"]';
const HEADINGS = 'h1, h2, h3, [role="heading"]';
const SHORTEST_PAUSE = 50;
/** For a page that comes over the connection, or a window above it that has yet to close. */
const PATIENCE = 60_000;

const appName = document.title;
/** Where the focus was when a screen was covered. */
const leftAt = new WeakMap<Element, HTMLElement | undefined>();
/** There it goes on, as that screen shows again. */
let wayBack: HTMLElement | undefined;
let next: ReturnType<typeof setTimeout> | undefined;
let isFirst = true;

const isOutOfReach = (element: Element) => !!element.closest('[inert], [aria-hidden="true"]');
// biome-ignore lint/performance/useDomNodeTextContent: words that stand in lines of their own would stick together
const nameOf = (heading: HTMLElement) => heading.innerText.trim().replace(/\s+/g, ' ');
/** Going back to a text field would bring up a phone's keyboard. */
const isField = (element: Element) => element.matches('input, textarea');

/** Not for what has gone meanwhile, or is hidden for some frames yet. */
function takeFocus(element: HTMLElement | undefined): boolean {
  if (!element || isOutOfReach(element)) return false;
  moveFocus(element as unknown as View);
  return document.activeElement === element;
}

/**
 * A covered screen leaves the way of the Tab key, and the new one says what it is: the window bears its
 * name, and its heading takes the focus, which would fall back to the start of the document.
 */
export const onPageChange: typeof phone.onPageChange = () => {
  for (const screen of document.querySelectorAll<HTMLElement>(SCREENS)) {
    const isCovered = screen.ariaHidden === 'true';
    if (isCovered && !screen.inert) leftAt.set(screen, findPlace(screen));
    if (!isCovered && screen.inert) wayBack = leftAt.get(screen);
    screen.inert = isCovered;
  }
  clearTimeout(next);
  document.title = appName;
  // The first page is read from its start.
  arrive(Date.now(), isFirst);
  isFirst = false;
};

/** With a sheet or a menu that leads to the next page, it is what opened that. */
function findPlace(screen: Element): HTMLElement | undefined {
  const { activeElement } = document;
  const isHere = activeElement instanceof HTMLElement && screen.contains(activeElement);
  const place = isHere ? activeElement : lastVisited(screen);
  return place && !isField(place) ? place : undefined;
}

function arrive(since: number, isDone: boolean) {
  // The innermost of those that show.
  const screen = [...document.querySelectorAll(SCREENS)].filter((one) => !isOutOfReach(one)).at(-1);
  const heading = [...(screen?.querySelectorAll<HTMLElement>(HEADINGS) ?? [])].find(
    (one) => nameOf(one) && !isOutOfReach(one),
  );
  if (heading) document.title = `${nameOf(heading)} – ${appName}`;

  const { activeElement } = document;
  const isLost = !activeElement || activeElement === document.body || isOutOfReach(activeElement);
  if (heading && isLost && !isDone) takeFocus(wayBack) || takeFocus(heading);
  // Else it is in a window above the page, which has yet to close.
  const isOnPage = screen?.contains(document.activeElement);
  if (heading && (isDone || isOnPage)) wayBack = undefined;
  else lookAgain(since, isDone);
}

/** More and more seldom: to read the headings costs the browser a layout. */
function lookAgain(since: number, isDone: boolean) {
  const waited = Date.now() - since;
  if (waited > PATIENCE) return;
  next = setTimeout(arrive, Math.max(SHORTEST_PAUSE, waited / 10), since, isDone);
}
