import { UIManager } from 'react-native';

import type * as phone from './focus';
import { rowOf, rowsOf } from './listCells.web';

// This alone knows where the focus was, and decides where it goes when its control has gone: back to
// what the person was at before a page, a sheet or a window opened, or else beside the control. A
// neighbouring one is no place, since the next key would press it.

/** What the stack puts around a page. */
export const PAGE = '[style^="display: flex; visibility"]';
const LAYER = `#root, ${PAGE}, [role="dialog"], [data-layer]`;

type Place = {
  control: HTMLElement;
  around: HTMLElement[];
  row?: { view: HTMLElement; list: Element; item: string | undefined; index: number };
};

/** Where the focus was last in each page, sheet and window, the latest at the end. */
const places = new Map<Element, Place>();

export const focusLayer: typeof phone.focusLayer = { dataSet: { layer: '' } };
export const focusStart: typeof phone.focusStart = { dataSet: { start: '' } };
export const returnFocusTo: typeof phone.returnFocusTo = () => {};
export const moveFocus: typeof phone.moveFocus = (control) => {
  if (control) focusOn(control as unknown as HTMLElement);
};

const layerOf = (control: Element) => control.closest(LAYER) ?? document.body;
const isInReach = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) &&
  !element.closest('[inert], [aria-hidden="true"]');
const isHandedOn = ({ row }: Place) => !!row && row.view.dataset.item !== row.item;
/** Going back to a text field would bring up a phone's keyboard. */
const canReturnTo = (place: Place) =>
  isInReach(place.control) && !isHandedOn(place) && !place.control.matches('input, textarea');

export function prepareFocus() {
  document.addEventListener('focusin', ({ target }) => remember(target as HTMLElement));
  document.addEventListener('focusout', ({ target, relatedTarget }) => {
    // By then the page has changed, and whatever else wants the focus has it.
    if (!relatedTarget) setTimeout(goOn, 0, target);
  });
  leaveWhatIsHeld();
}

/**
 * A modal gives the focus back only once it has faded away. Whoever has taken hold of something else by
 * then would lose it: a drag ends with the focus, and so does typing.
 */
function leaveWhatIsHeld() {
  const library = UIManager as unknown as { focus: (element: HTMLElement) => void };
  const { focus } = library;
  let pressed: Node | null = null;
  window.addEventListener('pointerdown', ({ target }) => (pressed = target as Node), true);
  library.focus = (element) => {
    const { activeElement, body } = document;
    const isHeld = activeElement !== body && activeElement?.contains(pressed);
    // A modal without a control takes it itself, or the next key would press what it covers.
    const isModal = !!element.querySelector(':scope > [aria-modal]');
    if (isModal || !isHeld) focus(element);
  };
}

/** The next key mustn't reach another item only because it took over the row with the focus. */
const handOver = new MutationObserver(() => {
  const place = [...places.values()].at(-1);
  if (place?.control === document.activeElement && isHandedOn(place)) restBeside(place);
});

function remember(control: HTMLElement) {
  const layer = layerOf(control);
  // A window that closes holds the focus for a moment by a box of its own.
  if (layer === document.body) return;
  const around: HTMLElement[] = [];
  for (let box = control.parentElement; box && box !== layer; box = box.parentElement) {
    around.push(box);
  }
  const row = rowOf(control);
  for (const one of places.keys()) if (one === layer || !one.isConnected) places.delete(one);
  places.set(layer, { control, around, row });
  handOver.disconnect();
  if (row) handOver.observe(row.view, { attributeFilter: ['data-item'] });

  // A window gives the focus to its first control, once it has faded in. It tries one after the other,
  // and would go on trying if this came between.
  const start = layer.querySelector<HTMLElement>('[data-start]');
  if (!start) return;
  delete start.dataset.start;
  queueMicrotask(() => start.focus());
}

function goOn(lost: HTMLElement) {
  if (document.activeElement !== document.body) return;
  if (isInReach(lost) && !lost.matches(':disabled')) {
    // It was given up, as by a touch beside it.
    places.delete(layerOf(lost));
    return;
  }
  const layers = [...places.keys()].reverse();
  // What covers a page takes the focus by itself.
  const layer = layers.find((one) => isInReach(one) || (one.isConnected && one.matches(PAGE)));
  const place = layer && isInReach(layer) && places.get(layer);
  if (!place) return;
  if (!canReturnTo(place)) restBeside(place);
  else if (place.control.matches(':disabled')) waitFor(place.control);
  else focusOn(place.control);
}

/** A page that shows again is entered where it was left, and a new one at its heading. */
export function enterPage(page: Element, heading: HTMLElement) {
  const { activeElement } = document;
  if (activeElement && activeElement !== document.body && isInReach(activeElement)) return;
  const place = places.get(page);
  focusOn(place && canReturnTo(place) ? place.control : heading);
}

/** Most buttons are switched off only while they send. */
function waitFor(button: HTMLElement) {
  const change = new MutationObserver(() => {
    if (document.activeElement === document.body) focusOn(button);
  });
  change.observe(button, { attributeFilter: ['disabled'] });
  document.addEventListener('focusin', () => change.disconnect(), { once: true });
}

/** On the row that took its place, or on the nearest box that is left. */
function restBeside(place: Place) {
  const { row, around } = place;
  if (row && isInReach(row.list) && (isHandedOn(place) || !row.view.isConnected)) {
    const rows = rowsOf(row.list);
    const next = rows.find(({ dataset }) => Number(dataset.index) >= row.index) ?? rows.at(-1);
    if (next) return focusOn(next);
  }
  const box = around.find((one) => one.tabIndex < 0 && isInReach(one) && one.textContent.trim());
  // A whole page is no place.
  if (box && box.offsetHeight < window.innerHeight / 2) focusOn(box);
}

/** From a heading or a box, Tab and the keys that scroll go on, and no other key presses anything. */
function focusOn(element: HTMLElement) {
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    // A heading says where one is. A row shows it to those who use the keyboard.
    if (!element.dataset.index) element.style.outline = 'none';
    element.addEventListener('keydown', keepEnter);
    element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
  }
  element.focus({ preventScroll: true });
}

/** A control that lies around the element would take it for its own. */
function keepEnter(event: KeyboardEvent) {
  if (event.key === 'Enter' && event.target === event.currentTarget) event.stopPropagation();
}
