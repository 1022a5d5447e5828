import { useState } from 'react';

import { triggerHaptic } from '#/platform/device/haptics';

const NONE: ReadonlySet<number> = new Set();

/** The rows that were ticked off; none again each time the subject changes. */
export function useTicks(rows: readonly string[], subject?: unknown) {
  const [ticks, setTicks] = useState({ ticked: NONE, rows, subject });
  if (subject !== ticks.subject) {
    setTicks({ ticked: NONE, rows, subject });
  } else if (JSON.stringify(rows) !== JSON.stringify(ticks.rows)) {
    setTicks({ ticked: rowsAfterEdit(ticks.ticked, ticks.rows, rows), rows, subject });
  }

  function toggle(row: number) {
    triggerHaptic('medium');
    setTicks((current) => {
      const ticked = new Set(current.ticked);
      if (!ticked.delete(row)) ticked.add(row);
      return { ...current, ticked };
    });
  }
  return { ticked: ticks.ticked, toggle };
}

/**
 * Where the marked rows are that still say the same. Where one of several equal rows came or went,
 * nobody knows which it was.
 */
export function rowsAfterEdit(
  ticked: ReadonlySet<number>,
  before: readonly string[],
  after: readonly string[],
): ReadonlySet<number> {
  const placesOf = (text: string | undefined, rows: readonly string[]) =>
    rows.flatMap((row, place) => (row === text ? [place] : []));
  return new Set(
    [...ticked].flatMap((row) => {
      const places = placesOf(before[row], before);
      const next = placesOf(before[row], after);
      return next.length === places.length ? next.slice(places.indexOf(row)).slice(0, 1) : [];
    }),
  );
}
