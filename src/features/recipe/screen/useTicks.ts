import { useState } from 'react';

import { triggerHaptic } from '#/platform/haptics';

const NONE: ReadonlySet<number> = new Set();

/** The rows that were ticked off. What the subject says decides how long that lasts. */
export function useTicks(subject: string) {
  const [ticks, setTicks] = useState({ subject, rows: NONE });

  function toggle(row: number) {
    triggerHaptic('medium');
    setTicks((current) => {
      const rows = new Set(current.subject === subject ? current.rows : NONE);
      if (!rows.delete(row)) rows.add(row);
      return { subject, rows };
    });
  }
  return { ticked: ticks.subject === subject ? ticks.rows : NONE, toggle };
}
