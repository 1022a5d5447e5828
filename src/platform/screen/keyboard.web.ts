/** For those who walk the page with a keyboard. */
export function prepareKeyboard() {
  document.addEventListener('keydown', walkAnswers);
  document.addEventListener('keyup', uncoverFocus);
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
