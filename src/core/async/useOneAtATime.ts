import { useRef } from 'react';

/** Ignores what comes while earlier work still runs, such as the second of two quick taps. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  return (work: () => Promise<void>): Promise<void> => runAlone(isRunning, work);
}

async function runAlone(isRunning: { current: boolean }, work: () => Promise<void>): Promise<void> {
  if (isRunning.current) return;
  isRunning.current = true;
  try {
    await work();
  } finally {
    isRunning.current = false;
  }
}
