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

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

export const steppedByKeys: typeof phone.steppedByKeys = (step) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const down = STEPS[event.key];
    if (!down) return;
    event.preventDefault();
    step(down);
  },
});
