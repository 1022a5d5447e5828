import { useEffect, useState } from 'react';

const OPENING_MS = 800;

/** True once the person has had a moment to take in the picture. */
export function useIsSettled(): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
