import { useState } from 'react';

/**
 * Makes one thing for a source, and another as soon as the source differs in value. What arrives
 * late for the old source goes to the old thing, and so can never show under the new one.
 */
export function usePerSource<Thing>(source: unknown, make: () => Thing): Thing {
  const key = JSON.stringify(source);
  const [held, setHeld] = useState(() => ({ key, thing: make() }));
  if (held.key === key) return held.thing;
  const next = { key, thing: make() };
  setHeld(next);
  return next.thing;
}
