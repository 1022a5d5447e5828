import { useLayoutEffect } from 'react';

import { focusBox } from './keyboard.web';
import type * as phone from './listCells';

type Cell = {
  view: HTMLElement;
  list: HTMLElement;
  index: number;
  item: string | undefined;
  itemAt: (index: number) => string | undefined;
};

const cells = new WeakMap<Element, Cell>();
const unsortedLists = new Set<HTMLElement>();
/** The cell with the focus, as it was then. */
let visited: Cell | undefined;
let isPressed = false;
let changedAt = 0;
let isWaiting = false;

/** A list that scrolls isn't sorted before it rests. */
const PAUSE_MS = 150;

/** The Tab key and a screen reader follow the order of the page: the cells stand in it as on the screen. */
export const useListCell: typeof phone.useListCell = (ref, index, itemAt) => {
  useLayoutEffect(() => {
    const view = ref.current as unknown as HTMLElement | null;
    const list = view?.parentElement;
    if (!view || !list) return;
    if (cells.get(view)?.index !== index) {
      unsortedLists.add(list);
      sortSoon();
    }
    cells.set(view, { view, list, index, item: itemAt(index), itemAt });
    return () => {
      if (visited?.view === view) queueMicrotask(followFocus);
    };
  });
  return 0;
};

export function prepareListCells() {
  document.addEventListener('focusin', ({ target }) => {
    visited = cellAround(target as Element);
  });
  const press = ({ target }: Event) => {
    isPressed = true;
    if (!visited?.view.contains(target as Element)) visited = undefined;
  };
  const release = () => {
    isPressed = false;
    sortSoon();
  };
  window.addEventListener('pointerdown', press, true);
  window.addEventListener('pointerup', release, true);
  window.addEventListener('pointercancel', release, true);
  window.addEventListener('keydown', ({ key }) => key === 'Tab' && sortLists(), true);
}

/** One timer serves a whole fling: one for each cell that comes would slow it down. */
function sortSoon() {
  changedAt = performance.now();
  if (isWaiting) return;
  isWaiting = true;
  setTimeout(sortAtRest, PAUSE_MS);
}

function sortAtRest() {
  if (performance.now() - changedAt < PAUSE_MS) {
    setTimeout(sortAtRest, PAUSE_MS);
    return;
  }
  isWaiting = false;
  sortLists();
}

function sortLists() {
  // A button that moves in the page between press and release gets no click.
  if (isPressed) return;
  for (const list of unsortedLists) sortCells(list);
  unsortedLists.clear();
}

/** Moves as few cells as it can, and never the one with the focus, which would lose it. */
function sortCells(list: HTMLElement) {
  const views = inOrder(list).map(({ view }) => view);
  if (views.length === 0) return;
  const focused = views.findIndex((view) => view.contains(document.activeElement));
  // Scrolling moves cells from one end to the other: the middle is among those that stayed.
  const fixed = focused < 0 ? views.length >> 1 : focused;
  views.slice(fixed).reduce((view, next) => {
    if (view.nextSibling !== next) view.after(next);
    return next;
  });
  views.slice(0, fixed + 1).reduceRight((view, previous) => {
    if (view.previousSibling !== previous) view.before(previous);
    return previous;
  });
}

const inOrder = (list: HTMLElement) =>
  [...list.children]
    .flatMap((view) => cells.get(view) ?? [])
    .sort((one, other) => one.index - other.index);

function cellAround(element: Element | null): Cell | undefined {
  for (let view = element; view; view = view.parentElement) {
    const cell = cells.get(view);
    if (cell) return cell;
  }
}

/** The next key press mustn't reach another item only because it took over the cell with the focus. */
function followFocus() {
  if (!visited) return;
  const { view, list, index, item, itemAt } = visited;
  const focused = document.activeElement as HTMLElement;
  if (focused !== document.body && !view.contains(focused)) return;
  const now = view.isConnected ? cells.get(view) : undefined;
  if (now?.item === item) {
    visited = now;
    return;
  }
  const isOnlyScrolledAway = itemAt(index) === item;
  visited = isOnlyScrolledAway ? now : undefined;
  if (isOnlyScrolledAway) {
    focusBox(view);
  } else {
    focused.blur();
    controlNear(list, index)?.focus({ preventScroll: true });
  }
}

/** In what took the place of an item that is gone, or else in what is nearest. */
function controlNear(list: HTMLElement, index: number) {
  const sorted = inOrder(list);
  const below = sorted.filter((cell) => cell.index >= index);
  const above = sorted.filter((cell) => cell.index < index).reverse();
  for (const { view } of [...below, ...above]) {
    const controls = [...view.querySelectorAll<HTMLElement>('*')];
    const control = controls.find((one) => one.tabIndex >= 0 && one.checkVisibility());
    if (control) return control;
  }
}
