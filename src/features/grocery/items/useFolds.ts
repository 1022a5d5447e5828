/*
 * Holds the fold state of sections by name, where a missing name means open. A change passes
 * through a moving state for `FOLD_MS` before it settles.
 */
import { useState } from 'react';

import type { GrocerySection } from './grouping';
import type { Fold } from './listEntries';

export const FOLD_MS = 200;

type Folds = ReadonlyMap<string, Fold>;

function withFold(folds: Folds, name: string, fold: Fold | undefined): Folds {
  const next = new Map(folds);
  if (fold) next.set(name, fold);
  else next.delete(name);
  return next;
}

/** Which sections are folded. One that leaves the list starts open when it comes back. */
export function useFolds(sections: readonly GrocerySection[]) {
  const [folds, setFolds] = useState<Folds>(new Map());

  const kept = [...folds].filter(([folded]) => sections.some(({ name }) => name === folded));
  // Setting state while rendering is fine here because the sizes match on the next pass.
  if (kept.length < folds.size) setFolds(new Map(kept));

  function setOpen(name: string, isOpen: boolean) {
    const [during, after] = isOpen ? (['opening'] as const) : (['folding', 'folded'] as const);
    setFolds((now) => withFold(now, name, during));
    // Reopening within 200 ms replaces `folding`, so the earlier timer changes nothing.
    setTimeout(
      () => setFolds((now) => (now.get(name) === during ? withFold(now, name, after) : now)),
      FOLD_MS,
    );
  }

  return { folds, setOpen };
}
