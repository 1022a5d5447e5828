/** Whoever taps again that soon hasn't seen yet what the first tap did. */
const PAUSE_MS = 400;
const FINGER = 24;

/** When it was made, and where. A busy app hears of it later. */
type Tap = { time: number; x: number; y: number };

let last: Tap = { time: 0, x: 0, y: 0 };
let hasUncovered = false;

/** For what lay over a page and has closed: the second tap of a double tap isn't for the page. */
export function dropSecondTap(): void {
  hasUncovered = true;
}

function isAgain({ time, x, y }: Tap): boolean {
  return time - last.time < PAUSE_MS && Math.hypot(x - last.x, y - last.y) < FINGER;
}

/** To be asked of each tap. A browser counts the clicks of a mouse, and knows which stand alone. */
export function dropsTap(tap: Tap, standsAlone = false): boolean {
  hasUncovered &&= !standsAlone && isAgain(tap);
  // What is dropped starts no new pause: whoever goes on tapping gets through.
  if (!hasUncovered) last = tap;
  return hasUncovered;
}
