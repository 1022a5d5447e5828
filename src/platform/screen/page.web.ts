import { Image, type ImageProps } from 'expo-image';
import type { ComponentClass } from 'react';
import { keepBackSteps } from './browserBack.web';
import { keepToColumn } from './column.web';
import { prepareFocus } from './focus.web';
import { prepareKeyboard } from './keyboard.web';
import { prepareListCells } from './listCells.web';
import type * as phone from './page';
import { filterClicks } from './tapFilter.web';
import { takeTextSize } from './textSize.web';

export const preparePage: typeof phone.preparePage = () => {
  keepPageInWindow();
  keepCoveredScreensLaidOut();
  passOverUnnamedPictures();
  dropStrayClicks();
  filterClicks();
  excuseRejectedPlay();
  dropStrayEscapes();
  keepBackSteps();
  prepareKeyboard();
  prepareFocus();
  prepareListCells();
  takeTextSize();
  keepToColumn();
};

export const setPageLanguage: typeof phone.setPageLanguage = (tag) => {
  const { documentElement: page } = document;
  page.lang = tag;
  // Browsers break Korean anywhere, as if it had no blanks.
  page.style.wordBreak = tag === 'ko' ? 'keep-all' : '';
};

/**
 * A screen that slides in makes the page wider for a moment. A phone's browser would zoom out to show
 * all of it, and from then on the page would be higher than the window.
 */
function keepPageInWindow() {
  const viewport = document.querySelector('meta[name="viewport"]');
  viewport?.setAttribute('content', 'width=device-width, initial-scale=1, minimum-scale=1');
}

/**
 * The stack takes a covered screen out of the layout. Its lists then measure rows of no height, draw
 * all of them and lose their place. This hides the screen just as well and leaves its sizes alone.
 * A tab that is left only turns transparent, and the Tab key would still walk through it.
 */
function keepCoveredScreensLaidOut() {
  const style = document.createElement('style');
  style.textContent = `[style*="display: none"]:has(> [aria-hidden="true"][style*="visibility"]) {
    display: flex !important; content-visibility: hidden; pointer-events: none !important }
    [aria-hidden="true"][style*="opacity: 0;"] { visibility: hidden }
    [aria-hidden="true"][style*="opacity: 0;"] [style*="visibility"] { visibility: inherit !important }`;
  document.head.append(style);
}

/** A screen reader reads out the file of a picture that has no text at all, be it an empty one. */
function passOverUnnamedPictures() {
  (Image as ComponentClass<ImageProps>).defaultProps = { accessibilityLabel: '' };
}

const LONGEST_SLIP = 30;

/**
 * A gesture detector captures any held mouse that crosses it, and so gets the click at its release.
 * So does a button that moves along with the mouse, on a row that is swiped.
 */
function dropStrayClicks() {
  let press = { path: [] as (EventTarget | null)[], x: 0, y: 0 };
  const notePress = (event: PointerEvent) => {
    press = { path: event.composedPath(), x: event.clientX, y: event.clientY };
  };
  const checkClick = (event: MouseEvent) => {
    if ((event as PointerEvent).pointerType !== 'mouse') return;
    const slip = Math.hypot(event.clientX - press.x, event.clientY - press.y);
    if (slip > LONGEST_SLIP || !press.path.includes(event.target)) event.stopPropagation();
  };
  window.addEventListener('pointerdown', notePress, true);
  window.addEventListener('click', checkClick, true);
}

/** A modal closes when Escape is let go, also one that this very press has brought up. */
function dropStrayEscapes() {
  const topModal = () => [...document.querySelectorAll('[aria-modal]')].at(-1);
  let pressedOver: Element | undefined;
  const notePress = ({ key, repeat }: KeyboardEvent) => {
    if (key !== 'Escape' || repeat) return;
    // The browser's own dialogues have closed by the time the key is let go.
    pressedOver = document.querySelector('dialog[open]') ?? topModal();
  };
  const checkRelease = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && topModal() !== pressedOver) event.stopPropagation();
  };
  window.addEventListener('keydown', notePress, true);
  window.addEventListener('keyup', checkRelease, true);
}

/**
 * `play()` is rejected when a video leaves before it starts or can't be loaded, and the player lets
 * that pass uncaught. Of a real failure it tells through its status.
 */
function excuseRejectedPlay() {
  window.addEventListener('unhandledrejection', (event) => {
    const { name, message } = Object(event.reason);
    const isInterrupted = name === 'AbortError' && /play\(\)|media/.test(message);
    const isUnplayable = name === 'NotSupportedError' && /source/.test(message);
    if (isInterrupted || isUnplayable) event.preventDefault();
  });
}
