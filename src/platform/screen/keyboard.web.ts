/** For those who walk the page with a keyboard. */
export function prepareKeyboard() {
  document.addEventListener('keydown', walkAnswers);
  document.addEventListener('keyup', uncoverFocus);
  document.addEventListener('focusin', ({ target }) => {
    visited.unshift(target as HTMLElement);
    visited.splice(MOST_VISITED);
  });
  document.addEventListener('focusout', ({ target, relatedTarget }) => {
    if (!relatedTarget) keepFocus(target as HTMLElement);
  });
  document.addEventListener('pointerdown', () => visited.splice(0), true);
  // Each modal has a box at the end of the page, which its content leaves when it closes.
  const boxes = new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (target === document.body) {
        for (const box of addedNodes) boxes.observe(box, { childList: true });
      }
    }
    returnFocus();
  });
  boxes.observe(document.body, { childList: true });
}

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

/**
 * The arrow keys go from answer to answer, and around at the ends. They don't choose it: many a
 * question is gone once it is answered.
 */
function walkAnswers(event: KeyboardEvent) {
  const step = STEPS[event.key];
  const answer = (event.target as Element).closest<HTMLElement>('[role="radio"]');
  const question = answer?.closest('[role="radiogroup"]');
  if (!step || !answer || !question) return;
  event.preventDefault();
  const answers = [...question.querySelectorAll<HTMLElement>('[role="radio"]')];
  answers.at((answers.indexOf(answer) + step) % answers.length)?.focus();
}

/** The browser doesn't see that the tab bar or a header lies over a control. */
function uncoverFocus({ key }: KeyboardEvent) {
  const control = document.activeElement;
  if (key !== 'Tab' || !control || control === document.body) return;
  const { left, top, width, height } = control.getBoundingClientRect();
  const middle = top + height / 2;
  const seen = document.elementFromPoint(left + width / 2, middle);
  if (!seen || seen.contains(control) || control.contains(seen)) return;
  let page = control.parentElement;
  while (page && !/auto|scroll/.test(getComputedStyle(page).overflowY)) page = page.parentElement;
  page?.scrollBy({ top: middle - window.innerHeight / 2 });
}

const MOST_VISITED = 50;
/** Where the focus has been since the last touch, the latest first. */
const visited: HTMLElement[] = [];

const isInReach = (place: Element) =>
  place.checkVisibility({ visibilityProperty: true }) && !place.closest('[inert]');

/** Where the keyboard was last in this part of the page, unless somebody has touched it since. */
export const lastVisited = (area: Element) =>
  visited.find((one) => area.contains(one) && isInReach(one));

/** What had the focus is gone, as the menu from which a question was opened: goes on where that began. */
export function returnFocus(area: Element = document.body) {
  for (const place of visited) {
    if (document.activeElement !== document.body) return;
    if (area.contains(place) && isInReach(place)) place.focus({ preventScroll: true });
  }
}

/** A press can take its own button away, or switch it off, and the keyboard would be nowhere. */
function keepFocus(lost: HTMLElement) {
  const around: HTMLElement[] = [];
  for (let box = lost.parentElement; box; box = box.parentElement) around.push(box);
  // By then the page has changed, and whatever else wants the focus has it.
  setTimeout(() => {
    if (document.activeElement !== document.body) return;
    if (lost.matches(':disabled')) waitFor(lost);
    else if (!isInReach(lost)) returnFocus(around.find(isInReach));
    if (!lost.isConnected) restOn(around.find((box) => isInReach(box) && box.textContent.trim()));
  });
}

/** Most buttons are switched off only while they send. */
function waitFor(button: HTMLElement) {
  const change = new MutationObserver(() => {
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  });
  change.observe(button, { attributeFilter: ['disabled'] });
  document.addEventListener('focusin', () => change.disconnect(), { once: true });
}

/**
 * On what was around a button that is gone: the next Enter would press a neighbouring one. A whole
 * screen is no place; that takes the focus by itself.
 */
function restOn(box: HTMLElement | undefined) {
  if (!box || document.activeElement !== document.body) return;
  if (box.hasAttribute('tabindex') || box.offsetHeight > window.innerHeight / 2) return;
  focusBox(box);
}

/** Tab and the keys that scroll go on from there, and no other key presses anything. */
export function focusBox(box: HTMLElement) {
  box.tabIndex = -1;
  box.style.outline = 'none';
  box.addEventListener('blur', () => box.removeAttribute('tabindex'), { once: true });
  box.focus({ preventScroll: true });
}
