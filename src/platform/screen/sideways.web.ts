import { useEffect, useEffectEvent } from 'react';

import type * as phone from './sideways';

const STEPS: Record<string, 1 | -1 | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/** The arrow keys turn the pages, wherever the focus is. */
export const useSidewaysSteps: typeof phone.useSidewaysSteps = (step, isEnabled = true) => {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    const by = STEPS[event.key];
    if (by) step(by);
  });
  useEffect(() => {
    if (!isEnabled) return;
    const listen = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, [isEnabled]);
  return { role: 'img' };
};
