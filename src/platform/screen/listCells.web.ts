import type * as phone from './listCells';

const ROW = '[data-index]';
/** A list that scrolls isn't sorted before it rests. */
const PAUSE_MS = 150;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Each row says in the page what it shows. More work for each would slow down a fling. */
export const useListCell: typeof phone.useListCell = (index, itemAt) => ({
  dataSet: { index, item: itemAt(index) },
});

/** The Tab key and a screen reader follow the order of the page: the rows stand in it as on the screen. */
export function prepareListCells() {
  const changes = new MutationObserver(sortSoon);
  changes.observe(document.body, { subtree: true, attributeFilter: ['data-index'] });
  window.addEventListener('keydown', ({ key }) => key === 'Tab' && sortLists(), true);
}

function sortSoon() {
  clearTimeout(timer);
  // A button that moves in the page between press and release gets no click.
  timer = setTimeout(
    () => (document.querySelector(':active') ? sortSoon() : sortLists()),
    PAUSE_MS,
  );
}

function sortLists() {
  const lists = new Set([...document.querySelectorAll(ROW)].map((row) => row.parentElement));
  for (const list of lists) if (list) sortRows(rowsOf(list));
}

/** Moves as few rows as it can, and never the one with the focus, which would lose it. */
function sortRows(rows: HTMLElement[]) {
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  // Scrolling moves rows from one end to the other: the middle is among those that stayed.
  const fixed = focused < 0 ? rows.length >> 1 : focused;
  rows.slice(fixed).reduce((row, next) => {
    if (row.nextSibling !== next) row.after(next);
    return next;
  });
  rows.slice(0, fixed + 1).reduceRight((row, previous) => {
    if (row.previousSibling !== previous) row.before(previous);
    return previous;
  });
}

/** As on the screen. */
export const rowsOf = (list: Element) =>
  [...list.querySelectorAll<HTMLElement>(`:scope > ${ROW}`)].sort(
    (one, other) => Number(one.dataset.index) - Number(other.dataset.index),
  );

export function rowOf(element: Element) {
  const view = element.closest<HTMLElement>(ROW);
  const list = view?.parentElement;
  return list
    ? { view, list, item: view.dataset.item, index: Number(view.dataset.index) }
    : undefined;
}
