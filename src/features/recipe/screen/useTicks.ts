import { useState } from 'react';

import { triggerHaptic } from '#/platform/device/haptics';

const NONE: ReadonlySet<number> = new Set();

/** The rows that were ticked off; none again each time the subject changes. */
export function useTicks(subject?: unknown) {
  const [ticked, setTicked] = useState(NONE);
  const [tickedFor, setTickedFor] = useState(subject);
  if (subject !== tickedFor) {
    setTickedFor(subject);
    setTicked(NONE);
  }

  function toggle(row: number) {
    triggerHaptic('medium');
    setTicked((current) => {
      const rows = new Set(current);
      if (!rows.delete(row)) rows.add(row);
      return rows;
    });
  }
  return { ticked, toggle };
}
