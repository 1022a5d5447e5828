/**
 * Shows each change at once and hands them on one after another, each on top of what holds by then.
 * `submit` gives what holds afterwards; that is what shows in the end.
 */
export function createChoiceQueue<Choices extends object>(
  held: Choices,
  show: (choices: Choices) => void,
) {
  let shown = held;
  let waiting = 0;
  let queue = Promise.resolve();

  return (
    change: Partial<Choices>,
    submit: (wanted: Choices, held: Choices) => Promise<Choices>,
  ) => {
    shown = { ...shown, ...change };
    show(shown);
    waiting++;
    queue = queue.then(async () => {
      held = await submit({ ...held, ...change }, held);
      waiting--;
      if (waiting > 0) return;
      shown = held;
      show(shown);
    });
  };
}
