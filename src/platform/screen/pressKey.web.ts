import type { KeyboardEvent } from 'react';

import type * as phone from './pressKey';

export const pressedByKey: typeof phone.pressedByKey = (key, onPress) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) onPress();
  },
});

const steppedBy = (steps: Record<string, number>) => (step: (by: number) => void) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const by = steps[event.key];
    if (!by) return;
    event.preventDefault();
    step(by);
  },
});

export const steppedByKeys: typeof phone.steppedByKeys = steppedBy({ ArrowUp: -1, ArrowDown: 1 });

export const turnedByKeys: typeof phone.turnedByKeys = steppedBy({
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
});
