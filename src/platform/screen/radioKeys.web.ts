const STEPS: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

/**
 * The arrow keys go from answer to answer, and around at the ends. They don't choose it: many a
 * question is gone once it is answered.
 */
export function walkAnswersByArrows() {
  document.addEventListener('keydown', (event) => {
    const step = STEPS[event.key];
    const answer = document.activeElement?.closest('[role="radio"]');
    const question = answer?.closest('[role="radiogroup"]');
    if (!step || !answer || !question) return;
    const answers = [...question.querySelectorAll<HTMLElement>('[role="radio"]')];
    event.preventDefault();
    answers.at((answers.indexOf(answer as HTMLElement) + step) % answers.length)?.focus();
  });
}
