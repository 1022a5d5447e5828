/** So soon after an answer nobody presses a button: it is the next step of the same work. */
const AT_ONCE_MS = 50;

let last = Number.NEGATIVE_INFINITY;

/**
 * Called when the server has answered a question or a write. A read doesn't count: of what a screen
 * follows, the store answers from memory.
 */
export function noteAnswer(): void {
  last = performance.now();
}

export const isJustAnswered = () => performance.now() - last < AT_ONCE_MS;
