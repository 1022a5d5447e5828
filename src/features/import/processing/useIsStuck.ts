import { useEffect, useState } from 'react';

import { importAge, STUCK_PROCESSING_MS } from './simulatedProgress';

/** Turns true when the import has taken too long, and stays so. */
export function useIsStuck(createdAt: string | undefined): boolean {
  const [isStuck, setIsStuck] = useState(() => importAge(createdAt) > STUCK_PROCESSING_MS);
  useEffect(() => {
    const left = STUCK_PROCESSING_MS - importAge(createdAt);
    if (Number.isNaN(left)) return;
    const timer = setTimeout(() => setIsStuck(true), Math.max(0, left));
    return () => clearTimeout(timer);
  }, [createdAt]);
  return isStuck;
}
