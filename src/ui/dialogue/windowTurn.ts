import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

/** An iPhone takes that long to take a window away. */
const CLOSING_MS = 500;

const listeners = new Set<() => void>();
let standing = 0;

function count(change: 1 | -1) {
  standing += change;
  for (const listener of listeners) listener();
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For each window. The result is its `onShow`: one on a covered screen may be visible and never show. */
export function useStandingWindow(isVisible: boolean): () => void {
  const isStanding = useRef(false);
  useEffect(() => {
    if (!isVisible) return;
    return () => {
      if (isStanding.current) setTimeout(() => count(-1), CLOSING_MS);
      isStanding.current = false;
    };
  }, [isVisible]);

  return () => {
    // It may hear late that it has shown, when it closes already.
    if (!isVisible || isStanding.current) return;
    isStanding.current = true;
    count(1);
  };
}

/**
 * For a window that opens by itself, whatever shows by then: whether it may. An iPhone refuses one
 * beside another, without a word, and would never show it.
 */
export function useWindowTurn(isWanted: boolean): boolean {
  const isFree = useSyncExternalStore(listen, () => standing === 0);
  const [hasTurn, setHasTurn] = useState(false);
  if (hasTurn !== isWanted && (isFree || !isWanted)) setHasTurn(isWanted);
  return hasTurn && isWanted;
}
