import { useEffect, useEffectEvent, useState } from 'react';

/** How many of the moments have passed since it began to show; each showing starts anew. */
export function useTimeline(
  isShown: boolean,
  momentsMs: readonly number[],
  onMoment?: (index: number) => void,
): number {
  const [passed, setPassed] = useState(0);
  const report = useEffectEvent((index: number) => onMoment?.(index));
  useEffect(() => {
    if (!isShown) return;
    const timers = momentsMs.map((ms, index) =>
      setTimeout(() => {
        setPassed(index + 1);
        report(index);
      }, ms),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
      setPassed(0);
    };
  }, [isShown, momentsMs]);
  return passed;
}
